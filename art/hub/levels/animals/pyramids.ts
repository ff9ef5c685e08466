// An animal on a plinth in front of two pyramids, one of them still unfinished.
import { type AnimalName, animalPicture } from '../../../kit/animals/herd.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { sky, sun } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const pyramid = (x: number, foot: number, half: number, top: number, cut = 0) => {
  const courses = Array.from(
    { length: 7 },
    (_, i) => d`M${x - half * ((i + 1) / 8)} ${top + ((foot - top) * (i + 1)) / 8}h${half * ((i + 1) / 4)}`,
  );
  const flat = half * cut;
  const peak = top + (foot - top) * cut;
  return layers(
    path(d`M${x - half} ${foot}L${x - flat} ${peak}H${x + flat}L${x + half} ${foot}Z`, '#f2c672'),
    path(
      d`M${x + half * 0.24} ${foot}L${x + flat * 0.4} ${peak}H${x + flat}L${x + half} ${foot}Z`,
      '#cf9446',
    ),
    path(courses.slice(Math.round(cut * 8)).join(''), {
      stroke: '#b37a34',
      strokeWidth: 1.6,
      strokeOpacity: 0.6,
    }),
  );
};

export const beforeThePyramids: Draw<[name: AnimalName]> = (width, height, name) => {
  const [x, top] = [width / 2, height * 0.83];
  return layers(
    sky(width, height, [0, '#4fb8ef'], [0.7, '#ffeec2']),
    sun(214, 30, 11, { reach: 230, rays: 0.26 }),
    pyramid(48, 116, 66, 26),
    pyramid(208, 116, 56, 44, 0.45),
    downs(width, 114, height, 4, ['#ffd98a', '#e0a050'], { seed: 3, hills: 4 }),
    contactShadow(x, height * 0.98, 190, 0.35),
    cardPart(
      rect([x - 74, top + 8, 148, height], 0, downward('#f2cf8a', '#c9964a')),
      rect([x - 84, top - 4, 168, 14], 3, downward('#ffe6b0', '#e0b468')),
    ),
    path(
      `M${x - 60} ${top + 18}h12M${x - 36} ${top + 18}h12M${x - 12} ${top + 18}h24M${x + 24} ${top + 18}h12M${x + 48} ${top + 18}h12`,
      {
        stroke: '#a8742f',
        strokeWidth: 4,
      },
    ),
    at(
      x - 90,
      top + 2 - 126,
      animalPicture(180, 126, name, 'calm', { brows: 0.6, smile: 1, look: [0.4, -0.3] }),
    ),
  );
};
