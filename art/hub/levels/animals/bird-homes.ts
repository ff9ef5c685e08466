// Nests of every make, with nobody at home.
import { chance } from '../../../kit/random.ts';
import { clipped, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

const twigs = (
  count: number,
  place: (share: number) => readonly [x: number, y: number],
  colours: readonly string[],
  seed = 3,
) => {
  const random = chance(seed);
  return Array.from({ length: count }, (_, i) => {
    const [x, y] = place(random());
    return path(d`M${x - 15} ${y + random.between(-7, 7)}L${x + 15} ${y + random.between(-7, 7)}`, {
      stroke: colours[i % colours.length],
      strokeWidth: 4,
    });
  });
};

const homes = {
  /** A swift's nest of hardened spittle, on the wall of a cave. */
  swift: () => {
    const cup = 'M66 62C70 108 100 132 125 132C150 132 180 108 184 62C160 76 90 76 66 62Z';
    const random = chance(7);
    const threads = Array.from(
      { length: 26 },
      () =>
        d`M${random.between(60, 100)} ${random.between(66, 124)}q30 ${random.between(6, 16)} ${random.between(60, 80)} ${random.between(-8, 8)}`,
    );
    return layers(
      rect([0, 0, 250, 176], 0, downward('#6f6688', '#433a5c')),
      path('M0 30L60 22L90 50L40 90L0 80ZM250 10L200 30L190 70L250 90ZM30 176L70 140L150 150L190 176Z', {
        fill: '#857ca0',
        fillOpacity: 0.6,
      }),
      cardPart(path(cup, downward('#fffdf4', '#e3d7c0'))),
      clipped(
        path(cup, '#000'),
        path(threads.join(''), { stroke: '#c9b998', strokeWidth: 2.2, strokeOpacity: 0.7 }),
      ),
      ellipse(125, 66, 50, 7, { fill: '#a8977c', fillOpacity: 0.7 }),
    );
  },
  stork: () =>
    layers(
      farOff('meadow', 2),
      cardPart(
        rect([116, 90, 18, 96], 3, downward('#b5814f', '#8a5a3c')),
        path('M52 62C60 108 190 108 198 62C160 72 90 72 52 62Z', '#7d5136'),
        ...twigs(40, (share) => [60 + 130 * share, 70 + 24 * Math.sin(Math.PI * share)], [
          '#8a5a3c',
          '#b5814f',
          '#6d4330',
          '#d1a066',
        ]),
      ),
    ),
  weaver: () => {
    const ball =
      'M125 26C160 26 186 54 184 88C182 116 164 128 158 132L156 156H122L120 136C88 138 66 116 66 86C68 52 92 26 125 26Z';
    const straws = Array.from(
      { length: 11 },
      (_, i) =>
        `M56 ${28 + i * 12}Q125 ${58 + i * 12} 194 ${24 + i * 12}M${60 + i * 13} 20Q${90 + i * 8} 90 ${56 + i * 14} 160`,
    );
    return layers(
      farOff('savanna', 3),
      cardPart(
        path('M-10 20Q60 6 125 16T260 10V20Q190 28 125 26T-10 30Z', '#8a5a3c'),
        path(ball, downward('#f2cf6b', '#c99634')),
      ),
      clipped(
        path(ball, '#000'),
        path(straws.join(''), { stroke: '#9a6f22', strokeWidth: 2.4, strokeOpacity: 0.65 }),
      ),
      ellipse(139, 155, 14, 5, '#4a3420'),
    );
  },
  /** A dome of clay like a baker's oven, its door beside a wall that hides the eggs. */
  ovenbird: () => {
    const dome = 'M62 132C56 78 78 36 126 34C174 34 196 80 188 132C150 142 100 142 62 132Z';
    const door = 'M104 132C100 96 116 72 138 72C160 74 166 100 162 134C142 138 122 138 104 132Z';
    const straws =
      'M76 96l14 5M92 62l10 9M118 48l15 -4M158 54l9 10M174 84l-4 12M170 116l10 -3M76 120l12 -4M86 80l-6 8';
    return layers(
      farOff('meadow', 5),
      cardPart(
        path('M-10 134Q70 124 130 130T260 122V148Q190 154 120 154T-10 160Z', '#8a5a3c'),
        path(dome, downward('#d99a62', '#a8663c')),
      ),
      path(straws, { stroke: '#f0cf8e', strokeWidth: 3 }),
      path(door, downward('#3a2018', '#5d3624')),
      path('M104 132C100 96 116 72 138 72C122 84 118 108 124 136Z', downward('#b5764a', '#8f5432')),
    );
  },
};

export const birdHome = wholeCard((whose: keyof typeof homes) => homes[whose]());
