// One egg on a bare ledge high above the sea.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { chance } from '../../../kit/random.ts';
import { sea } from '../../../kit/scenery/sea.ts';
import { cloud, gulls, sky } from '../../../kit/scenery/sky.ts';
import { at, clipped, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

interface Egg {
  /** Lying on its side, 100 wide or less, about the origin. */
  outline: string;
  colour: readonly [string, string];
  specks?: string;
}

const eggs = {
  guillemot: {
    outline: 'M-50 4C-50 -24 -26 -32 -8 -28C18 -22 40 -8 50 4C40 14 18 26 -8 30C-26 32 -50 28 -50 4Z',
    colour: ['#9fe0d8', '#5bb3b8'],
    specks: '#3b3440',
  },
  gull: {
    outline: 'M-42 0C-42 -23 -20 -31 -2 -31C24 -31 43 -17 43 0C43 17 24 31 -2 31C-20 31 -42 23 -42 0Z',
    colour: ['#d9cc94', '#a3935c'],
    specks: '#4a3a26',
  },
  cormorant: {
    outline: 'M-48 0C-48 -20 -24 -27 -2 -27C26 -27 48 -15 48 0C48 15 26 27 -2 27C-24 27 -48 20 -48 0Z',
    colour: ['#e4f6fa', '#a3cfdd'],
  },
  puffin: {
    outline: 'M-38 0C-38 -22 -19 -30 -1 -30C22 -30 39 -17 39 0C39 17 22 30 -1 30C-19 30 -38 22 -38 0Z',
    colour: ['#ffffff', '#d8cfc6'],
    specks: '#cbb9a8',
  },
} satisfies Record<string, Egg>;

export const eggOnTheLedge = wholeCard((whose: keyof typeof eggs) => {
  const { outline, colour, specks }: Egg = eggs[whose];
  const random = chance(5);
  const marks = Array.from({ length: 26 }, () =>
    ellipse(
      random.between(-46, 40),
      random.between(-28, 28),
      random.between(1, 4.4),
      random.between(1, 2.6),
      specks ?? '#000',
      random() * 180,
    ),
  );
  const egg = at(118, 96, path(outline, downward(...colour)));
  return layers(
    sky(250, 120, [0, '#5db8f5'], [1, '#dff5ff']),
    cloud(10, 10, 70, 3),
    gulls([
      [196, 26, 30],
      [222, 44, 20],
    ]),
    sea([0, 96, 250, 80], { glints: 24 }),
    cardPart(
      path('M-10 122L150 118Q196 118 204 126L192 146L170 156L160 190H-10Z', downward('#b9b2c6', '#7d7591')),
    ),
    path('M10 140L60 136M84 150L140 144M30 162L90 158', {
      stroke: '#5d5672',
      strokeWidth: 3,
      strokeOpacity: 0.5,
    }),
    ellipse(118, 124, 46, 5, { fill: '#2a1238', fillOpacity: 0.3 }),
    cardPart(egg),
    specks && at(118, 96, clipped(path(outline, '#000'), layers(marks))),
    ellipse(98, 76, 13, 5, { fill: '#fff', fillOpacity: 0.6 }, -16),
    at(120, 96, thingFace({ lid: colour[0], mood: 'scared', change: { look: [0.9, 0.6] } }), { scale: 0.42 }),
  );
});
