// A sheet of paper from one pile of books to the other, with a glass waiting above it.
import { thing } from '../../../kit/package-art.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

/** The sheet seen a little from above: 150 long, its far edge moved to the right. */
const sheets = {
  pleated: () => {
    const pleats = Array.from({ length: 8 }, (_, i) => {
      const [x, y] = [-86 + i * 4, 22 - i * 5];
      return path(`M${x} ${y}h146l4 -5h-146Z`, i % 2 ? '#c9b98f' : '#fffdf2');
    });
    return layers(path('M-86 22l4 -9l4 4l4 -9l4 4l4 -9l4 4l4 -9h146l-28 32h-146Z', '#f2e6c4'), pleats);
  },
  flat: () => path('M-86 22L-54 -18H92L60 22Z', downward('#fffdf2', '#eadfbd')),
  folded: () => path('M-86 22L-70 -12H76L60 22Z', '#fffdf2') + path('M-70 -12L-54 -4H92L76 -12Z', '#c9b98f'),
  crumpled: () =>
    layers(
      path('M-88 20L-72 -2L-52 -20L-8 -14L30 -22L92 -16L76 4L62 24L10 18L-30 26Z', '#f2e8cc'),
      path(
        'M-88 20L-40 2L-52 -20M-40 2L-8 -14L6 6L30 -22M6 6L10 18M6 6L48 -2L92 -16M48 -2L62 24M-40 2L-30 26',
        {
          stroke: '#b7a679',
          strokeWidth: 2.4,
        },
      ),
    ),
};

const books = (x: number) =>
  ['#e8503f', '#2f7fd6', '#3f9b3a']
    .map((colour, i) => rect([x - 32, 22 + i * 18, 64, 18], 3, colour))
    .join('');

export const paperBridge = (sheet: keyof typeof sheets): string =>
  layers(
    toy(books(-84) + books(84)),
    toy(sheets[sheet](), { outline: 2, light: 0 }),
    at(-34, -84, thing('glass-of-milk', 74)),
  );
