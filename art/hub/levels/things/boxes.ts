// Cardboard boxes with the signs that loaders read.
import { raysPath } from '../../../kit/shapes.ts';
import { d, downward, layers, type Paint, path, polygon, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const ink = '#4a2a1c';
const line = { stroke: ink, strokeWidth: 4.5 } as const;

/** The signs, each in a square of 64 about the origin. */
const signs = {
  umbrella: layers(
    path(
      'M-28 4C-26 -14 -12 -22 0 -22S26 -14 28 4C22 -2 14 -2 9 4C4 -2 -4 -2 -9 4C-14 -2 -22 -2 -28 4Z',
      ink,
    ),
    path('M0 -26V22C0 30 11 30 11 22', line),
    path('M-24 -26l-3 -6M-8 -31l-1 -4M13 -30l3 -6M25 -22l4 -5', line),
  ),
  glass: path('M-17 -30H17C19 -8 13 2 3.5 5V22H15V29H-15V22H-3.5V5C-13 2 -19 -8 -17 -30Z', ink),
  arrows: layers(
    path('M-14 20V-22M14 20V-22', { stroke: ink, strokeWidth: 8 }),
    path('M-27 -10L-14 -32L-1 -10ZM1 -10L14 -32L27 -10Z', ink),
    path('M-28 28H28', { ...line, strokeWidth: 6 }),
  ),
  sun: layers(
    path(raysPath(0, -14, 21, { count: 10, width: 0.2 }), ink),
    path('M-12 -14a12 12 0 1 0 24 0a12 12 0 1 0 -24 0', { fill: ink, stroke: '#dba468', strokeWidth: 3 }),
    path('M-28 16L0 6L28 16', { ...line, strokeWidth: 6 }),
    path('M-13 18H13V30H-13Z', ink),
  ),
};

export type LoadersSign = keyof typeof signs;

export function cardboardBox(sign: LoadersSign): string {
  const [left, right, top, foot, depth, rise] = [-62, 44, -38, 66, 24, 22];
  const side = (x: number, y: number) => d`${x + depth} ${y - rise}`;
  const lid: Paint = downward('#f3cd96', '#e3b273');
  return glossy(
    layers(
      rect([left, top, right - left, foot - top], 2, downward('#e0ab6c', '#cd9250')),
      path(d`M${right} ${top}L${side(right, top)}L${side(right, foot)}L${right} ${foot}Z`, '#a86f38'),
      path(d`M${left} ${top}L${side(left, top)}L${side(right, top)}L${right} ${top}Z`, lid),
      path(
        polygon([
          [-16, top],
          [-16 + depth, top - rise],
          [2 + depth, top - rise],
          [2, top],
        ]),
        '#fff0cf',
      ),
      rect([-16, top, 18, 14], 0, '#f5deb0'),
      `<g transform="translate(-8 20) scale(1.08)">${signs[sign]}</g>`,
    ),
  );
}
