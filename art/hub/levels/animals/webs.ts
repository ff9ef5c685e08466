// Spider's webs with the dew still on them.
import { thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { at, circle, d, downward, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

const MIDDLE: Point = [125, 88];
const spoke = (turn: number, reach: number): Point => [
  MIDDLE[0] + reach * Math.cos(turn),
  MIDDLE[1] + reach * 0.92 * Math.sin(turn),
];

interface Web {
  spokes: number;
  rings: number;
  /** Sectors in which the spiral is missing. */
  gap?: readonly number[];
  near?: number;
}

const webs = {
  neat: { spokes: 12, rings: 5 },
  sector: { spokes: 12, rings: 5, gap: [0, 1, 2] },
  hollow: { spokes: 12, rings: 3, near: 44 },
} satisfies Record<string, Web>;

function orb({ spokes, rings, gap = [], near = 12 }: Web): string {
  const angle = (i: number) => (i / spokes) * 2 * Math.PI - 0.5;
  const lines = Array.from(
    { length: spokes },
    (_, i) =>
      `M${MIDDLE.join(' ')}L${spoke(angle(i), 130)
        .map((value) => value.toFixed(1))
        .join(' ')}`,
  );
  for (let ring = 0; ring < rings; ring++) {
    const reach = near + ((80 - near) * (ring + 0.5)) / rings;
    for (let i = 0; i < spokes; i++) {
      if (gap.includes(i)) continue;
      const [from, to, sag] = [
        spoke(angle(i), reach),
        spoke(angle(i + 1), reach),
        spoke(angle(i + 0.5), reach * 0.9),
      ];
      lines.push(d`M${from[0]} ${from[1]}Q${sag[0]} ${sag[1]} ${to[0]} ${to[1]}`);
    }
  }
  return lines.join('');
}

/** Threads in no order at all. */
function muddle(): string {
  const random = chance(19);
  const knots = Array.from({ length: 9 }, (): Point => [random.between(48, 202), random.between(24, 152)]);
  const ties = knots.flatMap((knot, i) =>
    [knots[(i + 2) % 9]!, knots[(i + 5) % 9]!].map(
      (other) => d`M${knot[0]} ${knot[1]}L${other[0]} ${other[1]}`,
    ),
  );
  const anchors = knots.map(([x, y], i) => {
    const turn = (i / 9) * 2 * Math.PI;
    return d`M${x} ${y}L${125 + 150 * Math.cos(turn)} ${88 + 120 * Math.sin(turn)}`;
  });
  return [...ties, ...anchors].join('');
}

export const webWork = wholeCard((which: keyof typeof webs | 'muddled') => {
  const threads = which === 'muddled' ? muddle() : orb(webs[which]);
  const random = chance(6);
  const dew = Array.from({ length: 16 }, () => {
    const [x, y] = spoke(random() * 7, random.between(50, 84));
    return circle(x, y, random.between(1, 2.2), { fill: '#fff', fillOpacity: 0.8 });
  });
  return layers(
    rect([0, 0, 250, 176], 0, downward('#5f8fc9', '#f2b8a0')),
    path(threads, { stroke: '#4a3a6a', strokeWidth: 4.4, strokeOpacity: 0.3 }),
    path(threads, { stroke: '#ffffff', strokeWidth: 2.4 }),
    dew,
    at(102, 64, thing('spider', 46)),
  );
});
