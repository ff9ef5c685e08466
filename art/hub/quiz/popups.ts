// The popups that drop in after an answer and between the levels. The app writes their words.
import { type CatPose, cat } from '../../kit/cat.ts';
import { colours, gold, underWhite } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { thing } from '../../kit/package-art.ts';
import { kittenCollar } from '../../kit/pets.ts';
import { chance } from '../../kit/random.ts';
import { backdrop } from '../../kit/scenery/habitats.ts';
import { raysPath } from '../../kit/shapes.ts';
import { around, at, type Box, clipped, downward, layers, path, rect } from '../../kit/svg.ts';
import { panel, ribbon } from '../../kit/widgets.ts';

/** The popup after a right answer. The kitten on it is a picture of its own, for it has an opinion. */
export function winPanel(width: number, height: number): string {
  const sheet: Box = [10, 28, width - 20, height - 50];
  const sun = [72, 146] as const;
  const light = around(sun, 88, [0, '#ffc61f', 0.75], [1, '#ffc61f', 0]);
  return layers(
    panel(sheet, colours.blue, { shadow: 6 }),
    clipped(
      rect([26, 40, 200, 190], 9, '#000'),
      path(raysPath(...sun, 88, { count: 14, width: 0.22 }), light),
    ),
    confetti([28, 58, 100, 54]),
    ribbon(234, 3, 214, 42, underWhite(colours.red)),
  );
}

interface Opinion extends CatPose {
  /** Where the kitten's cap sits, or flies. */
  cap: { x: number; y: number; turn: number };
}

const capOn = { x: 76, y: 37, turn: -7 };
const laughing = (side: 1 | -1): Opinion => ({
  paws: [
    [58, 146],
    [98, 146],
  ],
  head: { x: 76 + 2 * side, y: 83 + side, tilt: 9 * side },
  mood: { lids: 0, mouth: side > 0 ? 1.15 : 0.8 },
  cap: { x: 76 + 9 * side, y: 37, turn: 9 * side - 7 },
});

const amazed = {
  paws: [
    [22, 116],
    [132, 116],
  ],
  mood: { lids: 1.16, look: [0, -1], mouth: 1.1 },
} satisfies CatPose;

/** What the kitten thinks of an answer, by frame name. When amazed, it first jumps out of its cap. */
export const opinions = {
  knows: {
    paws: [
      [4, 84],
      [150, 84],
    ],
    mood: { mouth: 0.9 },
    cap: capOn,
  },
  jumps: { ...amazed, cap: { x: 82, y: -6, turn: 12 } },
  amazed: { ...amazed, cap: { x: 70, y: 36, turn: -17 } },
  laughs0000: laughing(1),
  laughs0001: laughing(-1),
  winks: {
    paws: [
      [60, 150],
      [150, 84],
    ],
    head: { x: 76, y: 84, tilt: 8 },
    mood: { winks: true, mouth: 0.45 },
    cap: { x: 84, y: 37, turn: 3 },
  },
} satisfies Record<string, Opinion>;

export const kittenWithOpinion = (_width: number, _height: number, { cap, ...pose }: Opinion) =>
  at(
    12,
    38,
    layers(
      cat({
        feet: [
          [44, 178],
          [112, 178],
        ],
        collar: kittenCollar(),
        ...pose,
      }),
      at(cap.x, cap.y, graduationCap(), { turn: cap.turn }),
    ),
    { scale: 0.72 },
  );

function confetti([x, y, width, height]: Box): string {
  const random = chance(8);
  const hues = [colours.pink, colours.green, colours.blue, colours.orange, colours.purple];
  return layers(
    Array.from({ length: 16 }, (_, i) =>
      at(x + random() * width, y + random() * height, rect([-3.5, -1.8, 7, 3.6], 1, hues[i % hues.length]!), {
        turn: random.between(0, 180),
      }),
    ),
  );
}

/** A graduation cap for a head that is 100 wide and has its top at the origin. */
function graduationCap(): string {
  const board = 'M0 -34L54 -16L0 3L-54 -16Z';
  const band = 'M-30 -9V10Q0 24 30 10V-9L0 3Z';
  const box: Box = [-58, -36, 116, 62];
  const sewn = (shape: string, ...silk: [string, string]) =>
    finished(path(shape, downward(...silk)), { size: 100, box, outline: 3.2, shadow: false });
  return layers(
    sewn(band, '#5a48c8', '#33248f'),
    sewn(board, '#7a68ea', '#4636b0'),
    path('M0 -16Q30 -14 40 -9V12', { stroke: gold[1], strokeWidth: 3.4 }),
    path('M36 12H44L46 25H34Z', { fill: gold[1], stroke: '#a85f0c', strokeWidth: 1.6 }),
  );
}

/** The popup with news about the kitten and the farm, and a photograph of the kitten. */
export function islandPanel(width: number, height: number): string {
  const sheet: Box = [10, 34, width - 20, height - 52];
  return layers(
    panel(sheet, colours.blue, { shadow: 6 }),
    ribbon(width / 2, 15, 250, 45, underWhite(colours.red)),
    at(27, 82, photograph(), { turn: -5 }),
  );
}

function photograph(): string {
  const print: Box = [0, 0, 112, 126];
  const view: Box = [7, 7, 98, 96];
  const pose = { head: { tilt: -5 }, mood: { mouth: 0.35 }, collar: kittenCollar() };
  return layers(
    finished(rect(print, 7, '#fff'), { size: 100, box: print, outline: 2.4, light: 0, shade: 0.12 }),
    clipped(rect(view, 3, '#000'), at(-22, 2, backdrop(152, 108, 'meadow', 2))),
    at(8, 16, cat(pose), { scale: 0.6 }),
    at(-6, -9, thing('red-heart', 34, { outline: 2.2, shadow: false }), { turn: -8 }),
  );
}
