// A sheet of paper from one pile of books to the other, with a glass waiting above it.
import { lit } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, layers, type Point, path, polygon } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

/** A place on the bridge: how far along it, across it towards us, and up. Its left end is open to view. */
type Place = readonly [along: number, across: number, up: number];
const seen = ([along, across, up]: Place): Point => [
  along * 0.9 + across * 0.8 - 101,
  across * 0.32 - along * 0.14 - up + 50,
];
const face = (colour: string, ...corners: Place[]) => path(polygon(corners.map(seen)), colour);

const [SPAN, WIDTH, BOOK] = [160, 72, 11];
const TOP = BOOK * 3;

/** A strip of the sheet from one end of the bridge to the other. */
const strip = (colour: string, [from, low]: [number, number], [to, high]: [number, number]) =>
  face(colour, [0, from, TOP + low], [SPAN, from, TOP + low], [SPAN, to, TOP + high], [0, to, TOP + high]);

const [LIGHT, SHADE] = ['#fffdf2', '#cdbb8e'];

const sheets = {
  pleated: () =>
    [0, 1, 2, 3].map((i) => {
      const [near, ridge, far] = [(i + 1) * 18, i * 18 + 9, i * 18];
      return strip(SHADE, [far, 0], [ridge, 24]) + strip(LIGHT, [ridge, 24], [near, 0]);
    }),
  flat: () => strip(LIGHT, [0, 0], [WIDTH, 0]),
  folded: () => strip(LIGHT, [0, 0], [WIDTH, 0]) + strip(SHADE, [WIDTH - 26, 6], [WIDTH, 0]),
  crumpled: () => {
    const dents = [
      [2, 9, 1, 10, 3],
      [8, -3, 11, -4, 7],
      [0, 10, -3, 8, 1],
    ];
    const knot = (column: number, row: number): Place => [
      column * 40 + (row === 1 ? 9 : 0),
      row * 36,
      TOP + dents[row]![column]!,
    ];
    return [0, 1].flatMap((row) =>
      [0, 1, 2, 3].map((column) => {
        const [a, b, c, e] = [
          knot(column, row),
          knot(column + 1, row),
          knot(column + 1, row + 1),
          knot(column, row + 1),
        ];
        return face((row + column) % 2 ? LIGHT : '#e9dcb6', a, b, c) + face('#dccb9c', a, c, e);
      }),
    );
  },
};

const pile = (from: number, to: number) =>
  ['#3f9b3a', '#2f7fd6', '#e8503f'].map((colour, i) => {
    const [foot, top] = [i * BOOK, (i + 1) * BOOK];
    return layers(
      face(lit(colour, 0.08), [from, -3, top], [to, -3, top], [to, WIDTH + 3, top], [from, WIDTH + 3, top]),
      face('#fff6e0', [from, -3, foot], [from, WIDTH + 3, foot], [from, WIDTH + 3, top], [from, -3, top]),
      face(
        colour,
        [from, WIDTH + 3, foot],
        [to, WIDTH + 3, foot],
        [to, WIDTH + 3, top],
        [from, WIDTH + 3, top],
      ),
    );
  });

export function paperBridge(sheet: keyof typeof sheets): string {
  const [x, y] = seen([SPAN / 2, WIDTH / 2, TOP]);
  return layers(
    toy(layers(pile(SPAN - 36, SPAN + 4))),
    toy(layers(pile(-4, 36))),
    toy(layers(sheets[sheet]()), { outline: 2, light: 0 }),
    at(x - 32, y - 66, thing('glass-of-milk', 64)),
  );
}
