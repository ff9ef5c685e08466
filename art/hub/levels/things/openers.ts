// A tin, and what somebody is about to open it with.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { flatThing } from '../../../kit/package-art.ts';
import { across, at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const tools = {
  chisel: () =>
    layers(
      at(6, -66, flatThing('hammer', 84)),
      at(
        8,
        26,
        layers(
          path('M-8 -8H8L11 36H-11Z', downward('#f4f7fb', '#8b96ab')),
          path('M-11 28H11L9 36H-9Z', '#ffffff'),
          rect([-9, -36, 18, 30], 5, downward('#f0a24a', '#b5642a')),
          rect([-10, -40, 20, 8], 3, '#6b7384'),
        ),
        { turn: 20 },
      ),
    ),
  scissors: () => at(-4, -54, flatThing('scissors', 100)),
  /** Two handles that pinch the rim, and a key to turn. */
  opener: () =>
    at(
      48,
      4,
      layers(
        at(-5, -30, rect([-9, 0, 18, 92], 9, downward('#f0574a', '#b02a30')), { turn: 9 }),
        at(7, -30, rect([-9, 0, 18, 92], 9, downward('#ff7a66', '#c93a3a')), { turn: -9 }),
        path('M-16 -64Q0 -74 18 -64L20 -24H-18Z', downward('#f4f7fb', '#98a3b8')),
        circle(1, -56, 8, '#6b7384'),
        circle(1, -56, 3, '#dfe6f0'),
        path(
          'M1 -34C-10 -54 -44 -52 -42 -34C-44 -16 -10 -14 1 -34C12 -54 46 -52 44 -34C46 -16 12 -14 1 -34Z',
          downward('#ffffff', '#a9b4c8'),
        ),
        circle(1, -34, 5, '#6b7384'),
      ),
      { turn: 12 },
    ),
  saw: () => at(-4, -54, flatThing('carpentry-saw', 100)),
};

/** A tin with a face, which sees what is coming. */
const tin = () =>
  layers(
    glossy(
      layers(
        path('M-42 -48V52Q0 68 42 52V-48Z', across('#f4f7fb', '#c3ccdb', '#8b96ab')),
        path('M-42 -30Q0 -16 42 -30V40Q0 56 -42 40Z', across('#ffd95a', '#ffb52e', '#e8922a')),
        path('M-42 28Q0 44 42 28V40Q0 56 -42 40Z', '#e8503f'),
        ellipse(0, -48, 42, 12, '#dfe6f0'),
        ellipse(0, -48, 34, 8, { fill: '#f8fafd', stroke: '#98a3b8', strokeWidth: 2 }),
      ),
    ),
    at(0, 0, thingFace({ lid: '#ffc24a', mood: 'scared', change: { look: [1, -0.3] }, lips: 17 }), {
      scale: 0.72,
    }),
  );

export const opening = (tool: keyof typeof tools): string => layers(at(-62, 6, tin()), glossy(tools[tool]()));
