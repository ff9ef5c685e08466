// The five pieces of the match-3 board. They differ in outline, hue and lightness,
// so that nobody needs to see colours to play.
import { tone } from './colour.ts';
import { finished } from './finish.ts';
import { at, circle, d, ellipse, layers, outward, path } from './svg.ts';

const tiles = { apple, banana, leaf, shell, grapes };

export type MatchTile = keyof typeof tiles;

/** A piece in a square of `size`, its upper left corner at the origin. */
export function matchTile(name: MatchTile, size = 90): string {
  // Leaves room for outline and shadow round the piece.
  return at(size * 0.055, size * 0.045, tiles[name](), { scale: (size / 90) * 0.89 });
}

function apple(): string {
  const fruit =
    'M45 26C50 16 76 16 78 40C80 62 62 80 52 79C48 78 46 77 45 77C44 77 42 78 38 79C28 80 10 62 12 40C14 16 40 16 45 26Z';
  const top = layers(
    path('M45 27Q44 16 50 9', { stroke: '#7a3f1a', strokeWidth: 5 }),
    path('M50 17C56 6 70 6 76 10C72 20 60 24 50 17Z', '#5fce2b'),
  );
  return moulded(flesh(fruit, '#f0291c') + top) + shine(27, 38, 8, 5, -50);
}

function banana(): string {
  const fruit = 'M66 7C75 7 79 13 77 22C88 56 58 90 18 83C8 81 5 71 12 66C38 62 50 44 53 20C53 11 58 7 66 7Z';
  const ends = 'M66 7C75 7 79 13 77 22L53 20C53 11 58 7 66 7ZM18 83C8 81 5 71 12 66L21 65L25 84Z';
  const edge = path('M68 25C72 50 50 74 26 75', { stroke: '#e39a0c', strokeWidth: 3 });
  const light = path('M60 33C57 50 47 61 34 67', { stroke: '#fff', strokeOpacity: 0.85, strokeWidth: 4 });
  return moulded(flesh(fruit, '#ffd21f') + path(ends, '#7a5a1a') + edge) + light;
}

function leaf(): string {
  const veins = 'M46 20V82M46 38L64 28M46 38L28 28M46 54L70 44M46 54L22 44M46 69L64 61M46 69L28 61';
  const blade = flesh('M46 8C74 20 84 50 62 76C54 84 38 84 30 76C8 50 18 20 46 8Z', '#37b82a');
  return moulded(blade + path(veins, { stroke: '#c4f58a', strokeWidth: 3.4 })) + shine(33, 27, 3, 7, 30);
}

function shell(): string {
  const fan =
    'M45 78C38 78 34 76 32 72L18 74Q16 66 22 63C4 52 2 36 10 26C14 20 22 22 24 20C28 10 38 12 45 11C52 12 62 10 66 20C68 22 76 20 80 26C88 36 86 52 68 63Q74 66 72 74L58 72C56 76 52 78 45 78Z';
  const ribs = [-52, -26, 0, 26, 52]
    .map((degrees) => (degrees * Math.PI) / 180)
    .map((angle) => d`M45 74L${45 + 54 * Math.sin(angle)} ${74 - 56 * Math.cos(angle)}`);
  const lines = path(ribs.join(''), { stroke: '#b9e4ff', strokeWidth: 3.4 });
  return moulded(flesh(fan, '#1c86ff') + lines) + shine(25, 32, 6, 4, -40);
}

function grapes(): string {
  const skin = outward({ x: 0.35, y: 0.3, radius: 0.8 }, '#d98bff', '#8b2fd6', '#4c1291');
  const berries = [
    [24, 32, 13],
    [45, 29, 13],
    [66, 32, 13],
    [34, 47, 13],
    [56, 47, 13],
    [45, 62, 13],
    [45, 75, 9],
  ] as const;
  return moulded(
    layers(
      path('M45 24Q44 12 50 6', { stroke: '#7a4f1a', strokeWidth: 5 }),
      path('M46 18C36 4 20 8 16 14C24 24 36 26 46 18Z', '#5fce2b'),
      berries.map(([x, y, radius]) => circle(x, y, radius, skin) + shine(x - 4, y - 5, 3.6, 2.6, 0)),
    ),
  );
}

function flesh(shape: string, colour: string, roundness = 3): string {
  const fill = outward(
    { x: 0.36, y: 0.28, radius: 0.85 },
    tone(colour, 0.15, 0.95, 10),
    [0.55, colour],
    tone(colour, -0.12, 1, -8),
  );
  return path(shape, { fill, stroke: fill, strokeWidth: roundness });
}

function shine(x: number, y: number, rx: number, ry: number, turn: number): string {
  return ellipse(x, y, rx, ry, { fill: '#fff', fillOpacity: 0.9 }, turn);
}

function moulded(piece: string): string {
  return finished(piece, { size: 100, box: [2, 2, 86, 86], outline: 3.2, light: 0.72, shade: 0.46 });
}
