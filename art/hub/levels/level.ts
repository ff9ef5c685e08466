// A picture level: four pictures of one family in one style, of which knowledge alone tells the right one.
import type { Draw } from '../../kit/sheet.ts';
import { at, type Box, clipped, layers, rect } from '../../kit/svg.ts';

const [WIDTH, HEIGHT] = [250, 176];
/** Below it the app lays the caption's plate over the card: nothing is drawn where nobody sees it. */
const STAGE = 156;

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
  const card = (one: Shown) => () => onSill(draw(WIDTH, STAGE, one));
  const [right, second, third, fourth] = shown;
  return [card(right), card(second), card(third), card(fourth)];
}

/** The plate rests on a sill of its own colour. */
const onSill = (scene: string) =>
  layers(
    clipped(rect([0, 0, WIDTH, STAGE], 0, '#000'), scene),
    rect([0, STAGE, WIDTH, HEIGHT - STAGE], 0, '#ffe7b0'),
    rect([0, STAGE, WIDTH, 1.6], 0, '#8a4a12'),
  );

export function levelSheet(_width: number, _height: number, cards: Level): string {
  return cards
    .map((card, i) => {
      const [x, y] = PLACES[i]!;
      return at(x, y, clipped(rect([0, 0, WIDTH, HEIGHT], 0, '#000'), card()));
    })
    .join('');
}
