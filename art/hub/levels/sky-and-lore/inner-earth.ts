// The globe with a piece cut out, down to whatever lies in the middle.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, clipped, ellipse, layers, outward } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';
import { before, modelled } from './modelled.ts';

/** The middle of the cut face, which is seen a little from the side. */
const [X, Y] = [57, 50];

const hearts = {
  iron: () =>
    circle(X, Y, 17, outward({ x: 0.35, y: 0.3, radius: 0.8 }, '#ffffff', [0.4, '#ccd3e0'], '#6f7890')),
  lava: () =>
    circle(X, Y, 17, outward({ x: 0.35, y: 0.3, radius: 0.8 }, '#ffb84a', [0.4, '#f0481e'], '#a81a1e')),
  nothing: () => circle(X, Y, 17, outward({ x: 0.6, y: 0.6, radius: 0.8 }, '#4a3868', '#0d0820')),
  diamond: () => layers(circle(X, Y, 17, '#5a2340'), at(X - 15, Y - 14, flatThing('gem-stone', 30))),
};

export const innerEarth = before<keyof typeof hearts>(
  outerSpace,
  (size, heart) =>
    modelled(
      size,
      layers(
        clipped(circle(50, 50, 50, '#000'), at(-24, -2, flatThing('globe-showing-europe-africa', 104))),
        ellipse(X, Y, 42, 49, '#7a4a34'),
        ellipse(X, Y, 38.5, 45.5, outward({}, '#ff9a3a', '#e04a26')),
        ellipse(X, Y, 26, 30, outward({}, '#fff3a8', '#ffc22e')),
        hearts[heart](),
      ),
      { shade: 0.25 },
    ),
  { size: 0.84, foot: 0.92 },
);
