// The same tree through the year, and an animal with a thing that suits the season.
import { lit } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { flower, tree } from '../../../kit/scenery/plants.ts';
import { cloud, sky, sun } from '../../../kit/scenery/sky.ts';
import { at, circle, ellipse, layers, path } from '../../../kit/svg.ts';
import type { CardDraw } from '../neighbours.ts';
import { bringing } from '../onlookers.ts';

const year = {
  summer: {
    sky: ['#3db2f7', '#d5f3ff'],
    ground: ['#9be04a', '#47a838'],
    leaf: '#3fa83a',
    brought: 'soft-ice-cream',
  },
  autumn: {
    sky: ['#8fb7d8', '#ffeccc'],
    ground: ['#d8b95a', '#a87b38'],
    leaf: '#f08a24',
    brought: 'umbrella',
  },
  winter: {
    sky: ['#7fb4e2', '#eaf6ff'],
    ground: ['#ffffff', '#bcdcf3'],
    leaf: '#ffffff',
    brought: 'ice-skate',
  },
  spring: { sky: ['#6cc6f7', '#f3fbff'], ground: ['#b7ea6a', '#66bb48'], leaf: '#ff9fc4', brought: 'tulip' },
} as const;

/** A trunk and boughs that grow thinner, with snow lying on them. */
const bare = (x: number, y: number, height: number) => {
  const boughs: readonly [line: string, width: number][] = [
    ['M0 0C2 -20 -2 -34 0 -52', 11],
    ['M0 -40C8 -52 18 -58 24 -76M0 -44C-8 -54 -20 -58 -26 -74M0 -48C0 -64 4 -76 2 -94', 6],
    ['M14 -58C24 -60 32 -64 38 -62M20 -68C20 -78 16 -84 16 -90M-14 -57C-24 -58 -32 -56 -38 -60', 3.4],
    ['M-21 -66C-20 -76 -16 -82 -16 -88M1 -70C-4 -78 -6 -80 -7 -86M2 -78C8 -84 8 -88 9 -92', 3],
  ];
  const snow =
    'M3 -46C10 -55 19 -62 23 -76M-4 -49C-12 -56 -21 -61 -25 -74M16 -61C24 -63 31 -66 37 -64M-17 -60L-36 -62';
  return at(
    x,
    y,
    layers(
      boughs.map(([line, strokeWidth]) => path(line, { stroke: '#7a5036', strokeWidth })),
      path(snow, { stroke: '#ffffff', strokeWidth: 2.4 }),
    ),
    { scale: height / 100 },
  );
};

export const season: CardDraw<keyof typeof year> = (w, h, time, seat) => {
  const look = year[time];
  const random = chance(7);
  const [x, y, tall] = [w * 0.5, h * 0.88, h * 0.82];
  const strewn = (draw: (px: number, py: number) => string, count: number, top: number) =>
    Array.from({ length: count }, () => draw(random() * w, h * random.between(top, 0.98)));
  return layers(
    sky(w, h, ...look.sky),
    time === 'summer' && sun(w * 0.86, h * 0.2, h * 0.08, { reach: w, rays: 0.3 }),
    time !== 'summer' && cloud(w * 0.02, h * 0.06, w * 0.3, 4) + cloud(w * 0.72, h * 0.1, w * 0.27, 6),
    downs(w, h * 0.74, h, h * 0.04, [look.ground[0], lit(look.ground[1], 0.02)], { seed: 4 }),
    contactShadow(x, y, h * 0.62, 0.3),
    time === 'winter' ? bare(x, y, tall) : tree(x, y, tall, look.leaf, { seed: 5 }),
    time === 'winter' && strewn((px, py) => circle(px, py, random.between(1.4, 3.2), '#fff'), 46, 0),
    time === 'autumn' &&
      strewn(
        (px, py) => ellipse(px, py, 4.4, 2.4, random.pick(['#f0681f', '#ffb62e', '#d8482a']), random() * 90),
        34,
        0.6,
      ),
    time === 'spring' &&
      strewn((px, py) => flower(px, py, 5, random.pick(['#ffffff', '#ffe35a', '#ff8fc0'])), 14, 0.82),
    bringing(look.brought)(w, h, seat),
  );
};
