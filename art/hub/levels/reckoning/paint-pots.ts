// Open pots of paint, each of another colour.
import { colours, tone } from '../../../kit/colour.ts';
import { at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const paints = [
  colours.red,
  colours.yellow,
  colours.blue,
  colours.green,
  colours.purple,
  colours.orange,
  colours.pink,
];

export function paintPots(count: number): string {
  const rows = count > 4 ? [Math.ceil(count / 2), Math.floor(count / 2)] : [count];
  const pot = (colour: string) =>
    layers(
      path('M-22 -20V22A22 8 0 0 0 22 22V-20Z', downward('#f2f5fb', '#b9c3d9')),
      ellipse(0, -20, 22, 8, '#8d97b3'),
      ellipse(0, -19, 18, 6, colour),
      path('M-22 -12Q-12 -6 -8 6Q-4 14 0 4Q6 -6 22 -12V-20A22 8 0 0 1 -22 -20Z', colour),
      ellipse(0, -20, 18, 5.6, tone(colour, -0.1)),
    );
  let next = 0;
  return toy(
    layers(
      rows.map((row, i) =>
        Array.from({ length: row }, (_, j) =>
          at((j - (row - 1) / 2) * 52, i * 38, pot(paints[next++]!), {
            scale: rows.length > 1 ? 1 : 1.1,
          }),
        ).join(''),
      ),
    ),
    { outline: 2 },
  );
}
