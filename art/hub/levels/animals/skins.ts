// A polar bear whose fur is parted under a magnifying glass.
import { chance } from '../../../kit/random.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { magnified } from './lens.ts';
import { plush } from './plush.ts';
import { wholeCard } from './specimen.ts';

export const skinUnderFur = wholeCard((skin: string) => {
  const random = chance(7);
  const hairs = Array.from({ length: 32 }, (_, i) => {
    const [x, y] = [-46 + (i % 8) * 13, -30 + Math.floor(i / 8) * 22];
    return `M${x} ${y + 12}q${random.between(-3, 3)} -12 ${random.between(-4, 8)} -22`;
  });
  return layers(
    backdrop(250, 176, 'ice', 2),
    at(16, 12, plush('polar-bear', 156)),
    magnified(
      168,
      98,
      44,
      layers(
        rect([-50, -50, 100, 100], 0, downward(skin, skin)),
        path(hairs.join(''), { stroke: '#8aa4bd', strokeWidth: 4 }),
        path(hairs.join(''), { stroke: '#ffffff', strokeWidth: 2.6 }),
      ),
    ),
  );
});
