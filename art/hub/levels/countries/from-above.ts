// Sights as a bird sees them, straight from above, about the middle of a square of 100.
import { finished } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';

const pyramid = () =>
  layers(
    path('M-42 -42H42L0 0Z', '#ffdc96'),
    path('M-42 -42V42L0 0Z', '#f4c26e'),
    path('M42 -42V42L0 0Z', '#c98f4a'),
    path('M-42 42H42L0 0Z', '#a8743f'),
    [10, 18, 26, 34].map((r) =>
      rect([-r, -r, 2 * r, 2 * r], 0, {
        fill: 'none',
        stroke: '#8a5a34',
        strokeOpacity: 0.35,
        strokeWidth: 1.2,
      }),
    ),
  );

/** Rings of seats round an oval floor. */
const arena = () =>
  layers(
    ellipse(0, 0, 58, 45, '#e8bd86'),
    [52, 45, 38, 31].map((r, i) => ellipse(0, 0, r, r * 0.76, i % 2 ? '#d9a468' : '#b97f52')),
    Array.from({ length: 28 }, (_, i) => {
      const angle = (i / 28) * 2 * Math.PI;
      return path(
        d`M${28 * Math.cos(angle)} ${20 * Math.sin(angle)}L${55 * Math.cos(angle)} ${42 * Math.sin(angle)}`,
        { stroke: '#8a5a42', strokeOpacity: 0.45, strokeWidth: 1.4 },
      );
    }),
    ellipse(0, 0, 25, 17, '#f7e0b0'),
    path('M-22 -5H22M-24 0H24M-22 5H22', { stroke: '#b98a5a', strokeWidth: 2 }),
  );

/** Four feet, two platforms and the tip. */
const ironTower = () =>
  layers(
    [45, 135, 225, 315].map((turn) => at(0, 0, path('M-8 -58H8L4 0H-4Z', '#a8683f'), { turn })),
    [45, 135, 225, 315].map((turn) => at(0, 0, rect([-10, -62, 20, 16], 2, '#c9875a'), { turn })),
    rect([-26, -26, 52, 52], 2, { fill: 'none', stroke: '#8a5234', strokeWidth: 7 }),
    rect([-12, -12, 24, 24], 1.5, '#c9875a'),
    rect([-7, -7, 14, 14], 1, '#e8b080'),
    circle(0, 0, 2.6, '#5a3326'),
  );

/** Standing stones in rings, some of them still with their lintels. */
const stoneRing = () =>
  layers(
    circle(0, 0, 54, '#8fd05a'),
    Array.from({ length: 16 }, (_, i) => {
      const turn = (i / 16) * 360;
      return at(0, 0, rect([-7.4, -48, 14.8, 10], 2, i % 5 === 3 ? '#a39aa8' : '#c9c0cc'), { turn });
    }),
    [-100, -50, 0, 50, 100].map((turn) => at(0, 0, rect([-9, -30, 18, 9], 2, '#dcd4de'), { turn })),
  );

const views = { pyramid, arena, ironTower, stoneRing };

export const fromAbove: Draw<[sight: keyof typeof views]> = (width, height, sight) => {
  const [x, y, scale] = [width / 2, height / 2, height * 0.0078];
  return layers(
    rect([0, 0, width, height], 0, outward({ radius: 0.8 }, '#f4e3bf', '#d9b98a')),
    path(d`M0 ${height * 0.9}Q${width * 0.5} ${height * 0.8} ${width} ${height * 0.97}`, {
      stroke: '#fff6e2',
      strokeWidth: 7,
    }),
    finished(at(x, y, views[sight](), { scale }), { size: 130, box: [0, 0, width, height], outline: 2.2 }),
  );
};
