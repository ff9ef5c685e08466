// Letter boxes and taxis in the streets of great cities.
import { lit } from '../../../kit/colour.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { type CardDraw, peeking } from '../neighbours.ts';
import { street } from '../places/outdoors.ts';
import { toy } from './toy.ts';

/** A round letter box in any colour. */
export const letterBox: Draw<[colour: string]> = (width, height, colour) => {
  const body = across(lit(colour, 0.03), [0.3, lit(colour, 0.1)], [0.6, colour], lit(colour, -0.14));
  const box = layers(
    rect([-22, -9, 44, 9], 1.5, across('#5a5470', '#2f2a45')),
    rect([-20, -80, 40, 72], 0, body),
    path('M-24 -78C-24 -92 -14 -98 0 -98C14 -98 24 -92 24 -78Q0 -70 -24 -78Z', body),
    path('M-24 -78Q0 -70 24 -78V-73Q0 -65 -24 -73Z', lit(colour, -0.12)),
    rect([-13, -64, 26, 6], 2, '#2a1a3a'),
    rect([-14, -66, 28, 2.6], 1.2, lit(colour, 0.12)),
    rect([-14, -52, 28, 38], 2, { fill: 'none', stroke: lit(colour, -0.16), strokeWidth: 1.8 }),
    rect([-8, -47, 16, 12], 1, downward('#fff', '#dfe6f2')),
    path('M-8 -47L0 -40L8 -47', { stroke: '#8f9ab5', strokeWidth: 1.4 }),
  );
  return layers(
    street(width, height),
    contactShadow(width / 2, height * 0.93, height * 0.6, 0.35),
    toy(width / 2, height * 0.93, height * 0.84, box),
  );
};

/** Coach paint, and the stripe of chequers that some cities want. */
const taxis = {
  london: { body: '#3f3a58', chequers: false },
  newYork: { body: '#ffc61f', chequers: true },
  berlin: { body: '#f2e3b8', chequers: false },
  bangkok: { body: '#ff6fae', chequers: false },
};

export const taxi: CardDraw<keyof typeof taxis> = (width, height, city, seat) => {
  const { body, chequers } = taxis[city];
  const wheel = (x: number) =>
    layers(circle(x, -12, 13, '#2f2a45'), circle(x, -12, 7, '#dfe6f2'), circle(x, -12, 2.6, '#8a94b5'));
  const squares = Array.from({ length: 20 }, (_, i) =>
    rect([-55 + Math.floor(i / 2) * 11 + (i % 2) * 5.5, -34 + (i % 2) * 4, 5.5, 4], 0, '#2f2a45'),
  );
  const car = layers(
    path(
      'M-66 -14C-70 -30 -66 -40 -52 -42L-44 -44C-38 -62 -34 -70 -22 -71H22C34 -70 40 -62 46 -46L58 -42C70 -38 70 -26 68 -14Z',
      downward(lit(body, 0.1), body, lit(body, -0.1)),
    ),
    path(
      'M-36 -45C-32 -58 -29 -64 -21 -64H-4V-45ZM3 -45V-64H21C29 -64 33 -58 37 -45Z',
      downward('#d6f3ff', '#8fc9ec'),
    ),
    path('M-30 -48L-22 -61M12 -48L20 -61', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 3 }),
    path('M-1 -42V-14M-40 -42C-42 -30 -40 -22 -36 -14', { stroke: lit(body, -0.18), strokeWidth: 1.6 }),
    rect([-16, -37, 8, 2.6], 1.3, '#e9eef7'),
    chequers && squares,
    rect([-13, -82, 26, 11], 4, downward('#fff8c9', '#ffc22a')),
    rect([58, -36, 9, 8], 3, '#fff3a0'),
    rect([-67, -34, 6, 8], 2, '#ff5247'),
    rect([-70, -18, 140, 6], 3, across('#dfe6f2', '#8a94b5')),
    [-38, 40].map(wheel),
  );
  return layers(
    street(width, height),
    contactShadow(width / 2, height * 0.93, height * 0.8, 0.35),
    toy(width / 2, height * 0.95, height * 0.98, car, { outline: 2.2 }),
    driver(width / 2, height * 0.95, height * 0.0098, seat),
  );
};

/** The driver in the front window, on the canvas of the car. */
const driver = (x: number, foot: number, scale: number, seat: number) =>
  at(
    x,
    foot,
    clipped(
      path('M3 -45V-64H21C29 -64 33 -58 37 -45Z', '#000'),
      peeking(seat + 8, 18, -43, 25, { mood: 'glad', change: { look: [0.9, 0], mouth: 0.3, ears: -1 } }),
    ),
    { scale },
  );
