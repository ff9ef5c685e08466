// Mirrors from the days of heroes: polished bronze, and still water.
import { thingFace } from '../../../kit/animals/on-things.ts';
import {
  across,
  at,
  circle,
  clipped,
  downward,
  ellipse,
  layers,
  outward,
  path,
  rect,
} from '../../../kit/svg.ts';
import { temple } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const bronze = () => downward('#ffe9a8', '#eaa94a', '#a8622a');
const polished = () => across('#cfeefb', '#ffffff', '#9fd0e8', '#f4fcff', '#8fbfda');
/** The reflection of Medusa, about its own middle and some 60 wide. */
function medusa(size: number): string {
  const snakes = Array.from({ length: 9 }, (_, i) => {
    const turn = -112 + i * 28;
    return at(
      0,
      -4,
      layers(
        path('M0 -20C7 -27 -6 -31 2 -39', { stroke: '#2f8a4a', strokeWidth: 7 }),
        path('M0 -20C7 -27 -6 -31 2 -39', { stroke: '#6cc24a', strokeWidth: 4.4 }),
        circle(2, -40, 4.4, '#6cc24a') + circle(3, -41, 1.3, '#3b2148'),
      ),
      { turn },
    );
  });
  const face = thingFace({ lid: '#bfe09a', mood: 'cross', iris: '#d8a02a', line: 4.6 });
  return at(0, 0, layers(snakes, ellipse(0, 0, 24, 25, '#bfe09a'), at(0, 0, face, { scale: 0.5 })), {
    scale: size / 60,
  });
}

const mirrors = {
  shield: () =>
    layers(
      circle(50, 50, 47, bronze()),
      circle(50, 50, 36, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#fffbe0', '#ffdc7a', '#d98f3a')),
      circle(50, 50, 36, { stroke: '#a8622a', strokeWidth: 2.4 }),
      Array.from({ length: 16 }, (_, i) => {
        const angle = (i * Math.PI) / 8;
        return circle(50 + 41.5 * Math.cos(angle), 50 + 41.5 * Math.sin(angle), 2.2, '#8a4c1e');
      }),
      at(50, 53, medusa(50)),
    ),
  hand: () =>
    layers(
      path('M45 62H55L57 94Q50 102 43 94Z', bronze()),
      circle(50, 36, 33, bronze()),
      circle(50, 36, 25, polished()),
      path('M38 66Q50 78 62 66', { stroke: '#a8622a', strokeWidth: 5 }),
      at(50, 39, medusa(36)),
    ),
  blade: () =>
    layers(
      path('M50 -6C60 8 62 22 58 38L59 66H41L42 38C38 22 40 8 50 -6Z', polished()),
      path('M50 2V64', { stroke: '#6f9db8', strokeWidth: 2.6 }),
      clipped(
        path('M50 -6C60 8 62 22 58 38L59 66H41L42 38C38 22 40 8 50 -6Z', '#000'),
        at(50, 40, medusa(26)),
      ),
      rect([28, 64, 44, 8], 4, bronze()),
      rect([44, 72, 12, 20], 3, '#7a3f22'),
      path('M44 78H56M44 85H56', { stroke: '#c98a4e', strokeWidth: 2 }),
      circle(50, 96, 7, bronze()),
    ),
  water: () =>
    layers(
      path('M38 84H62L70 97H30Z', bronze()),
      path('M-2 46C2 76 28 88 50 88S98 76 102 46Z', bronze()),
      path('M10 66Q50 84 90 66', { stroke: '#a8622a', strokeWidth: 3 }),
      ellipse(50, 46, 52, 15, '#ffe9a8'),
      ellipse(50, 47, 46, 11.5, outward({ y: 0.3 }, '#d9f6ff', '#4fb4e4')),
      clipped(ellipse(50, 47, 46, 11.5, '#000'), at(50, 50, medusa(34))),
      path('M14 46Q20 43 28 44M70 52Q80 50 86 48', { stroke: '#fff', strokeWidth: 2.4 }),
    ),
};

export const ancientMirror = before<keyof typeof mirrors>(
  temple,
  (size, mirror) => modelled(size, mirrors[mirror](), { canvas: [-8, -12, 116, 120] }),
  { size: 0.72, foot: 0.88 },
);
