// Golden coins with the signs of money.
import { gold } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { lettering } from '../../../kit/lettering.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { around, at, circle, downward, layers, path } from '../../../kit/svg.ts';

const engraved = '#9a5a12';

/** Signs that the font lacks, drawn about the middle of a coin 100 wide. */
const drawnSigns: Record<string, string> = {
  '₺': 'M-9 -30V27C18 30 30 14 30 -4M-24 -2L16 -18M-24 14L16 -2',
};

export const coin: Draw<[sign: string]> = (width, height, sign) => {
  const [x, y, radius] = [width / 2, height / 2, height * 0.41];
  const stamped = drawnSigns[sign];
  const mark = (colour: string) =>
    stamped
      ? at(x, y, path(stamped, { stroke: colour, strokeWidth: 11 }), { scale: radius / 50 })
      : lettering(sign, x, y + radius * 0.43, { size: radius * 1.2, outline: 0, colour });
  return layers(
    backdrop(width, height, 'rays', 3),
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
