// A fairy tale told by three things out of it, on the page of a book.
import { clayThing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, between, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { somebody } from './somebody.ts';

type Prop = (size: number) => string;
const one =
  (name: string): Prop =>
  (size) =>
    somebody(name, size);
const clay =
  (name: string, colour: string): Prop =>
  (size) =>
    clayThing(name, size, colour);

const props: Record<string, readonly [Prop, Prop, Prop]> = {
  aladdin: [clay('magic-lamp', '#f2b32e'), one('genie'), one('ring')],
  sinbad: [one('egg'), one('sailboat'), one('whale')],
  aliBaba: [one('amphora'), one('treasure-chest'), one('door')],
  mowgli: [one('wolf'), one('tiger'), one('snake')],
};

export const tale: Draw<[name: string]> = (w, h, name) => {
  const [left, top, right] = props[name]!;
  const side = h * 0.5;
  return layers(
    rect([0, 0, w, h], 0, downward('#8a4c2c', '#6b3820')),
    path(
      d`M${w * 0.5} ${h * 0.06}Q${w * 0.25} ${-h * 0.04} ${w * 0.02} ${h * 0.05}V${h * 0.95}Q${w * 0.25} ${h * 0.87} ${w * 0.5} ${h * 0.97}Q${w * 0.75} ${h * 0.87} ${w * 0.98} ${h * 0.95}V${h * 0.05}Q${w * 0.75} ${-h * 0.04} ${w * 0.5} ${h * 0.06}Z`,
      between(
        [0, 0],
        [w, 0],
        '#fff3d4',
        '#fffaf0',
        [0.47, '#fff3d8'],
        [0.5, '#dcc094'],
        [0.53, '#fff3d8'],
        '#fffaf0',
        '#fff0cc',
      ),
    ),
    at(w * 0.5 - side * 0.5, h * 0.04, top(side)),
    at(w * 0.04, h * 0.42, left(side)),
    at(w * 0.96 - side, h * 0.42, right(side)),
  );
};
