// Places behind a subject that only tales, skies and museums have.
import { colours, lit } from '../../../kit/colour.ts';
import { finished, outOfFocus } from '../../../kit/finish.ts';
import { clayThing, flatThing, thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { pennant, townHouse } from '../../../kit/scenery/buildings.ts';
import { backdrop, type Habitat, habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { fir } from '../../../kit/scenery/plants.ts';
import { sea } from '../../../kit/scenery/sea.ts';
import { cloud, glow, moon, sky, stars } from '../../../kit/scenery/sky.ts';
import { space } from '../../../kit/scenery/space.ts';
import { raysPath } from '../../../kit/shapes.ts';
import {
  across,
  at,
  between,
  circle,
  d,
  define,
  downward,
  ellipse,
  group,
  layers,
  outward,
  path,
  polygon,
  rect,
} from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';

const standing = (width: number, height: number, share = 0.67) =>
  contactShadow(width / 2, height * 0.91, height * share, 0.35);

export const place =
  (name: Habitat, seed = 1): View =>
  (width, height) =>
    backdrop(width, height, name, seed);

export const outerSpace: View = (width, height) => space(width, height, { seed: 5 });

/** A clear night over firs. */
export const night: View = (width, height) => {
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

/** Venice in the evening: palaces with their feet in the water. */
export const canal: View = (width, height) => {
  const shore = height * 0.68;
  const palaces = [
    [0.02, 0.2, 0.5, '#f2a07a'],
    [0.22, 0.19, 0.62, '#ffd08a'],
    [0.42, 0.2, 0.46, '#e88f8f'],
    [0.62, 0.19, 0.56, '#ffc07a'],
    [0.82, 0.2, 0.66, '#f7b0a0'],
    [1.02, 0.19, 0.5, '#ffd59a'],
  ] as const;
  const scene = layers(
    sky(width, height, '#8fa8f0', '#ffc9b8', '#ffe9c0'),
    palaces.map(([x, wide, high, colour]) =>
      townHouse(width * x, shore + 3, width * wide, height * high, colour),
    ),
    sea([-10, shore, width + 20, height - shore + 4], { far: '#6fc9cf', near: '#2a8fa8', glints: 16 }),
  );
  return outOfFocus(width, height, scene);
};

/** A white stone on which museums show their finds, in a hall of warm light. */
export const museum: View = (width, height) => {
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
export const labyrinth: View = (width, height) => {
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
export const sketch: View = (width, height) => {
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

/** A tournament field with striped tents. */
export const tournament: View = (width, height) => {
  const [w, h] = [width, height];
  const tent = (x: number, size: number, cloth: string) => {
    const stripes = [-0.5, -0.3, -0.1, 0.1, 0.3].map((share, i) =>
      path(
        d`M${x} ${h * 0.66 - size * 1.35}L${x + share * size * 1.1} ${h * 0.66 - size * 0.8}V${h * 0.68}H${x + (share + 0.2) * size * 1.1}V${h * 0.66 - size * 0.8}Z`,
        i % 2 ? '#fff8ea' : cloth,
      ),
    );
    return layers(stripes, pennant(x, h * 0.66 - size * 1.3, size * 0.6, colours.yellow));
  };
  const scene = layers(
    sky(w, h, [0, '#59b9f5'], [0.6, '#e2f6ff']),
    downs(w, h * 0.6, h, h * 0.04, ['#8fd45c', '#6dbb48'], { seed: 6 }),
    tent(w * 0.12, h * 0.34, colours.red) + tent(w * 0.9, h * 0.36, colours.blue),
    downs(w, h * 0.7, h, h * 0.02, ['#f0d590', '#cfa659'], { seed: 2 }),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** A room hung with foam where films get their noises. */
export const soundStudio: View = (width, height) => {
  const [w, h] = [width, height];
  const foam = Array.from({ length: 11 * 6 }, (_, i) => {
    const [x, y, size] = [((i % 11) - 0.2) * (w / 10), Math.floor(i / 11) * (w / 10) - h * 0.04, w / 10];
    return path(
      d`M${x} ${y}h${size}l${-size / 2} ${size / 2}Z`,
      (Math.floor(i / 11) + i) % 2 ? '#6d5aa8' : '#5a4894',
    );
  });
  const scene = layers(
    rect([0, 0, w, h], 0, '#4b3b80'),
    foam,
    rect([0, h * 0.74, w, h], 0, downward('#d99a5c', '#9c5d36')),
    glow(w / 2, h * 0.45, w * 0.4, h * 0.6, '#ffd9a0', 0.45),
  );
  return layers(
    outOfFocus(w, h, scene),
    standing(w, h),
    at(w * 0.02, h * 0.3, thing('studio-microphone', h * 0.44)),
  );
};

/** White columns by a southern sea. */
export const temple: View = (width, height) => {
  const [w, h] = [width, height];
  const scene = layers(
    sky(w, h, [0, '#3fa6ee'], [0.55, '#d3f1ff']),
    rect([0, h * 0.56, w, h], 0, downward('#2c9fd8', '#1f7fc0')),
    [0.04, 0.2, 0.8, 0.96].map((x) =>
      layers(
        rect([w * x - h * 0.08, h * 0.06, h * 0.16, h * 0.72], 0, across('#ffffff', '#f3e7da', '#cdbab4')),
        rect([w * x - h * 0.11, 0, h * 0.22, h * 0.07], 0, '#fff8ee'),
      ),
    ),
    rect([0, h * 0.76, w, h], 0, downward('#fff3e0', '#dcc4ac')),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** A street of old houses with plastered walls and dark beams. */
export const oldStreet: View = (width, height) => {
  const [w, h] = [width, height];
  const house = (x: number, side: number, wall: string) => {
    const beams = d`M${x} ${h * 0.16}h${side}M${x} ${h * 0.52}h${side}M${x + side * 0.5} ${h * 0.16}v${h * 0.36}M${x} ${h * 0.52}l${side * 0.5} ${-h * 0.36}l${side * 0.5} ${h * 0.36}M${x} 0v${h}M${x + side} 0v${h}`;
    return layers(
      rect([x, 0, side, h], 0, wall),
      path(beams, { stroke: '#7b4a34', strokeWidth: h * 0.045 }),
      rect([x + side * 0.28, h * 0.64, side * 0.44, h * 0.3], 3, '#ffe9a6'),
    );
  };
  const scene = layers(
    house(-w * 0.06, w * 0.37, '#ffe3c0'),
    house(w * 0.31, w * 0.37, '#f6c9a2'),
    house(w * 0.68, w * 0.37, '#fbe0ac'),
  );
  return layers(outOfFocus(w, h, scene), rect([0, 0, w, h], 0, { fill: '#fff4dc', fillOpacity: 0.25 }));
};

/** The grey dust of the Moon under a black sky, with the Earth above. */
export const moonscape: View = (width, height) => {
  const [w, h] = [width, height];
  const crater = (x: number, y: number, r: number) =>
    layers(ellipse(x, y + r * 0.06, r, r * 0.3, '#f2f0f6'), ellipse(x, y, r * 0.94, r * 0.25, '#9f9bb0'));
  const scene = layers(
    sky(w, h, '#0b0a2a', '#1d1a4c'),
    stars([0, 0, w, h * 0.6], 46, 8),
    downs(w, h * 0.6, h, h * 0.05, ['#b9b5c6', '#8f8ba1'], { seed: 3, hills: 4 }),
    downs(w, h * 0.7, h, h * 0.02, ['#dcd9e4', '#a9a5b8'], { seed: 5, hills: 3 }),
    crater(w * 0.12, h * 0.8, h * 0.13) + crater(w * 0.9, h * 0.76, h * 0.1),
  );
  return layers(
    outOfFocus(w, h, scene),
    at(w * 0.78, h * 0.07, flatThing('globe-showing-europe-africa', h * 0.24)),
    standing(w, h),
  );
};

/** A pillow at night, with a milk tooth waiting on it. */
export const bedside: View = (width, height) => {
  const [w, h] = [width, height];
  const scene = layers(
    sky(w, h, '#27357e', '#4a5cb0'),
    rect([w * 0.06, h * 0.08, w * 0.24, h * 0.46], 4, { fill: '#16205e', stroke: '#8c7ad0', strokeWidth: 5 }),
    stars([w * 0.08, h * 0.1, w * 0.2, h * 0.42], 12, 4),
    moon(w * 0.2, h * 0.24, h * 0.07),
    rect([w * 0.8, h * 0.1, w * 0.3, h], 10, downward('#a8683c', '#6b3b24')),
  );
  const pillow = d`M${w * 0.05} ${h * 0.8}Q${w * 0.01} ${h * 0.64} ${w * 0.12} ${h * 0.7}Q${w * 0.5} ${h * 0.62} ${w * 0.88} ${h * 0.7}Q${w * 0.99} ${h * 0.64} ${w * 0.95} ${h * 0.8}Q${w * 1.02} ${h * 1.02} ${w * 0.9} ${h}H${w * 0.1}Q${-w * 0.02} ${h * 1.02} ${w * 0.05} ${h * 0.8}Z`;
  return layers(
    outOfFocus(w, h, scene),
    finished(path(pillow, downward('#ffffff', '#c9d6f6')), {
      size: h,
      box: [0, h * 0.6, w, h * 0.42],
      outline: 2,
    }),
    at(w * 0.73, h * 0.62, thing('tooth', h * 0.24, { outline: 2 })),
    contactShadow(w * 0.45, h * 0.85, h * 0.5, 0.25),
  );
};

/** An old page with a line of ink that is just being written. */
export const parchment: View = (width, height) => {
  const [w, h] = [width, height];
  const lines = [0.16, 0.3, 0.44, 0.58, 0.72].map(
    (y, i) => d`M${w * 0.06} ${h * y}${'q6 -7 12 0t12 0'.repeat(i === 4 ? 5 : 9)}`,
  );
  return layers(
    rect([0, 0, w, h], 0, outward({ radius: 0.75 }, '#fff3d2', '#f0d7a0')),
    path(lines.join(''), { stroke: '#a47a48', strokeOpacity: 0.45, strokeWidth: h * 0.016 }),
    standing(w, h),
  );
};

/** A jeweller's velvet, on which his wares lie. */
export const velvet: View = (width, height) => {
  const [w, h] = [width, height];
  const folds = [0.1, 0.32, 0.62, 0.86].map((x, i) =>
    path(
      d`M${w * x} 0Q${w * (x + 0.08)} ${h * 0.5} ${w * (x - 0.06)} ${h}H${w * (x + 0.05)}Q${w * (x + 0.16)} ${h * 0.5} ${w * (x + 0.07)} 0Z`,
      { fill: i % 2 ? '#2b1254' : '#8a55d0', fillOpacity: 0.35 },
    ),
  );
  return layers(
    outOfFocus(w, h, layers(rect([0, 0, w, h], 0, outward({ radius: 0.8 }, '#7a45c4', '#3a1a70')), folds)),
    contactShadow(w / 2, h * 0.88, h * 0.62, 0.45),
  );
};

/** Sky and open water, for what flies or sails. */
export const openSea: View = (width, height) => {
  const [w, h] = [width, height];
  const waves = [0.74, 0.84, 0.94].map((y, i) =>
    path(d`M${-w * 0.1 * i} ${h * y}${'q9 -6 18 0t18 0'.repeat(Math.ceil(w / 30))}`, {
      stroke: '#fff',
      strokeOpacity: 0.55,
      strokeWidth: 2,
    }),
  );
  const scene = layers(
    sky(w, h, [0, '#3aa6f0'], [0.6, '#d9f4ff']),
    cloud(w * 0.02, h * 0.08, w * 0.3, 4) + cloud(w * 0.66, h * 0.2, w * 0.3, 8),
    rect([0, h * 0.62, w, h], 0, downward('#2fb0e0', '#0f6db4')),
    waves,
  );
  return outOfFocus(w, h, scene);
};

/** A spring lawn where painted eggs have been hidden. */
export const eggHunt: View = (width, height) => {
  const [w, h] = [width, height];
  const egg = (x: number, y: number, size: number, colour: string) =>
    layers(
      ellipse(
        x,
        y,
        size * 0.8,
        size,
        outward({ x: 0.35, y: 0.3, radius: 0.8 }, lit(colour, 0.12), lit(colour, -0.08)),
      ),
      path(
        d`M${x - size * 0.75} ${y}q${size * 0.25} ${-size * 0.3} ${size * 0.5} 0t${size * 0.5} 0t${size * 0.5} 0`,
        {
          stroke: '#fff',
          strokeWidth: size * 0.16,
        },
      ),
    );
  return layers(
    habitat(w, h, 'meadow', 3),
    egg(w * 0.1, h * 0.86, h * 0.08, colours.pink) + egg(w * 0.22, h * 0.93, h * 0.08, colours.yellow),
    egg(w * 0.8, h * 0.94, h * 0.08, colours.blue) + egg(w * 0.91, h * 0.85, h * 0.08, colours.purple),
  );
};

/** The sand, the kerb and the tent of a circus. */
export const circusRing: View = (width, height) => {
  const [w, h] = [width, height];
  const stripes = Array.from({ length: 12 }, (_, i) => {
    const [from, to] = [(i - 6) / 6, (i - 5) / 6];
    return path(
      d`M${w / 2} ${-h * 0.3}L${w / 2 + from * w * 0.75} ${h * 0.62}H${w / 2 + to * w * 0.75}Z`,
      i % 2 ? '#fff3dc' : '#e0404a',
    );
  });
  const scene = layers(
    rect([0, 0, w, h], 0, '#7a2a4a'),
    stripes,
    rect([0, h * 0.56, w, h], 0, downward('#7a2f58', '#4a1f44')),
    ellipse(w / 2, h * 0.86, w * 0.62, h * 0.28, '#ffcf4a'),
    ellipse(w / 2, h * 0.84, w * 0.6, h * 0.26, '#d8303a'),
    ellipse(w / 2, h * 0.88, w * 0.54, h * 0.23, outward({}, '#ffe6b0', '#e0b070')),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** The wall of a cave, with its first paintings. */
export const paintedCave: View = (width, height) => {
  const [w, h] = [width, height];
  return layers(
    rect([0, 0, w, h], 0, outward({ radius: 0.75 }, '#e8a860', '#9a5c3a', '#3f2430')),
    at(w * 0.02, h * 0.08, group({ opacity: 0.75 }, clayThing('bison', h * 0.44, '#7a3420', flat))),
    at(w * 0.74, h * 0.06, group({ opacity: 0.75 }, clayThing('deer', h * 0.4, '#5f2a22', flat))),
    path(
      d`M0 ${h * 0.84}Q${w * 0.3} ${h * 0.78} ${w * 0.5} ${h * 0.82}T${w} ${h * 0.8}V${h}H0Z`,
      downward('#8a5a44', '#4f3234'),
    ),
    standing(w, h),
  );
};
const flat = { outline: 0, shadow: false, light: 0, shade: 0 };

/** A front door in the snow, late at night. */
export const doorstep: View = (width, height) => {
  const [w, h] = [width, height];
  const scene = layers(
    rect([0, 0, w, h], 0, '#3d4a8c'),
    path(Array.from({ length: 9 }, (_, i) => d`M0 ${(i * h) / 9}H${w}`).join(''), {
      stroke: '#2f3a74',
      strokeWidth: 3,
    }),
    rect([w * 0.3, -h * 0.1, w * 0.4, h], 4, '#fff3dc'),
    rect([w * 0.34, -h * 0.1, w * 0.32, h], 3, downward('#e0404a', '#b0283c')),
    rect([w * 0.38, h * 0.02, w * 0.1, h * 0.34], 3, '#c9303f') +
      rect([w * 0.52, h * 0.02, w * 0.1, h * 0.34], 3, '#c9303f'),
    circle(w * 0.62, h * 0.5, h * 0.03, '#ffd35a'),
    glow(w * 0.14, h * 0.22, h * 0.4, h * 0.4, '#ffd97a', 0.9) +
      glow(w * 0.86, h * 0.22, h * 0.4, h * 0.4, '#ffd97a', 0.9),
    rect([0, h * 0.78, w, h], 0, downward('#ffffff', '#c3d6f4')),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** A grey northern sea without a sun, behind the shields of a longship. */
export const cloudedSea: View = (width, height) => {
  const [w, h] = [width, height];
  const scene = layers(
    sky(w, h, '#9fb0c6', '#dbe4ee'),
    cloud(-w * 0.1, -h * 0.06, w * 0.6, 3, { top: '#dfe6ef', foot: '#9fafc4' }),
    cloud(w * 0.44, h * 0.02, w * 0.66, 6, { top: '#e6ecf3', foot: '#a8b7ca' }),
    rect([0, h * 0.58, w, h], 0, downward('#5f8fae', '#3a6488')),
    rect([0, h * 0.8, w, h], 0, downward('#c9935c', '#8f5c36')),
    path(d`M0 ${h * 0.88}H${w}M0 ${h * 0.96}H${w}`, { stroke: '#7a4a2c', strokeWidth: 2 }),
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      layers(
        circle(w * (0.02 + i * 0.16), h * 0.72, h * 0.105, i % 2 ? '#f2b632' : '#d8404a'),
        circle(w * (0.02 + i * 0.16), h * 0.72, h * 0.035, '#fff3d6'),
      ),
    ),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** Papyrus with a painted border. */
export const papyrus: View = (w, h) => {
  const random = chance(3);
  const fibres = Array.from({ length: 18 }, (_, i) =>
    i % 2 ? d`M0 ${random() * h}H${w}` : d`M${random() * w} 0V${h}`,
  );
  return layers(
    rect([0, 0, w, h], 0, between([0, 0], [w, h], '#f6dfa8', '#e3bd78')),
    path(fibres.join(''), { stroke: '#b98a4a', strokeOpacity: 0.25, strokeWidth: 2 }),
    rect([w * 0.03, h * 0.05, w * 0.94, h * 0.9], 4, { stroke: '#a8482e', strokeWidth: 3 }),
    rect([w * 0.055, h * 0.085, w * 0.89, h * 0.83], 3, { stroke: '#2f7fa8', strokeWidth: 2 }),
  );
};

/** A stage between its curtains, under a beam of light. */
export const theatre: View = (w, h) => {
  const fold = (x: number, i: number) =>
    path(
      d`M${x} 0h${w * 0.065}q${w * 0.012} ${h * 0.4} 0 ${h * 0.84}h${-w * 0.065}Z`,
      across('#a81c38', [0.4, i % 2 ? '#e83a4c' : '#d8304a'], '#9a1630'),
    );
  const scene = layers(
    rect([0, 0, w, h], 0, outward({ y: 0.4, radius: 0.7 }, '#5a3f8f', '#2a1a4c')),
    path(d`M${w * 0.42} 0H${w * 0.58}L${w * 0.84} ${h * 0.9}H${w * 0.16}Z`, {
      fill: downward([0, '#fff6d0', 0.5], [1, '#fff6d0', 0.12]),
    }),
    rect([0, h * 0.78, w, h * 0.25], 0, downward('#d99a5c', '#9c5d36')),
    ellipse(w / 2, h * 0.9, w * 0.34, h * 0.09, { fill: '#fff3c4', fillOpacity: 0.6 }),
    [0, 1, 2].map((i) => fold(w * 0.062 * i - 4, i) + fold(w - w * 0.062 * (i + 1) + 4, i)),
    path(d`M0 0H${w}V${h * 0.07}${d`q${-w / 16} ${h * 0.08} ${-w / 8} 0`.repeat(8)}Z`, '#c4263e'),
  );
  return layers(outOfFocus(w, h, scene), standing(w, h));
};

/** A market square as gulls see it. */
export const cobbles: View = (w, h) => {
  const stone = h * 0.17;
  const pave = define(
    'pattern',
    `width="${stone * 2}" height="${stone * 2}" patternUnits="userSpaceOnUse"`,
    layers(
      rect([0, 0, stone * 2, stone * 2], 0, '#a8977f'),
      [
        [0.04, 0.04, '#d9c8a8'],
        [1.04, 0.04, '#e6d7b8'],
        [-0.46, 1.04, '#e2d0ae'],
        [0.54, 1.04, '#cfbd9c'],
        [1.54, 1.04, '#e2d0ae'],
      ].map(([x, y, colour]) =>
        rect(
          [Number(x) * stone, Number(y) * stone, stone * 0.92, stone * 0.92],
          stone * 0.24,
          String(colour),
        ),
      ),
    ),
  );
  return layers(
    rect([0, 0, w, h], 0, pave),
    ellipse(w / 2 + h * 0.06, h * 0.58, h * 0.6, h * 0.34, { fill: colours.plum, fillOpacity: 0.25 }),
  );
};
