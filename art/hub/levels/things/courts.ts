// Courts from above, drawn to the rules of their games and all as large as the picture allows.
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, d, layers, path, rect } from '../../../kit/svg.ts';

interface Court {
  /** In metres. */
  length: number;
  width: number;
  floor: string;
  around: string;
  /** Within the outline, its middle at the origin; metres too. */
  lines: string;
  /** Package drawing of what flies over the court. */
  gear: string;
}

const courts = {
  badminton: {
    length: 13.4,
    width: 6.1,
    floor: '#2f9e6a',
    around: '#1f7a54',
    lines:
      'M-1.98 -3.05V3.05M1.98 -3.05V3.05M-5.94 -3.05V3.05M5.94 -3.05V3.05M-6.7 -2.59H6.7M-6.7 2.59H6.7M-6.7 0H-1.98M1.98 0H6.7',
    gear: 'badminton',
  },
  tennis: {
    length: 23.77,
    width: 10.97,
    floor: '#d9693a',
    around: '#b8502a',
    lines: 'M-11.885 -4.115H11.885M-11.885 4.115H11.885M-6.4 -4.115V4.115M6.4 -4.115V4.115M-6.4 0H6.4',
    gear: 'tennis',
  },
  volleyball: {
    length: 18,
    width: 9,
    floor: '#f0a23a',
    around: '#3f8fd0',
    lines: 'M-3 -4.5V4.5M3 -4.5V4.5',
    gear: 'volleyball',
  },
  tableTennis: {
    length: 2.74,
    width: 1.525,
    floor: '#2f6fc9',
    around: '#c8553f',
    lines: 'M-1.37 0H1.37',
    gear: 'ping-pong',
  },
} satisfies Record<string, Court>;

export const fromTheStands: Draw<[name: keyof typeof courts]> = (width, height, name) => {
  const { length, width: breadth, floor, around, lines, gear }: Court = courts[name];
  const scale = Math.min((width - 46) / length, (height - 44) / breadth);
  const white = { stroke: '#fff', strokeWidth: 2.6 / scale };
  const [x, y] = [-length / 2, -breadth / 2];
  const net = d`M0 ${y - 8 / scale}V${-y + 8 / scale}`;
  return layers(
    rect([0, 0, width, height], 0, around),
    at(
      width / 2,
      height / 2,
      layers(
        rect([x, y, length, breadth], 0, { fill: floor, ...white }),
        path(lines, white),
        path(net, { stroke: '#2c2f3a', strokeWidth: 5 / scale }),
        path(net, { ...white, strokeDasharray: `${2 / scale} ${4 / scale}`, strokeLinecap: 'butt' }),
      ),
      { scale },
    ),
    at(width / 2 - 44, height / 2 - 60, thing(gear, 118)),
  );
};
