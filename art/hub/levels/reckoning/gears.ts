// Cogwheels that catch in each other, in a row or in a ring.
import { colours, tone } from '../../../kit/colour.ts';
import { at, circle, downward, layers, type Point, path, polygon } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const teeth = 12;
const pitch = (2 * Math.PI) / teeth;

/** `turn` is where one of its teeth points, in radians. */
function gear(radius: number, turn: number, colour: string): string {
  const [root, tip] = [radius * 0.88, radius * 1.12];
  const outline = Array.from({ length: teeth }, (_, i) =>
    (
      [
        [root, -0.3],
        [tip, -0.15],
        [tip, 0.15],
        [root, 0.3],
      ] as const
    ).map(([reach, share]): Point => {
      const angle = turn + (i + share) * pitch;
      return [reach * Math.cos(angle), reach * Math.sin(angle)];
    }),
  );
  return layers(
    path(polygon(outline.flat()), downward(tone(colour, 0.08), tone(colour, -0.08))),
    circle(0, 0, radius * 0.56, { stroke: tone(colour, -0.14), strokeWidth: radius * 0.09 }),
    circle(0, 0, radius * 0.2, '#3b2f55'),
  );
}

/** Cogwheels in a row, the first and the last golden. */
export function gearRow(count: number): string {
  const radius = Math.min(38, 104 / count);
  return toy(
    layers(
      Array.from({ length: count }, (_, i) => {
        const colour = i === 0 || i === count - 1 ? colours.yellow : '#a9b4d0';
        return at((2 * i + 1 - count) * radius, 0, gear(radius, i % 2 ? pitch / 2 : 0, colour));
      }),
    ),
    { outline: 2 },
  );
}

export function gearRing(count: number): string {
  const spread = 1 / Math.sin(Math.PI / count);
  const radius = 74 / (spread + 1.12);
  // Angle from the middle of each cogwheel to the middle of the next one.
  const way = (i: number) => (2 * Math.PI * (i + 0.5)) / count;
  const turns = (first: number) => {
    const all = [first];
    for (let i = 0; i < count; i++) all.push(2 * way(i) + Math.PI - all[i]! - pitch / 2);
    return all;
  };
  // In an odd ring, the last cogwheel catches in the first at one angle only.
  const all = turns(count % 2 ? turns(0)[count]! / 2 : 0);
  const hues = [
    colours.orange,
    colours.blue,
    colours.pink,
    colours.green,
    colours.yellow,
    colours.teal,
    colours.purple,
  ];
  return toy(
    layers(
      Array.from({ length: count }, (_, i) => {
        const angle = way(i) - Math.PI / 2 - Math.PI / count;
        const reach = spread * radius;
        return at(reach * Math.cos(angle), reach * Math.sin(angle), gear(radius, all[i]!, hues[i]!));
      }),
    ),
    { outline: 1.8 },
  );
}
