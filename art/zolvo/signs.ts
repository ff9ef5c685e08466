// Buttons and signs of the menus, and their colours.
import { colours, tone } from '../kit/colour.ts';
import { coin } from '../kit/effects.ts';
import { finished } from '../kit/finish.ts';
import { thing } from '../kit/package-art.ts';
import { at, type Box, circle, downward, layers, mirrored, outward, path, rect } from '../kit/svg.ts';
import { type ButtonSymbol, button, roundButton, whiteLines, whiteShape } from '../kit/widgets.ts';
import { fire, lamp, paint, steel } from './hull.ts';
import { ship } from './ships.ts';

export const skin = {
  frame: '#22b6d8',
  title: '#2f5cf0',
  go: '#f2690d',
  paper: '#241c7c',
  paperTop: '#3f3bb8',
};

/** A button whose face lies in the middle of its picture, where the app writes the caption. */
function centredButton([x, y, width, height]: Box, colour: string): string {
  const lip = Math.max(4, height * 0.1);
  return button([x, y, width, height + lip], colour, { lip, radius: Math.min(height / 2, 22), shadow: 3 });
}

export function plainButton(width: number, height: number, colour: string): string {
  const face = height - 14;
  return centredButton([4, (height - face) / 2, width - 8, face], colour);
}

/** The button that starts a flight, the largest of the game: it has wings and engines. */
export function startButton(width: number, height: number): string {
  const wing = finished(
    layers(
      path('M62 32L22 48Q14 52 15 62L18 84L62 78Z', paint('#e6ecfb')),
      rect([28, 70, 20, 14], 4, steel()),
    ),
    { size: 90, box: [10, 28, 56, 60], outline: 2.6, shadow: false },
  );
  const half = layers(fire(38, 83, 13, 17), wing, path('M58 42L26 55L27 65L58 56Z', skin.go));
  return layers(
    half + mirrored(width, half),
    centredButton([50, height / 2 - 34, width - 100, 68], skin.go),
    lamp(66, height / 2, 4.5, colours.yellow) + lamp(width - 66, height / 2, 4.5, colours.yellow),
  );
}

/**
 * The armory's button, with a ship at its left end; right of it, around x 170, the app writes the caption.
 */
export function armoryButton(_width: number, height: number): string {
  const middle = height / 2;
  return layers(
    centredButton([14, middle - 27, 274, 54], skin.title),
    circle(44, middle, 38, tone(skin.title, -0.3, 0.85, -8)),
    circle(44, middle, 35, downward('#7fe6ff', skin.frame)),
    circle(44, middle, 30, outward({ y: 0.4 }, '#4a46c8', '#17104f')),
    at(44 - 22, middle - 30, ship(44, 56, 'green')),
  );
}

/** The sign for leaving, drawn for a radius of 100; its middle is the origin. */
const door = 'M-40 -40H-4V40H-40ZM10 -9H26V-28L54 0L26 28V9H10Z';

export function roundSign(
  width: number,
  height: number,
  colour: string,
  sign: 'door' | ButtonSymbol,
): string {
  const radius = width / 2 - 4.5;
  return roundButton(
    width / 2,
    height / 2 - 1.5,
    radius,
    colour,
    sign === 'door' ? { drawing: whiteShape(door, colour) } : sign,
    {
      outline: 2.8,
      shadow: 3,
    },
  );
}

/** A slim arrow beside the dock. */
export function sideArrow(width: number, height: number, direction: 'left' | 'right'): string {
  const box: Box = [4, 5, width - 8, height - 12];
  const line = direction === 'left' ? 'M14 -30L-14 0L14 30' : 'M-14 -30L14 0L-14 30';
  return layers(
    button(box, skin.title, { radius: 12, lip: 5, outline: 2.6, shadow: 2, gloss: false }),
    at(width / 2, height / 2 - 3.5, whiteLines(line, skin.title), { scale: 0.3 }),
  );
}

/** The five lamps of a rating, of which `lit` shine; `above` is the room over them. */
export function ratingBar(width: number, height: number, lit: number, above = 4): string {
  const pitch = width / 5;
  const lamps = [0, 1, 2, 3, 4].map((i) => {
    const [x, y, w, h]: Box = [i * pitch + 2, above, pitch - 4, height - above - 4];
    if (i >= lit) return rect([x, y, w, h], 4, { fill: '#0d0840', stroke: '#4a46b8', strokeWidth: 1.2 });
    const light = downward('#fff3a0', [0.45, '#ffc61f'], '#f2850d');
    return layers(
      rect([x - 1.5, y - 1.5, w + 3, h + 3], 5, { fill: '#ffb31f', fillOpacity: 0.35 }),
      rect([x, y, w, h], 4, { fill: light, stroke: '#6a2a0a', strokeWidth: 1.2 }),
      rect([x + 2.5, y + 2, w - 5, h * 0.26], 1.6, { fill: '#fff', fillOpacity: 0.8 }),
    );
  });
  return layers(lamps);
}

/** The button with an upgrade's price: a coin, and room in the middle for the number. */
export function priceButton(width: number, height: number): string {
  return layers(
    centredButton([4, 5, width - 8, height - 13], '#2f9e1a'),
    at(21, height / 2 - 1, coin(0, 10)),
  );
}

/** Takes the place of the price while the player has too few coins. */
export function lockedButton(width: number, height: number): string {
  return layers(
    centredButton([4, 5.5, width - 8, height - 14], '#6a6f9c'),
    at(width / 2 - 13, height / 2 - 14.5, thing('locked', 26, { outline: 1.5, shadow: false })),
  );
}
