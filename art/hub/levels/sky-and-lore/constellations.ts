// Constellations as they stand in the sky: right ascension in hours, declination in degrees, brightness.
import { stars } from '../../../kit/scenery/sky.ts';
import { glintPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { circle, layers, type Point, path, polyline } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';

type Star = readonly [hour: number, degree: number, size: number];

interface Figure {
  stars: readonly Star[];
  /** Each line runs through the stars with these numbers. */
  lines: readonly (readonly number[])[];
}

const figures = {
  southernCross: {
    stars: [
      [12.443, -63.1, 3],
      [12.519, -57.11, 2.7],
      [12.795, -59.69, 3],
      [12.252, -58.75, 2.2],
      [12.356, -60.4, 1.4],
    ],
    lines: [
      [0, 1],
      [2, 3],
    ],
  },
  bigDipper: {
    stars: [
      [11.062, 61.75, 3],
      [11.031, 56.38, 2.6],
      [11.897, 53.69, 2.6],
      [12.257, 57.03, 2],
      [12.9, 55.96, 3],
      [13.399, 54.93, 2.8],
      [13.792, 49.31, 2.9],
    ],
    lines: [[6, 5, 4, 3, 0, 1, 2, 3]],
  },
  orion: {
    stars: [
      [5.919, 7.41, 3.3],
      [5.419, 6.35, 2.7],
      [5.533, -0.3, 2.5],
      [5.604, -1.2, 2.7],
      [5.679, -1.94, 2.6],
      [5.242, -8.2, 3.4],
      [5.796, -9.67, 2.5],
      [5.585, 9.93, 1.9],
    ],
    lines: [
      [0, 4, 6, 5, 2, 1, 7, 0],
      [2, 3, 4],
    ],
  },
  cassiopeia: {
    stars: [
      [0.153, 59.15, 2.9],
      [0.675, 56.54, 2.9],
      [0.945, 60.72, 3],
      [1.43, 60.24, 2.5],
      [1.907, 63.67, 2.2],
    ],
    lines: [[0, 1, 2, 3, 4]],
  },
} satisfies Record<string, Figure>;

/** Seen from below, so that east lies on the left. */
function flatten({ stars: all }: Figure): Point[] {
  const radians = Math.PI / 180;
  const middle = (i: 0 | 1) =>
    (Math.min(...all.map((star) => star[i])) + Math.max(...all.map((star) => star[i]))) / 2;
  const [hour, degree] = [middle(0), middle(1) * radians];
  return all.map(([h, dec]) => {
    const [turn, rise] = [(h - hour) * 15 * radians, dec * radians];
    const depth = Math.sin(degree) * Math.sin(rise) + Math.cos(degree) * Math.cos(rise) * Math.cos(turn);
    return [
      (-Math.cos(rise) * Math.sin(turn)) / depth,
      -(Math.cos(degree) * Math.sin(rise) - Math.sin(degree) * Math.cos(rise) * Math.cos(turn)) / depth,
    ];
  });
}

/** How far a star may shine before it runs into its neighbour. */
const roomAbout = (star: number, all: readonly Point[]) => {
  const [x, y] = all[star]!;
  return 0.75 * Math.min(...all.filter((_, i) => i !== star).map(([a, b]) => Math.hypot(a - x, b - y)));
};

export const constellation: Draw<[name: keyof typeof figures]> = (w, h, name) => {
  const figure: Figure = figures[name];
  const flat = flatten(figure);
  const [xs, ys] = [flat.map(([x]) => x), flat.map(([, y]) => y)];
  const span = (values: number[]) => Math.max(...values) - Math.min(...values);
  const scale = Math.min((w * 0.6) / span(xs), (h * 0.72) / span(ys));
  const centre = (values: number[]) => (Math.max(...values) + Math.min(...values)) / 2;
  const places = flat.map(
    ([x, y]): Point => [w * 0.64 + (x - centre(xs)) * scale, h / 2 + (y - centre(ys)) * scale],
  );
  return layers(
    outerSpace(w, h),
    stars([0, 0, w, h], 24, 11),
    figure.lines.map((line) =>
      path(polyline(line.map((i) => places[i]!)), {
        stroke: '#8fc4ff',
        strokeOpacity: 0.75,
        strokeWidth: 2.2,
      }),
    ),
    places.map(([x, y], i) => {
      const size = Math.min(figure.stars[i]![2] * 4.4, roomAbout(i, places));
      return layers(circle(x, y, size * 0.39, '#fffbe0'), path(glintPath(x, y, size), '#ffffff'));
    }),
  );
};
