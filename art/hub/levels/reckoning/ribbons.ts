// What may be left of a paper ring cut along its middle: ribbons, red on one side, pale on the other.
import { at, clipped, layers, type Point, path, polygon, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const HALF_WIDTH = 14;

/** The way of a ribbon: `along` runs from 0 at its start to 1 at its end. */
type Course = (along: number) => Point;

/** A ribbon that turns over `turns` times on its way, each time showing its other side. */
function ribbon(course: Course, turns: number): string {
  /** A point of the one edge or the other; where the ribbon turns over, they meet. */
  const edge = (along: number, side: 1 | -1): Point => {
    const [[x, y], [x1, y1], [x2, y2]] = [course(along), course(along - 0.002), course(along + 0.002)];
    const open = Math.abs(Math.cos(Math.PI * turns * along)) ** 0.75;
    const reach = (side * HALF_WIDTH * open) / Math.hypot(x2 - x1, y2 - y1);
    return [x - (y2 - y1) * reach, y + (x2 - x1) * reach];
  };
  const ends = [0, ...Array.from({ length: turns }, (_, i) => (i + 0.5) / turns), 1];
  const pieces = ends.slice(1).map((to, i) => {
    const from = ends[i]!;
    const places = Array.from({ length: 33 }, (_, step) => from + ((to - from) * step) / 32);
    const outline = [
      ...places.map((along) => edge(along, 1)),
      ...places.reverse().map((along) => edge(along, -1)),
    ];
    const colour = i % 2 ? '#fff0dc' : '#f0566c';
    return path(polygon(outline), { fill: colour, stroke: colour, strokeWidth: 1 });
  });
  return toy(layers(pieces), { outline: 2, light: 0, shade: 0 });
}

const loop = (rx: number, ry: number, turns: number) =>
  ribbon((along) => {
    const turn = (along + 0.125) * 2 * Math.PI;
    return [rx * Math.cos(turn), ry * Math.sin(turn)];
  }, turns);
const small = () => loop(42, 50, 2);
const middling = () => loop(54, 50, 2);

const remains = {
  loop: () => loop(94, 54, 4),
  two: () => at(-57, 0, small()) + at(57, 0, small()),
  linked: () =>
    layers(
      at(-36, 0, middling()),
      at(36, 0, middling()),
      // In the lower part, the left ribbon lies on top again.
      clipped(rect([-30, 10, 60, 70], 0, '#000'), at(-36, 0, middling())),
    ),
  strip: () => ribbon((along) => [208 * (along - 0.5), 26 * Math.sin(along * 2 * Math.PI)], 3),
};

export const remaining = (what: keyof typeof remains): string => remains[what]();
