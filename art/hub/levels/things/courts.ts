// Courts from above, drawn to the rules of their games and all as large as the picture allows.
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, layers, path, rect } from '../../../kit/svg.ts';

interface Court {
  /** In metres. */
  length: number;
  width: number;
  floor: string;
  around: string;
  /** Within the outline, its middle at the origin; metres too. */
  lines: string;
  net: boolean;
}

const courts = {
  badminton: {
    length: 13.4,
    width: 6.1,
    floor: '#2f9e6a',
    around: '#1f7a54',
    lines:
      'M-1.98 -3.05V3.05M1.98 -3.05V3.05M-5.94 -3.05V3.05M5.94 -3.05V3.05M-6.7 -2.59H6.7M-6.7 2.59H6.7M-6.7 0H-1.98M1.98 0H6.7',
    net: true,
  },
  tennis: {
    length: 23.77,
    width: 10.97,
    floor: '#d9693a',
    around: '#b8502a',
    lines: 'M-11.885 -4.115H11.885M-11.885 4.115H11.885M-6.4 -4.115V4.115M6.4 -4.115V4.115M-6.4 0H6.4',
    net: true,
  },
  volleyball: {
    length: 18,
    width: 9,
    floor: '#f0a23a',
    around: '#3f8fd0',
    lines: 'M-3 -4.5V4.5M3 -4.5V4.5',
    net: true,
  },
  basketball: {
    length: 28,
    width: 15,
    floor: '#e8b878',
    around: '#b8402f',
    lines:
      'M0 -7.5V7.5M-1.8 0a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0M-14 -2.45H-8.2V2.45H-14M14 -2.45H8.2V2.45H14M-8.2 -1.8a1.8 1.8 0 0 1 0 3.6M8.2 -1.8a1.8 1.8 0 0 0 0 3.6M-14 -6.6H-11A6.75 6.75 0 0 1 -11 6.6H-14M14 -6.6H11A6.75 6.75 0 0 0 11 6.6H14',
    net: false,
  },
} satisfies Record<string, Court>;

export const fromTheStands: Draw<[name: keyof typeof courts]> = (width, height, name) => {
  const { length, width: breadth, floor, around, lines, net }: Court = courts[name];
  const scale = Math.min((width - 46) / length, (height - 44) / breadth);
  const white = { stroke: '#fff', strokeWidth: 2.6 / scale };
  const [x, y] = [-length / 2, -breadth / 2];
  return layers(
    rect([0, 0, width, height], 0, around),
    at(
      width / 2,
      height / 2,
      layers(
        rect([x, y, length, breadth], 0, { fill: floor, ...white }),
        path(lines, white),
        net && path(d`M0 ${y - 8 / scale}V${-y + 8 / scale}`, { stroke: '#2c2f3a', strokeWidth: 5 / scale }),
        net &&
          path(d`M0 ${y - 8 / scale}V${-y + 8 / scale}`, {
            ...white,
            strokeDasharray: `${2 / scale} ${4 / scale}`,
            strokeLinecap: 'butt',
          }),
        !net &&
          [-1, 1].map((side) =>
            circle(side * (length / 2 - 1.4), 0, 0.5, { stroke: '#ff5a2a', strokeWidth: 2.6 / scale }),
          ),
      ),
      { scale },
    ),
  );
};
