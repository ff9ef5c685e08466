// Passengers at the porthole, with the Moon going by.
import { moon, stars } from '../../../kit/scenery/sky.ts';
import { around, at, circle, clipped, downward, ellipse, layers, rect } from '../../../kit/svg.ts';
import { animal } from './living.ts';
import { cardPart, wholeCard } from './specimen.ts';

export const atThePorthole = wholeCard((passenger: string) => {
  const bolts = Array.from({ length: 8 }, (_, i) =>
    circle(125 + 78 * Math.cos((i + 0.5) * 0.785), 88 + 78 * Math.sin((i + 0.5) * 0.785), 3, '#5d6884'),
  );
  return layers(
    rect([0, 0, 250, 176], 0, downward('#d3dbea', '#98a4bd')),
    rect([0, 40, 250, 2], 0, '#7d89a4'),
    rect([0, 134, 250, 2], 0, '#7d89a4'),
    cardPart(circle(125, 88, 86, downward('#eef2fa', '#a9b4cc'))),
    bolts,
    clipped(
      circle(125, 88, 70, '#000'),
      layers(
        rect([50, 10, 160, 160], 0, downward('#141b4d', '#2a2f78')),
        stars([50, 14, 150, 150], 34, 5),
        moon(160, 46, 16),
        at(68, 46, animal(passenger, 112)),
      ),
    ),
    circle(125, 88, 70, around([125, 88], 70, [0.8, '#9fd8ff', 0], [1, '#9fd8ff', 0.5])),
    ellipse(92, 44, 22, 8, { fill: '#fff', fillOpacity: 0.5 }, -38),
  );
});
