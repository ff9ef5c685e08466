// The upper part of a dartboard with one dart in it.
import { lettering } from '../../../kit/lettering.ts';
import { at, circle, layers, path } from '../../../kit/svg.ts';
import { wedge } from './figures.ts';
import { toy } from './stage.ts';

const radius = 101;
const middle = 49;
/** From the outside in: how far each ring reaches, and its two colours by turns. */
const rings = [
  [1, '#2f9e4f', '#e2433a'],
  [0.9, '#fff0cf', '#322b42'],
  [0.62, '#2f9e4f', '#e2433a'],
  [0.5, '#fff0cf', '#322b42'],
] as const;
const numbers = [20, 1, 18, 4, 5, 12];
const turns = [0, 18, 36, 54, -18, -36];

/** `reach` is how far from the middle the dart sticks, straight above it. */
export function dart(reach: number): string {
  const board = rings.map(([share, light, dark]) =>
    Array.from({ length: 20 }, (_, i) =>
      path(wedge(radius * share, i * 18 - 9, i * 18 + 9), i % 2 ? light : dark),
    ).join(''),
  );
  const labels = turns.map((turn, i) =>
    at(0, middle, lettering(String(numbers[i]), 0, -radius - 3, { size: 15, outline: 0, colour: '#fff' }), {
      turn,
    }),
  );
  const flight = layers(
    path('M0 0L26 -22', { stroke: '#dfe5f2', strokeWidth: 4 }),
    path('M22 -19L44 -38', { stroke: '#ffc61f', strokeWidth: 9 }),
    path('M42 -36L50 -60L68 -62L60 -56L70 -44L64 -36Z', '#2ea9f7'),
  );
  return layers(
    toy(circle(0, middle, radius + 20, '#29233a')),
    at(0, middle, layers(board, circle(0, 0, 18, '#2f9e4f'), circle(0, 0, 9, '#e2433a'))),
    labels,
    at(0, middle - radius * reach, toy(at(0, 0, flight, { turn: 48 }), { box: [-4, -34, 100, 60] })),
  );
}
