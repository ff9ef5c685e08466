// One storybook cottage, built of whatever the builder had.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { lit } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, clipped, d, define, downward, layers, path, rect } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const WALLS = 'M17 48H83V97H17Z';
const ROOF = 'M50 10L97 50L90 57L50 24L10 57L3 50Z';
const GABLE = 'M50 20L86 51H14Z';
const DOOR = 'M40 97V74A10 10 0 0 1 60 74V97Z';

const bricks = (colour: string) =>
  define(
    'pattern',
    'width="16" height="12" patternUnits="userSpaceOnUse"',
    layers(
      rect([0, 0, 16, 12], 0, '#f3d9c0'),
      [
        [0.7, 0.7, 14.6],
        [-7.3, 6.7, 14.6],
        [8.7, 6.7, 14.6],
      ].map(([x, y, w], i) => rect([x!, y!, w!, 4.7], 1, lit(colour, [0, 0.03, -0.03][i]!))),
    ),
  );

/** Many thin stalks, leaning a little, clipped to the shape they fill. */
function stalks(shape: string, colour: string, lean: number, thick: number, seed: number): string {
  const random = chance(seed);
  const lines = Array.from({ length: 5 }, (_, shade) =>
    path(
      Array.from({ length: Math.round(70 / thick) }, () => {
        const [x, y] = [random.between(-6, 106), random.between(4, 90)];
        return d`M${x} ${y}l${random.between(-lean, lean)} ${random.between(14, 26)}`;
      }).join(''),
      { stroke: lit(colour, shade * 0.05 - 0.12), strokeWidth: thick },
    ),
  );
  return clipped(path(shape, '#000'), layers(path(shape, lit(colour, -0.06)), lines));
}

const opening = () =>
  layers(
    path(DOOR, downward('#5c3226', '#7c4a30')),
    path('M55.5 84h0', { stroke: '#ffd35a', strokeWidth: 3 }),
  );
const pane = (x: number) =>
  layers(
    rect([x - 6.5, 60, 13, 13], 1.5, { fill: '#9be4ff', stroke: '#fff7e4', strokeWidth: 2.4 }),
    path(d`M${x} 60V73M${x - 6.5} 66.500H${x + 6.5}`, { stroke: '#fff7e4', strokeWidth: 1.6 }),
  );

const card = (x: number, y: number, turn: number, face: string) =>
  at(
    x,
    y,
    layers(
      rect([-11, -24, 22, 48], 3, { fill: '#fffdf6', stroke: '#c9bccb', strokeWidth: 1 }),
      face === 'back'
        ? rect([-8.5, -21.5, 17, 43], 2, across('#4f7df0', '#2b50c0'))
        : path(SUITS[face]!, face === 'heart' || face === 'diamond' ? '#f0394c' : '#37304a'),
    ),
    { turn },
  );
const SUITS: Record<string, string> = {
  heart: 'M0 9C-14 -1 -7 -11 0 -4C7 -11 14 -1 0 9Z',
  diamond: 'M0 -10L7 0L0 10L-7 0Z',
  spade: 'M0 -10C14 0 7 9 1.5 5L4 11H-4L-1.5 5C-7 9 -14 0 0 -10Z',
};

const built = {
  brick: () =>
    layers(
      rect([68, 12, 11, 24], 1, bricks('#d9604a')),
      path(WALLS + GABLE, bricks('#e0674f')),
      path(ROOF, downward('#6f7fae', '#4c5a8c')),
      opening(),
      pane(28.5) + pane(71.5),
    ),
  straw: () =>
    layers(
      stalks(WALLS + GABLE, '#f4c84e', 5, 1.7, 3),
      stalks('M50 4L101 52L92 61L84 56L76 60L66 48L50 34L34 48L24 60L16 56L8 61L-1 52Z', '#e0a838', 12, 2, 7),
      opening(),
      pane(28.5) + pane(71.5),
    ),
  sticks: () =>
    layers(
      path(WALLS + GABLE, '#6d4529'),
      path(
        Array.from({ length: 12 }, (_, i) => d`M${15 + (i % 3)} ${52 + i * 4.1}H${85 - (i % 2) * 2}`).join(
          '',
        ),
        { stroke: '#a8713f', strokeWidth: 3 },
      ),
      path(
        Array.from(
          { length: 9 },
          (_, i) => d`M${14 + i * 9} ${45 + (i % 2) * 6}L${14 + i * 9} ${50 - 27 + Math.abs(i - 4) * 6.5}`,
        ).join(''),
        { stroke: '#bb8450', strokeWidth: 3.4 },
      ),
      path('M0 56L54 5M100 56L46 5M6 62L50 22M94 62L50 22M28 36L20 20M74 38L84 22', {
        stroke: '#8a5a34',
        strokeWidth: 5,
      }),
      path('M20 20q-9 -1 -9 -9q9 0 9 9M84 22q0 -9 9 -10q0 9 -9 10', '#6cc04a'),
      opening(),
      pane(28.5) + pane(71.5),
    ),
  cards: () =>
    layers(
      card(25, 73, 0, 'heart') + card(75, 73, 0, 'spade') + card(50, 73, 0, 'diamond'),
      card(31, 30, 45, 'back') + card(69, 30, -45, 'back'),
    ),
};

export const cottages = before<keyof typeof built>(
  place('meadow', 2),
  (size, of) => modelled(size, built[of]()),
  { middle: 0.63 },
);

/** The big bad wolf, who tries to blow the cottage down. */
export const bigBadWolf: Draw<[]> = (w, h) => {
  const puffing = { look: [1, -0.2], turn: 0.45, tilt: 8, mouth: 0.6, smile: -0.4 } as const;
  const gusts = [0.44, 0.56, 0.68].map(
    (y, i) =>
      d`M${w * 0.33} ${h * y}q${w * 0.05} ${(i - 1) * 8 - 8} ${w * 0.09} ${(i - 1) * 5}t${w * 0.09} ${(i - 1) * 5}`,
  );
  return layers(
    contactShadow(w * 0.16, h * 0.96, h * 0.5, 0.35),
    at(w * 0.16, h * 0.97, smallAnimal('wolf', 'cross', puffing, 1.4), { scale: h * 0.0042 }),
    path(gusts.join(''), { stroke: '#7fb4d8', strokeWidth: 8 }),
    path(gusts.join(''), { stroke: '#fff', strokeWidth: 5 }),
  );
};
