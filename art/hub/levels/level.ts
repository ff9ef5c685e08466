// A picture level: four pictures of one family in one style, of which knowledge alone tells the right one.
import type { Draw } from '../../kit/sheet.ts';
import { at, type Box, clipped, rect } from '../../kit/svg.ts';

const [WIDTH, HEIGHT] = [250, 176];

/** Where the four lie in the level's file. */
export const PLACES = [
  [0, 0, WIDTH, HEIGHT],
  [WIDTH, 0, WIDTH, HEIGHT],
  [0, HEIGHT, WIDTH, HEIGHT],
  [WIDTH, HEIGHT, WIDTH, HEIGHT],
] as const satisfies readonly Box[];
export const SHEET = { width: WIDTH * 2, height: HEIGHT * 2 };

/** The right picture, then the others in the order of their captions. */
export type Level = readonly [right: Card, Card, Card, Card];
type Card = () => string;

/** One way of drawing for all four: `level(flying, 'jp', 'br', 'ca', 'gr')`. */
export function level<Shown>(
  draw: Draw<[shown: Shown]>,
  ...shown: [right: Shown, Shown, Shown, Shown]
): Level {
  const card = (one: Shown) => () => draw(WIDTH, HEIGHT, one);
  const [right, second, third, fourth] = shown;
  return [card(right), card(second), card(third), card(fourth)];
}

export function levelSheet(_width: number, _height: number, cards: Level): string {
  return cards
    .map((card, i) => {
      const [x, y] = PLACES[i]!;
      return at(x, y, clipped(rect([0, 0, WIDTH, HEIGHT], 0, '#000'), card()));
    })
    .join('');
}
