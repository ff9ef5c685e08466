// Famous towers, 100 high.
import { lit } from '../../../kit/colour.ts';
import { starPath } from '../../../kit/shapes.ts';
import { across, at, circle, clipped, d, downward, layers, path, polygon, rect } from '../../../kit/svg.ts';
import { arcade, openings, sweptRoof, tapered, wall } from './masonry.ts';

function pisa(): string {
  const marble = '#fff3dc';
  const gallery = (i: number) => {
    const y = -15 - i * 10.6;
    return layers(
      wall(0, y, 29, 10.6, marble),
      arcade(0, y - 1.4, 28, 8, { height: 7, share: 0.62, dark: '#a07a72' }),
      wall(0, y - 9.4, 32, 1.6, marble),
    );
  };
  const upright = layers(
    wall(0, 0, 34, 2, '#d9c6b0'),
    wall(0, -1.5, 30, 13.5, marble),
    arcade(0, -2, 29, 6, { height: 10, share: 0.5, dark: '#b9978a' }),
    wall(0, -14, 33, 1.8, marble),
    Array.from({ length: 6 }, (_, i) => gallery(i)),
    wall(0, -78.6, 22, 11, marble),
    arcade(0, -79.4, 21, 4, { height: 8, share: 0.5, dark: '#8f6a66' }),
    wall(0, -89, 24.5, 2.4, marble),
    rect([-0.6, -99, 1.2, 9], 0, '#8a5a34'),
    path('M0.6 -99L9 -97L0.6 -94Z', '#ff5247'),
  );
  return at(-5, 0, upright, { turn: 6.5 });
}

function eiffel(): string {
  const iron = '#b5713f';
  const halfWidth: [up: number, half: number][] = [
    [0, 31],
    [9, 25.5],
    [19, 20],
    [30, 14.2],
    [36, 11.6],
    [50, 7.4],
    [66, 4.4],
    [84, 2.3],
    [93, 1.6],
  ];
  const side = halfWidth.map(([up, half]) => [half, -up] as const);
  const whole = polygon([...side, ...side.toReversed().map(([x, y]) => [-x, y] as const)]);
  const lattice = Array.from({ length: 24 }, (_, i) => {
    const y = -i * 4;
    return d`M-32 ${y}L32 ${y - 34}M32 ${y}L-32 ${y - 34}`;
  });
  const platform = (up: number, width: number, thick: number) =>
    layers(
      wall(0, -up, width, thick, lit(iron, 0.04)),
      rect([-width / 2, -up - thick, width, 1], 0, lit(iron, 0.16)),
    );
  // The great arch between the feet, and the gap above the first platform.
  const gaps = 'M-18 1C-16.5 -14 -9 -16.5 0 -16.5C9 -16.5 16.5 -14 18 1ZM-8.6 -23L-4.6 -35H4.6L8.6 -23Z';
  return layers(
    `<path fill-rule="evenodd" d="${whole}${gaps}" fill="${across(lit(iron, 0.1), iron, lit(iron, -0.1))}"/>`,
    clipped(
      `<path clip-rule="evenodd" d="${whole}${gaps}"/>`,
      path(lattice.join(''), { stroke: lit(iron, -0.16), strokeWidth: 0.9, strokeOpacity: 0.7 }),
    ),
    path('M-18 0C-16.5 -14 -9 -16.5 0 -16.5C9 -16.5 16.5 -14 18 0', {
      stroke: lit(iron, 0.12),
      strokeWidth: 1.6,
    }),
    platform(18.5, 44, 3.4),
    platform(35.5, 26, 2.8),
    platform(90, 5.6, 3.4),
    rect([-0.7, -101, 1.4, 9], 0, iron),
  );
}

function clockTower(): string {
  const stone = '#f0c377';
  const roof = '#6d7fa8';
  const hands = d`M0 -68.5V-74.5M0 -68.5L4 -66`;
  return layers(
    wall(0, 0, 27, 56, stone),
    [-9, -4.5, 0, 4.5, 9].map((x) => rect([x - 0.9, -53, 1.8, 50], 0.9, lit(stone, -0.13))),
    [0, 14, 28, 42].map((up) => wall(0, -up - 2, 28, 1.6, lit(stone, 0.04))),
    wall(0, -55, 31, 2.4, lit(stone, 0.03)),
    wall(0, -57, 29, 22, stone),
    circle(0, -68.5, 9.6, '#c98d2f'),
    circle(0, -68.5, 8.4, downward('#fffdf2', '#efe6c8')),
    path(
      Array.from({ length: 12 }, (_, i) => {
        const angle = (i * Math.PI) / 6;
        const point = (r: number) => d`${r * Math.sin(angle)} ${-68.5 - r * Math.cos(angle)}`;
        return `M${point(6.4)}L${point(7.6)}`;
      }).join(''),
      { stroke: '#4a3a6a', strokeWidth: 0.9 },
    ),
    path(hands, { stroke: '#2f2a55', strokeWidth: 1.5 }),
    wall(0, -79, 32, 2.4, lit(stone, 0.04)),
    tapered(0, -81, [30, 15], 7, roof),
    wall(0, -88, 13, 4, stone),
    openings(0, -88, 12, 4, { height: 3 }),
    tapered(0, -92, [15, 0.8], 9, roof),
    path(starPath(0, -101, 1.8), '#ffc61f'),
  );
}

function pagoda(): string {
  const [red, wood] = ['#d8483a', '#a85a3a'];
  const storeys = Array.from({ length: 5 }, (_, i) => {
    const [y, width] = [-4 - i * 16, 38 - i * 4.4];
    return layers(
      wall(0, y, width, 11, '#ffeccb'),
      path([-0.42, -0.14, 0.14, 0.42].map((x) => d`M${x * width} ${y}V${y - 11}`).join(''), {
        stroke: red,
        strokeWidth: 2,
      }),
      wall(0, y - 8.4, width, 1.8, wood),
      sweptRoof(0, y - 10, width + 28 - i * 1.6, width * 0.66, 8.5, '#4f6d8f'),
    );
  });
  return layers(
    wall(0, 0, 52, 4, '#bfb3b8'),
    storeys,
    path('M0 -86V-101', { stroke: '#e0a030', strokeWidth: 1.4 }),
    [88, 90.5, 93, 95.5].map((up) => rect([-2.6, -up - 1, 5.2, 1.2], 0.6, '#ffc22a')),
  );
}

export const towers = { pisa, eiffel, clockTower, pagoda };
