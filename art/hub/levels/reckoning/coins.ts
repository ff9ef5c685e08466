// Golden coins: with a year, or as they fall.
import { gold } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { at, circle, downward, ellipse, layers, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

function blank(radius: number): string {
  return layers(
    toy(circle(0, 0, radius, downward(...gold))),
    circle(0, 0, radius * 0.86, downward('#ffd95a', '#ffc22a')),
    circle(0, 0, radius * 0.86, { stroke: '#c9780f', strokeWidth: 2.5 }),
  );
}

const engraved = (text: string, size: number) =>
  lettering(text, 0, size * 0.36, { size, outline: 0, colour: '#9a560a', maxWidth: 116 });

export const coinOf = (year: number): string =>
  layers(
    blank(74),
    engraved(String(year), 46),
    [-1, 1].map((side) => ellipse(0, side * 38, 26, 3, '#c9780f') + circle(0, side * 48, 4, '#c9780f')),
  );

const heads = (radius: number) =>
  blank(radius) +
  at(-radius * 0.6, -radius * 0.6, clayThing('eagle-head', radius * 1.2, '#e39a1c', { outline: 1.6 }));
const tails = (radius: number) => blank(radius) + engraved('1', radius * 1.3);

const falls = {
  heads: () => heads(64),
  tails: () => tails(64),
  both: () => at(-52, 0, heads(48)) + at(52, 0, tails(48)),
  edge: () => toy(rect([-9, -64, 18, 128], 8, downward(...gold))) + rect([-4, -56, 3, 112], 1.5, '#fff0a0'),
};

export const tossed = (fall: keyof typeof falls): string => falls[fall]();
