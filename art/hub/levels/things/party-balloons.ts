// A balloon held over a candle, and what is in it.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { chance } from '../../../kit/random.ts';
import { at, circle, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { candleFlame } from '../candle-flame.ts';
import { glossy } from './stage.ts';

const skin =
  'M0 29C36 29 52 3 50 -21C48 -45 20 -63 4 -70L9 -77H-9L-4 -70C-20 -63 -48 -45 -50 -21C-52 3 -36 29 0 29Z';

const strew = (count: number, draw: (x: number, y: number, i: number) => string) => {
  const random = chance(8);
  return Array.from({ length: count }, (_, i) => draw(random.between(-40, 40), random.between(-46, 20), i));
};

const fillings = {
  air: () => '',
  water: () =>
    layers(
      rect([-60, -24, 120, 60], 0, '#3fa9ee'),
      path('M-60 -24Q-45 -30 -30 -24T0 -24T30 -24T60 -24V-16H-60Z', '#a9dcfa'),
    ),
  confetti: () =>
    strew(46, (x, y, i) => circle(x, y, 4, ['#ffc61f', '#5fce2b', '#2ea9f7', '#ffffff'][i % 4]!)),
  feathers: () =>
    strew(9, (x, y, i) =>
      at(
        x,
        y,
        layers(
          path('M0 -15C9 -8 8 8 0 15C-8 8 -9 -8 0 -15Z', '#fff'),
          path('M0 -12V20', { stroke: '#b9c4d6', strokeWidth: 1.8 }),
        ),
        { turn: i * 47 },
      ),
    ),
};

export function overCandle(filling: keyof typeof fillings): string {
  return layers(
    glossy(
      layers(
        rect([-12, 52, 24, 28], 3, downward('#fff7e6', '#e8d3b0')),
        path('M0 54V48', { stroke: '#4a2a1c', strokeWidth: 2.4 }),
      ),
      { shadow: false, outline: 2 },
    ),
    candleFlame(0, 51, 0.72),
    glossy(
      layers(
        path(skin, '#ffb0c4'),
        clipped(path(skin, '#000'), layers(fillings[filling]())),
        ellipse(-27, -36, 7, 12, { fill: '#fff', fillOpacity: 0.85 }, 24),
      ),
    ),
    at(0, -26, thingFace({ lid: '#ffb0c4', mood: 'scared', change: { look: [0, 1] } }), { scale: 0.74 }),
  );
}
