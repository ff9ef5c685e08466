// A bulb, a battery, and wires that somebody has joined well or badly.
import { across, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { raysOn } from './grounds.ts';
import { before, modelled } from './modelled.ts';

/** The holder's screws stand at x = 30 and 70, the battery's ends at x = 14 and 86. */
const wires = {
  closed: ['M30 47H2V82H14', 'M70 47H98V82H86'],
  open: ['M30 47H2V82H14', 'M70 47H98V55M98 72V82H86'],
  samePole: ['M30 47H6V62H110V82H86', 'M70 47H98V76H86'],
  alone: ['M30 47H2V82H14'],
};

const bulb = () =>
  layers(
    circle(50, 17, 19, outward({ x: 0.38, y: 0.3, radius: 0.75 }, '#ffffff', '#dfeaf6', '#a9bcd4')),
    path('M42 30Q43 36 42 40H58Q57 36 58 30Z', '#c3d2e4'),
    path('M45 34L43 18L47 22L50 17L53 22L57 18L55 34', { stroke: '#6b5a78', strokeWidth: 1.8 }),
    rect([41, 36, 18, 9], 2, across('#f3f0f7', '#9a93ab')),
    rect([24, 42, 52, 10], 3, downward('#7a6488', '#4f3d63')),
    [30, 70].map((x) => circle(x, 47, 3.6, { fill: '#ffd35a', stroke: '#a8700f', strokeWidth: 1 })),
  );

const battery = () =>
  layers(
    rect([82, 77, 7, 10], 2, downward('#f2f0f6', '#a7a0b6')),
    rect([14, 70, 70, 24], 4, downward('#5a5168', '#302840')),
    rect([56, 70, 28, 24], 4, downward('#ffb44a', '#e07a14')),
    path('M70 77V87M65 82H75', { stroke: '#fff', strokeWidth: 3.2 }),
    path('M22 82H32', { stroke: '#fff', strokeWidth: 3.2 }),
  );

export const circuit = before<keyof typeof wires>(
  raysOn('#2fa58f'),
  (size, how) =>
    modelled(
      size,
      layers(
        wires[how].map((wire, i) => path(wire, { stroke: i ? '#ff5247' : '#2f6fe0', strokeWidth: 4.6 })),
        how === 'open' && path('M98 72L112 58', { stroke: '#ffd35a', strokeWidth: 4.6 }),
        bulb(),
        battery(),
      ),
      { canvas: [-4, -4, 122, 102], outline: 2.4 },
    ),
  { size: 0.9, foot: 0.96 },
);
