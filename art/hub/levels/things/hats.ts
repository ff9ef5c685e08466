// Hats from the side.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { type PlaceName, places } from '../places.ts';
import { glossy } from './stage.ts';

const brim = (rx: number, colour: string, y = 40) => ellipse(0, y, rx, 16, colour);

const hats = {
  panama: () =>
    layers(
      brim(100, '#e8d3a0'),
      ellipse(0, 36, 96, 13, '#fbeecb'),
      path(
        'M-50 34C-52 0 -50 -42 -26 -46C-10 -50 -6 -38 6 -40C20 -42 24 -50 36 -44C52 -36 52 0 50 34C30 44 -30 44 -50 34Z',
        downward('#fff6dc', '#ecd9a8'),
      ),
      path('M-51 12C-30 24 30 24 51 12L50 32C30 44 -30 44 -50 32Z', '#2c2f3a'),
      path('M-30 -20H30M-36 -6H36', { stroke: '#e0c98e', strokeWidth: 2, strokeDasharray: '5 5' }),
    ),
  bowler: () =>
    layers(
      path(
        'M-88 26C-70 46 70 46 88 26C96 22 98 34 90 42C60 60 -60 60 -90 42C-98 34 -96 22 -88 26Z',
        '#2c2f3a',
      ),
      path('M-54 34C-60 -22 -36 -48 0 -48S60 -22 54 34C30 46 -30 46 -54 34Z', downward('#5a6074', '#2c2f3a')),
      path('M-55 16C-30 28 30 28 55 16L54 32C30 44 -30 44 -54 32Z', '#16181f'),
    ),
  fez: () =>
    layers(
      path('M-38 -44C-20 -52 20 -52 38 -44L56 48C30 62 -30 62 -56 48Z', downward('#e8453f', '#a81f2f')),
      ellipse(0, -44, 38, 9, '#ff6f60'),
      path('M0 -46C30 -46 50 -40 56 -12', { stroke: '#2c2f3a', strokeWidth: 4 }),
      path('M50 -14H64L68 22H48Z', '#2c2f3a'),
    ),
  beret: () =>
    layers(
      path('M-4 -40L2 -54', { stroke: '#8a1f3a', strokeWidth: 7 }),
      path(
        'M-92 14C-92 -26 -40 -42 6 -42C60 -42 98 -20 92 8C88 28 50 36 30 36H-40C-70 36 -92 30 -92 14Z',
        downward('#f0506a', '#b0264a'),
      ),
      path('M-46 30C-20 40 20 40 44 30L42 46C20 54 -22 54 -44 46Z', '#8a1f3a'),
    ),
  topper: () =>
    layers(
      brim(84, '#23262f', 48),
      path(
        'M-44 46C-48 10 -52 -30 -54 -62C-30 -70 30 -70 54 -62C52 -30 48 10 44 46C24 54 -24 54 -44 46Z',
        downward('#5a6074', '#23262f'),
      ),
      ellipse(0, -62, 54, 9, '#6b7288'),
      path('M-47 22C-24 30 24 30 47 22L45 42C24 50 -24 50 -45 42Z', '#c9302f'),
    ),
  sombrero: () =>
    layers(
      path('M-112 10C-104 54 104 54 112 10C116 52 70 66 0 66S-116 52 -112 10Z', '#d9962a'),
      ellipse(0, 30, 104, 24, '#ffd98a'),
      path('M-104 26C-80 50 80 50 104 26', { stroke: '#e0453a', strokeWidth: 5, strokeDasharray: '9 8' }),
      path('M-38 30C-34 -10 -24 -64 0 -64S34 -10 38 30C20 40 -20 40 -38 30Z', downward('#ffe9b0', '#f0b84a')),
      path('M-36 12C-20 22 20 22 36 12L38 28C20 38 -20 38 -38 28Z', '#e0453a'),
      circle(0, -8, 5, '#18a999'),
    ),
};

/** A knitted hood that leaves the eyes free. */
const balaclava = () =>
  layers(
    path(
      'M-46 66C-42 46 -52 20 -52 -8C-52 -48 -32 -70 0 -70S52 -48 52 -8C52 20 42 46 46 66C24 76 -24 76 -46 66Z',
      downward('#6f86d8', '#3d4f9f'),
    ),
    path('M-30 -58Q-44 0 -34 70M-11 -68Q-16 0 -12 72M11 -68Q16 0 12 72M30 -58Q44 0 34 70', {
      stroke: '#33428a',
      strokeWidth: 2.6,
      strokeDasharray: '6 4',
    }),
    path('M-44 50Q0 62 44 50', { stroke: '#33428a', strokeWidth: 4 }),
    path('M-38 -16C-38 -38 38 -38 38 -16C38 8 -38 8 -38 -16Z', {
      fill: '#232a52',
      stroke: '#a9b8f5',
      strokeWidth: 6,
    }),
  );

const hat = (name: keyof typeof hats) => glossy(hats[name]());

/** Guests whose heads have no ears, and how far each head lies beside the feet. */
const wearers: readonly (readonly [AnimalName, number])[] = [
  ['penguin', 0],
  ['sloth', 0],
  ['parrot', 0],
  ['seal', -10],
];

/** A guest with a hat that is pulled down to the brows, which rise in wonder. */
export const tryingOn =
  (place: PlaceName): Draw<[name: keyof typeof hats, guest: number]> =>
  (width, height, name, guest) => {
    const [who, aside] = wearers[guest]!;
    return layers(
      places[place].view(width, height),
      at(
        width / 2,
        height * 1.37,
        layers(
          at(-aside, 0, smallAnimal(who, 'calm', { look: [0, -0.9], brows: 1, smile: 1 }, 1.2)),
          at(0, -168, hat(name), { scale: 0.82 }),
        ),
        { scale: 0.92 },
      ),
    );
  };

const wardrobe = {
  panama: () => hat('panama'),
  balaclava: () => glossy(balaclava()),
  jeans: () => at(-66, -69, thing('jeans', 132)),
  bikini: () => at(-66, -69, thing('bikini', 132)),
};

/** Clothes that are named after places. */
export const worn = (name: keyof typeof wardrobe) => wardrobe[name]();
