// Castles, up to 100 high and 140 wide.
import { lit } from '../../../kit/colour.ts';
import { across, d, downward, layers, path, polygon, rect } from '../../../kit/svg.ts';
import { arcade, openings, sweptRoof, tapered, wall } from './masonry.ts';

const cone = (x: number, y: number, width: number, height: number, colour: string) =>
  path(
    polygon([
      [x - width / 2, y],
      [x, y - height],
      [x + width / 2, y],
    ]),
    across(lit(colour, 0.08), colour, lit(colour, -0.12)),
  );

/** White walls and slim blue turrets on a rock. */
function neuschwanstein(): string {
  const [white, blue, rock] = ['#fdf5ea', '#5f7fb8', '#a39aae'];
  const turret = (x: number, foot: number, width: number, height: number, roof: number) =>
    layers(
      wall(x, -foot, width, height, white),
      openings(x, -foot - height * 0.62, width, 1, { height: 6, share: 0.3 }),
      wall(x, -foot - height + 1, width + 2.4, 4, lit(white, -0.03)),
      cone(x, -foot - height - 2, width + 4, roof, blue),
    );
  return layers(
    path('M-68 0L-60 -14L-44 -18L-30 -26H40L56 -14L68 0Z', across(lit(rock, 0.06), rock, lit(rock, -0.08))),
    turret(34, 20, 11, 52, 24),
    turret(-8, 20, 12, 58, 22),
    wall(12, -22, 58, 34, white),
    path('M-18 -55L-10 -70H34L42 -55Z', across(lit(blue, 0.08), lit(blue, -0.08))),
    openings(12, -28, 54, 6, { height: 7, share: 0.34 }),
    openings(12, -42, 54, 6, { height: 7, share: 0.34 }),
    turret(-22, 18, 12, 36, 18),
    wall(-42, -14, 30, 24, '#f0b49a'),
    arcade(-42, -14, 12, 1, { height: 14, share: 0.9, dark: '#6a3f4a' }),
    wall(-42, -37, 33, 3, white),
    turret(-55, 14, 8, 28, 14),
    turret(-29, 14, 8, 28, 14),
    turret(46, 18, 10, 30, 16),
  );
}

/** White storeys under many swept roofs. */
function himeji(): string {
  const [white, tiles, stone] = ['#fffaf2', '#7f93ad', '#b9aeb4'];
  const storey = (y: number, width: number, tall: number, roof: number) =>
    layers(
      wall(0, -y, width, tall, white),
      openings(0, -y - tall * 0.3, width * 0.9, Math.round(width / 9), { height: tall * 0.36, share: 0.36 }),
      sweptRoof(0, -y - tall, width + roof, width * 0.76, 9, tiles),
    );
  const gable = (y: number, width: number) =>
    layers(
      path(d`M${-width / 2} ${-y}L0 ${-y - width * 0.42}L${width / 2} ${-y}Z`, white),
      path(d`M${-width / 2 - 3} ${-y + 1}L0 ${-y - width * 0.46}L${width / 2 + 3} ${-y + 1}`, {
        stroke: tiles,
        strokeWidth: 4,
      }),
    );
  return layers(
    tapered(0, 0, [112, 88], 22, stone),
    path('M-50 -7H50M-46 -14H46M-34 0V-7M-10 0V-7M16 0V-7M38 0V-7M-24 -7V-14M2 -7V-14M28 -7V-14', {
      stroke: lit(stone, -0.12),
      strokeWidth: 1.4,
    }),
    storey(22, 78, 13, 20),
    gable(36, 34),
    storey(42, 58, 11, 18),
    storey(59, 42, 10, 16),
    gable(70, 20),
    storey(75, 26, 9, 16),
    path('M-10 -93L-13 -99M10 -93L13 -99', { stroke: '#ffc22a', strokeWidth: 3 }),
  );
}

/** A square keep with a turret at every corner. */
function whiteTower(): string {
  const stone = '#ead9b8';
  const corner = (x: number) =>
    layers(
      wall(x, 0, 16, 74, lit(stone, 0.02)),
      openings(x, -30, 16, 1, { height: 8, share: 0.3 }),
      openings(x, -54, 16, 1, { height: 8, share: 0.3 }),
      path(
        d`M${x - 8} -74C${x - 9} -84 ${x - 3} -86 ${x} -92C${x + 3} -86 ${x + 9} -84 ${x + 8} -74Z`,
        across('#8fa0c4', '#5f6f9a'),
      ),
      path(d`M${x} -92V-99`, { stroke: '#ffc22a', strokeWidth: 1.8 }),
    );
  const teeth = Array.from({ length: 9 }, (_, i) => rect([-42 + i * 9.6, -66, 6, 7], 0, stone));
  return layers(
    teeth,
    wall(0, 0, 92, 60, stone),
    [-21, 0, 21].map((x) => wall(x, 0, 3, 60, lit(stone, -0.07))),
    arcade(0, -36, 84, 8, { height: 12, share: 0.34, dark: '#5a4a72' }),
    arcade(0, -16, 84, 8, { height: 12, share: 0.34, dark: '#5a4a72' }),
    corner(-44),
    corner(44),
  );
}

/** Red walls and square towers above a hill, as the kings of Granada had them. */
function alhambra(): string {
  const red = '#e0956a';
  const battlements = (x: number, y: number, width: number) =>
    Array.from({ length: Math.round(width / 6) }, (_, i) =>
      rect([x - width / 2 + i * 6, -y - 4, 3.6, 5], 0, red),
    );
  const keep = (x: number, width: number, height: number) =>
    layers(
      battlements(x, height, width),
      wall(x, 0, width, height, red),
      arcade(x, -height + 18, width * 0.8, 2, { height: 10, share: 0.44, dark: '#7a3f42' }),
    );
  return layers(
    keep(38, 26, 62),
    keep(-8, 44, 48),
    keep(-46, 30, 72),
    battlements(0, 26, 132),
    wall(0, 0, 136, 26, lit(red, -0.03)),
    path('M-14 0V-13C-14 -20 -7 -24 0 -24C7 -24 14 -20 14 -13V0Z', downward('#7a3f42', '#a8604f')),
    path('M-60 -8H-20M20 -8H60M-50 -16H-22M22 -16H52', { stroke: lit(red, -0.14), strokeWidth: 1.8 }),
  );
}

export const castles = { neuschwanstein, himeji, whiteTower, alhambra };
