// A tube of food that astronauts squeezed into their mouths. Its label shows the taste.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

export const foodTube = (taste: string): string =>
  layers(
    glossy(
      layers(
        rect([-17, -78, 34, 24], 5, downward('#ff7a5c', '#c93a3a')),
        path('M-12 -78V-54M-4 -78V-54M4 -78V-54M12 -78V-54', { stroke: '#a82a30', strokeWidth: 2.4 }),
        path('M-46 -34Q0 -70 46 -34L54 62H-54Z', downward('#f8fafd', '#b3bed2')),
        rect([-57, 60, 114, 14], 3, downward('#c3cddd', '#8b96ab')),
        path('M-50 67H50', { stroke: '#6b7590', strokeWidth: 2.4 }),
      ),
    ),
    circle(0, 12, 42, { fill: '#fff6e2', stroke: '#3f7fd0', strokeWidth: 5 }),
    at(-30, -18, flatThing(taste, 60)),
  );
