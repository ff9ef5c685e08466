// Fruits about to be dropped into a tank of water.
import { thing } from '../../../kit/package-art.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import { at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';
import { cardPart, moulded, wholeCard } from './specimen.ts';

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
    [46, 30],
    [64, 36],
    [74, 52],
    [60, 66],
    [40, 62],
    [26, 58],
    [50, 82],
    [70, 74],
    [34, 76],
  ];
  return layers(
    moulded(circle(50, 52, 42, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffa94a', '#ee7210'))),
    pores.map(([x, y]) => circle(x!, y!, 1.5, { fill: '#b9500c', fillOpacity: 0.6 })),
    path('M44 14L50 20L56 14L54 22L60 26H40L46 22Z', '#4c9a32'),
  );
};
const drawn: Record<string, () => string> = { peeled, unpeeled };

export const aboveTheWater = wholeCard((fruit: string) =>
  layers(
    backdrop(250, 176, 'rays', 1),
    cardPart(rect([34, 92, 182, 84], 10, '#dff5fb')),
    rect([39, 108, 172, 64], 7, downward('#7fdcf5', '#1f8fd6')),
    path('M39 111Q60 104 82 109T125 109T168 109T211 109V115H39Z', { fill: '#fff', fillOpacity: 0.7 }),
    path('M50 120V164', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.5 }),
    at(81, 3, drawn[fruit] ? at(0, 0, drawn[fruit](), { scale: 0.9 }) : thing(fruit, 88)),
  ),
);
