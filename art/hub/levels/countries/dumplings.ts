// Filled dough, by the shape that each people gives it; 100 high at most. The dumplings look uneasy, for an
// animal at the table wants to eat them.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import { across, at, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';

const dough = '#f7e2bd';
const fold = { stroke: lit(dough, -0.14), strokeWidth: 2.4 };
const skin = () => across(lit(dough, 0.05), dough, lit(dough, -0.08));

/** A bag of pleats with a knob to hold it by. */
const khinkali = () =>
  layers(
    path(
      'M-50 -24C-54 -52 -24 -62 -9 -70H9C24 -62 54 -52 50 -24C46 -2 24 0 0 0C-24 0 -46 -2 -50 -24Z',
      skin(),
    ),
    path(
      [-42, -30, -18, -6, 6, 18, 30, 42]
        .map((x) => d`M${x * 0.16} -68Q${x * 0.9} -52 ${x} ${-26 + Math.abs(x) * 0.1}`)
        .join(''),
      fold,
    ),
    path('M-9 -68C-14 -84 -8 -92 0 -92C8 -92 14 -84 9 -68Q0 -62 -9 -68Z', skin()),
    ellipse(0, -89, 6, 3, lit(dough, -0.08)),
  );

/** Two square sheets, cut with a wheel. */
const ravioli = () => {
  const wave = (x: number, y: number) => d`q${x / 2 - y} ${y / 2 - x} ${x} ${y}`;
  const edge = (x: number, y: number) => wave(x, y).repeat(8);
  return layers(
    path(d`M-46 -84${edge(11.5, 0)}${edge(0, 10.4)}${edge(-11.5, 0)}${edge(0, -10.4)}Z`, skin()),
    path('M-30 -42C-30 -64 -16 -70 0 -70C16 -70 30 -64 30 -42C30 -22 16 -14 0 -14C-16 -14 -30 -22 -30 -42Z', {
      fill: downward(lit(dough, 0.06), lit(dough, -0.04)),
      stroke: lit(dough, -0.1),
      strokeWidth: 2.2,
    }),
    ellipse(-10, -56, 9, 4, { fill: '#fff', fillOpacity: 0.6 }, -24),
  );
};

/** A round hat of dough with a pressed brim. */
const pelmeni = () =>
  layers(
    ellipse(0, -20, 60, 20, skin()),
    path(
      Array.from({ length: 13 }, (_, i) => {
        const angle = (i / 12) * Math.PI;
        const point = (r: number) => d`${-57 * Math.cos(angle) * r} ${-20 + 18 * Math.sin(angle) * r}`;
        return `M${point(0.98)}L${point(0.84)}`;
      }).join(''),
      fold,
    ),
    path('M-42 -24C-44 -56 -24 -74 0 -74C24 -74 44 -56 42 -24C30 -12 -30 -12 -42 -24Z', {
      fill: across(lit(dough, 0.07), lit(dough, 0.03), lit(dough, -0.06)),
      stroke: lit(dough, -0.12),
      strokeWidth: 2.2,
    }),
    ellipse(-14, -58, 10, 4, { fill: '#fff', fillOpacity: 0.6 }, -24),
  );

/** A crescent with a pleated seam, fried on its flat side. */
const gyoza = () =>
  layers(
    path('M-60 -8C-56 -48 -30 -66 0 -66C30 -66 56 -48 60 -8C40 0 -40 0 -60 -8Z', skin()),
    path('M-60 -10C-30 -2 30 -2 60 -10L57 -2C30 4 -30 4 -57 -2Z', '#c9803a'),
    path(
      'M-60 -8C-62 -54 -32 -76 0 -76C32 -76 62 -54 60 -8C52 -42 30 -58 0 -58C-30 -58 -52 -42 -60 -8Z',
      lit(dough, 0.04),
    ),
    path(
      Array.from({ length: 9 }, (_, i) => {
        const angle = Math.PI * (0.12 + 0.095 * i);
        const point = (r: number) => d`${-58 * Math.cos(angle) * r} ${-12 - 60 * Math.sin(angle) * r}`;
        return `M${point(1.02)}L${point(0.78)}`;
      }).join(''),
      fold,
    ),
  );

const uneasy = (y: number) =>
  at(
    0,
    y,
    thingFace({ lid: dough, mood: 'scared', change: { look: [-1, -0.2], pupils: 0.8, mouth: 0.2 }, line: 4 }),
    { scale: 0.5 },
  );

export const dumplings = {
  khinkali: () => khinkali() + uneasy(-30),
  ravioli: () => ravioli() + uneasy(-42),
  pelmeni: () => pelmeni() + uneasy(-44),
  gyoza: () => gyoza() + uneasy(-32),
};
