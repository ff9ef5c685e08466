// How a tall story is told: something in front of a view, on a canvas of 380 by 268 whose foot line is at 250.
import { finished, outOfFocus } from '../../kit/finish.ts';
import { recoloured, thing } from '../../kit/package-art.ts';
import type { Draw } from '../../kit/sheet.ts';
import { at, type Box, layers, mirrored } from '../../kit/svg.ts';
import type { Story } from './story.ts';

const WIDTH = 380;

type Part = Parameters<typeof layers>[number];

/** `told(() => [crab, boot], coast, 'palms', 'day', 1)`: the drawings before a view out of focus. */
export function told<Details extends unknown[]>(
  subject: () => Part | Part[],
  view: Draw<Details>,
  ...details: Details
): Story {
  return (width, height) =>
    layers(
      outOfFocus(width, height, view(width, height, ...details)),
      at(0, 0, layers(...[subject()].flat()), { scale: width / WIDTH }),
    );
}

/** Several parts with one outline, light and shade round them all; `box` is where they lie. */
export function toy(box: Box, ...parts: Part[]): string {
  return finished(layers(...parts), { size: 110, box, outline: 2.6, light: 0.5, shade: 0.3, shadow: false });
}

export interface PropLook {
  /** Degrees, about its middle. */
  turn?: number;
  /** Looks the other way. */
  flip?: boolean;
  paint?: (colour: string) => string;
}

/** A package drawing by its middle. */
export function prop(name: string, x: number, y: number, size: number, look: PropLook = {}): string {
  const { turn = 0, flip = false, paint } = look;
  const plain = thing(name, size, { outline: 2.4, shadow: false });
  const painted = paint ? recoloured(plain, paint) : plain;
  const centred = at(-size / 2, -size / 2, flip ? mirrored(size, painted) : painted);
  return at(x, y, centred, { turn });
}
