// Grounds that things lie on, seen from straight above.
import { lit } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { circle, d, define, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import type { View } from './place.ts';

export const boards: View = (width, height) => {
  const random = chance(5);
  const board = height / 4;
  const grain = Array.from({ length: 26 }, () => {
    const [x, y, length] = [random() * width, random() * height, random.between(20, 90)];
    return d`M${x} ${y}h${length}`;
  });
  return layers(
    flatGround('#d99a5e')(width, height),
    path(grain.join(''), { stroke: '#a8642f', strokeOpacity: 0.22, strokeWidth: 1.6 }),
    [1, 2, 3].map((i) => rect([0, i * board, width, 2], 0, { fill: '#8b4f2a', fillOpacity: 0.4 })),
  );
};

export const flatGround =
  (colour: string): View =>
  (width, height) =>
    rect([0, 0, width, height], 0, outward({ radius: 0.75 }, lit(colour, 0.06), lit(colour, -0.07)));

export const exerciseBook: View = (width, height) => {
  const lines = [
    ...Array.from({ length: 12 }, (_, i) => `M${5 + i * 22} 0V${height}`),
    ...Array.from({ length: 8 }, (_, i) => `M0 ${11 + i * 22}H${width}`),
  ];
  return layers(
    rect([0, 0, width, height], 0, '#fffdf6'),
    path(lines.join(''), { stroke: '#a9cdf0', strokeWidth: 1.2 }),
  );
};

export const tablecloth =
  (colour: string): View =>
  (width, height) => {
    const check = 26;
    const pale = { fill: '#fff', fillOpacity: 0.36 };
    const weave = define(
      'pattern',
      `width="${check}" height="${check}" patternUnits="userSpaceOnUse"`,
      rect([0, 0, check / 2, check], 0, pale) + rect([0, 0, check, check / 2], 0, pale),
    );
    return layers(flatGround(colour)(width, height), rect([0, 0, width, height], 0, weave));
  };

/** A shirt with spots of ketchup. */
export const shirt: View = (width, height) => {
  const spots = [
    [0.07, 0.3, 15],
    [0.12, 0.62, 8],
    [0.93, 0.7, 16],
    [0.87, 0.24, 7],
    [0.95, 0.42, 5],
  ] as const;
  return layers(
    flatGround('#8fc4f2')(width, height),
    path(d`M0 ${height * 0.12}H${width}M${width * 0.5} 0V${height}`, {
      stroke: '#fff',
      strokeWidth: 2,
      strokeOpacity: 0.7,
      strokeDasharray: '6 5',
    }),
    spots.map(([x, y, size]) =>
      layers(
        ellipse(width * x, height * y, size, size * 0.86, '#e03a2e'),
        circle(width * x + size * 0.9, height * y + size * 0.7, size * 0.3, '#e03a2e'),
        ellipse(width * x - size * 0.3, height * y - size * 0.35, size * 0.3, size * 0.16, {
          fill: '#fff',
          fillOpacity: 0.6,
        }),
      ),
    ),
  );
};
