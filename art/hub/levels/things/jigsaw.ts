// A picture sawn into pieces, one of them still beside it.
import { flatThing } from '../../../kit/package-art.ts';
import { at, clipped, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const [COLUMNS, ROWS, SIDE] = [4, 3, 44];

/** From one corner of a piece to the next, with a knob in the middle; `out` tells to which side. */
const cut = (turned: boolean, out: 1 | -1): string => {
  const [near, far, knob] = [SIDE * 0.38, SIDE * 0.62, SIDE * 0.2 * out];
  const step = (along: number, aside: number) => (turned ? d`${aside} ${along}` : d`${along} ${aside}`);
  return `l${step(near, 0)}c${step(0, knob * 0.4)} ${step(-SIDE * 0.12, knob)} ${step((far - near) / 2, knob)}s${step((far - near) / 2 + SIDE * 0.12, -knob * 0.6)} ${step((far - near) / 2, -knob)}l${step(SIDE - far, 0)}`;
};

const saw = (): string =>
  [
    ...Array.from(
      { length: ROWS - 1 },
      (_, y) =>
        `M0 ${(y + 1) * SIDE}${Array.from({ length: COLUMNS }, (_, x) => cut(false, (x + y) % 2 ? 1 : -1)).join('')}`,
    ),
    ...Array.from(
      { length: COLUMNS - 1 },
      (_, x) =>
        `M${(x + 1) * SIDE} 0${Array.from({ length: ROWS }, (_, y) => cut(true, (x + y) % 2 ? -1 : 1)).join('')}`,
    ),
  ].join('');

export function puzzle(name: string): string {
  const [width, height] = [COLUMNS * SIDE, ROWS * SIDE];
  const board = rect([0, 0, width, height], 5, '#000');
  return at(
    -width / 2,
    -height / 2,
    glossy(
      layers(
        clipped(
          board,
          layers(
            rect([0, 0, width, height], 0, downward('#bfe6fb', '#fff0c4')),
            at(width / 2 - 62, 4, flatThing(name, 124)),
          ),
        ),
        path(saw(), { stroke: '#5a3a2a', strokeWidth: 2.2 }),
      ),
      { box: [0, 0, width, height] },
    ),
  );
}
