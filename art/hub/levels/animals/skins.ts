// A polar bear whose fur is parted under a magnifying glass.
import { animal } from '../../../kit/animals/herd.ts';
import { chance } from '../../../kit/random.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { magnified } from './lens.ts';

export const skinUnderFur: Draw<[skin: string]> = (width, height, skin) => {
  const random = chance(7);
  const hairs = Array.from({ length: 32 }, (_, i) => {
    const [x, y] = [-46 + (i % 8) * 13, -30 + Math.floor(i / 8) * 22];
    return `M${x} ${y + 12}q${random.between(-3, 3)} -12 ${random.between(-4, 8)} -22`;
  });
  return layers(
    backdrop(width, height, 'ice', 2),
    at(
      82,
      height * 0.98,
      animal('polarBear', 'calm', { look: [1, 0.4], turn: 0.3, brows: 0.9, mouth: 0.4 }),
      {
        scale: 0.9,
      },
    ),
    magnified(
      172,
      84,
      48,
      layers(
        rect([-50, -50, 100, 100], 0, downward(skin, skin)),
        path(hairs.join(''), { stroke: '#8aa4bd', strokeWidth: 4 }),
        path(hairs.join(''), { stroke: '#ffffff', strokeWidth: 2.6 }),
      ),
    ),
  );
};
