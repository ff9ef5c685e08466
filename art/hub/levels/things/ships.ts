// Ships and boats on the water: rig, hull, and a bear who sails them alone.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { sea } from '../../../kit/scenery/sea.ts';
import { cloud, sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import {
  at,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  rect,
} from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const wood = () => downward('#b8703a', '#6e3a1c');
const mast = (x: number, top: number) => path(d`M${x} 30V${top}`, { stroke: '#6e3a1c', strokeWidth: 5 });
/** A square sail, bellied by the wind from the left. */
const square = (x: number, y: number, width: number, height: number, colour = '#fff6e2') =>
  path(
    d`M${x - width / 2} ${y}H${x + width / 2}Q${x + width / 2 + 10} ${y + height / 2} ${x + width / 2 + 2} ${y + height}Q${x} ${y + height - 8} ${x - width / 2 + 2} ${y + height}Q${x - width / 2 + 12} ${y + height / 2} ${x - width / 2} ${y}Z`,
    colour,
  );
/** A three-cornered sail on a slanting yard. */
const lateen = (x: number, top: number, reach: number) =>
  layers(
    path(
      d`M${x - reach * 0.6} 8L${x + reach * 0.3} ${top}Q${x + reach * 0.62} ${top * 0.35} ${x + reach * 0.4} 6Z`,
      '#fff6e2',
    ),
    path(d`M${x - reach * 0.66} 13L${x + reach * 0.34} ${top - 5}`, { stroke: '#6e3a1c', strokeWidth: 3.5 }),
  );

const oar = ([x1, y1]: Point, [x2, y2]: Point) =>
  path(d`M${x1} ${y1}L${x2} ${y2}`, { stroke: '#c98a4e', strokeWidth: 6 });

interface Vessel {
  /** Drawn behind the sailor. */
  rig?: () => string;
  /** Drawn before the sailor. The water line lies at y = 40. */
  hull: () => string;
  /** Where the sailor's feet are. */
  sailor: Point;
  size: number;
  /** Where the paws hold on. */
  paws?: readonly Point[];
}

const vessels = {
  viking: {
    rig: () =>
      layers(
        mast(0, -70),
        square(0, -60, 92, 62),
        clipped(
          square(0, -60, 92, 62, '#000'),
          layers([-36, -8, 20].map((x) => rect([x, -64, 14, 80], 0, '#e0453a'))),
        ),
      ),
    hull: () =>
      layers(
        path(
          'M-96 -34C-108 -40 -112 -24 -100 -22C-100 20 -64 54 0 54S100 20 100 -22C112 -24 108 -40 96 -34C88 -6 62 18 0 18S-88 -6 -96 -34Z',
          wood(),
        ),
        [-54, -32, -10, 12, 34, 56].map((x, i) =>
          layers(
            circle(x, 20 - Math.abs(x) * 0.1, 9, i % 2 ? '#ffc61f' : '#2f7fd6'),
            circle(x, 20 - Math.abs(x) * 0.1, 3, '#fff'),
          ),
        ),
      ),
    sailor: [66, 28],
    size: 0.34,
  },
  caravel: {
    rig: () =>
      layers(
        mast(-46, -46),
        mast(10, -70),
        mast(62, -38),
        lateen(-46, -44, 50),
        lateen(6, -72, 72),
        lateen(60, -36, 40),
      ),
    hull: () =>
      layers(
        path('M-92 -8H-58V10H56L98 -2C88 34 70 54 44 54H-62C-82 44 -90 20 -92 -8Z', wood()),
        path('M-86 22H84', { stroke: '#f0c27a', strokeWidth: 4 }),
      ),
    sailor: [-76, 12],
    size: 0.37,
  },
  galleon: {
    rig: () =>
      layers(
        mast(-50, -52),
        mast(2, -76),
        mast(50, -56),
        square(-50, -48, 40, 28),
        square(-50, -16, 44, 24),
        square(2, -74, 40, 26),
        square(2, -44, 52, 38),
        square(50, -54, 36, 26),
        square(50, -24, 42, 28),
        path('M76 6L112 -16', { stroke: '#6e3a1c', strokeWidth: 5 }),
      ),
    hull: () =>
      layers(
        path('M-96 -22H-66V-6H-34V12H60L92 4C86 40 70 54 46 54H-62C-84 42 -96 8 -96 -22Z', wood()),
        path('M-88 18H82', { stroke: '#ffc22a', strokeWidth: 4 }),
        [-60, -36, -12, 12, 36].map((x) => rect([x, 26, 11, 9], 2, '#2c1a12')),
      ),
    sailor: [-81, -2],
    size: 0.37,
  },
  steamboat: {
    rig: () =>
      layers(
        path('M-20 -62C-34 -74 -46 -62 -60 -70M12 -62C-2 -76 -14 -64 -26 -74', {
          stroke: '#eef2f8',
          strokeWidth: 9,
          strokeOpacity: 0.9,
        }),
        [-30, 2].map((x) =>
          layers(rect([x, -58, 14, 40], 2, '#2c2f3a'), rect([x - 2, -60, 18, 7], 3, '#e0453a')),
        ),
        rect([-62, -24, 116, 26], 3, '#fffaf0'),
        [-52, -34, -16, 24, 40].map((x) => rect([x, -17, 10, 11], 2, '#6cc4f5')),
      ),
    hull: () =>
      layers(
        path('M-98 2H102C94 36 80 54 58 54H-74C-90 44 -98 24 -98 2Z', downward('#3a5a8a', '#1f3358')),
        circle(-6, 18, 33, '#e0453a'),
        Array.from({ length: 8 }, (_, i) =>
          at(-6, 18, path('M0 0V-28', { stroke: '#fff0c4', strokeWidth: 5 }), { turn: i * 45 }),
        ),
      ),
    sailor: [77, 22],
    size: 0.37,
  },
  gondola: {
    hull: () =>
      layers(
        path(
          'M-108 -34L-98 -40L-100 -30L-92 -30L-96 -22L-88 -20C-76 14 -40 26 10 26C60 24 92 0 106 -44C110 0 76 52 6 52C-60 52 -92 22 -100 -14Z',
          downward('#4b5163', '#1c1e28'),
        ),
        path('M-58 22C-56 4 -34 4 -32 24Z', '#d8324a'),
        path('M-32 26C-32 8 -6 6 -4 26Z', '#d8324a'),
        path('M-94 -6C-80 20 -50 34 4 34S88 12 100 -16', { stroke: '#ffc61f', strokeWidth: 3 }),
        oar([20, -58], [66, 66]),
      ),
    sailor: [58, 30],
    size: 0.54,
    paws: [
      [33, -24],
      [41, -2],
    ],
  },
  canoe: {
    hull: () =>
      layers(
        path(
          'M-100 -12C-70 12 70 12 100 -12C104 22 72 52 0 52S-104 22 -100 -12Z',
          downward('#e0803a', '#a84a20'),
        ),
        path('M-92 8C-60 24 60 24 92 8', { stroke: '#fff0c4', strokeWidth: 5 }),
        oar([40, -34], [-34, 66]),
      ),
    sailor: [4, 44],
    size: 0.58,
    paws: [
      [28, -18],
      [10, 6],
    ],
  },
  catamaran: {
    rig: () =>
      layers(
        path('M-70 6C-30 13 40 13 96 -4L88 18Q40 28 -54 24Z', downward('#e6ecf6', '#a9b8d0')),
        path('M0 18V-80', { stroke: '#8b96ab', strokeWidth: 5 }),
        path('M-5 -76C-32 -50 -62 -22 -74 0Q-40 8 -5 4Z', downward('#ff9a6a', '#f0583f')),
        path('M5 -72C28 -46 56 -22 82 -8Q44 2 5 2Z', '#fffaf0'),
        path('M-52 14L50 8L34 32L-70 34Z', '#5b6b8c'),
        path('M-52 14L-70 34M50 8L34 32', { stroke: '#c9d2e0', strokeWidth: 7 }),
      ),
    hull: () =>
      layers(
        path(
          'M-106 20C-60 30 40 32 106 8L94 44Q50 58 -68 54Q-98 48 -106 20Z',
          downward('#ffffff', '#c6d2e4'),
        ),
        path('M-98 32C-50 42 40 42 100 22', { stroke: '#ff7a5c', strokeWidth: 5 }),
      ),
    sailor: [-28, 38],
    size: 0.5,
  },
  raft: {
    rig: () =>
      layers(
        path('M0 30V-74', { stroke: '#8a5a34', strokeWidth: 6 }),
        square(0, -66, 72, 56, '#ffe9c0'),
        path('M-18 -44L16 -20M18 -46L-14 -18', { stroke: '#e0a860', strokeWidth: 4 }),
      ),
    hull: () =>
      layers(
        [-84, -56, -28, 0, 28, 56, 84].map((x) =>
          layers(
            ellipse(x, 38, 15, 15, '#a5683a'),
            circle(x, 38, 10, '#e8c08a'),
            circle(x, 38, 4.5, { stroke: '#a5683a', strokeWidth: 2 }),
          ),
        ),
        path('M-100 24H100', { stroke: '#c98a4e', strokeWidth: 8 }),
      ),
    sailor: [-62, 24],
    size: 0.5,
  },
} satisfies Record<string, Vessel>;

export const afloat: Draw<[name: keyof typeof vessels]> = (width, height, name) => {
  const { rig, hull, sailor, size, paws = [] }: Vessel = vessels[name];
  const water = height * 0.78;
  const part = (drawing: string) => glossy(drawing, { shadow: false, outline: 2.2 });
  return layers(
    sky(width, height, [0, '#6cc8f8'], [0.7, '#e9f8ff']),
    cloud(6, 24, 70, 3),
    cloud(186, 40, 60, 6),
    sea([0, height * 0.6, width, height * 0.4], { glints: 14 }),
    at(
      width / 2,
      water - 40 * 0.96,
      layers(
        rig && part(rig()),
        at(...sailor, smallAnimal('bear', 'calm', { mouth: 0.6, smile: 1, brows: 0.7 }), { scale: size }),
        part(hull()),
        paws.map(([x, y]) => part(ellipse(x, y, 7, 6, '#b0703f'))),
      ),
      { scale: 0.96 },
    ),
    sea([0, water, width, height - water], { glints: 8, far: '#2fa4dc' }),
  );
};
