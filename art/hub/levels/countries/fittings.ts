// Sockets, buttons, clocks and other small things that look different abroad.
import { finished } from '../../../kit/finish.ts';
import { lettering } from '../../../kit/lettering.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, around, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { type CardDraw, peeking } from '../neighbours.ts';
import { indoors } from '../places/rooms.ts';

const hole = '#2a2140';
const slot = (x: number, y: number, width: number, height: number, turn = 0) =>
  at(x, y, rect([-width / 2, -height / 2, width, height], 1, hole), { turn });

/** The holes of each country's wall socket, about its middle; the plate is 100 wide. */
const sockets = {
  denmark: [
    circle(-15, -10, 5.5, hole),
    circle(15, -10, 5.5, hole),
    path('M-16 10H16C15 30 -15 30 -16 10Z', hole),
  ],
  usa: [slot(-14, -10, 6, 22), slot(14, -10, 6, 18), path('M-7 26V19A7 7 0 0 1 7 19V26Z', hole)],
  britain: [slot(0, -17, 9, 19), slot(-18, 14, 19, 8), slot(18, 14, 19, 8)],
  australia: [slot(-15, -9, 6.5, 21, 32), slot(15, -9, 6.5, 21, -32), slot(0, 20, 6.5, 20)],
};

export const socket: Draw<[country: keyof typeof sockets]> = (width, height, country) => {
  const [x, y, side] = [width * 0.54, height / 2, height * 0.8];
  const plate = layers(
    rect([-50, -50, 100, 100], 16, downward('#ffffff', '#e9e6f4')),
    rect([-42, -42, 84, 84], 12, {
      fill: downward('#f1eef9', '#ffffff'),
      stroke: '#cfc9e2',
      strokeWidth: 1.4,
    }),
  );
  return layers(
    indoors('parlour', 4)(width, height),
    finished(at(x, y, plate, { scale: side / 100 }), {
      size: side,
      box: [x - side / 2, y - side / 2, side, side],
      outline: 2.2,
    }),
    at(x, y, layers(sockets[country]), { scale: side / 100 }),
  );
};

/** A button of a lift, lit up. */
export const liftButton: Draw<[floor: number]> = (width, height, floor) => {
  const [x, y, radius] = [width / 2, height / 2, height * 0.34];
  const steel = across('#e9eef7', '#c3ccde', '#eef2fa', '#b3bdd3');
  return layers(
    rect([0, 0, width, height], 0, steel),
    path(`M0 ${height * 0.04}H${width}M0 ${height * 0.96}H${width}`, {
      stroke: '#8f9ab5',
      strokeOpacity: 0.6,
      strokeWidth: 2,
    }),
    [0.06, 0.94].flatMap((share) =>
      [0.14, 0.86].map((down) => circle(width * share, height * down, 4, '#8f9ab5')),
    ),
    finished(circle(x, y, radius, downward('#8a94b5', '#dfe6f4')), {
      size: radius * 2,
      box: [x - radius, y - radius, 2 * radius, 2 * radius],
      outline: 2.2,
    }),
    circle(x, y, radius * 0.84, around([x, y], radius * 0.84, '#fffbe0', '#ffd75a', '#ff9f2a')),
    lettering(String(floor), x, y + radius * 0.42, { size: radius * 1.2, colour: '#4a2a5e', outline: 0 }),
  );
};

/** A wooden letter, as children play with. */
export const letterBlock: Draw<[letter: string]> = (width, height, letter) => {
  const [x, y, side] = [width * 0.54, height / 2, height * 0.78];
  const half = side / 2;
  const wood = layers(
    rect([x - half, y - half, side, side], 14, downward('#f7c98a', '#d9965a')),
    rect([x - half + 9, y - half + 9, side - 18, side - 18], 8, downward('#fffaf0', '#f7e6c8')),
  );
  return layers(
    indoors('classroom', 2)(width, height),
    finished(wood, { size: 120, box: [x - half, y - half, side, side], outline: 2.2 }),
    lettering(letter, x, y + side * 0.25, {
      size: side * 0.68,
      outline: 0,
      colour: '#e0483f',
      foot: '#c9302f',
    }),
  );
};

/** A wall clock; the hours may have a fraction. */
export const clock: Draw<[hours: number]> = (width, height, hours) => {
  const [x, y, radius] = [width * 0.54, height / 2, height * 0.42];
  const hand = (turn: number, length: number, thick: number) =>
    at(x, y, path(d`M0 ${radius * 0.12}V${-radius * length}`, { stroke: '#33234a', strokeWidth: thick }), {
      turn,
    });
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(
      x,
      y,
      path(d`M0 ${-radius * 0.8}V${-radius * (i % 3 ? 0.74 : 0.66)}`, {
        stroke: '#33234a',
        strokeWidth: i % 3 ? 3 : 5,
      }),
      { turn: i * 30 },
    ),
  );
  return layers(
    indoors('parlour', 5)(width, height),
    finished(circle(x, y, radius, downward('#ff8a72', '#e0362f')), {
      size: radius * 2,
      box: [x - radius, y - radius, 2 * radius, 2 * radius],
      outline: 2.2,
    }),
    circle(x, y, radius * 0.87, downward('#ffffff', '#eee9f7')),
    marks,
    hand(hours * 30, 0.45, 7),
    hand((hours % 1) * 360, 0.66, 4.6),
    circle(x, y, 5.5, '#ff5247'),
  );
};

/** A key of a computer's keyboard. */
export const key: Draw<[sign: string]> = (width, height, sign) => {
  const [x, y, side] = [width / 2, height * 0.48, height * 0.72];
  const half = side / 2;
  const cap = layers(
    rect([x - half - 9, y - half - 4, side + 18, side + 20], 18, downward('#6a5f92', '#3f3766')),
    rect([x - half, y - half, side, side], 13, downward('#8f84ba', '#6f649c')),
  );
  return layers(
    indoors('classroom', 3)(width, height),
    finished(cap, { size: 120, box: [x - half - 9, y - half - 4, side + 18, side + 20], outline: 2.2 }),
    lettering(sign, x, y + side * 0.27, { size: side * 0.76, outline: 0, foot: '#fff' }),
  );
};

/** The oval on the back of a car that tells its country. An animal looks out of the rear window. */
export const carSticker: CardDraw<string> = (width, height, code, seat) => {
  const [x, y] = [width / 2, height * 0.66];
  const [rx, ry] = [width * 0.35, height * 0.29];
  const sill = height * 0.34;
  const window = d`M${width * 0.1} ${sill}Q${width * 0.13} ${height * 0.02} ${width * 0.2} ${-height * 0.05}H${width * 0.8}Q${width * 0.87} ${height * 0.02} ${width * 0.9} ${sill}Z`;
  return layers(
    rect([0, 0, width, height], 0, downward('#5fc3f2', [0.55, '#2f8fd8'], '#1f6ab0')),
    path(window, { fill: downward('#d6f3ff', '#9fd0ee'), stroke: '#1a4f86', strokeWidth: 4 }),
    peeking(seat + 8, width * 0.5, sill, height * 0.31, {
      mood: 'glad',
      change: { look: [0, 0.6], mouth: 0.3 },
    }),
    path(d`M0 ${sill + 5}H${width}`, { stroke: '#fff', strokeOpacity: 0.5, strokeWidth: 3 }),
    [0.02, 0.98].map((share) =>
      rect([width * share - 11, height * 0.44, 22, height * 0.3], 7, downward('#ff8a72', '#d8323a')),
    ),
    finished(ellipse(x, y, rx, ry, downward('#ffffff', '#eceff6')), {
      size: 120,
      box: [x - rx, y - ry, rx * 2, ry * 2],
      outline: 2.2,
    }),
    ellipse(x, y, rx * 0.92, ry * 0.89, { fill: 'none', stroke: '#2a2140', strokeWidth: 3.4 }),
    lettering(code, x, y + 26, { size: 72, outline: 0, colour: '#2a2140' }),
  );
};
