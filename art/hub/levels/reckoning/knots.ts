// A rope laid in a pretzel. Where it crosses itself decides whether a pull makes a knot of it.
import { at, layers, type Point, path, polyline } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

/**
 * Whether the rope goes over itself on its first pass, at the right, upper and left crossing. The knot holds
 * only if over and under take turns.
 */
export type Crossings = readonly [right: boolean, top: boolean, left: boolean];

const steps = 120;
const loose = 12;

const rope: Point[] = Array.from({ length: steps + 1 }, (_, i) => {
  if (i < loose) return comingIn(i / loose);
  if (i > steps - loose) {
    const [x, y] = comingIn((steps - i) / loose);
    return [-x, y];
  }
  return loop(i / steps);
});

function loop(share: number): Point {
  const t = Math.PI + 2 * Math.PI * share;
  return [26 * (Math.sin(t) + 2 * Math.sin(2 * t)), -26 * (Math.cos(t) - 2 * Math.cos(2 * t))];
}

function comingIn(share: number): Point {
  const [from, bend, to]: Point[] = [[130, 62], [33, 66], loop(loose / steps)];
  const mixed = (axis: 0 | 1) =>
    from![axis] * (1 - share) ** 2 + 2 * bend![axis] * share * (1 - share) + to![axis] * share ** 2;
  return [mixed(0), mixed(1)];
}

/** First and second pass of the three crossings, counted in steps. */
const passes = [
  [15, 65],
  [25, 95],
  [55, 105],
] as const;

export function ropeWith(over: Crossings): string {
  // The rope itself runs on a little beyond its dark edges, or a bridge would show where it ends.
  const strand = (from: number, to: number) => {
    const [edges, points] = [rope.slice(from, to + 1), rope.slice(Math.max(0, from - 1), to + 2)];
    return layers(
      path(polyline(edges), { stroke: '#6a3a1e', strokeWidth: 21, strokeLinecap: 'butt' }),
      path(polyline(points), { stroke: '#f4b85c', strokeWidth: 14, strokeLinecap: 'butt' }),
      path(polyline(points), { stroke: '#ffe2a6', strokeWidth: 4.5, strokeLinecap: 'butt' }),
    );
  };
  const bridges = passes.map(([first, second], i) => {
    const middle = over[i] ? first : second;
    return strand(middle - 4, middle + 4);
  });
  return at(
    0,
    2,
    toy(strand(0, steps) + bridges.join(''), {
      outline: 0,
      light: 0.3,
      shade: 0.2,
      box: [-125, -80, 250, 160],
    }),
  );
}
