// Leaves, with or without a leaf insect among them.
import { chance } from '../../../kit/random.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

const blade = 'M50 4C74 20 80 54 62 78C58 84 54 88 50 92C46 88 42 84 38 78C20 54 26 20 50 4Z';
const veins = 'M50 12V88M50 30L66 24M50 30L34 24M50 46L70 40M50 46L30 40M50 62L66 58M50 62L34 58';

const leaf = (colour: string) =>
  layers(path(blade, colour), path(veins, { stroke: '#d9f29a', strokeWidth: 2.4, strokeOpacity: 0.6 }));

/** A leaf insect: the same blade, with what gives it away. */
const insect = (colour: string) =>
  layers(
    path(
      'M32 32L16 24L8 30M27 52L10 56L6 66M34 72L22 82L22 92M68 32L84 24L92 30M73 52L90 56L94 66M66 72L78 82L78 92',
      { stroke: colour, strokeWidth: 3.4 },
    ),
    path('M46 6Q42 -6 34 -9M54 6Q58 -6 66 -9', { stroke: colour, strokeWidth: 2.2 }),
    leaf(colour),
    circle(45, 12, 2.4, '#1d1030'),
    circle(55, 12, 2.4, '#1d1030'),
  );

/** The insect sits among the leaves of `seed` 0 only. */
export const amongLeaves = wholeCard((seed: number) => {
  const random = chance(seed + 3);
  const greens = ['#8fd046', '#6cb83f', '#55a53c'];
  const leaves = Array.from({ length: 12 }, (_, i) => {
    const colour = greens[i % 3]!;
    const [x, y] = [
      32 + (i % 4) * 62 + random.between(-9, 9),
      30 + Math.floor(i / 4) * 58 + random.between(-8, 8),
    ];
    const drawing = seed === 0 && i === 6 ? insect(colour) : leaf(colour);
    return at(x, y, at(-45, -45, drawing, { scale: 0.9 }), { turn: random.between(-70, 70) });
  });
  return layers(rect([0, 0, 250, 176], 0, downward('#2f7d3c', '#1f5f36')), cardPart(leaves));
});
