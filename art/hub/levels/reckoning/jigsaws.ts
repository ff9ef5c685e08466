// A piece of a jigsaw puzzle, its sides told clockwise from the top.
import { tone } from '../../../kit/colour.ts';
import { at, between, d, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

/** A straight side, a knob or a hole for one. */
type Side = 0 | 1 | -1;

export interface Piece {
  colour: string;
  sides: readonly [Side, Side, Side, Side];
  turn?: number;
}

const half = 42;

export function jigsawPiece({ colour, sides, turn = 0 }: Piece): string {
  const outline = sides.map((side, i) => {
    // Along the top from left to right, then turned a quarter for each further side.
    const [cos, sin] = [
      [1, 0],
      [0, 1],
      [-1, 0],
      [0, -1],
    ][i]!;
    const point = (x: number) => d`${x * cos! + half * sin!} ${x * sin! - half * cos!}`;
    const knob = side && d`L${point(-9)}A14 14 0 1 ${side > 0 ? 1 : 0} ${point(9)}`;
    return `${i ? 'L' : 'M'}${point(-half)}${knob || ''}L${point(half)}`;
  });
  const light = between([0, -60], [0, 60], tone(colour, 0.07), tone(colour, -0.07));
  return toy(at(0, 0, path(`${outline.join('')}Z`, light), { turn, scale: 1.22 }));
}
