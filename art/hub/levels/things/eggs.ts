// A boiled egg cut in half: the longer in the pot, the paler and drier the yolk.
import { at, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

interface Boiled {
  white: string;
  /** From the middle of the yolk to its edge. */
  yolk: [string, string];
  /** A yolk that still runs leaves its bed. */
  runny?: boolean;
  /** The grey-green edge of an egg that was forgotten on the stove. */
  edge?: string;
}

const eggs = {
  barely: { white: '#f4f6ee', yolk: ['#ff9a1f', '#ffb52e'], runny: true },
  soft: { white: '#fffdf6', yolk: ['#ff8f1a', '#ffa62e'] },
  medium: { white: '#fffdf6', yolk: ['#ffa42b', '#ffd25a'] },
  hard: { white: '#fffdf6', yolk: ['#fff0a8', '#ffe88c'], edge: '#93a86f' },
} satisfies Record<string, Boiled>;

export type Egg = keyof typeof eggs;

export function cutEgg(name: Egg): string {
  const { white, yolk, runny, edge }: Boiled = eggs[name];
  const shape = 'M0 -62C28 -62 46 -18 46 12C46 42 26 60 0 60S-46 42 -46 12C-46 -18 -28 -62 0 -62Z';
  const gloss = { fill: '#fff', fillOpacity: name === 'hard' ? 0 : 0.75 };
  return at(
    0,
    4,
    glossy(
      layers(
        path(shape, '#e9b98a'),
        at(0, 0, path(shape, white), { scale: 0.94 }),
        edge && ellipse(0, 14, 31, 31, edge),
        ellipse(0, 14, edge ? 28 : 29, edge ? 28 : 29, outward({ x: 0.5, y: 0.5 }, yolk[0], yolk[1])),
        runny && path('M-8 30C-6 50 -12 56 -8 66C-4 74 8 74 10 66C13 56 8 48 18 32Z', '#ffa826'),
        ellipse(-11, 3, 8, 4.5, gloss, -30),
      ),
    ),
  );
}
