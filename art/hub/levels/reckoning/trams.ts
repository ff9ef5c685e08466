// A tram from the front, with its number.
import { colours, tone } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function tram(number: number): string {
  const body = downward(tone(colours.red, 0.05), tone(colours.red, -0.06));
  return layers(
    toy(
      layers(
        path('M0 -58L-24 -70L0 -82L24 -70ZM-16 -82H16', { stroke: '#5d6382', strokeWidth: 4.5 }),
        path('M-64 70V-36Q-64 -58 -40 -60H40Q64 -58 64 -36V70Q64 76 58 76H-58Q-64 76 -64 70Z', body),
        rect([-64, 38, 128, 10], 0, '#fff3d6'),
        rect([-48, -54, 96, 42], 8, '#2b2140'),
        rect([-54, -6, 108, 38], 8, downward('#bfeaff', '#7cc4ea')),
      ),
    ),
    path('M-32 -3L-44 28H-30L-18 -3Z', { fill: '#fff', fillOpacity: 0.5 }),
    lettering(String(number), 0, -19, { size: 39, outline: 0, colour: '#ffd23b' }),
    [-42, 42].map(
      (x) => circle(x, 61, 7.5, '#fff8c9') + circle(x, 61, 7.5, { stroke: '#7a2a2a', strokeWidth: 2 }),
    ),
  );
}
