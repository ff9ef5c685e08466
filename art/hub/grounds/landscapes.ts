// Views over land and sea, in any season and at any hour.
import { colours, lit, tone } from '../../kit/colour.ts';
import { blurred } from '../../kit/finish.ts';
import { chance } from '../../kit/random.ts';
import { downs, hill, mountain, strand } from '../../kit/scenery/land.ts';
import { bush, fir, foliage, grass, palm, tree } from '../../kit/scenery/plants.ts';
import { glitter, sea } from '../../kit/scenery/sea.ts';
import { cloud, gulls } from '../../kit/scenery/sky.ts';
import { circle, clipped, d, downward, group, layers, path, rect } from '../../kit/svg.ts';
import { type Hour, heaven, lampAt, seen } from './light.ts';

const seasons = {
  spring: { grass: '#8edb4c', leaves: ['#ffb3d1', '#ffd0e2', '#9be05a'], snow: 0.35 },
  summer: { grass: '#5fc23e', leaves: ['#3fa845', '#57b84a', '#2f9a52'], snow: 0.2 },
  autumn: { grass: '#d9b23f', leaves: ['#ff8a2a', '#e8503f', '#ffc02e'], snow: 0.3 },
  winter: { grass: '#eef8ff', leaves: ['#d9eefc', '#c2e2f8', '#ffffff'], snow: 0.8 },
};
export type Season = keyof typeof seasons;

/** Mountains, hills and a few trees. */
export function valley(width: number, height: number, season: Season, hour: Hour, seed: number): string {
  const { grass: green, leaves, snow } = seasons[season];
  const random = chance(seed);
  const trees = [0.06, 0.19, 0.83, 0.95].map((x, i) => {
    const colour = seen(leaves[i % leaves.length]!, hour, 0.1);
    const foot = height * random.between(0.74, 0.8);
    return season === 'winter'
      ? fir(width * x, foot, height * random.between(0.26, 0.36), {
          colour: seen('#4f9a94', hour),
          snow: true,
        })
      : tree(width * x, foot, height * random.between(0.26, 0.36), colour, { seed: seed + i });
  });
  return layers(
    heaven(width, height, hour, seed),
    hour === 'day' && [
      cloud(width * 0.12, height * 0.1, width * 0.24, seed),
      cloud(width * 0.6, height * 0.2, width * 0.2, seed + 2),
    ],
    [0.18, 0.52, 0.86].map((x, i) =>
      mountain(
        width * x,
        height * 0.66,
        width * 0.52,
        height * random.between(0.3, 0.46),
        seen('#7f92c4', hour, 0.5),
        {
          snow,
          seed: seed + i,
        },
      ),
    ),
    downs(width, height * 0.6, height, height * 0.06, shades(seen(green, hour, 0.35)), { seed }),
    downs(width, height * 0.7, height, height * 0.05, shades(seen(green, hour, 0.12)), { seed: seed + 1 }),
    trees,
    downs(width, height * 0.84, height, height * 0.035, shades(seen(green, hour)), { seed: seed + 2 }),
  );
}

/** The sea: behind a beach with palms, behind dunes with grass, or open. */
export function coast(
  width: number,
  height: number,
  shore: 'palms' | 'dunes' | 'open',
  hour: Hour,
  seed: number,
): string {
  const horizon = height * 0.48;
  const light = hour === 'night' ? '#cfe0ff' : hour === 'day' ? '#ffffff' : '#ffe3b0';
  return layers(
    heaven(width, height, hour, seed),
    hour === 'day' && cloud(width * 0.1, height * 0.16, width * 0.26, seed),
    hour !== 'night' &&
      gulls(
        [
          [width * 0.42, height * 0.2, 22],
          [width * 0.5, height * 0.15, 16],
        ],
        '#fff',
      ),
    sea([0, horizon, width, height - horizon], {
      far: seen('#5fd6ee', hour, 0.2),
      near: seen('#0c7cc0', hour),
      light,
      glints: 34,
      seed,
    }),
    hour !== 'day' && glitter(lampAt(width, height, hour, seed)[0], horizon, height * 0.4, light, seed),
    shore !== 'open' &&
      strand(width, height, height * 0.86, height * 0.76, {
        colour: seen('#ffe09a', hour),
        shallows: 26,
        seed,
      }),
    shore === 'palms' && [
      palm(width * 0.9, height * 0.9, height * 0.66, { lean: -0.16, leaf: seen('#2f9a52', hour), seed }),
      palm(width * 0.97, height * 0.94, height * 0.5, {
        lean: -0.05,
        leaf: seen('#3fae4a', hour),
        seed: seed + 1,
      }),
    ],
    shore === 'dunes' &&
      grass(0, width, height + 2, 60, seen('#a8b95a', hour), { height: height * 0.16, seed }),
  );
}

/** A wood that grows paler with distance. */
export function wood(width: number, height: number, season: Season, hour: Hour, seed: number): string {
  const { grass: green, leaves } = seasons[season];
  const random = chance(seed);
  const row = (distance: number, count: number) => {
    const foot = height * (0.92 - distance * 0.22);
    return Array.from({ length: count }, (_, i) => {
      const x = (width * (i + random.between(0.2, 0.8))) / count;
      const size = height * random.between(0.5, 0.74) * (1 - distance * 0.35);
      if (season === 'winter')
        return fir(x, foot, size, { colour: seen('#4a968f', hour, distance), snow: distance < 0.5 });
      const crown = seen(random.pick(leaves), hour, distance);
      const trunk = seen('#7a5136', hour, distance);
      const thick = size * 0.07;
      return layers(
        rect([x - thick / 2, foot - size * 0.7, thick, size * 0.7], thick / 3, trunk),
        foliage(x, foot - size * 0.72, size * 0.3, size * 0.34, crown, seed + i),
      );
    });
  };
  return layers(
    heaven(width, height, hour, seed),
    row(0.9, 9),
    row(0.55, 7),
    downs(width, height * 0.78, height, height * 0.03, shades(seen(green, hour, 0.2)), { seed }),
    row(0.15, 5),
    downs(width, height * 0.9, height, height * 0.025, shades(seen(green, hour)), { seed: seed + 4 }),
  );
}

/** Rows of flowers or grain that run together at the horizon. */
export function field(
  width: number,
  height: number,
  crop: readonly [string, string],
  hour: Hour,
  seed: number,
): string {
  const horizon = height * 0.46;
  const middle = width * (0.4 + 0.2 * chance(seed)());
  const rows = Array.from({ length: 17 }, (_, i) => {
    const near = middle + (i - 8) * width * 0.2;
    const far = middle + (i - 8) * width * 0.014;
    const [half, thin] = [width * 0.062, width * 0.004];
    const strip = d`M${far - thin} ${horizon}L${far + thin} ${horizon}L${near + half} ${height}L${near - half} ${height}Z`;
    return path(
      strip,
      downward(seen(crop[0], hour, 0.3), seen(crop[0], hour), seen(lit(crop[0], -0.08), hour)),
    );
  });
  const dots = chance(seed + 1);
  const blossoms = Array.from({ length: 190 }, () => {
    const depth = dots() ** 0.6;
    const row = Math.floor(dots() * 17) - 8;
    const x = middle + row * width * (0.014 + 0.186 * depth) + dots.between(-1, 1) * width * 0.05 * depth;
    return circle(x, horizon + (height - horizon) * depth, 0.6 + 3.4 * depth, seen(lit(crop[0], 0.12), hour));
  });
  return layers(
    heaven(width, height, hour, seed),
    hour === 'day' && cloud(width * 0.56, height * 0.1, width * 0.3, seed),
    downs(width, horizon - height * 0.05, height, height * 0.05, shades(seen('#7fae5a', hour, 0.4)), {
      seed,
    }),
    [0.12, 0.22, 0.9].map((x) =>
      bush(width * x, horizon + 3, width * 0.09, seen('#4f9a4a', hour, 0.2), { seed }),
    ),
    rect([0, horizon, width, height - horizon], 0, downward(seen(crop[1], hour, 0.3), seen(crop[1], hour))),
    rows,
    blossoms,
  );
}

/** Dunes with their lee sides in the shade. */
export function dunes(width: number, height: number, sand: string, hour: Hour, seed: number): string {
  const random = chance(seed);
  return layers(
    heaven(width, height, hour, seed),
    [0.52, 0.64, 0.78, 0.92].map((y, i) => {
      const x = width * random.between(0.15, 0.85);
      const top = height * (y - 0.1);
      const foot = height * (y + 0.14);
      const colour = seen(sand, hour, 0.45 - i * 0.15);
      const ridge = d`M${-width * 0.1} ${foot}C${x - width * 0.3} ${foot - 8} ${x - width * 0.14} ${top} ${x} ${top}`;
      const lee = d`C${x + width * 0.1} ${top + height * 0.08} ${x - width * 0.06} ${foot - height * 0.05} ${x + width * 0.1} ${foot + 20}`;
      const sunny = d`C${x + width * 0.2} ${top + height * 0.04} ${x + width * 0.4} ${foot - height * 0.08} ${width * 1.1} ${foot}`;
      return layers(
        path(`${ridge}${sunny}V${height + 9}H${-width * 0.1}Z`, downward(lit(colour, 0.06), colour)),
        path(`${ridge}${lee}L${-width * 0.1} ${height + 9}Z`, {
          fill: lit(colour, -0.09),
          fillOpacity: 0.75,
        }),
      );
    }),
  );
}

/** Still water that mirrors the far shore. */
export function lake(width: number, height: number, season: Season, hour: Hour, seed: number): string {
  const { leaves, snow } = seasons[season];
  const shoreLine = height * 0.54;
  const far = layers(
    heaven(width, shoreLine * 1.3, hour, seed),
    [0.25, 0.7].map((x, i) =>
      mountain(width * x, shoreLine, width * 0.7, height * (0.4 - 0.08 * i), seen('#7488bd', hour, 0.35), {
        snow,
        seed: seed + i,
      }),
    ),
    [0.05, 0.16, 0.3, 0.62, 0.78, 0.93].map((x, i) =>
      hill(width * x, shoreLine + 2, width * 0.2, height * 0.1, seen(leaves[i % 3]!, hour, 0.15)),
    ),
  );
  const mirror = `<g transform="translate(0 ${(shoreLine * 2).toFixed(1)}) scale(1 -1)">${far}</g>`;
  const water = rect([0, shoreLine, width, height - shoreLine], 0, '#000');
  return layers(
    far,
    clipped(water, blurred(mirror, 2.4, [0, shoreLine - 10, width, height - shoreLine + 20])),
    rect([0, shoreLine, width, height - shoreLine], 0, { fill: seen('#1f6fae', hour), fillOpacity: 0.34 }),
    group(
      { opacity: 0.22 },
      sea([0, shoreLine + 2, width, height - shoreLine], {
        far: '#ffffff',
        near: seen('#2a7ab8', hour),
        glints: 14,
        seed,
      }),
    ),
  );
}

/** Under water: light from above, weeds from below. */
export function deep(width: number, height: number, water: string, seed: number): string {
  const random = chance(seed);
  const beams = Array.from({ length: 5 }, (_, i) => {
    const x = width * (0.1 + 0.2 * i) + random.between(-20, 20);
    const lean = random.between(-40, 40);
    return path(d`M${x} -5H${x + 34}L${x + 60 + lean} ${height}H${x - 30 + lean}Z`, {
      fill: '#fff',
      fillOpacity: 0.1,
    });
  });
  const weeds = Array.from({ length: 16 }, () => {
    const x = random() ** 0.5 * width * 0.5 * (random() > 0.5 ? 1 : -1) + width / 2;
    const tall = height * random.between(0.1, 0.3) * (0.5 + Math.abs(x / width - 0.5));
    const sway = random.between(-16, 16);
    return path(d`M${x} ${height}q${sway} ${-tall / 2} 0 ${-tall}`, {
      stroke: tone(water, -0.12, 1, random.between(-40, 40)),
      strokeWidth: random.between(5, 11),
    });
  });
  const bubbles = Array.from({ length: 24 }, () =>
    circle(random() * width, random() * height, random.between(1.5, 6), {
      fill: '#fff',
      fillOpacity: 0.2,
      stroke: '#fff',
      strokeOpacity: 0.5,
    }),
  );
  return layers(
    rect([0, 0, width, height], 0, downward(tone(water, 0.22), water, tone(water, -0.2))),
    beams,
    downs(width, height * 0.9, height, height * 0.03, shades(tone('#ffe0a0', -0.06)), { seed }),
    weeds,
    bubbles,
  );
}

const shades = (colour: string): [string, string] => [lit(colour, 0.05), lit(colour, -0.1)];

export const crops = {
  lavender: ['#9a6fe0', '#5f8f4a'],
  tulips: [colours.red, '#4f9a3f'],
  sunflowers: ['#ffc61f', '#4f8f35'],
  wheat: ['#f2c14e', '#c08a2e'],
  rape: ['#ffe23f', '#7fae3a'],
  tea: ['#4fae52', '#2f7d45'],
  rosePink: ['#ff8fbe', '#4f9a52'],
} satisfies Record<string, readonly [string, string]>;
