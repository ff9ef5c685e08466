// Buildings of equal blocks.
import { colours, tone } from '../../../kit/colour.ts';
import { at, layers, rect } from '../../../kit/svg.ts';
import { onCube, standing } from './isometric.ts';
import { toy } from './stage.ts';

type Place = readonly [right: number, left: number, up: number];

const filled = (right: number, left: number, up: number): Place[] =>
  Array.from({ length: right * left * up }, (_, i) => [
    i % right,
    Math.floor(i / right) % left,
    Math.floor(i / (right * left)),
  ]);

const buildings = {
  cube: filled(2, 2, 2),
  tower: filled(1, 1, 4),
  wall: [...filled(4, 1, 1), ...filled(3, 1, 2).slice(3)],
  stairs: [...filled(3, 1, 1), ...filled(2, 1, 2).slice(2), [0, 0, 2] as const],
} satisfies Record<string, Place[]>;

const size = 33;

export function building(name: keyof typeof buildings): string {
  const blocks = [...buildings[name]].sort((a, b) => a[0] + a[1] + a[2] - b[0] - b[1] - b[2]);
  const corners = blocks.map(([right, left, up]) => standing(right, left, up, size));
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const middle = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;
  const side = (colour: string) =>
    rect([0, 0, size, size], 0, { fill: colour, stroke: colours.ink, strokeWidth: 1.8 });
  const block = layers(
    onCube('top', size, side(tone(colours.orange, 0.12))),
    onCube('left', size, side(colours.orange)),
    onCube('right', size, side(tone(colours.orange, -0.14))),
  );
  return toy(at(-middle(xs), -middle(ys), layers(corners.map(([x, y]) => at(x, y, block)))), {
    light: 0.2,
    shade: 0.15,
  });
}
