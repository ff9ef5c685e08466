// Where on Earth the walk begins.
import { thing } from '../../../kit/package-art.ts';
import { at, layers, type Point } from '../../../kit/svg.ts';

const starts: Record<'north' | 'south' | 'equator' | 'paris', readonly [place: Point, turn: number]> = {
  north: [[0, -44], 0],
  south: [[0, 50], 180],
  equator: [[14, 6], 0],
  paris: [[-11, -26], 0],
};

export function start(name: keyof typeof starts): string {
  const [[x, y], turn] = starts[name];
  // The pin's point is the middle of its foot.
  const pin = at(-19, -37.5, thing('round-pushpin', 38, { outline: 1.6 }));
  return at(0, 2, layers(at(-50, -47, thing('globe-showing-europe-africa', 100)), at(x, y, pin, { turn })));
}
