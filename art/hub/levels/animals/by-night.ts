// The forest at night: an animal that hangs from a branch, or eyes that shine in the dark.
import { type AnimalName, animal } from '../../../kit/animals/herd.ts';
import { fir } from '../../../kit/scenery/plants.ts';
import { moon, sky, stars } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { around, at, circle, downward, ellipse, layers, type Paint, path, rect } from '../../../kit/svg.ts';
import { cardPart, snoring, wholeCard } from './specimen.ts';

/**
 * An animal asleep, hanging head down from a branch, even if only bats do so. The bat hangs higher, since it
 * is drawn flying above the ground.
 */
export const headDown: Draw<[name: AnimalName]> = (width, height, name) =>
  layers(
    sky(width, height, '#16205e', '#4453ad', '#8f86d6'),
    stars([0, 0, width, 120], 50, name.length),
    moon(214, 56, 18),
    [10, 42, 214, 244].map((x, i) => fir(x, height + 6, 74 + 14 * (i % 2), { colour: '#27357c' })),
    at(width * 0.48, name === 'bat' ? 2 : 14, animal(name, 'calm', { shut: 'asleep', smile: 0.5, tilt: 4 }), {
      turn: 180,
      scale: 0.84,
    }),
    cardPart(
      path(
        'M-4 4C50 -6 110 14 170 4C210 -2 240 6 254 0V14C220 20 180 22 124 24C76 26 40 12 -4 18Z',
        downward('#a8714a', '#6d4330'),
      ),
    ),
    snoring(width * 0.74, height * 0.62),
  );

const shine = (x: number, y: number, r: number, colour: string): string =>
  circle(x, y, r * 2.6, around([x, y], r * 2.6, [0, colour, 0.55], [1, colour, 0]));

/** Two round eyes side by side. */
const pair = (x: number, y: number, r: number, gap: number, colour: string, pupil: (x: number) => string) =>
  layers(
    [x - gap, x + gap].flatMap((cx) => [
      shine(cx, y, r, colour),
      circle(cx, y, r, colour),
      pupil(cx),
      circle(cx - r * 0.35, y - r * 0.4, r * 0.2, '#fff'),
    ]),
  );

const black: Paint = '#10112e';
const sets = {
  spider: () =>
    layers(
      pair(125, 104, 17, 20, '#e9f27a', (x) => circle(x, 106, 11, black)),
      pair(125, 96, 10, 54, '#e9f27a', (x) => circle(x, 97, 6, black)),
      pair(125, 68, 8, 19, '#e9f27a', (x) => circle(x, 69, 5, black)),
      pair(125, 70, 6, 46, '#e9f27a', (x) => circle(x, 71, 3.6, black)),
    ),
  /** Eight eyes, as many as the spider has, but of four mice. */
  mice: () => {
    const mouse = (x: number, y: number) => pair(x, y, 9, 14, '#ffd9d0', (cx) => circle(cx, y + 1, 6, black));
    return layers(mouse(56, 66), mouse(178, 58), mouse(92, 118), mouse(196, 124));
  },
  owl: () => pair(125, 88, 32, 38, '#ff9d2e', (x) => circle(x, 88, 17, black)),
  cat: () => pair(125, 90, 25, 42, '#8ff05a', (x) => ellipse(x, 90, 5.5, 21, black)),
};

export const eyesInTheDark = wholeCard((whose: keyof typeof sets) =>
  layers(
    rect([0, 0, 250, 176], 0, downward('#1c2258', '#0d1036')),
    [6, 52, 100, 152, 200, 246].map((x, i) =>
      fir(x, 190, 150 + 34 * (i % 3), { colour: i % 2 ? '#1a2554' : '#151d48' }),
    ),
    sets[whose](),
  ),
);
