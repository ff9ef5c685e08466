// The buttons of the quiz screens that have their words drawn in.
import { colours } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { lettering } from '../../kit/lettering.ts';
import { barn } from '../../kit/scenery/buildings.ts';
import { at, layers } from '../../kit/svg.ts';
import { buttonPicture, buttonSign } from '../../kit/widgets.ts';

export const nextButton = (width: number, height: number, text: string) =>
  layers(
    buttonPicture(width, height, colours.green),
    lettering(text, width / 2, height * 0.6, {
      font: 'neucha',
      size: 29,
      ground: colours.green,
      maxWidth: width - 24,
    }),
  );

/**
 * The pictures of the next two buttons reach to the screen's edges. The buttons themselves begin and end this
 * far inside, in line with the cards above.
 */
const MARGIN = 8;

export const menuButton = (width: number, height: number, text: string) =>
  at(
    MARGIN,
    0,
    buttonPicture(width - 2 * MARGIN, height, colours.blue, { font: 'neucha', text, icon: house }),
  );

export const farmButton = (width: number, height: number, text: string) =>
  at(
    MARGIN,
    0,
    buttonPicture(width - 2 * MARGIN, height, colours.orange, {
      font: 'neucha',
      text,
      icon: (size) =>
        finished(barn(size / 2, size * 0.95, size * 0.9), { size, outline: 1.8, shadow: false }),
    }),
  );

const house = (size: number) =>
  at(size / 2, size * 0.48, buttonSign('house', colours.blue), { scale: size / 124 });
