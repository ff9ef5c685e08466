// Where these riddles are shown: calm grounds, and the subject about the middle of the card.
import { lit } from '../../../kit/colour.ts';
import { blurred, type Finish, finished } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { backdrop, type Habitat, habitat } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, layers, outward, path, rect } from '../../../kit/svg.ts';

/** Draws about the origin, within 220 by 150. */
export type Subject<Shown> = (shown: Shown) => string;

const before =
  (ground: (width: number, height: number) => string) =>
  <Shown>(subject: Subject<Shown>): Draw<[shown: Shown]> =>
  (width, height, shown) =>
    layers(ground(width, height), at(width / 2, height / 2, subject(shown)));

const hues = ['orange', 'blue', 'green', 'purple', 'pink', 'teal'] as const;

/** Before rays of light: `on.blue(dice)`. */
const onRays = Object.fromEntries(
  hues.map((hue, seed) => [hue, before((width, height) => backdrop(width, height, 'rays', seed))]),
) as Record<(typeof hues)[number], ReturnType<typeof before>>;

const plain = (colour: string) => (width: number, height: number) =>
  rect([0, 0, width, height], 0, outward({ radius: 0.75 }, lit(colour, 0.06), lit(colour, -0.07)));

function boards(width: number, height: number): string {
  const random = chance(5);
  const board = height / 4;
  const grain = Array.from({ length: 26 }, () => {
    const [x, y, length] = [random() * width, random() * height, random.between(20, 90)];
    return `M${x.toFixed(0)} ${y.toFixed(0)}h${length.toFixed(0)}`;
  });
  return layers(
    plain('#d99a5e')(width, height),
    path(grain.join(''), { stroke: '#a8642f', strokeOpacity: 0.22, strokeWidth: 1.6 }),
    [1, 2, 3].map((i) => rect([0, i * board, width, 2], 0, { fill: '#8b4f2a', fillOpacity: 0.4 })),
  );
}

function squares(width: number, height: number): string {
  const lines = [
    ...Array.from({ length: 12 }, (_, i) => `M${5 + i * 22} 0V${height}`),
    ...Array.from({ length: 8 }, (_, i) => `M0 ${11 + i * 22}H${width}`),
  ];
  return layers(
    rect([0, 0, width, height], 0, '#fffdf6'),
    path(lines.join(''), { stroke: '#a9cdf0', strokeWidth: 1.2 }),
  );
}

export const on = {
  ...onRays,
  /** A card table's cloth. */
  felt: before(plain('#2f9d63')),
  night: before(plain('#2b2a63')),
  wall: before(plain('#f3e3c8')),
  street: before(plain('#b3b0c4')),
  /** A table top, and a page of a school exercise book, both seen from above. */
  boards: before(boards),
  squares: before(squares),
};

/** Out of doors, or on a table laid for a meal. */
export const inPlace = (place: Habitat, seed = 1) =>
  before((width, height) => backdrop(width, height, place, seed));

/** The same without the shadow that waits for a single subject. */
export const inView = (place: Habitat, seed = 1) =>
  before((width, height) => {
    const scene = at(-width * 0.04, -height * 0.04, habitat(width, height, place, seed), { scale: 1.08 });
    return blurred(scene, height * 0.012, [0, 0, width, height]);
  });

const card: Box = [-118, -82, 236, 164];

/** The house finish for what is drawn about the origin. */
export const toy = (drawing: string, finish: Partial<Finish> = {}): string =>
  finished(drawing, { size: 110, box: card, outline: 2.4, ...finish });
