// Places behind a subject that only tales, skies and museums have.
import { colours, lit } from '../../../kit/colour.ts';
import { blurred } from '../../../kit/finish.ts';
import { backdrop, type Habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { fir } from '../../../kit/scenery/plants.ts';
import { glow, moon, sky, stars } from '../../../kit/scenery/sky.ts';
import { space } from '../../../kit/scenery/space.ts';
import { raysPath } from '../../../kit/shapes.ts';
import {
  at,
  between,
  d,
  define,
  downward,
  ellipse,
  layers,
  outward,
  path,
  polygon,
  rect,
} from '../../../kit/svg.ts';
import type { Ground } from './modelled.ts';

/** A scene as a camera sees it behind the subject; drawn larger, or the blur would fade its edges. */
export function outOfFocus(width: number, height: number, scene: string): string {
  const grown = at(-width * 0.04, -height * 0.04, scene, { scale: 1.08 });
  return blurred(grown, height * 0.012, [0, 0, width, height]);
}

const standing = (width: number, height: number, share = 0.67) =>
  contactShadow(width / 2, height * 0.91, height * share, 0.35);

export const place =
  (name: Habitat, seed = 1): Ground =>
  (width, height) =>
    backdrop(width, height, name, seed);

/** Rays on one colour. */
export const raysOn =
  (hue: string): Ground =>
  (width, height) =>
    layers(
      rect([0, 0, width, height], 0, outward({ radius: 0.75 }, lit(hue, 0.1), lit(hue, -0.09))),
      path(raysPath(width / 2, height / 2, width, { count: 16, width: 0.2, turn: 0.1 }), {
        fill: '#fff',
        fillOpacity: 0.1,
      }),
    );

export const outerSpace: Ground = (width, height) => space(width, height, { seed: 5 });

/** A clear night over firs. */
export const night: Ground = (width, height) => {
  const [w, h] = [width, height];
  const scene = layers(
    sky(w, h, '#16205e', '#31479c', '#6c78c9'),
    stars([0, 0, w, h * 0.6], 40, 4),
    moon(w * 0.86, h * 0.2, h * 0.09),
    [0.02, 0.12, 0.24, 0.78, 0.9, 1].map((x, i) =>
      fir(w * x, h * 0.76, h * (0.42 + 0.1 * (i % 3)), { colour: '#27456f' }),
    ),
    downs(w, h * 0.74, h, h * 0.04, ['#4c79a0', '#233f6d'], { seed: 3 }),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** A white stone on which museums show their finds, in a hall of warm light. */
export const museum: Ground = (width, height) => {
  const [w, h] = [width, height];
  const scene = layers(
    sky(w, h, '#7a4a5e', '#a8675f'),
    [0.02, 0.2, 0.8, 0.98].map((x) =>
      layers(
        rect([w * x - h * 0.09, h * 0.1, h * 0.18, h], 0, downward('#d99b7c', '#a45f5c')),
        rect([w * x - h * 0.12, 0, h * 0.24, h * 0.1], 0, '#e3ab86'),
      ),
    ),
    glow(w * 0.5, h * 0.3, w * 0.34, h * 0.75, '#ffe6b0', 0.85),
  );
  const [left, right, top] = [w * 0.2, w * 0.8, h * 0.84];
  return layers(
    outOfFocus(w, h, scene),
    path(d`M${left} ${top}H${right}L${right + 6} ${h}H${left - 6}Z`, downward('#fff6e8', '#d8bfae')),
    rect([left - 5, top - h * 0.04, right - left + 10, h * 0.07], 3, downward('#ffffff', '#efdccb')),
    contactShadow(w / 2, h * 0.835, h * 0.6, 0.3),
  );
};

/** A corridor of old stone, lit by torches. */
export const labyrinth: Ground = (width, height) => {
  const [w, h] = [width, height];
  const block = h * 0.2;
  const stones = define(
    'pattern',
    `width="${block * 2}" height="${block}" patternUnits="userSpaceOnUse"`,
    layers(
      rect([0, 0, block * 2, block], 0, '#7c6a86'),
      rect([1.5, 1.5, block * 1.1, block - 3], 4, '#a08ba3'),
      rect([block * 1.1 + 4, 1.5, block * 0.9 - 5, block - 3], 4, '#93809a'),
    ),
  );
  const [fx, fy, fw, fh] = [w * 0.34, h * 0.16, w * 0.32, h * 0.5];
  const wall = (x: number, edge: number) =>
    path(
      polygon([
        [x, 0],
        [edge, fy],
        [edge, fy + fh],
        [x, h],
      ]),
      stones,
    );
  const scene = layers(
    rect([0, 0, w, h], 0, '#4a3a58'),
    wall(0, fx),
    wall(w, fx + fw),
    path(d`M0 ${h}L${fx} ${fy + fh}H${fx + fw}L${w} ${h}Z`, downward('#8d7381', '#cba58f')),
    rect([fx, fy, fw, fh], 0, '#2b2040'),
    glow(w * 0.13, h * 0.34, h * 0.5, h * 0.5, '#ffb648', 0.85),
    glow(w * 0.87, h * 0.34, h * 0.5, h * 0.5, '#ffb648', 0.85),
    [0.13, 0.87].map((x) =>
      layers(
        rect([w * x - 3, h * 0.36, 6, h * 0.2], 2, '#6b4327'),
        ellipse(w * x, h * 0.31, h * 0.05, h * 0.09, outward({ y: 0.65 }, '#fff7c4', '#ffb32e', '#ff7a1e')),
      ),
    ),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** A sheet of paper with a pencil drawing that somebody is about to mend. */
export const sketch: Ground = (width, height) => {
  const [w, h] = [width, height];
  const grey = { stroke: '#8b8798', strokeWidth: h * 0.014 };
  const house = d`M${w * 0.1} ${h * 0.62}V${h * 0.36}L${w * 0.2} ${h * 0.18}L${w * 0.3} ${h * 0.36}V${h * 0.62}ZM${w * 0.1} ${h * 0.36}H${w * 0.3}M${w * 0.17} ${h * 0.62}V${h * 0.48}H${w * 0.23}V${h * 0.62}`;
  const sun = raysPath(w * 0.84, h * 0.24, h * 0.17, { count: 9, width: 0.05 });
  return layers(
    rect([0, 0, w, h], 0, colours.wood),
    rect([-w * 0.1, h * 0.05, w * 1.2, h], 0, between([0, 0], [w, h], '#ffffff', '#efe7da')),
    path(house, grey),
    path(sun, '#8b8798'),
    ellipse(w * 0.84, h * 0.24, h * 0.08, h * 0.08, { fill: '#fffdf8', ...grey }),
    path(
      d`M${w * 0.02} ${h * 0.74}q${w * 0.1} ${-h * 0.06} ${w * 0.2} 0t${w * 0.2} 0t${w * 0.2} 0t${w * 0.2} 0t${w * 0.2} 0`,
      grey,
    ),
    contactShadow(w / 2, h * 0.9, h * 0.62, 0.22),
  );
};
