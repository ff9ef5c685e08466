// National flags as cloth in the wind.
import { gold } from './colour.ts';
import { finished } from './finish.ts';
import { flag } from './package-art.ts';
import { across, at, type Box, circle, clipped, d, layers, path, rect } from './svg.ts';

/** Light and shade of the folds, from the pole to the free edge. */
const folds = () =>
  across(
    [0, '#000', 0.2],
    [0.1, '#fff', 0.22],
    [0.28, '#000', 0.14],
    [0.46, '#fff', 0.26],
    [0.66, '#000', 0.17],
    [0.84, '#fff', 0.22],
    [1, '#000', 0.16],
  );

/**
 * The flag of a country, named by its two-letter code, on a golden pole. `cloth` is the place of the cloth;
 * the pole reaches down to y = `foot`.
 */
export const flyingFlag = (code: string, cloth: Box, foot: number): string =>
  flying((width) => flag(code, width), cloth, foot);

/** Like `flyingFlag`, with any cloth: `pattern` draws it `width` wide and three quarters of that high. */
export function flying(pattern: (width: number) => string, [x, y, width, height]: Box, foot: number): string {
  const hem = d`M0 4Q${width * 0.25} -6 ${width * 0.5} 3T${width} 1V${height - 4}Q${width * 0.75} ${height + 6} ${width * 0.5} ${height - 2}T0 ${height - 2}Z`;
  const spare = 6; // cloth that the waves of its edges need beyond the box
  const cloth = layers(
    `<g transform="translate(0 ${-spare}) scale(1 ${(height + 2 * spare) / (width * 0.75)})">${pattern(width)}</g>`,
    rect([0, -8, width, height + 16], 0, folds()),
  );
  const pole = layers(
    rect([x - 7, y - 10, 7, foot - y + 10], 3, across(...gold)),
    circle(x - 3.5, y - 11, 6, '#ffc61f'),
  );
  const whole: Box = [x - 10, y - 18, width + 20, foot - y + 20];
  return finished(pole + at(x, y, clipped(path(hem, '#000'), cloth)), {
    size: 77,
    box: whole,
    outline: 2.2,
    light: 0.3,
    shade: 0.25,
  });
}
