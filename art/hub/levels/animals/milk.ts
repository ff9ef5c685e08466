// Bottles of milk, each with its giver on the label.
import { type AnimalName, animalPicture } from '../../../kit/animals/herd.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
import { cardPart } from './specimen.ts';

const bottle =
  'M105 16H145V26C145 36 186 38 186 62V140C186 148 180 152 172 152H78C70 152 64 148 64 140V62C64 38 105 36 105 26Z';

export const bottleOfMilk: Draw<[giver: AnimalName]> = (width, height, giver) =>
  layers(
    indoors('kitchen')(width, height),
    cardPart(
      rect([102, 2, 46, 14], 5, downward('#5fb8ff', '#2f86e0')),
      path(bottle, downward('#ffffff', '#dfe6f2')),
    ),
    cardPart(circle(125, 97, 50, '#a9dcf7')),
    at(77, 46, animalPicture(96, 96, giver, 'glad')),
    path('M74 66Q76 52 92 46', { stroke: '#fff', strokeWidth: 5 }),
  );
