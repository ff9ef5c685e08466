// Golden coins with the signs of money.
import { gold } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { around, at, circle, downward, layers, path } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';

const engraved = '#9a5a12';

/** The signs of money as lines, about the middle of a coin 100 wide. */
const signs = {
  lira: 'M-9 -30V27C18 30 30 14 30 -4M-24 -2L16 -18M-24 14L16 -2',
  euro: 'M25 -21A27 27 0 1 0 25 21M-30 -7H12M-30 8H9',
  rupee: 'M-18 -28H21M-18 -13H21M-6 -28C17 -28 17 2 -6 2H-16L11 29',
  yen: 'M-22 -29L0 0L22 -29M0 0V29M-17 3H17M-17 16H17',
};

export const coin: Draw<[sign: keyof typeof signs]> = (width, height, sign) => {
  const [x, y, radius] = [width * 0.54, height / 2, height * 0.41];
  const mark = (colour: string) =>
    at(x, y, path(signs[sign], { stroke: colour, strokeWidth: 10 }), { scale: radius / 52 });
  return layers(
    indoors('shop', 2)(width, height),
    finished(circle(x, y, radius, downward(...gold)), {
      size: radius * 2,
      box: [x - radius, y - radius, 2 * radius, 2 * radius],
      outline: 2.2,
    }),
    circle(x, y, radius * 0.84, {
      fill: around([x - radius * 0.3, y - radius * 0.4], radius * 1.4, '#ffe68a', '#f0a826'),
      stroke: engraved,
      strokeOpacity: 0.55,
      strokeWidth: 2,
    }),
    at(0, 2.4, mark('#fff3b0')),
    mark(engraved),
  );
};
