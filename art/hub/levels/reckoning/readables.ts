// Things to read, on a card of paper. The raised dots say the same in both alphabets: tango.
import { circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const letters = [[2, 3, 4, 5], [1], [1, 3, 4, 5], [1, 2, 4, 5], [1, 3, 5]];

const contents = {
  braille: () =>
    letters.map((dots, i) =>
      dots
        .map((dot) => {
          const [x, y] = [(i - 2) * 37 - 7 + (dot > 3 ? 14 : 0), ((dot - 1) % 3) * 17 - 17];
          return circle(x + 1, y + 2, 6, '#a8895c') + circle(x, y, 5.6, downward('#fff', '#dcc08c'));
        })
        .join(''),
    ),
  music: () => {
    const notes = [
      [-58, 12],
      [-20, 0],
      [18, -12],
      [56, 6],
    ];
    return [
      path([-24, -12, 0, 12, 24].map((y) => `M-86 ${y}H86`).join(''), { stroke: '#8d8298', strokeWidth: 2 }),
      ...notes.map(
        ([x, y]) =>
          ellipse(x!, y!, 9, 6.5, '#3b2f55', -20) +
          path(`M${x! + 8} ${y! - 2}v-36`, { stroke: '#3b2f55', strokeWidth: 3.4 }),
      ),
    ];
  },
  map: () => [
    rect([-90, -44, 180, 88], 4, '#cdeab0'),
    path('M-90 20Q-40 -8 -6 14T90 2V22Q40 34 -4 34T-90 40Z', '#8fd3f5'),
    path('M-90 -20H-30L10 -44M-30 -20L-10 44M30 44L52 -44M10 -30H90', { stroke: '#fff', strokeWidth: 8 }),
    path('M60 -2C44 -20 46 -36 60 -36S76 -20 60 -2Z', '#ff5247') + circle(60, -24, 5, '#fff'),
  ],
  barcode: () => {
    const bars = [4, 2, 6, 3, 2, 5, 2, 3, 7, 2, 4, 3, 2, 6, 2, 4, 2, 5];
    let x = -78;
    return bars.map((width) => {
      const bar = rect([x, -36, width, 72], 0, '#2b2140');
      x += width + 5.2;
      return bar;
    });
  },
};

export const readable = (kind: keyof typeof contents): string =>
  layers(toy(rect([-100, -56, 200, 112], 10, downward('#fffaf0', '#f6ead2'))), contents[kind]());
