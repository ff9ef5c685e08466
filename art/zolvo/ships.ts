// The player's three ships from above, nose up. Each is drawn 104 by 132 large, and scaled to its place.
import { colours, tone } from '../kit/colour.ts';
import { starPath } from '../kit/shapes.ts';
import { at, type Box, layers, mirrored, path, rect } from '../kit/svg.ts';
import { darkSteel, fire, lamp, moulded, paint, pane, steel } from './hull.ts';

const canvas: Box = [0, 0, 104, 132];
const both = (half: string) => half + mirrored(canvas[2], half);
const part = (drawing: string) => moulded(drawing, canvas, 104, 3);

/** The fire of each engine: x, y, width and length. An engine left of the middle has a twin at the right. */
const engines = {
  red: [[42, 114, 9, 17]],
  green: [
    [24.5, 106, 10, 20],
    [52, 114, 10, 15],
  ],
  blue: [
    [22, 108, 13, 20],
    [52, 114, 15, 18],
  ],
} as const;

/** The fires of a ship; `longer` and `wider` multiply their usual size. */
const fires = (colour: ShipColour, longer = 1, wider = 1) =>
  layers(
    engines[colour].map(([x, y, width, length]) => {
      const flame = fire(x, y, width * wider, length * longer);
      return x < canvas[2] / 2 ? both(flame) : flame;
    }),
  );

/** The red ship, light and fast: a needle with swept wings. */
function racer(): string {
  const red = '#ff4339';
  const wing = layers(
    rect([7, 62, 5, 30], 2.5, steel()),
    path('M42 50L10 86Q4 93 5 102L7 110L22 104L42 100Z', paint(red)),
  );
  return layers(
    fires('red'),
    part(both(rect([35, 98, 14, 17], 4, darkSteel()))),
    part(both(wing)),
    both(path('M40 60L14 89L15 97L40 78Z', { fill: '#fff', fillOpacity: 0.92 })),
    both(path('M12 103L38 94', { stroke: tone(red, -0.2), strokeWidth: 2 })),
    part(both(path('M40 88L28 110Q27 117 34 115L46 106Z', paint(tone(red, -0.06))))),
    part(
      path(
        'M52 3C60 16 66 38 67 62C67 84 63 100 59 109H45C41 100 37 84 37 62C38 38 44 16 52 3Z',
        paint('#eef2fd'),
      ),
    ),
    path('M52 7C56 13 60 23 62 33Q52 27 42 33C44 23 48 13 52 7Z', paint(red)),
    pane(
      'M52 40C59 41 61 52 60 61C58 69 46 69 44 61C43 52 45 41 52 40Z',
      '#2fc4ff',
      'M48.5 47Q51 43 54 44Q49 51 48.5 60Q46.5 54 48.5 47Z',
    ),
    path('M42 78H62M43 86H61', { stroke: '#9aa7c8', strokeWidth: 2 }),
    path(starPath(52, 97, 6), { fill: colours.yellow, stroke: '#a8480c', strokeWidth: 1.2 }),
  );
}

/** The green all-rounder: broad wings like a bird of prey, an engine under each. */
function hawk(): string {
  const green = '#43c22f';
  const wing = layers(path('M46 44C30 44 14 54 4 78C2 86 3 94 7 100C14 90 26 88 34 92L48 96Z', paint(green)));
  const pod = rect([17, 62, 15, 46], 7, steel());
  return layers(
    fires('green'),
    part(rect([44, 100, 16, 16], 4, darkSteel())),
    part(both(wing)),
    both(path('M42 53C28 54 16 62 9 78L13 82C20 70 30 63 42 63Z', { fill: '#eaffc8', fillOpacity: 0.9 })),
    part(both(pod)),
    both(path('M17.5 71H31.5', { stroke: colours.yellow, strokeWidth: 5 })),
    both(rect([18.5, 98, 12, 7], 2, darkSteel())),
    part(both(path('M42 92L32 112Q32 118 38 116L50 108Z', paint(tone(green, -0.05))))),
    part(
      path('M52 5C62 12 70 30 70 54C70 78 66 96 60 108H44C38 96 34 78 34 54C34 30 42 12 52 5Z', paint(green)),
    ),
    path('M52 9C57 13 62 21 64 31Q52 24 40 31C42 21 47 13 52 9Z', paint('#f4ffe6')),
    pane(
      'M52 36C62 37 64 50 62 62C59 72 45 72 42 62C40 50 42 37 52 36Z',
      '#ffb41f',
      'M47.5 45Q51 40 55 41Q49 49 48 61Q45 54 47.5 45Z',
    ),
    path('M40 82Q52 88 64 82M41 91Q52 97 63 91', { stroke: tone(green, -0.2), strokeWidth: 2.2 }),
  );
}

/** The blue ship, heavily armoured: two cannons, thick plates, three engines. */
function fortress(): string {
  const blue = '#2f6df2';
  const cannon = layers(rect([17, 24, 11, 48], 4, steel()), rect([15, 20, 15, 10], 3.5, darkSteel()));
  const shoulder = path('M44 40L28 45L8 64Q4 69 4 76V94L12 108L44 112Z', paint(blue));
  const plate = path('M36 49L28 51L13 66Q10 69 10 74V78L36 70Z', { fill: '#fff', fillOpacity: 0.92 });
  return layers(
    fires('blue'),
    part(both(rect([14, 100, 16, 12], 3, darkSteel())) + rect([42, 104, 20, 13], 3, darkSteel())),
    part(both(cannon)),
    part(both(shoulder)),
    both(plate),
    both(path('M11 86L36 79M14 98L36 93', { stroke: tone(blue, -0.2), strokeWidth: 2.4 })),
    both(lamp(31, 102, 2.6, colours.yellow)),
    part(
      path('M43 8H61L70 24L73 50V92L64 110H40L31 92V50L34 24Z', {
        fill: paint('#e6ecfb'),
        stroke: '#e6ecfb',
        strokeWidth: 3,
      }),
    ),
    path('M44 10H60L67 25V31H37V25Z', paint(blue)),
    path('M44 16H60', { stroke: '#fff', strokeOpacity: 0.6, strokeWidth: 2.4 }),
    pane('M43 38H61L66 48L61 64H43L38 48Z', '#27d8c4', 'M45 41.5H54L46.5 59L43 48Z'),
    part(path('M37 73H67L63 98H41Z', paint(blue))),
    path(starPath(52, 85, 7.5), { fill: colours.yellow, stroke: '#a8480c', strokeWidth: 1.2 }),
  );
}

const ships = { red: racer, green: hawk, blue: fortress };
export type ShipColour = keyof typeof ships;

/** A ship as large as its picture allows, standing in the middle. */
export function ship(width: number, height: number, colour: ShipColour): string {
  const scale = Math.min(width / canvas[2], height / canvas[3]);
  return at((width - canvas[2] * scale) / 2, (height - canvas[3] * scale) / 2, ships[colour](), { scale });
}

/** The fires of a ship at full thrust. Their picture begins at the ship's nose, so that both fit together. */
export const thrust = (width: number, _height: number, colour: ShipColour): string =>
  at(0, 0, fires(colour, 3.2, 1.25), { scale: width / canvas[2] });
