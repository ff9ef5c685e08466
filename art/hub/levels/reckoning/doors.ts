// Doors with something behind them, and doors of a hotel.
import { animalAt } from '../../../kit/animals/herd.ts';
import { colours } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { thing } from '../../../kit/package-art.ts';
import { starPath } from '../../../kit/shapes.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { bodyPart, skin } from '../sky-and-lore/somebody.ts';
import { toy } from './stage.ts';

const door = (colour: string) =>
  layers(
    toy(rect([-30, -52, 60, 106], 4, '#fff3d6'), { outline: 2 }),
    rect([-24, -46, 48, 100], 2, colour),
    path('M-16 -36H16V-4H-16ZM-16 8H16V42H-16Z', { stroke: '#000', strokeOpacity: 0.22, strokeWidth: 3 }),
    circle(17, 4, 4, '#ffd23b'),
  );

const pointing = (x: number) =>
  at(x - 22, -74, bodyPart('backhand-index-pointing-down', 44, skin, { outline: 1.6 }));

/** The first door with its star is the player’s choice, the third is open and shows a goat. */
const moves = {
  change: () => pointing(0),
  stay: () => pointing(-76),
  toss: () => at(-60, -74, thing('coin', 44, { outline: 1.6 })),
  goat: () => pointing(76),
};

export const choice = (move: keyof typeof moves): string =>
  layers(
    at(
      -76,
      26,
      layers(
        door(colours.red),
        path(starPath(0, -20, 13), { fill: '#ffd23b', stroke: '#7a3a12', strokeWidth: 2 }),
      ),
    ),
    at(0, 26, door(colours.blue)),
    at(
      76,
      26,
      layers(
        toy(rect([-30, -52, 60, 106], 4, '#fff3d6'), { outline: 2 }),
        rect([-24, -46, 48, 100], 2, '#3a2352'),
      ),
    ),
    animalAt(76, 78, 0.44, 'goat', { mood: 'glad', look: [-1, -0.5] }),
    moves[move](),
  );

const beds = {
  first: () => hotelDoor('1'),
  last: () => hotelDoor('∞'),
  roof: () =>
    layers(
      toy(rect([-100, 30, 200, 46], 4, downward('#f2c98e', '#d99a5e'))),
      [-72, -24, 24, 72].map((x) => rect([x - 13, 42, 26, 26], 2, '#7cc4ea')),
      at(-52, -68, thing('tent', 104)),
    ),
  lobby: () => at(-66, -66, thing('couch-and-lamp', 140)),
};

function hotelDoor(number: string): string {
  const plate =
    number === '1' ? lettering('1', 0, -6, { size: 34, outline: 0, colour: '#7a3a12' }) : infinity();
  return layers(
    toy(rect([-54, -78, 108, 166], 6, '#fff3d6')),
    rect([-44, -68, 88, 156], 3, downward('#c8743c', '#9c5226')),
    toy(rect([-30, -40, 60, 46], 8, downward('#ffe27a', '#f2b12e')), { outline: 1.8 }),
    plate,
    circle(33, 34, 6, '#ffd23b'),
  );
}

const infinity = () =>
  path('M0 -17C-8 -30 -22 -28 -22 -17S-8 -4 0 -17S22 -28 22 -17S8 -4 0 -17Z', {
    stroke: '#7a3a12',
    strokeWidth: 5.5,
  });

export const hotelBed = (bed: keyof typeof beds): string => beds[bed]();
