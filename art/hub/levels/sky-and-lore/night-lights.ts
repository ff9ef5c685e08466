// Lights that glow at the press of a finger.
import { across, at, circle, layers, outward, path, rect } from '../../../kit/svg.ts';
import { night } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const lighter = () => {
  const steel = across('#ffffff', '#c9d2e4', '#8d98b4');
  return layers(
    path(
      'M58 6C66 18 72 24 70 34A12.5 12.5 0 0 1 45 34C44 24 52 18 58 6Z',
      outward({ y: 0.72, radius: 0.62 }, '#fffde0', '#ffe04a', '#ff7a1e'),
    ),
    rect([44, 40, 27, 16], 2, across('#f2f4fa', '#aab4ca')),
    path('M50 44v8M57.5 44v8M65 44v8', { stroke: '#5d6782', strokeWidth: 3 }),
    circle(76, 48, 6, '#7a849e'),
    rect([36, 54, 46, 44], 5, steel),
    path('M36 66H82', { stroke: '#7d88a6', strokeWidth: 2 }),
    path('M42 76V90', { stroke: '#fff', strokeWidth: 4 }),
    at(38, 59, rect([-30, -44, 30, 42], 5, steel), { turn: -24 }),
  );
};

export const nightLight = thingOrOwn(night, { lighter }, { size: 0.78, foot: 0.92 });
