// Things that a carpenter is asked to build. Three of the four are impossible.
import { colours } from '../../../kit/colour.ts';
import { across, at, ellipse, layers, type Point, path, polygon, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const woods = ['#ffd08a', '#e09a4c', '#a9652f'] as const;
const line = { stroke: colours.ink, strokeWidth: 2.6 };

/** A crate of twelve beams; in the wrong one beams of the back pass before the front. */
function crate(wrong: boolean): string {
  const [side, depth] = [92, 36];
  const beam = (from: Point, to: Point) =>
    layers(
      path(`M${from}L${to}`, { stroke: colours.ink, strokeWidth: 16 }),
      path(`M${from}L${to}`, { stroke: woods[1], strokeWidth: 11.5 }),
      path(`M${from}L${to}`, { stroke: woods[0], strokeWidth: 5 }),
    );
  const front: Point[] = [
    [0, 0],
    [side, 0],
    [side, side],
    [0, side],
  ];
  const back = front.map(([x, y]): Point => [x + depth, y - depth]);
  const round = (corners: Point[]) => corners.map((corner, i) => beam(corner, corners[(i + 1) % 4]!));
  return at(
    -64,
    -26,
    layers(
      round(back),
      front.map((corner, i) => beam(corner, back[i]!)),
      round(front),
      wrong && beam(back[3]!, back[0]!) + beam(back[2]!, back[3]!),
    ),
  );
}

/** Three beams, each in front of the next. */
function triangle(): string {
  const height = 8;
  const lane = 17.5;
  // A point by its distances from the three sides, in widths of a beam.
  const point = (...far: number[]): Point => [
    ((far[2]! - far[1]!) / Math.sqrt(3)) * lane,
    (height / 3 - far[0]!) * lane + 18,
  ];
  const arm = [
    [0, height - 1, 1],
    [0, 1, height - 1],
    [height - 3, 1, 2],
    [height - 4, 2, 2],
    [1, 2, height - 3],
    [1, height - 1, 0],
  ];
  return layers(
    woods.map((wood, turn) => {
      const corners = arm.map((far) => point(...[0, 1, 2].map((side) => far[(side + turn) % 3]!)));
      return path(polygon(corners), { fill: wood, ...line });
    }),
  );
}

/** Two square prongs that arrive as three round ones: each edge belongs to both. */
function fork(): string {
  const edges = [-60, -36, -12, 12, 36, 60] as const;
  const [a, b, c, d, e, f] = edges;
  const [left, inner, right, depth] = [-84, 34, 62, 24];
  const fading = (from: number, to: number, ...shares: [number, number]) =>
    rect(
      [left, from, inner - left, to - from],
      0,
      across([0.2, woods[0], shares[0]], [0.8, woods[0], shares[1]]),
    );
  return layers(
    path(`M${left} ${a}H${right + depth}L${right} ${b}H${left}Z`, woods[0]),
    path(`M${right} ${b}L${right + depth} ${a}V${f - depth}L${right} ${f}Z`, woods[2]),
    path(`M${inner} ${b}H${right}V${f}H${left}V${e}H${inner}Z`, woods[1]),
    fading(b, c, 0, 1) + fading(c, d, 1, 0) + fading(d, e, 0, 1),
    path(
      `M${left} ${a}H${right + depth}V${f - depth}L${right} ${f}H${left}M${left} ${b}H${right}V${f}M${right} ${b}l${depth} ${-depth}M${left} ${c}H${inner}V${e}H${left}M${left} ${d}H${inner}`,
      line,
    ),
    [a, c, e].map((top) => ellipse(left, top + 12, 7, 12, { fill: woods[1], ...line })),
  );
}

const orders = { crate: () => crate(false), strayCrate: () => crate(true), triangle, fork };

export const carpentry = (order: keyof typeof orders): string =>
  toy(orders[order](), { outline: 0, light: 0, shade: 0 });
