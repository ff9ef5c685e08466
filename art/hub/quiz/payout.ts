// What the bonus trivia pays: a golden number in a wheel of light.
import { colours, gold } from '../../kit/colour.ts';
import { firework } from '../../kit/effects.ts';
import { finished } from '../../kit/finish.ts';
import { lettering } from '../../kit/lettering.ts';
import { thing } from '../../kit/package-art.ts';
import { raysPath } from '../../kit/shapes.ts';
import { around, at, circle, downward, layers, outward, path } from '../../kit/svg.ts';
import { buttonPicture, ribbon, videoSign } from '../../kit/widgets.ts';

export function wheelOfLight(width: number, height: number): string {
  const middle = [width / 2, height / 2] as const;
  const light = around(middle, width / 2, [0, '#fff6c0', 0.95], [0.5, '#ffe27a', 0.55], [1, '#ffc61f', 0]);
  return layers(
    path(raysPath(...middle, width / 2, { count: 14, width: 0.2 }), light),
    circle(...middle, width * 0.42, outward({}, [0, '#fff', 0.6], [1, '#ffe27a', 0])),
  );
}

export function winBanner(width: number, _height: number, text: string): string {
  return layers(
    ribbon(width / 2, 62, width - 96, 84, colours.red),
    lettering(text, width / 2, 126, { size: 48, ground: colours.red, arc: 8, maxWidth: width - 130 }),
  );
}

export function countFrame(width: number, height: number): string {
  const [x, y, radius] = [width / 2, height / 2, width / 2 - 12];
  return layers(
    finished(circle(x, y, radius, downward(...gold)), {
      size: 200,
      box: [12, 12, 2 * radius, 2 * radius],
      outline: 4,
    }),
    circle(x, y, radius - 17, '#8a4a08'),
    circle(x, y, radius - 20, downward('#5a2fd0', '#2a1486')),
    at(x - 40, height - 88, thing('high-voltage', 80)),
  );
}

export const doubleButton = (width: number, height: number, text: string) =>
  buttonPicture(width, height, colours.green, { text, icon: (size) => at(0, size * 0.14, videoSign(size)) });

export const salute = (width: number, height: number, t: number, colour: string) =>
  at(width / 2, height / 2 - 8, firework(t, colour, width * 0.44));
