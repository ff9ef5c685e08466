// Parts of the world on a map: with a pin, with a sea in the middle, with a way across.
import { geoAzimuthalEqualArea, geoInterpolate, geoMercator } from 'd3-geo';
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, layers, type Point, path } from '../../../kit/svg.ts';
import { allLand, traced } from '../../../kit/world-map.ts';
import { type CardDraw, swimming } from '../neighbours.ts';
import { chart, inTheSea, type Place, pin, relief, viewHolding } from './chart.ts';

const europe: Place[] = [
  [-24, 39],
  [18, 39],
  [-22, 67.5],
  [24, 67.5],
];

/** Europe and the sea around it, with a pin at a place. */
export const pinned: CardDraw<Place> = (width, height, place, seat) => {
  const view = viewHolding(geoAzimuthalEqualArea().rotate([0, -53]), width, height, europe, [0.2, 0.04]);
  const [x = 0, y = 0] = view([...place]) ?? [];
  return layers(
    inTheSea(width, height, traced(view, allLand('fine')), seat, { keepOff: [[x, y - height * 0.14]] }),
    pin(x, y, height * 0.27),
  );
};

/** Seas: the south-western and north-eastern corner of each, and where an animal swims in it. */
const seas = {
  caspian: [
    [46.5, 36.3],
    [54.5, 47.4],
    [51, 41.3],
  ],
  black: [
    [27, 40.6],
    [42, 47.4],
    [33, 43],
  ],
  baltic: [
    [8, 53.4],
    [31, 66],
    [19.4, 56.6],
  ],
  red: [
    [31, 12],
    [45, 30.4],
    [38, 20.4],
  ],
} satisfies Record<string, [Place, Place, Place]>;

/** A sea between its shores. */
export const seaBetween: CardDraw<keyof typeof seas> = (width, height, name, seat) => {
  const [[west, south], [east, north], swimmer] = seas[name] as [Place, Place, Place];
  const straightAbove = geoAzimuthalEqualArea().rotate([-(west + east) / 2, -(south + north) / 2]);
  const corners: Place[] = [
    [west, south],
    [east, north],
  ];
  const view = viewHolding(straightAbove, width, height, corners, [0.03, 0.03]);
  const [x = 0, y = 0] = view([...swimmer]) ?? [];
  return layers(
    chart(width, height),
    relief(width, height, traced(view, allLand('fine')), '#e8b85a'),
    swimming(seat, x, y + height * 0.08, height * 0.2),
  );
};

const london: Place = [-0.1, 51.5];
const losAngeles: Place = [-118.2, 34];
const northAtlantic: Place[] = [
  [-128, 14],
  [12, 14],
  [-128, 75],
  [12, 75],
];

/** How far each route bends from the straight line, as shares of its length. The globe bends the shortest. */
const routes = { shortest: undefined, straight: [0, 0], south: [0.19, 0.19], wavy: [-0.34, 0.34] } as const;

/** Just before the middle of the way over the ice, and just behind it. */
const shortestWay = [0.48, 0.52].map((share): Place => geoInterpolate([...london], [...losAngeles])(share));

/** The same two points on a line that bends by these shares of its width. */
const alongCurve = (from: Point, to: Point, [first, last]: readonly [number, number]): Point[] =>
  [0.48, 0.52].map((t) => {
    const bend = 3 * t * (1 - t) * ((1 - t) * first + t * last);
    return [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t + (from[0] - to[0]) * bend];
  });

/** An airliner on its way from one point to the next. */
function airliner([from, to]: readonly [Point, Point], size: number): string {
  const heading = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
  const plane = at(-size / 2, -size / 2, thing('airplane', size, { outline: 2 }));
  return at((from[0] + to[0]) / 2, (from[1] + to[1]) / 2, plane, { turn: heading + 45 });
}

/** A way to fly from London to Los Angeles. */
export const flight: Draw<[route: keyof typeof routes]> = (width, height, route) => {
  const view = viewHolding(geoMercator().rotate([57, 0]), width, height, northAtlantic);
  const onMap = (place: Place): Point => view([...place]) ?? [0, 0];
  const [from, to] = [onMap(london), onMap(losAngeles)];
  const handle = (share: number, bend: number) =>
    d`${from[0] + (to[0] - from[0]) * share} ${from[1] + (to[1] - from[1]) * share + (from[0] - to[0]) * bend}`;
  const bends = routes[route];
  const line = bends
    ? d`M${from[0]} ${from[1]}C${handle(0.33, bends[0])} ${handle(0.67, bends[1])} ${to[0]} ${to[1]}`
    : traced(view.precision(0.3), { type: 'LineString', coordinates: [[...london], [...losAngeles]] });
  const midway = bends ? alongCurve(from, to, bends) : shortestWay.map((share) => onMap(share));
  return layers(
    chart(width, height),
    relief(width, height, traced(view, allLand())),
    path(line, { stroke: '#fff', strokeWidth: 8 }),
    path(line, { stroke: '#e8362f', strokeWidth: 4.4, strokeDasharray: '9 7' }),
    [from, to].map(([x, y]) => layers(circle(x, y, 8, '#fff'), circle(x, y, 5.5, '#e8362f'))),
    airliner(midway as [Point, Point], height * 0.3),
  );
};

const australia: Place[] = [
  [113, -39],
  [154, -39],
  [113, -10],
  [154, -10],
];

/** Australia with a pin in one of its cities. */
export const australianCity: CardDraw<Place> = (width, height, place, seat) => {
  const view = viewHolding(
    geoAzimuthalEqualArea().rotate([-134, 26]),
    width,
    height,
    australia,
    [0.09, 0.06],
  );
  const [x = 0, y = 0] = view([...place]) ?? [];
  return layers(
    inTheSea(width, height, traced(view, allLand()), seat, { colour: '#ffb52e' }),
    pin(x, y, height * 0.3),
  );
};

/** Both ends of a canal, and the part of the world around it from south-west to north-east. */
const canals = {
  panama: {
    ends: [
      [-79.95, 9.4],
      [-79.5, 8.85],
    ],
    region: [
      [-84.5, 6.4],
      [-75.5, 12],
    ],
  },
  suez: {
    ends: [
      [32.35, 31.3],
      [32.55, 29.9],
    ],
    region: [
      [27.5, 26.8],
      [37.5, 33.6],
    ],
  },
  corinth: {
    ends: [
      [22.9, 38],
      [23.08, 37.86],
    ],
    region: [
      [20, 35.9],
      [26.5, 40.2],
    ],
  },
  kiel: {
    ends: [
      [9, 53.88],
      [10.2, 54.42],
    ],
    region: [
      [5.5, 52.6],
      [15, 57.2],
    ],
  },
} satisfies Record<string, Record<'ends' | 'region', [Place, Place]>>;

/** The short cut between two seas. */
export const canal: CardDraw<keyof typeof canals> = (width, height, name, seat) => {
  const { ends, region }: Record<'ends' | 'region', [Place, Place]> = canals[name];
  const [[west, south], [east, north]] = region;
  const straightAbove = geoAzimuthalEqualArea().rotate([-(west + east) / 2, -(south + north) / 2]);
  const view = viewHolding(straightAbove, width, height, region);
  const [[fromX, fromY], [toX, toY]] = ends.map((place): Point => view([...place]) ?? [0, 0]) as [
    Point,
    Point,
  ];
  const line = d`M${fromX} ${fromY}L${toX} ${toY}`;
  const [x, y] = [(fromX + toX) / 2, (fromY + toY) / 2];
  return layers(
    inTheSea(width, height, traced(view, allLand('fine')), seat, { keepOff: [[x, y]] }),
    path(line, { stroke: '#ffffff', strokeWidth: 11 }),
    path(line, { stroke: '#ff4438', strokeWidth: 6.5 }),
    circle(x, y, 30, { fill: 'none', stroke: '#ffffff', strokeWidth: 6 }),
    circle(x, y, 30, { fill: 'none', stroke: '#ff4438', strokeWidth: 3 }),
  );
};
