// Right or wrong: the marks on the cards, and the two buttons of the real-or-fake game.
import { catHead } from '../../kit/cat.ts';
import { colours, underWhite } from '../../kit/colour.ts';
import { lettering } from '../../kit/lettering.ts';
import { at, type Box, layers } from '../../kit/svg.ts';
import { button, roundButton } from '../../kit/widgets.ts';

const look = (right: boolean) =>
  right
    ? ({ colour: colours.green, symbol: 'tick' } as const)
    : ({ colour: colours.red, symbol: 'cross' } as const);

/** The stamp on a card after an answer, a little askew. The card's middle lies right of the picture's own. */
export function mark(_width: number, _height: number, right: boolean, word: string): string {
  const { colour, symbol } = look(right);
  const band: Box = [-78, 14, 156, 40];
  const stamp = layers(
    roundButton(0, -16, 46, colour, symbol, { outline: 4 }),
    button(band, colour, { radius: 13, lip: 5, outline: 4, gloss: false }),
    lettering(word, 0, 42, { font: 'neucha', size: 31, ground: colour, maxWidth: 146 }),
  );
  return at(138, 96, stamp, { turn: right ? -7 : 6, scale: 0.86 });
}

/** The stamp for a wrong verdict that counts as right: a winking kitten, neither tick nor cross. */
export function winkingMark(): string {
  const kitten = catHead('ginger', { x: 0, y: 8, tilt: 6 }, { winks: true, mouth: 0.5 });
  const stamp = layers(
    roundButton(0, 0, 58, colours.yellow, undefined, { outline: 4 }),
    at(0, -4, kitten, { scale: 0.74 }),
  );
  return at(138, 92, stamp, { turn: -6, scale: 0.86 });
}

/** A button whose sign stands at its outer end; the app writes a large word beside it. */
export function verdictButton(width: number, _height: number, right: boolean): string {
  const { colour, symbol } = look(right);
  // The app sets the right-hand button three pixels lower, but both words on one line.
  const top = right ? 25 : 22;
  const face = 72;
  const box: Box = [6, top, width - 12, face + 8];
  // Close enough to the end to lie over the plate's own shine.
  const end = 43;
  return layers(
    button(box, underWhite(colour), { radius: 26, lip: 8, outline: 4, shadow: 3 }),
    roundButton(right ? end : width - end, top + face / 2, 28, colour, symbol, { outline: 3, shadow: 2 }),
  );
}
