// A tin, and what somebody is about to open it with.
import { flatThing, thing } from '../../../kit/package-art.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const tools: Record<'chisel' | 'scissors' | 'key' | 'corkscrew', () => string> = {
  chisel: () =>
    layers(
      at(-2, -62, flatThing('hammer', 92)),
      at(
        16,
        34,
        layers(
          rect([-7, -36, 14, 30], 4, '#e0453a'),
          path('M-5 -6H5L8 34L-8 26Z', downward('#e8edf5', '#8b96ab')),
        ),
        { turn: 24 },
      ),
    ),
  scissors: () => at(-4, -54, flatThing('scissors', 100)),
  key: () => at(-4, -54, flatThing('old-key', 100)),
  corkscrew: () =>
    at(
      46,
      -30,
      layers(
        rect([-40, -12, 80, 22], 10, downward('#d98a4a', '#9a5428')),
        path('M0 10V28C-14 32 -14 40 0 40S14 50 0 52S-14 62 0 64S10 74 0 82', {
          stroke: '#a9b4c8',
          strokeWidth: 6.5,
        }),
      ),
      { turn: 12 },
    ),
};

export const opening = (tool: keyof typeof tools): string =>
  layers(at(-112, -46, thing('canned-food', 104)), glossy(tools[tool]()));
