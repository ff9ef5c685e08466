// The buttons of the quiz screens that have their words drawn in.
import { colours } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { barn } from '../../kit/scenery/buildings.ts';
import { path } from '../../kit/svg.ts';
import { buttonPicture } from '../../kit/widgets.ts';

export const nextButton = (width: number, height: number, text: string) =>
  buttonPicture(width, height, colours.green, { text });

export const menuButton = (width: number, height: number, text: string) =>
  buttonPicture(width, height, colours.blue, { text, icon: house });

export const farmButton = (width: number, height: number, text: string) =>
  buttonPicture(width, height, colours.orange, {
    text,
    icon: (size) => finished(barn(size / 2, size * 0.95, size * 0.9), { size, outline: 1.8, shadow: false }),
  });

const house = (size: number) =>
  finished(
    path(
      `M${size * 0.5} ${size * 0.1}L${size * 0.95} ${size * 0.5}H${size * 0.82}V${size * 0.9}H${size * 0.6}V${size * 0.62}H${size * 0.4}V${size * 0.9}H${size * 0.18}V${size * 0.5}H${size * 0.05}Z`,
      '#fff',
    ),
    { size, outline: 2, shadow: false },
  );
