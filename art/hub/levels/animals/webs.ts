// A spider's web in space, with drops of dew: neat, or as one might expect it without weight.
import { animal } from '../../../kit/animals/herd.ts';
import { chance } from '../../../kit/random.ts';
import { stars } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, downward, layers, type Point, path, rect } from '../../../kit/svg.ts';

const MIDDLE: Point = [125, 88];
const spoke = (turn: number, reach: number): Point => [
  MIDDLE[0] + reach * Math.cos(turn),
  MIDDLE[1] + reach * 0.92 * Math.sin(turn),
];

const SPOKES = 12;
const turnOf = (i: number) => (i / SPOKES) * 2 * Math.PI - 0.5;

const spokes = () =>
  Array.from({ length: SPOKES }, (_, i) => {
    const [x, y] = spoke(turnOf(i), 130);
    return d`M${MIDDLE[0]} ${MIDDLE[1]}L${x} ${y}`;
  }).join('');

/** The threads that catch the fly, sagging a little from spoke to spoke. */
const rings = () =>
  [19, 32, 46, 60, 73]
    .flatMap((reach) =>
      Array.from({ length: SPOKES }, (_, i) => {
        const [[x1, y1], [x2, y2]] = [spoke(turnOf(i), reach), spoke(turnOf(i + 1), reach)];
        const [sagX, sagY] = spoke(turnOf(i + 0.5), reach * 0.9);
        return d`M${x1} ${y1}Q${sagX} ${sagY} ${x2} ${y2}`;
      }),
    )
    .join('');

/** A cage of threads all around the spider, as round as a globe. */
const globe = () =>
  [
    'M57 88A68 68 0 1 0 193 88A68 68 0 1 0 57 88M125 20V156M57 88H193',
    'M125 20C66 40 66 136 125 156C184 136 184 40 125 20M125 20C98 50 98 126 125 156C152 126 152 50 125 20',
    'M66 54Q125 78 184 54M66 122Q125 98 184 122M57 88L-5 60M193 88L255 112M125 20L140 -5M125 156L106 181',
  ].join('');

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

const webs = { neat: () => spokes() + rings(), spokes, globe, muddled: muddle };

export const webWork: Draw<[which: keyof typeof webs]> = (width, height, which) => {
  const threads = webs[which]();
  const random = chance(6);
  const dew = Array.from({ length: 16 }, () => {
    const [x, y] = spoke(random() * 7, random.between(50, 84));
    return circle(x, y, random.between(1, 2.2), { fill: '#fff', fillOpacity: 0.8 });
  });
  return layers(
    rect([0, 0, width, height], 0, downward('#141b4d', '#2a2f78')),
    stars([8, 12, width - 16, height * 0.62], 30, 5),
    // The Earth below.
    circle(width * 0.5, height * 2.26, height * 1.5, downward('#8fe0ff', [0.12, '#2f8fe0'], '#1d5fb0')),
    at(0, -10, path(threads, { stroke: '#ffffff', strokeWidth: 2.4 }) + layers(dew)),
    at(125, 96, animal('spider', 'calm', { brows: 0.8, mouth: 0.4, smile: 1 }), { scale: 0.42 }),
  );
};
