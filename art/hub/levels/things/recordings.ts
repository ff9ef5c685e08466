// Things that music was kept on, from the gramophone to the laser.
import { across, at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const spool = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    layers(
      circle(0, 0, 14, '#f4f7fb'),
      Array.from({ length: 6 }, (_, i) => at(0, 0, rect([-2, -14, 4, 6], 0, '#4b5163'), { turn: i * 60 })),
      circle(0, 0, 8, '#4b5163'),
    ),
    { scale },
  );

const recordings = {
  record: () =>
    layers(
      circle(0, 0, 68, outward({}, '#3a3646', '#1d1a28')),
      [61, 55, 49, 43, 37, 31].map((r) => circle(0, 0, r, { stroke: '#5a5568', strokeWidth: 1.5 })),
      path('M0 0L-58 -30A65 65 0 0 1 -34 -56ZM0 0L58 30A65 65 0 0 1 34 56Z', {
        fill: '#fff',
        fillOpacity: 0.2,
      }),
      circle(0, 0, 24, downward('#ff7a5a', '#d8313f')),
      path('M-14 -8H14M-10 9H10', { stroke: '#ffe2c0', strokeWidth: 2.6 }),
      circle(0, 0, 3.4, '#fff6e2'),
    ),
  cassette: () =>
    layers(
      rect([-82, -52, 164, 104], 9, downward('#5b6478', '#343a4c')),
      rect([-70, -42, 140, 66], 6, downward('#fff6e2', '#ffd98a')),
      rect([-70, -8, 140, 12], 0, '#f0653a'),
      path('M-58 -30H58', { stroke: '#b9a07a', strokeWidth: 3 }),
      rect([-48, -18, 96, 34], 17, '#3a3f50'),
      [-30, 30].map((x) => spool(x, -1, 0.95)),
      path('M-46 52L-38 32H38L46 52Z', '#4b5163'),
      [-26, 26].map((x) => circle(x, 43, 3.4, '#d3dae6')),
    ),
  reel: () =>
    layers(
      circle(0, 0, 68, downward('#f4f7fb', '#a9b4c8')),
      [0, 120, 240].map((turn) =>
        at(0, 0, path('M-16 -24L-37 -46A59 59 0 0 1 37 -46L16 -24A29 29 0 0 0 -16 -24Z', '#7a4528'), {
          turn,
        }),
      ),
      [0, 120, 240].map((turn) =>
        at(
          0,
          0,
          path('M-27 -44A52 52 0 0 1 27 -44M-22 -36A43 43 0 0 1 22 -36', {
            stroke: '#a5683f',
            strokeWidth: 2,
          }),
          { turn },
        ),
      ),
      spool(0, 0, 1.1),
    ),
  disc: () =>
    layers(
      circle(0, 0, 68, across('#dfe8f4', '#f9fcff', '#c4d2e4', '#eef4fb')),
      ['#ff9ad0', '#ffe68a', '#8af0c0', '#8ac4ff'].flatMap((fill, i) =>
        [0, 180].map((half) =>
          at(0, 0, path('M0 0L-62 -22A66 66 0 0 1 -55 -37Z', { fill, fillOpacity: 0.8 }), {
            turn: i * 16 + half,
          }),
        ),
      ),
      circle(0, 0, 25, '#eef4fb'),
      circle(0, 0, 25, { stroke: '#a9b8cc', strokeWidth: 2 }),
      circle(0, 0, 10, '#6b7488'),
    ),
};

export const recording = (name: keyof typeof recordings): string => glossy(recordings[name]());
