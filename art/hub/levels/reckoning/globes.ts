// Where on Earth the walk begins: a tent, and somebody who thinks it over.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, layers, type Point } from '../../../kit/svg.ts';

const starts: Record<'north' | 'south' | 'equator' | 'paris', readonly [place: Point, turn: number]> = {
  north: [[0, -45], 0],
  south: [[0, 48], 180],
  equator: [[15, 8], 0],
  paris: [[-11, -26], 0],
};

const camp = () =>
  layers(
    at(-27, -27, thing('tent', 30, { outline: 1.4 })),
    at(14, 0, smallAnimal('fox', 'calm', { look: [-0.8, -0.6], brows: 0.9 }), { scale: 0.18 }),
  );

export function start(name: keyof typeof starts): string {
  const [place, turn] = starts[name];
  return layers(at(-52, -50, thing('globe-showing-europe-africa', 104)), at(...place, camp(), { turn }));
}
