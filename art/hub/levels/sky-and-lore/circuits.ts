// A bulb, a battery, and wires that somebody has joined well or badly.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { across, at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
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
    circle(50, 17, 19, outward({ x: 0.38, y: 0.3, radius: 0.75 }, '#fffdf0', '#f7e9b8', '#cdb878')),
    path('M42 30Q43 36 42 40H58Q57 36 58 30Z', '#c3d2e4'),
    at(50, 15, thingFace({ lid: '#f7e9b8', change: { look: [0, 0.9], brows: 0.7, smile: 1 }, line: 5 }), {
      scale: 0.36,
    }),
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
  indoors('workshop', 3),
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
