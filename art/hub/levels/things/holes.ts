// Things with a small hole, and a ring round it.
import { at, circle, downward, ellipse, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const dark = '#2c1f38';

const holed: Record<'penCap' | 'button' | 'padlock' | 'spoon', { thing: () => string; hole: Point }> = {
  penCap: {
    thing: () =>
      layers(
        path('M10 -56H38Q48 -56 48 -44V34Q48 46 40 46T32 34V-38H10Z', downward('#3f8fe8', '#1a58a8')),
        path('M-24 -48Q-24 -70 0 -70Q24 -70 24 -48L29 62Q0 74 -29 62Z', downward('#6cc4ff', '#1f6fd0')),
        path('M-28.5 50Q0 62 28.5 50', { stroke: '#174f9a', strokeWidth: 4 }),
        path('M-14 -36L-17 34', { stroke: '#d3edff', strokeWidth: 7 }),
        ellipse(0, -58, 8, 5, dark),
      ),
    hole: [0, -58],
  },
  button: {
    thing: () =>
      layers(
        circle(0, 0, 60, downward('#ff9ac0', '#e0508a')),
        circle(0, 0, 45, downward('#f06ba2', '#ff9ac0')),
        [
          [-14, -14],
          [14, -14],
          [-14, 14],
          [14, 14],
        ].map(([x = 0, y = 0]) => circle(x, y, 7, dark)),
      ),
    hole: [14, -14],
  },
  padlock: {
    thing: () =>
      layers(
        path('M-28 -14V-38A28 28 0 0 1 28 -38V-14', { stroke: '#a9b4c8', strokeWidth: 13 }),
        rect([-50, -16, 100, 84], 14, downward('#ffd94f', '#e0962a')),
        circle(0, 16, 10, dark),
        path('M-5 18H5L8 40H-8Z', dark),
        circle(30, 56, 4.5, dark),
      ),
    hole: [30, 56],
  },
  spoon: {
    thing: () =>
      layers(
        rect([-8, 6, 16, 70], 8, downward('#2fae9c', '#17786c')),
        [-200, -172, -144, -116, -64, -36, -8, 20].map((turn) =>
          at(0, -28, path('M30 0H46', { stroke: '#2fb8a6', strokeWidth: 9 }), { turn }),
        ),
        ellipse(0, -28, 36, 40, downward('#5fe0cc', '#23a090')),
        ellipse(0, -28, 26, 30, downward('#1f9484', '#3fc8b4')),
        circle(0, -28, 10, dark),
      ),
    hole: [0, -28],
  },
};

export function withHole(name: keyof typeof holed): string {
  const { thing, hole } = holed[name];
  const [x, y] = hole;
  return layers(
    glossy(thing()),
    circle(x, y, 19, { stroke: '#3b2148', strokeWidth: 8 }),
    circle(x, y, 19, { stroke: '#fff36b', strokeWidth: 4.5 }),
  );
}
