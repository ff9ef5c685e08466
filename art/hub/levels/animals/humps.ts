// A camel, and a look inside its hump.
import { camel } from '../../../kit/animals/hoofed.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { chance } from '../../../kit/random.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { magnified } from './lens.ts';

const ground = (...stops: Parameters<typeof downward>) => rect([-50, -50, 100, 100], 0, downward(...stops));
const scattered = (count: number, draw: (x: number, y: number, share: number) => string) => {
  const random = chance(count);
  return Array.from({ length: count }, () =>
    draw(random.between(-42, 42), random.between(-40, 42), random()),
  );
};

const fillings = {
  fat: () =>
    layers(
      ground('#ffe9a8', '#f7c766'),
      scattered(24, (x, y, share) =>
        layers(
          circle(x, y, 9 + 5 * share, { fill: '#fff3c4', stroke: '#e0a23c', strokeWidth: 2 }),
          circle(x - 3, y - 3, 3, { fill: '#fff', fillOpacity: 0.8 }),
        ),
      ),
    ),
  water: () =>
    layers(
      ground('#c9f1ff', [0.28, '#c9f1ff'], [0.3, '#4cc3f5'], '#1277c9'),
      path('M-50 -20Q-38 -28 -25 -20T0 -20T25 -20T50 -20V-8H-50Z', '#4cc3f5'),
      path('M-50 -20Q-38 -28 -25 -20T0 -20T25 -20T50 -20', { stroke: '#fff', strokeWidth: 3 }),
      scattered(9, (x, y, share) =>
        circle(x, Math.abs(y), 2 + 3 * share, { fill: '#fff', fillOpacity: 0.55 }),
      ),
    ),
  grass: () =>
    layers(
      ground('#d8ef9a', '#8ec449'),
      path(scattered(60, (x, y, share) => `M${x} ${y}q${4 - 8 * share} -10 ${14 * share - 7} -20`).join(''), {
        stroke: '#4c9a32',
        strokeWidth: 3,
      }),
    ),
  milk: () =>
    layers(
      ground('#f4e2d0', [0.28, '#f4e2d0'], [0.3, '#ffffff'], '#e3eaf4'),
      path('M-50 -20Q-38 -28 -25 -20T0 -20T25 -20T50 -20V-8H-50Z', '#fff'),
      ellipse(10, 14, 20, 6, { fill: '#d3ddea', fillOpacity: 0.8 }),
      ellipse(-16, 26, 12, 4, { fill: '#d3ddea', fillOpacity: 0.8 }),
    ),
};

export const insideTheHump: Draw<[filling: keyof typeof fillings]> = (width, height, filling) =>
  layers(
    backdrop(width, height, 'desert', 2),
    at(104, height * 0.98, camel(posed('calm', { look: [1, -0.6], turn: 0.3, brows: 0.9, tilt: 5 }), 1), {
      scale: 0.74,
    }),
    magnified(158, 60, 42, fillings[filling]()),
  );
