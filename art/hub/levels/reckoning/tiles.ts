// A glazed floor tile.
import { tone } from '../../../kit/colour.ts';
import { circle, downward, layers, path } from '../../../kit/svg.ts';
import { regular } from './figures.ts';
import { toy } from './stage.ts';

export function tile(corners: number): string {
  const glaze = '#3fb6c9';
  const size = 82 - corners * 2.5;
  return layers(
    toy(path(regular(corners, size), downward(tone(glaze, 0.1), glaze, tone(glaze, -0.06)))),
    path(regular(corners, size * 0.72), { stroke: '#fff', strokeWidth: 5 }),
    path(regular(corners, size * 0.4, 180 / corners), '#ffd76a'),
    circle(0, 0, size * 0.1, '#ff7a5c'),
  );
}
