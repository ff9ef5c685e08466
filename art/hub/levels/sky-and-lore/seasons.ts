// The same tree through the year.
import { lit } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { flower, tree } from '../../../kit/scenery/plants.ts';
import { cloud, sky, sun } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { circle, d, ellipse, layers, path } from '../../../kit/svg.ts';

const year = {
  summer: { sky: ['#3db2f7', '#d5f3ff'], ground: ['#9be04a', '#47a838'], leaf: '#3fa83a' },
  autumn: { sky: ['#8fb7d8', '#ffeccc'], ground: ['#d8b95a', '#a87b38'], leaf: '#f08a24' },
  winter: { sky: ['#7fb4e2', '#eaf6ff'], ground: ['#ffffff', '#bcdcf3'], leaf: '#ffffff' },
  spring: { sky: ['#6cc6f7', '#f3fbff'], ground: ['#b7ea6a', '#66bb48'], leaf: '#ff9fc4' },
} as const;

const bare = (x: number, y: number, height: number) => {
  const twigs = d`M${x} ${y}V${y - height * 0.5}M${x} ${y - height * 0.3}l${height * 0.22} ${-height * 0.3}M${x} ${y - height * 0.36}l${-height * 0.2} ${-height * 0.34}M${x} ${y - height * 0.5}l${height * 0.08} ${-height * 0.4}M${x} ${y - height * 0.5}l${-height * 0.06} ${-height * 0.34}M${x + height * 0.12} ${y - height * 0.47}l${height * 0.18} ${-height * 0.06}M${x - height * 0.11} ${y - height * 0.55}l${-height * 0.18} ${-height * 0.04}M${x + height * 0.04} ${y - height * 0.7}l${height * 0.12} ${-height * 0.12}`;
  return layers(
    path(twigs, { stroke: '#7a5036', strokeWidth: height * 0.06 }),
    path(twigs, { stroke: '#ffffff', strokeWidth: height * 0.02, strokeOpacity: 0.9 }),
  );
};

export const season: Draw<[time: keyof typeof year]> = (w, h, time) => {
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
  );
};
