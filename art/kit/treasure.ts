// Treasure chests and what lies in them. A chest stands on the origin, 150 wide and 140 high.
import { colours, gold, tone } from './colour.ts';
import { finished } from './finish.ts';
import { chance } from './random.ts';
import { at, type Box, circle, downward, ellipse, layers, mirrored, outward, path, rect } from './svg.ts';

const chestBox: Box = [-80, -160, 160, 165];
const metal = () => downward(gold[0], [0.35, gold[1]], gold[2]);
const wooden = (drawing: string) =>
  finished(drawing, { size: 120, box: chestBox, outline: 3, shade: 0.4, shadow: false });
const golden = (drawing: string, box = chestBox) =>
  finished(drawing, { size: 50, box, outline: 1.8, light: 0.8, shade: 0.4, shadow: false });

const nail = (x: number, y: number) =>
  circle(x, y, 2.6, { fill: '#fff3b0', stroke: '#a85f0c', strokeWidth: 1.2 });
const nails = (...places: [x: number, y: number][]) =>
  places.map(([x, y]) => nail(x, y) + nail(-x, y)).join('');

export interface ChestLook {
  wood?: string;
  /** How far the lid has jumped up, 0 to 1: light falls out. */
  ajar?: number;
}

export function closedChest({ wood = colours.wood, ajar = 0 }: ChestLook = {}): string {
  const gap = 13 * ajar;
  const light = path('M-66 -60L-62 -84H62L66 -60Z', downward('#ffd42e', '#fff7b8'));
  const glow = outward({}, [0, '#fff3a0', ajar], [0.6, '#ffd42e', 0.45 * ajar], [1, '#ffb82e', 0]);
  return layers(
    gap > 0 && ellipse(0, -66 - gap / 2, 90, 34, glow) + wooden(light),
    at(0, -gap, lid(wood), { turn: -2 * ajar }),
    chestFront(wood),
  );
}

function lid(wood: string): string {
  const dark = tone(wood, -0.2);
  const band = 'M-55 -66C-56 -98 -48 -120 -35 -136L-21 -138C-35 -120 -40 -98 -39 -66Z';
  return layers(
    wooden(path('M-75 -64C-77 -114 -51 -136 -25 -138H25C51 -136 77 -114 75 -64Z', planks(wood))),
    path('M-68 -90Q0 -102 68 -90M-58 -112Q0 -122 58 -112', { stroke: dark, strokeWidth: 2.4 }),
    golden(path(band, metal()) + mirrored(0, path(band, metal()))),
    nails([46, -82], [42, -108]),
    path('M-61 -98Q-53 -122 -33 -129', { stroke: '#fff', strokeOpacity: 0.55, strokeWidth: 5 }),
  );
}

const planks = (wood: string) => downward(tone(wood, 0.06), tone(wood, -0.09));

/** The box with its golden rim and lock. */
export function chestFront(wood: string = colours.wood): string {
  const seams = 'M-68 -42H68M-66 -22H66';
  const fittings = layers(
    rect([-74, -68, 148, 16], 3, metal()),
    rect([-53, -54, 15, 54], 4, metal()),
    rect([38, -54, 15, 54], 4, metal()),
    path('M-69 -10H69L67 1H-67Z', metal()),
  );
  return layers(
    wooden(path('M-71 -64H71L65 -8Q64 0 56 0H-56Q-64 0 -65 -8Z', planks(wood))),
    path(seams, { stroke: tone(wood, -0.2), strokeWidth: 2.4 }),
    golden(fittings),
    nails([45.5, -42], [45.5, -17]),
    golden(path('M-17 -70H17V-42Q17 -30 0 -26Q-17 -30 -17 -42Z', metal())),
    path('M0 -59A6 6 0 0 1 3.4 -48L5 -39H-5L-3.4 -48A6 6 0 0 1 0 -59Z', '#5a2a12'),
  );
}

/** An open chest full of coins and gems, 160 high. */
export function openChest({ wood = colours.wood }: ChestLook = {}): string {
  const inside = downward('#3a1a24', '#6e3322');
  const band = 'M-67 -86L-51 -84C-57 -116 -51 -140 -35 -154H-43C-67 -148 -75 -118 -67 -86Z';
  const shine = outward({}, [0, '#fffbd0', 0.95], [0.5, '#ffe27a', 0.5], [1, '#ffd23b', 0]);
  return layers(
    wooden(path('M-67 -86C-75 -120 -65 -150 -41 -154H41C65 -150 75 -120 67 -86Z', planks(wood))),
    path('M-60 -88C-66 -118 -57 -143 -39 -146H39C57 -143 66 -118 60 -88Z', inside),
    golden(path(band, metal()) + mirrored(0, path(band, metal()))),
    path('M-71 -64L-63 -90H63L71 -64Z', '#3a1a24'),
    ellipse(0, -94, 74, 56, shine),
    coinHeap(118, 38, { x: 0, y: -64 }),
    at(-31, -86, gem(12, '#ff4b6b')),
    at(31, -87, gem(13, '#35b9ff')),
    at(1, -102, gem(12, '#5fdc4b')),
    chestFront(wood),
  );
}

/** Coins heaped up about the middle of their foot. */
export function coinHeap(width: number, height: number, { x = 0, y = 0, seed = 4, size = 10 } = {}): string {
  const random = chance(seed);
  const count = Math.round((width * height) / size ** 2);
  const coins = Array.from({ length: count }, (_, i) => {
    const across = random();
    const top = -height * Math.sin(Math.PI * across);
    const lying = layers(
      ellipse(0, size * 0.26, size, size * 0.62, '#b8650c'),
      ellipse(0, 0, size, size * 0.62, { fill: metal(), stroke: '#b8650c', strokeWidth: size * 0.12 }),
      ellipse(0, 0, size * 0.62, size * 0.34, { stroke: '#fff3a8', strokeWidth: size * 0.15 }),
    );
    return at(x + (across - 0.5) * width, y + top * (1 - i / count), lying, {
      turn: random.between(-28, 28),
    });
  });
  const box: Box = [x - width / 2 - size, y - height - size, width + 2 * size, height + 3 * size];
  return golden(layers(coins), box);
}

export function gem(size: number, colour: string): string {
  const scale = size / 10;
  const facets = 'M-10 -2H10M-4 -2L0 10L4 -2L0 -8Z';
  const stone = layers(
    path('M-10 -2L-5 -8H5L10 -2L0 10Z', { fill: colour, stroke: colours.ink, strokeWidth: 1.8 / scale }),
    path(facets, {
      fill: '#fff',
      fillOpacity: 0.25,
      stroke: '#fff',
      strokeOpacity: 0.7,
      strokeWidth: 1.2 / scale,
    }),
  );
  return at(0, 0, stone, { scale });
}
