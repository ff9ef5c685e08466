// Chicks of different birds, all fluff.
import { colours, tone } from '../../../kit/colour.ts';
import { at, circle, d, downward, ellipse, layers, type Point, path } from '../../../kit/svg.ts';
import { before, moulded, part } from './specimen.ts';

interface Chick {
  down: string;
  /** Where the head sits; a longer neck lifts it. */
  head: Point;
  billColour: string;
  cap?: string;
  /** How much taller it stands than a duckling. */
  legs?: number;
}

const chicks = {
  cygnet: { down: '#b4b0ba', head: [34, 24], billColour: '#4a4452' },
  duckling: { down: '#ffdb4a', head: [32, 38], billColour: '#f0913a', cap: '#8a6a3a' },
  gosling: { down: '#cdbb5c', head: [33, 28], billColour: '#5a5048', cap: '#8f8240' },
  flamingo: { down: '#cfcbd3', head: [34, 26], billColour: '#d9808c', legs: 26 },
} satisfies Record<string, Chick>;

const BODY =
  'M22 66C20 50 40 48 56 50C70 50 82 42 94 44C94 54 92 60 90 68C86 84 70 92 52 92C34 92 24 82 22 66Z';

export const chick = before('meadow', (name: keyof typeof chicks) => {
  const { down, head, billColour, cap, legs = 0 }: Chick = chicks[name];
  const [x, y] = head;
  const fluff = downward(tone(down, 0.05), tone(down, -0.07));
  const foot = 97 + legs;
  const drawing = layers(
    moulded(
      path(d`M46 88V${foot}M62 88V${foot}M46 ${foot}H36M62 ${foot}H52`, {
        stroke: billColour,
        strokeWidth: 4.4,
      }),
      path(
        d`M${x - 10} ${y - 2}C${x - 18} ${y - 1} ${x - 26} ${y + 1} ${x - 30} ${y + 4}C${x - 28} ${y + 10} ${x - 16} ${y + 10} ${x - 8} ${y + 8}Z`,
        billColour,
      ),
      path(BODY, fluff),
      path(d`M${x + 2} ${y + 4}L40 66`, { stroke: down, strokeWidth: 19 }),
      circle(x, y, 16, fluff),
    ),
    cap &&
      path(d`M${x - 13} ${y - 7}Q${x} ${y - 22} ${x + 14} ${y - 6}Q${x} ${y - 12} ${x - 13} ${y - 7}Z`, cap),
    part(path('M50 62C62 58 76 62 80 72C70 80 56 78 50 70Z', tone(down, -0.06))),
    ellipse(x - 5, y - 2, 4.2, 4.8, colours.ink),
    circle(x - 6.4, y - 4, 1.5, '#fff'),
  );
  const scale = 97 / foot;
  return at(50 * (1 - scale), 0, drawing, { scale });
});
