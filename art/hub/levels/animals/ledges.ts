// One egg on a bare ledge high above the sea.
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
  hen: {
    outline: 'M-40 0C-40 -22 -20 -29 -2 -29C22 -29 40 -16 40 0C40 16 22 29 -2 29C-20 29 -40 22 -40 0Z',
    colour: ['#ffe3c4', '#e0a878'],
  },
  owl: {
    outline: 'M-31 0C-31 -20 -16 -29 0 -29C16 -29 31 -20 31 0C31 20 16 29 0 29C-16 29 -31 20 -31 0Z',
    colour: ['#ffffff', '#d5dbe6'],
  },
  ostrich: {
    outline: 'M-56 0C-56 -32 -28 -44 0 -44C28 -44 56 -32 56 0C56 32 28 44 0 44C-28 44 -56 32 -56 0Z',
    colour: ['#fff6e0', '#dfc596'],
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
  const lift = whose === 'ostrich' ? 44 : 30;
  const egg = at(118, 126 - lift, path(outline, downward(...colour)));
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
    specks && at(118, 126 - lift, clipped(path(outline, '#000'), layers(marks))),
    ellipse(104, 108 - lift, 13, 5, { fill: '#fff', fillOpacity: 0.6 }, -16),
  );
});
