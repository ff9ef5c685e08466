// Tracks of skis, a sledge, a bicycle and a car in fresh snow, seen from above.
import { fir } from '../../../kit/scenery/plants.ts';
import { softPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, ellipse, layers, type Point, path, rect } from '../../../kit/svg.ts';

const every = <T>(step: number, draw: (x: number, i: number) => T): T[] =>
  Array.from({ length: Math.ceil(360 / step) }, (_, i) => draw(i * step - 180, i));

const dent = '#8fb4dc';
/** A dent has a dark side towards the light and a bright one away from it. */
const groove = (line: string, strokeWidth: number): string =>
  layers(
    path(line, { stroke: '#fff', strokeWidth: strokeWidth + 3 }),
    path(line, { stroke: dent, strokeWidth }),
  );
const straight = (y: number) => `M-190 ${y}H190`;

const wave = (shift: number, height: number): string =>
  softPath(
    every(30, (x, i): Point => [x, Math.sin(i * 0.8 + shift) * height]),
    { open: true },
  );

const boot = (x: number, y: number): string =>
  layers(ellipse(x, y, 11, 5.5, dent), ellipse(x - 14, y, 5, 4.5, dent));

/** The tracks run along the x axis, the middle of the way at the origin. */
const tracks = {
  skis: layers(
    groove(straight(-10), 8),
    groove(straight(10), 8),
    every(64, (x, i) => {
      const y = i % 2 ? 36 : -36;
      return layers(
        circle(x, y, 7, '#fff'),
        circle(x, y, 5.5, dent),
        path(`M${x + 6} ${y}h16`, { stroke: dent, strokeWidth: 2 }),
      );
    }),
  ),
  sledge: layers(
    groove(straight(-30), 6),
    groove(straight(30), 6),
    every(46, (x, i) => boot(x, i % 2 ? 9 : -9)),
  ),
  bicycle: layers(groove(wave(0, 9), 7), groove(wave(1.1, 14), 7)),
  car: [-34, 34].map((y) =>
    layers(
      groove(straight(y), 26),
      every(13, (x) => path(`M${x} ${y - 12}l7 12l-7 12`, { stroke: '#eef6ff', strokeWidth: 4 })),
    ),
  ),
};

export type Track = keyof typeof tracks;

export const inSnow: Draw<[track: Track]> = (width, height, track) =>
  layers(
    rect([0, 0, width, height], 0, downward('#fbfdff', '#d3e4f6')),
    [18, 52, 88, 120, 158].map((y, i) =>
      path(`M${i * 37 - 40} ${y}q60 ${i % 2 ? 12 : -12} 130 0`, { stroke: '#c3d9f0', strokeWidth: 3 }),
    ),
    at(width / 2, height / 2, layers(tracks[track]), { turn: -24 }),
    [
      [22, 62],
      [50, 44],
      [232, 168],
      [206, 184],
    ].map(([x = 0, foot = 0]) =>
      layers(
        ellipse(x + 4, foot, 22, 6, { fill: '#8fb4dc', fillOpacity: 0.6 }),
        fir(x, foot, 58, { colour: '#2f8f73', snow: true }),
      ),
    ),
  );
