// A birthday cake with as many candles as years.
import { circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { candleFlame } from '../candle-flame.ts';
import { toy } from './stage.ts';

const wax = ['#ff6fae', '#2ea9f7', '#ffc61f', '#5fce2b'];

export function birthdayCake(years: number): string {
  const places = Array.from({ length: years }, (_, i) => (i - (years - 1) / 2) * 18);
  const candles = places.map((x, i) =>
    layers(
      rect([x - 4, -42, 8, 34], 2, wax[i % wax.length]!),
      path(`M${x - 4} -24l8 -6M${x - 4} -14l8 -6`, { stroke: '#fff', strokeWidth: 2 }),
    ),
  );
  const icing =
    'M-76 -4Q-76 -18 -64 -18H64Q76 -18 76 -4V14Q68 26 60 14Q52 6 44 16Q36 28 28 15Q21 5 13 14Q5 26 -3 14Q-11 5 -19 15Q-27 28 -35 14Q-43 6 -51 15Q-59 26 -67 14Q-72 8 -76 14Z';
  const cake = toy(
    layers(
      candles,
      rect([-76, -14, 152, 72], 12, downward('#ffdf9e', '#eea658')),
      rect([-76, 26, 152, 10], 0, '#ff7d9c'),
      path(icing, downward('#fff', '#ffe3ee')),
      [-56, -28, 0, 28, 56].map((x) => circle(x, 47, 5, '#ff5247') + ellipse(x - 1.5, 45, 1.6, 1.2, '#fff')),
    ),
  );
  return layers(
    cake,
    places.map((x) => candleFlame(x, -43, 0.72)),
  );
}
