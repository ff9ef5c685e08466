// A cat whose tail shows how it feels; its face is always the same.
import { type Frame, fourLegged } from '../../../kit/animals/four-legged.ts';
import { kittenHead } from '../../../kit/animals/furry.ts';
import { bodyPart, coat, points, taper } from '../../../kit/animals/parts.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { catCoats } from '../../../kit/cat.ts';
import { outOfFocus } from '../../../kit/finish.ts';
import { room } from '../../../kit/scenery/indoors.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, d, layers, path } from '../../../kit/svg.ts';

const look = catCoats.ginger;
const { fur, pale, stripes } = look;

/** A tail that bristles like a bottle brush. */
function bristling(): string {
  const hairs = Array.from({ length: 13 }, (_, i): [out: number, y: number] => [
    9 + 6 * Math.sin((Math.PI * (i + 2)) / 16),
    -i * 7,
  ]);
  const left = hairs.map(([out, y]) => d`L${-out} ${y}L${-out - 7} ${y - 10}`);
  const right = hairs.toReversed().map(([out, y]) => d`L${out + 7} ${y - 10}L${out} ${y}`);
  return `M-8 10${left.join('')}L0 -104${right.join('')}L8 10Z`;
}

interface Tail {
  /** The line of the tail, from its root. */
  way?: string;
  outline?: string;
  /** Lines that show how the tip moves. */
  swish?: string;
  /** The tail is tucked between the legs. */
  tucked?: true;
}

const tails = {
  glad: { way: '-8 8, 10 -14, 12 -46, 10 -74, 26 -86, 38 -72' },
  scared: {
    outline: bristling(),
  },
  cross: {
    way: '-8 8, 18 8, 38 -6, 56 -2, 70 -20',
    swish: 'M62 -44Q82 -36 88 -14M52 -56Q88 -50 100 -14M80 2Q76 14 64 18',
  },
  humble: { tucked: true },
} satisfies Record<string, Tail>;

function tailOf({ way, outline, swish, tucked }: Tail, { rump: [x, y], belly }: Frame): string {
  const light = coat(fur, -150, 0);
  if (tucked) {
    const under = points(
      `${x + 4} ${y + 2}, ${x + 14} ${belly - 4}, ${x - 2} ${belly + 17}, ${x - 30} ${belly + 13}, ${x - 50} ${belly + 1}`,
    );
    return bodyPart(path(taper(under, 8, 6.4), light));
  }
  const drawing = bodyPart(
    way ? path(taper(points(way), 8.6, 7), coat(fur, -90, 10)) : path(outline!, coat(fur, -98, 10)),
  );
  return at(x, y, layers(drawing, swish && path(swish, { stroke: '#fff', strokeWidth: 4.6 })));
}

export const tailSpeech: Draw<[mood: keyof typeof tails]> = (width, height, mood) => {
  const tail: Tail = tails[mood];
  const pose = posed('calm', { look: [0.6, 0], smile: 0 });
  const bars =
    'M-10 -4Q-6 10 -9 22L-3 22Q0 8 -4 -4ZM10 -4Q14 10 11 24L17 24Q20 8 16 -4ZM30 -4Q34 8 31 20L37 20Q40 8 36 -4Z';
  const drawing = fourLegged(
    {
      build: { length: 104, depth: 42, legs: 34, thick: 9, fur, paw: pale, marks: path(bars, stripes) },
      head: kittenHead(pose, look),
      headSize: 0.92,
      reach: [2, -24],
      behind: (frame) => (tail.tucked ? '' : tailOf(tail, frame)),
      over: (frame) => (tail.tucked ? tailOf(tail, frame) : ''),
    },
    pose,
  );
  return layers(
    outOfFocus(width, height, room(width, height, 'parlour', 1)),
    contactShadow(width * 0.44, height * 0.95, 140, 0.35),
    at(width * 0.43, height * 0.95, drawing, { scale: 0.86 }),
  );
};
