// A pair of scales with wool in the left pan and an iron weight in the right one.
import { lettering } from '../../../kit/lettering.ts';
import { at, circle, downward, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface Weighing {
  wool: number;
  iron: number;
  /** The load that the scales show as heavier, rightly or not. Without this they are level. */
  heavier?: 'wool' | 'iron';
}

const numbered = (load: string, amount: number, colour: string) =>
  layers(load, lettering(String(amount), 0, -11, { size: 27, outline: 0, colour }));

/** Scale of a load, which stands on the origin: two of a thing have twice the volume of one. */
const scaleOf = (amount: number) => ({ scale: amount === 1 ? 1 : 1.24 });

const wool = (amount: number) => {
  const fleece =
    'M-22 0C-34 -2 -34 -18 -25 -21C-30 -34 -14 -42 -7 -36C0 -47 18 -42 17 -32C30 -34 35 -19 27 -14C33 -4 24 1 17 0Z';
  return at(0, 0, numbered(path(fleece, downward('#ffffff', '#e3e6f2')), amount, '#5b4a78'), scaleOf(amount));
};

const iron = (amount: number) => {
  const weight = layers(
    circle(0, -38, 8, { fill: 'none', stroke: '#4b4f63', strokeWidth: 5 }),
    path('M-17 -34H17L25 -3Q25 0 22 0H-22Q-25 0 -25 -3Z', downward('#7d849c', '#474b60')),
  );
  return at(0, 0, numbered(weight, amount, '#ffffff'), scaleOf(amount));
};

export function balance({ wool: left, iron: right, heavier }: Weighing): string {
  const tilt = heavier === 'wool' ? -14 : heavier === 'iron' ? 14 : 0;
  const ends: [Point, Point] = [
    [-66, -48 - tilt],
    [66, -48 + tilt],
  ];
  const pan = ([x, y]: Point, load: string) =>
    layers(
      path(`M${x} ${y}L${x - 34} ${y + 74}M${x} ${y}L${x + 34} ${y + 74}`, {
        stroke: '#7a5a2a',
        strokeWidth: 2.4,
      }),
      at(x, y + 75, load),
      path(
        `M${x - 42} ${y + 73}H${x + 42}Q${x + 34} ${y + 90} ${x} ${y + 90}T${x - 42} ${y + 73}Z`,
        downward('#ffe27a', '#d98212'),
      ),
    );
  return toy(
    layers(
      rect([-6, -52, 12, 120], 4, downward('#ffd23b', '#c9780f')),
      rect([-38, 62, 76, 13], 6, downward('#ffd23b', '#c9780f')),
      path(`M${ends[0]}L${ends[1]}`, { stroke: '#e39a1c', strokeWidth: 9 }),
      circle(0, -48, 9, '#ff5247'),
      pan(ends[0], wool(left)),
      pan(ends[1], iron(right)),
    ),
    { outline: 2 },
  );
}
