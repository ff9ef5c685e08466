// What may be left of a paper ring cut along its middle.
import { at, clipped, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const band = (rx: number, ry: number, colour: string, pale: string) =>
  toy(
    layers(
      ellipse(0, 0, rx, ry, { stroke: colour, strokeWidth: 19 }),
      ellipse(0, 0, rx, ry, { stroke: pale, strokeWidth: 10 }),
    ),
  );
const red = (rx: number, ry: number) => band(rx, ry, '#e8405a', '#ff8a98');
const blue = (rx: number, ry: number) => band(rx, ry, '#2a80da', '#7cc0ff');

const remains = {
  loop: () => red(98, 52),
  two: () => at(-57, 0, red(40, 46)) + at(57, 0, blue(40, 46)),
  linked: () =>
    layers(
      at(-32, 0, red(54, 50)),
      at(32, 0, blue(54, 50)),
      // Below, the red one lies on top again.
      clipped(rect([-30, 10, 60, 70], 0, '#000'), at(-32, 0, red(54, 50))),
    ),
  strip: () =>
    toy(
      layers(
        path('M-104 8Q-52 -34 0 0T104 -8', { stroke: '#e8405a', strokeWidth: 21, strokeLinecap: 'butt' }),
        path('M-104 8Q-52 -34 0 0T104 -8', { stroke: '#ff8a98', strokeWidth: 11, strokeLinecap: 'butt' }),
      ),
    ),
};

export const remaining = (what: keyof typeof remains): string => remains[what]();
