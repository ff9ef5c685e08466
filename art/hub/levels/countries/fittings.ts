// What is fixed to the walls of houses abroad.
import { finished } from '../../../kit/finish.ts';
import { lettering } from '../../../kit/lettering.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, around, at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';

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
  const [x, y, side] = [width / 2, height / 2, height * 0.8];
  const plate = layers(
    rect([-50, -50, 100, 100], 16, downward('#ffffff', '#e9e6f4')),
    rect([-42, -42, 84, 84], 12, {
      fill: downward('#f1eef9', '#ffffff'),
      stroke: '#cfc9e2',
      strokeWidth: 1.4,
    }),
  );
  return layers(
    backdrop(width, height, 'rays', 5),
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
  const [x, y, side] = [width / 2, height / 2, height * 0.78];
  const half = side / 2;
  const wood = layers(
    rect([x - half, y - half, side, side], 14, downward('#f7c98a', '#d9965a')),
    rect([x - half + 9, y - half + 9, side - 18, side - 18], 8, downward('#fffaf0', '#f7e6c8')),
  );
  return layers(
    backdrop(width, height, 'rays', 2),
    finished(wood, { size: 120, box: [x - half, y - half, side, side], outline: 2.2 }),
    lettering(letter, x, y + side * 0.25, {
      size: side * 0.68,
      outline: 0,
      colour: '#e0483f',
      foot: '#c9302f',
    }),
  );
};
