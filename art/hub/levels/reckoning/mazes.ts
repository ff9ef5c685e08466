// A hedge maze from above: the animal at the left wants the cheese at the right.
import { type AnimalName, animalPicture } from '../../../kit/animals/herd.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface Maze {
  runner: AnimalName;
  /** Hedges between the 5 by 3 rooms, as lines from corner to corner, with x and y counted in rooms. */
  hedges: string;
}

const room = 44;
const [left, top] = [-2.5 * room, -1.5 * room];

export function maze({ runner, hedges }: Maze): string {
  const lines = `M0 0H5V3H0Z${hedges}`.replace(/\d+/g, (corner) => String(Number(corner) * room));
  const hedge = (colour: string, width: number) => path(lines, { stroke: colour, strokeWidth: width });
  return layers(
    rect([left, top, room * 5, room * 3], 0, '#ffe9b0'),
    at(
      left + 2,
      top + room + 2,
      animalPicture(40, 40, runner, 'calm', { look: [1, 0], smile: 1, brows: 0.8 }),
    ),
    at(left + room * 4 + 5, top + room + 5, thing('cheese-wedge', 34, { outline: 1.6 })),
    toy(at(left, top, hedge('#3f9b3a', 9) + at(-0.8, -1.2, hedge('#6ecb52', 4))), { outline: 1.8 }),
  );
}
