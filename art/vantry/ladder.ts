// The prize board and the clock.
import { colours, tone } from '../kit/colour.ts';
import { lettering } from '../kit/lettering.ts';
import { type Box, circle, downward, layers, outward, path, rect } from '../kit/svg.ts';
import { desk } from './desks.ts';

const prizes = [
  100, 200, 300, 500, 1000, 2000, 4000, 8000, 16000, 32000, 64000, 125000, 250000, 500000, 1000000,
];
/** Safe prizes: a player who has reached one keeps it. */
const safe = [1000, 32000, 1000000];

const rowHeight = (boardHeight: number) => (boardHeight - 46) / prizes.length;

/** The board with `won` rows reached, counted from below. */
export function prizeBoard(width: number, height: number, won: number): string {
  const box: Box = [4, 3.5, width - 8, height - 15];
  const step = rowHeight(height);
  const rows = prizes.map((_, i) => prizeRow(i + 1, won, 16 + (prizes.length - i - 1) * step, width, step));
  return layers(desk(box, { radius: 20 }), rows);
}

/** One row as it looks when it has just been won, in the middle of its picture. */
export function wonRow(width: number, height: number, number: number): string {
  const step = rowHeight(440);
  return prizeRow(number, number, (height - step) / 2, width, step);
}

function prizeRow(number: number, won: number, y: number, width: number, height: number): string {
  const prize = prizes[number - 1]!;
  const row: Box = [14, y + 1, width - 28, height - 2];
  const now = number === won;
  const isSafe = safe.includes(prize);
  const colour = now ? '#3a2200' : number < won ? '#8df0a0' : isSafe ? '#ffd84a' : '#ffffff';
  const text = { size: isSafe || now ? 18.5 : 16.5, outline: 0, colour };
  return layers(
    now && rect([row[0] - 3, row[1] - 2, row[2] + 6, row[3] + 4], 10, { fill: '#ffe14a', fillOpacity: 0.35 }),
    now
      ? rect(row, 8, downward('#fff3a0', '#ffc61f', '#f39a12'))
      : rect(
          row,
          8,
          isSafe
            ? { fill: '#8a5cff', fillOpacity: 0.5 }
            : { fill: '#fff', fillOpacity: number % 2 ? 0.05 : 0.09 },
        ),
    lettering(String(number), 38, y + height * 0.5 + 5.6, { ...text, size: 14, anchor: 'right' }),
    number < won
      ? path(`M46 ${Math.round(y + height / 2)}l4 4.5l7 -9`, { stroke: '#8df0a0', strokeWidth: 3 })
      : circle(51, y + height / 2, 2.6, { fill: colour, fillOpacity: 0.8 }),
    lettering(`$${prize}`, width - 24, y + height * 0.5 + 6.4, { ...text, anchor: 'right' }),
  );
}

/** Seconds left on a small screen; the last ten in red. */
export function clock(width: number, height: number, seconds: number): string {
  const hurry = seconds <= 10;
  const colour = hurry ? colours.red : '#35d0ff';
  const [x, y] = [width / 2, height / 2 - 4];
  return layers(
    desk([4, 3.5, width - 8, height - 12], { radius: 18, frame: 4.5, lip: 4, shadow: 4 }),
    circle(x, y, 32, outward({}, [0, colour, 0.5], [1, colour, 0])),
    lettering(String(seconds), x, y + 11.5, {
      size: 33,
      ground: colour,
      colour: hurry ? '#ffe3dc' : '#fff',
      foot: hurry ? '#ff9c8a' : '#b5f1ff',
      outlineColour: tone(colour, -0.42, 0.8),
    }),
  );
}
