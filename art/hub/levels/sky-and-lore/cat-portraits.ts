// One cat, painted by four schools.
import { finished } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import type { Draw } from '../../../kit/sheet.ts';
import {
  at,
  circle,
  clipped,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polygon,
  rect,
} from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';

/** The cat's ears, on the canvas of 140 by 100 that all four schools use. */
const EARS = 'M38 44L36 8L60 24ZM102 44L104 8L80 24Z';
const isEar = ([x, y]: Point) => {
  const side = Math.abs(x - 70);
  return y > 8 && y < 44 && side < 34 && side > 34 - (y - 6) * 0.95 && y > 10 + (34 - side) * 0.6;
};
const isHead = ([x, y]: Point) => ((x - 70) / 37) ** 2 + ((y - 54) / 31) ** 2 < 1;

const schools = {
  cubist: () => {
    const pieces: [string, string][] = [
      ['0,0 52,0 30,46 0,60', '#4a6a8f'],
      ['52,0 140,0 140,40 96,26', '#d9a441'],
      ['140,40 140,100 92,100 108,52', '#8a3b34'],
      ['0,60 30,46 44,100 0,100', '#5e7d5a'],
      ['44,100 92,100 74,84', '#31425e'],
      ['34,6 62,28 36,50', '#e28a3a'],
      ['36,50 62,28 70,60 44,80', '#f2b056'],
      ['62,28 84,20 92,48 70,60', '#c9622f'],
      ['84,20 110,2 106,44 92,48', '#efc98a'],
      ['92,48 106,44 100,78 78,90', '#a84a2c'],
      ['70,60 92,48 78,90 58,94', '#ffd9a0'],
      ['44,80 70,60 58,94', '#d97a3a'],
    ];
    return layers(
      pieces.map(([corners, colour]) =>
        path(`M${corners.replaceAll(' ', 'L')}Z`, { fill: colour, stroke: '#2b2030', strokeWidth: 1.8 }),
      ),
      path('M42 50L62 44L60 58L46 60Z', { fill: '#fffdf0', stroke: '#2b2030', strokeWidth: 2 }),
      path('M52 46V58', { stroke: '#2b2030', strokeWidth: 5 }),
      path('M80 30L100 32L94 44L82 42Z', { fill: '#b9e08a', stroke: '#2b2030', strokeWidth: 2 }),
      circle(90, 37, 4, '#2b2030'),
      path('M70 60L88 66L74 72Z', { fill: '#e86a7a', stroke: '#2b2030', strokeWidth: 2 }),
      path('M76 72L70 82L88 80M58 78L30 74M58 84L32 90M92 70L124 62M92 76L126 78', {
        stroke: '#2b2030',
        strokeWidth: 2.4,
      }),
    );
  },
  dots: () => {
    const random = chance(5);
    const dots = Array.from({ length: 28 * 20 }, (_, i) => {
      const spot: Point = [
        2 + (i % 28) * 5.05 + random.between(-1, 1),
        2 + Math.floor(i / 28) * 5.05 + random.between(-1, 1),
      ];
      const [x, y] = spot;
      const eye = Math.hypot((Math.abs(x - 70) - 16) / 7, (y - 50) / 7) < 1;
      const nose = Math.hypot((x - 70) / 6, (y - 63) / 4) < 1;
      const palette = eye
        ? ['#1d3a6b', '#22513a']
        : nose
          ? ['#e0526a', '#ff7a90']
          : isHead(spot) || isEar(spot)
            ? ['#f08a24', '#ffb03a', '#e86a2a', '#ffd35a']
            : ['#5ab0e8', '#7fc6f0', '#9fd8b0', '#4a90d8'];
      return circle(x, y, random.between(2.1, 2.8), random.pick(palette));
    });
    return layers(rect([0, 0, 140, 100], 0, '#fff6e0'), dots);
  },
  ink: () =>
    layers(
      rect([0, 0, 140, 100], 0, downward('#fdf6e3', '#f0e2c0')),
      path('M36 46L38 10Q50 14 60 26Q70 22 80 26Q90 14 102 10L104 46', { stroke: '#1f1a26', strokeWidth: 6 }),
      path('M36 46Q30 78 58 86M104 46Q112 74 88 84', { stroke: '#1f1a26', strokeWidth: 3.4 }),
      path('M48 50Q54 44 60 50M80 50Q86 44 92 50', { stroke: '#1f1a26', strokeWidth: 4.6 }),
      path('M66 62H74L70 67ZM70 67V72M62 74Q67 76 70 72Q73 76 78 74', {
        stroke: '#1f1a26',
        strokeWidth: 2.6,
      }),
      path('M28 60L46 62M26 70L46 68M112 60L94 62M114 70L94 68', { stroke: '#1f1a26', strokeWidth: 1.6 }),
      rect([118, 78, 13, 13], 2, '#d8303a'),
      path('M122 82H127M122 86H127M124.5 81V89', { stroke: '#fdf6e3', strokeWidth: 1.4 }),
    ),
  popArt: () =>
    [
      ['#ff4fa0', '#ffe02e', '#2b3ad8'],
      ['#23c8e0', '#ff6a2e', '#5a1a8a'],
      ['#ffd21f', '#3fc85a', '#e02a5a'],
      ['#8a4fe0', '#7af0d8', '#ff3a3a'],
    ]
      .map(([ground, fur, line], i) => {
        const [x, y] = [(i % 2) * 70, Math.floor(i / 2) * 50];
        const cat = layers(
          rect([0, 0, 140, 100], 0, ground!),
          path(EARS, fur!),
          ellipse(70, 54, 37, 31, fur!),
          circle(54, 50, 7, line!) + circle(86, 50, 7, line!),
          path('M62 62H78L70 70ZM70 70V76M60 78Q66 82 70 76Q74 82 80 78', {
            stroke: line!,
            strokeWidth: 4.4,
          }),
        );
        return at(x, y, cat, { scale: 0.5 });
      })
      .join(''),
};

export const catPortrait: Draw<[school: keyof typeof schools]> = (w, h, school) => {
  const scale = (h * 0.72) / 100;
  const [width, height] = [140 * scale, 100 * scale];
  const [x, y, edge] = [(w - width) / 2, (h - height) / 2, h * 0.055];
  const frame = rect(
    [x - edge, y - edge, width + edge * 2, height + edge * 2],
    3,
    downward('#ffe27a', '#e0a02a', '#b8741a'),
  );
  return layers(
    indoors('parlour', 6)(w, h),
    finished(frame, { size: h * 0.8, box: [x - edge, y - edge, width + edge * 2, height + edge * 2] }),
    clipped(rect([x, y, width, height], 0, '#000'), at(x, y, schools[school](), { scale })),
    path(
      polygon([
        [x, y],
        [x + width, y],
        [x + width, y + height],
        [x, y + height],
      ]),
      { stroke: '#7a4a14', strokeWidth: 2 },
    ),
  );
};
