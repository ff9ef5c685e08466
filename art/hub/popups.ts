// Popups of the hub. Ribbon, paper and buttons lie where the app writes their words.
import { colours, underWhite } from '../kit/colour.ts';
import { thing } from '../kit/package-art.ts';
import { at, layers, path } from '../kit/svg.ts';
import { button, buttonPicture, buttonSign, panel, ribbon } from '../kit/widgets.ts';

export function energyPanel(width: number, height: number): string {
  return layers(
    panel([13, 30, width - 26, height - 48], colours.blue, { shadow: 5 }),
    ribbon(width / 2, 10, 300, 46, underWhite(colours.red)),
    at(42, 74, thing('high-voltage', 156)),
    // A television set, since a sign alone would look like one more button.
    at(257, 57, thing('television', 106)),
    path('M294 113V135L314 124Z', { fill: '#fff', stroke: '#fff', strokeWidth: 5 }),
  );
}

/** The button's face ends high, since the app writes the caption close to the upper edge. */
export function getButton(width: number, _height: number): string {
  return button([3, 3, width - 6, 31], underWhite(colours.green), { lip: 5, outline: 2.5, shadow: 3 });
}

/** A button with an arrow on its right; the app writes the words left of the arrow. */
export const arrowButton = (width: number, height: number) =>
  layers(
    buttonPicture(width, height, colours.green),
    at(width - 56, height * 0.44, buttonSign('play', colours.green), { scale: 0.3 }),
  );
