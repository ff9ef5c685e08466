// Fruits on their way into a tank of water. None of them has ever swum.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
import { cardPart, moulded } from './specimen.ts';

const peeled = () => {
  const segments = [0, 1, 2, 3, 4, 5, 6].map((i) => `M50 10C${12 + i * 12.6} 26 ${12 + i * 12.6} 76 50 92`);
  return layers(
    moulded(circle(50, 52, 42, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffc56a', '#f58f24'))),
    path(segments.join(''), { stroke: '#fff1d8', strokeWidth: 3.4 }),
  );
};

const unpeeled = () => {
  const pores = [
    [30, 40],
    [46, 22],
    [68, 30],
    [80, 52],
    [26, 66],
    [50, 88],
    [72, 76],
    [34, 80],
  ];
  return layers(
    moulded(circle(50, 52, 42, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffa94a', '#ee7210'))),
    pores.map(([x, y]) => circle(x!, y!, 1.5, { fill: '#b9500c', fillOpacity: 0.6 })),
    path('M44 10L50 16L56 10L54 18L60 22H40L46 18Z', '#4c9a32'),
  );
};

/** How each fruit is drawn, the colour of its eyelids, and where its face is. */
const fruits = {
  peeled: { draw: peeled, lid: '#f5a03a', face: [50, 52] },
  unpeeled: { draw: unpeeled, lid: '#f58a24', face: [50, 54] },
  lemon: { draw: () => thing('lemon', 100), lid: '#ffcf2e', face: [52, 50] },
  'red-apple': { draw: () => thing('red-apple', 100), lid: '#f0452e', face: [50, 62] },
} as const;

export const aboveTheWater: Draw<[fruit: keyof typeof fruits]> = (width, height, name) => {
  const { draw, lid, face } = fruits[name];
  const [faceX, faceY] = face;
  const [x, water] = [width / 2, height * 0.78];
  return layers(
    indoors('kitchen')(width, height),
    cardPart(rect([x - 98, water - 8, 196, height], 6, '#dff5fb')),
    rect([x - 93, water, 186, height], 6, downward('#7fdcf5', '#1f8fd6')),
    path(`M${x - 93} ${water + 3}q23 -7 46 0t47 0t47 0t46 0v7h-186Z`, { fill: '#fff', fillOpacity: 0.7 }),
    path(`M${x - 82} ${water + 14}V${height}`, { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.5 }),
    at(
      x - 45,
      5,
      layers(
        draw(),
        at(faceX, faceY, thingFace({ lid, mood: 'scared', change: { look: [0, 1] } }), { scale: 0.66 }),
      ),
      { scale: 0.92 },
    ),
  );
};
