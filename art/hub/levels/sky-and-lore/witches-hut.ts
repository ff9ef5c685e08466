// The hut of Baba Yaga, on hen's legs or on something else, in the woods.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { lit } from '../../../kit/colour.ts';
import { across, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

const log = '#b9793f';

/** A cabin of round logs, its floor at y 62. */
function cabin(): string {
  const logs = [0, 1, 2, 3].map((i) => {
    const y = 55 - i * 7.4;
    return layers(
      rect([20, y, 60, 7.8], 3.6, downward(lit(log, 0.08), log, lit(log, -0.12))),
      [22.5, 77.5].map((x) =>
        circle(x, y + 3.9, 3.4, { fill: '#f0c98a', stroke: '#8a5430', strokeWidth: 1 }),
      ),
    );
  });
  const window = (x: number) =>
    layers(
      rect([x - 6, 38, 12, 13], 1.5, {
        fill: downward('#fff3a8', '#ffc23a'),
        stroke: '#fff6e2',
        strokeWidth: 2,
      }),
      path(d`M${x} 38V51M${x - 6} 44.500H${x + 6}`, { stroke: '#fff6e2', strokeWidth: 1.5 }),
    );
  return layers(
    rect([64, 4, 9, 20], 1, across('#e0705a', '#b9483a')),
    path('M22 34L50 6L78 34Z', downward(lit(log, 0.05), lit(log, -0.06))),
    logs,
    path('M43 63V46A7 7 0 0 1 57 46V63Z', {
      fill: downward('#5c3226', '#7c4a30'),
      stroke: '#e8b377',
      strokeWidth: 2,
    }),
    circle(54, 54, 1.3, '#ffd35a'),
    window(32) + window(68),
    circle(50, 25, 5, { fill: '#ffd35a', stroke: '#fff6e2', strokeWidth: 2 }),
    path('M10 40L50 0L90 40', { stroke: '#6a4a86', strokeWidth: 9 }),
    path('M11 37L50 -2L89 37', { stroke: '#8f6ab0', strokeWidth: 3 }),
    path('M22 25q4 6 7 -1q4 5 6 -5M70 18q1 8 6 5q2 6 6 3', { stroke: '#6cc04a', strokeWidth: 4.4 }),
  );
}

/** From the floor to the ground at y 100. */
const underneath = {
  henLegs: () => {
    const claws = 'M32 93L22 98M32 93L33 99M32 93L43 98M32 93L25 91';
    return bothSides(
      layers(
        path('M35 66L28 78L32 93', { stroke: '#ffb02e', strokeWidth: 6.4 }),
        path(claws, { stroke: '#ff9a1f', strokeWidth: 5 }),
        path('M28 60H46Q47 72 36 75Q25 73 28 60Z', downward('#fff6e2', '#e8c9a0')),
        path('M31 68q3 4 5 0q3 4 5 0', { stroke: '#c99a6a', strokeWidth: 1.8 }),
      ),
    );
  },
  wheels: () =>
    layers(
      rect([16, 62, 68, 8], 3, downward('#a8683c', '#7a4a2c')),
      [28, 72].map((x) =>
        layers(
          circle(x, 82, 16, { fill: '#f0c98a', stroke: '#8a5430', strokeWidth: 5 }),
          path(d`M${x} 68V96M${x - 14} 82H${x + 14}M${x - 10} 72L${x + 10} 92M${x + 10} 72L${x - 10} 92`, {
            stroke: '#8a5430',
            strokeWidth: 3,
          }),
          circle(x, 82, 4, '#ffd35a'),
        ),
      ),
    ),
  spring: () =>
    layers(
      [92, 85, 78, 71].map((y) =>
        ellipse(50, y, 19, 5, { fill: '#66718f', stroke: '#dfe6f4', strokeWidth: 4.6 }),
      ),
      rect([28, 62, 44, 6], 3, downward('#a8683c', '#7a4a2c')),
      rect([26, 94, 48, 6], 3, downward('#a8683c', '#7a4a2c')),
    ),
  skis: () =>
    layers(
      path('M38 64V88M62 64V88', { stroke: '#8a5430', strokeWidth: 7 }),
      path('M20 80Q12 92 24 92H96', { stroke: '#2f8fe0', strokeWidth: 6 }),
      path('M8 84Q0 97 12 97H84', { stroke: '#ff5247', strokeWidth: 6.6 }),
    ),
};

/** The hut in the woods. The owl on its roof wonders what it stands on. */
export const witchesHut = before<keyof typeof underneath>(
  place('forest', 3),
  (size, on) =>
    layers(
      modelled(size, layers(underneath[on](), cabin()), { canvas: [0, -8, 100, 112], outline: 2.2 }),
      at(size * 0.27, size * 0.2, smallAnimal('owl', 'calm', { look: [0, 0.9], brows: 0.6 }), {
        scale: size * 0.0017,
      }),
    ),
  { size: 0.88, foot: 0.95 },
);
