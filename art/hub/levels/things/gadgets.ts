// What music was kept on and played from.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const drawn: Record<string, () => string> = {
  'usb-stick': () =>
    at(
      0,
      0,
      layers(
        rect([46, -19, 46, 38], 3, downward('#f4f7fb', '#98a3b8')),
        [-9, 5].map((y) => rect([66, y, 12, 5], 1, '#3a3f50')),
        rect([-84, -29, 132, 58], 14, downward('#8fe05a', '#3f9e3a')),
        circle(-62, 0, 9, '#fff6e2'),
        rect([-30, -12, 54, 24], 6, '#d9f5c0'),
      ),
      { turn: -28 },
    ),
  speaker: () =>
    layers(
      path('M-48 -46V46C-48 72 48 72 48 46V-46Z', downward('#6b7890', '#333a4c')),
      Array.from({ length: 40 }, (_, i) =>
        circle((i % 8) * 11 - 38, Math.floor(i / 8) * 14 - 12, 2.4, '#23262f'),
      ),
      ellipse(0, -46, 48, 17, '#2c2f3a'),
      ellipse(0, -46, 40, 13, { stroke: '#5ff0ff', strokeWidth: 5 }),
    ),
};

export const gadget = (name: string): string => glossy(drawn[name]?.() ?? at(-64, -66, flatThing(name, 128)));
