// A picture level: four pictures of one family in one style, of which knowledge alone tells the right one.
import { chance } from '../../kit/random.ts';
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

/**
 * One way of drawing for all four: `level(flying, 'jp', 'br', 'ca', 'gr')`.
 * Where a scene has guests, each card gets another one of four, whose number it is told.
 */
export function level<Shown>(
  draw: (width: number, height: number, shown: Shown, guest: number) => string,
  ...shown: [right: Shown, Shown, Shown, Shown]
): Level {
  const guests = shuffled([0, 1, 2, 3], seedOf(JSON.stringify(shown)));
  const card = (one: Shown, i: number) => () => onSill(draw(WIDTH, STAGE, one, guests[i]!));
  const [right, second, third, fourth] = shown;
  return [card(right, 0), card(second, 1), card(third, 2), card(fourth, 3)];
}

/** The length alone would not do: with few lengths one guest stands by the right card too often. */
const seedOf = (text: string) =>
  [...text].reduce((seed, letter) => (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0, 0);

/** In no order that would give the right card away. */
function shuffled<One>(all: readonly One[], seed: number): One[] {
  const random = chance(seed);
  return all
    .map((one) => [random(), one] as const)
    .sort(([a], [b]) => a - b)
    .map(([, one]) => one);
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
