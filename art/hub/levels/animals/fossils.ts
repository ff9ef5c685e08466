// Fossils in slabs of split stone.
import { clayThing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { at, circle, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

export const fossil = wholeCard((name: string) => {
  const random = chance(name.length);
  const grains = Array.from({ length: 90 }, () =>
    circle(random() * 250, random() * 176, random.between(0.6, 2), {
      fill: random() < 0.5 ? '#fff3dc' : '#8a7058',
      fillOpacity: 0.4,
    }),
  );
  const beds = Array.from(
    { length: 6 },
    (_, i) => d`M-5 ${14 + i * 32}q60 ${random.between(-9, 9)} 130 0t130 0`,
  );
  return layers(
    rect([0, 0, 250, 176], 0, downward('#b59f84', '#8f7a62')),
    cardPart(
      path('M22 12L96 4L206 10L240 52L232 140L190 170L70 172L14 146L8 60Z', downward('#e9d6b4', '#c9ad84')),
    ),
    path(beds.join(''), { stroke: '#a58a66', strokeWidth: 2, strokeOpacity: 0.35 }),
    grains,
    at(58, 20, clayThing(name, 136, '#8f6a48', { shadow: false })),
  );
});
