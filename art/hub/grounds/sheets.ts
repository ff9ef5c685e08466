// Grounds for the text levels: one view spread over the four cards, calm behind large letters.

import { backdrop } from '../../kit/scenery/habitats.ts';
import type { Draw } from '../../kit/sheet.ts';
import { picture, type Sheet } from '../../kit/sheet.ts';
import { PLACES, SHEET } from '../levels/level.ts';

const grounds: Draw<[]>[] = [(width, height) => backdrop(width, height, 'meadow')];

export const groundPictures: Sheet = {
  as: 'files',
  density: 1.5,
  quality: 80,
  cut: { list: 'source/fon/fon.json', boxes: PLACES },
  pictures: Object.fromEntries(
    grounds.map((ground, i) => [`source/fon/${i + 1}.jpg`, picture(SHEET.width, SHEET.height, ground)]),
  ),
};
