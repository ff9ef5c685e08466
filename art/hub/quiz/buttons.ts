// The buttons of the quiz screens that have their words drawn in.
import { colours } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { lettering } from '../../kit/lettering.ts';
import { barn } from '../../kit/scenery/buildings.ts';
import { at, layers, path } from '../../kit/svg.ts';
import { buttonPicture } from '../../kit/widgets.ts';

export const nextButton = (width: number, height: number, text: string) =>
  layers(
    buttonPicture(width, height, colours.green),
    lettering(text, width / 2, height * 0.6, { size: 25, ground: colours.green, maxWidth: width - 24 }),
  );

/** These two pictures reach to the screen's edges; their buttons end where the cards above them do. */
const MARGIN = 8;

export const menuButton = (width: number, height: number, text: string) =>
  at(MARGIN, 0, buttonPicture(width - 2 * MARGIN, height, colours.blue, { text, icon: house }));

export const farmButton = (width: number, height: number, text: string) =>
  at(
    MARGIN,
    0,
    buttonPicture(width - 2 * MARGIN, height, colours.orange, {
      text,
      icon: (size) =>
        finished(barn(size / 2, size * 0.95, size * 0.9), { size, outline: 1.8, shadow: false }),
    }),
  );

const house = (size: number) =>
  finished(at(0, 0, path('M50 10L95 50H82V90H60V62H40V90H18V50H5Z', '#fff'), { scale: size / 100 }), {
    size,
    outline: 2,
    shadow: false,
  });
