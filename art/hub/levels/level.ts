// A picture level: four cards with things of one kind, drawn in one style. Only knowledge tells the right
// one.
import { chance } from '../../kit/random.ts';
import { at, type Box, clipped, layers, rect } from '../../kit/svg.ts';

const [WIDTH, HEIGHT] = [250, 176];
/** Height of a card's scene. Below it, the app lays the plate of the caption over the card. */
const STAGE = 156;

/** Where the four cards lie in the level's file. */
export const PLACES = [
  [0, 0, WIDTH, HEIGHT],
  [WIDTH, 0, WIDTH, HEIGHT],
  [0, HEIGHT, WIDTH, HEIGHT],
  [WIDTH, HEIGHT, WIDTH, HEIGHT],
] as const satisfies readonly Box[];
export const SHEET = { width: WIDTH * 2, height: HEIGHT * 2 };

/** The right card, then the others in the order of their captions. */
export type Level = readonly [right: Card, Card, Card, Card];
type Card = () => string;

/**
 * Makes a level whose four cards are all drawn by `draw`: `level(flying, 'jp', 'br', 'ca', 'gr')` shows four
 * flags, the right one first. `guest` is a different number from 0 to 3 on each card: it picks the animal
 * that looks on.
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

/**
 * Makes a seed from every letter of a text. With the text's length alone, one guest would stand by the right
 * card too often.
 */
const seedOf = (text: string) =>
  [...text].reduce((seed, letter) => (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0, 0);

/** Shuffles a list, so that no fixed order gives the right card away. */
function shuffled<One>(all: readonly One[], seed: number): One[] {
  const random = chance(seed);
  return all
    .map((one) => [random(), one] as const)
    .sort(([a], [b]) => a - b)
    .map(([, one]) => one);
}

/** Ends a card in a sill, on which the app lays the caption's plate; both have one colour. */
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
