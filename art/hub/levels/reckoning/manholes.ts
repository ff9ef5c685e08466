// An iron cover beside its own hole in the street.
import { eyes } from '../../../kit/animals/face.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { at, layers, path } from '../../../kit/svg.ts';
import { regular } from './figures.ts';
import { toy } from './stage.ts';

const corners = { round: 40, square: 4, triangle: 3, hexagon: 6 } as const;

/** Two eyes in the dark of the hole. */
const somebody = () =>
  at(0, 4, eyes({ x: 20, y: 0, iris: '#ffc61f', lid: '#231c3a' }, posed('calm', { look: [0.9, -0.3] })), {
    scale: 0.62,
  });

export function manhole(shape: keyof typeof corners): string {
  const count = corners[shape];
  const size = { 3: 64, 4: 60 }[count as number] ?? 52;
  const ring = (radius: number, paint: string) => path(regular(count, radius), paint);
  const lid = layers(
    ring(size, '#8d94ad'),
    ring(size * 0.84, '#5d6382'),
    ring(size * 0.72, '#8d94ad'),
    ring(size * 0.5, '#5d6382'),
    ring(size * 0.36, '#9aa1ba'),
  );
  const drop = count === 3 ? 14 : 0;
  return layers(
    at(-50, drop, layers(ring(size * 1.08, '#c9c6d2'), ring(size, '#231c3a'), somebody())),
    at(52, drop, toy(lid)),
  );
}
