// Bicycles of all ages, from their tubes and wheels.
import { circle, d, layers, type Point, path, polyline, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const steel = '#5b6478';

function wheel([x, y]: Point, radius: number, { wood = false } = {}): string {
  const spokes = wood || radius < 40 ? 8 : 12;
  const rim = wood ? '#a5642f' : '#3f4658';
  return layers(
    Array.from({ length: spokes / 2 }, (_, i) => {
      const angle = (i / spokes) * 2 * Math.PI + 0.2;
      const [dx, dy] = [Math.cos(angle) * radius, Math.sin(angle) * radius];
      const paint = wood ? { stroke: '#c98a4a', strokeWidth: 4 } : { stroke: '#dfe5ef', strokeWidth: 1.6 };
      return path(d`M${x - dx} ${y - dy}L${x + dx} ${y + dy}`, paint);
    }),
    circle(x, y, radius, { stroke: rim, strokeWidth: wood ? 6 : 5 }),
    circle(x, y, 4.5, steel),
  );
}

const tubes = (colour: string, strokeWidth: number, ...lines: Point[][]) =>
  path(lines.map(polyline).join(''), { stroke: colour, strokeWidth });

const saddle = (x: number, y: number) =>
  path(
    d`M${x - 13} ${y - 3}C${x - 4} ${y - 7} ${x + 6} ${y - 4} ${x + 14} ${y - 2}C${x + 4} ${y + 4} ${x - 12} ${y + 6} ${x - 13} ${y - 3}Z`,
    '#4a2a1c',
  );

function cranks([x, y]: Point, chainTo?: Point): string {
  const chain =
    chainTo &&
    path(d`M${x} ${y - 9}L${chainTo[0]} ${chainTo[1] - 5}M${x} ${y + 9}L${chainTo[0]} ${chainTo[1] + 5}`, {
      stroke: '#ffd23f',
      strokeWidth: 5,
    });
  return layers(
    chain,
    circle(x, y, 9, { fill: '#ffd23f', stroke: '#2c2f3a', strokeWidth: 2.5 }),
    tubes(
      '#2c2f3a',
      3.5,
      [
        [x, y],
        [x + 9, y + 15],
      ],
      [
        [x, y],
        [x - 9, y - 15],
      ],
    ),
    rect([x + 3, y + 13, 13, 5], 2, '#2c2f3a'),
    rect([x - 16, y - 18, 13, 5], 2, '#2c2f3a'),
  );
}

interface Town {
  colour: string;
  chain: boolean;
  extra: 'basket' | 'lamp' | 'rack' | 'mudguard';
}

const extras = {
  basket: path('M38 -40H72L66 -12H44Z M40 -31H70M42 -22H68M50 -39L52 -13M61 -39L59 -13', {
    fill: '#e0a860',
    stroke: '#9a6230',
    strokeWidth: 2.4,
  }),
  lamp: layers(path('M44 -38H56V-24H44Z', steel), path('M56 -40C66 -40 66 -22 56 -22Z', '#ffe27a')),
  rack: tubes(steel, 4, [
    [-24, -14],
    [-72, -14],
    [-54, 28],
  ]),
  mudguard: path('M-86 14A36 36 0 0 1 -30 2', { stroke: '#ff9326', strokeWidth: 5 }),
};

/** An everyday bicycle, with or without the chain that makes it go. */
function town({ colour, chain, extra }: Town): string {
  const [back, front, pedals, seat, head]: Point[] = [
    [-54, 28],
    [54, 28],
    [-8, 28],
    [-22, -24],
    [38, -22],
  ];
  return layers(
    wheel(back!, 32),
    wheel(front!, 32),
    extras[extra],
    tubes(colour, 6, [back!, pedals!, head!, seat!, back!], [seat!, pedals!], [front!, head!, [33, -42]]),
    tubes(
      steel,
      5,
      [seat!, [-26, -38]],
      [
        [33, -42],
        [20, -48],
      ],
    ),
    saddle(-27, -41),
    cranks(pedals!, chain ? back : undefined),
  );
}

const ages = {
  runner: layers(
    wheel([-50, 30], 34, { wood: true }),
    wheel([50, 30], 34, { wood: true }),
    path('M-62 -6C-30 -14 20 -2 62 -10', { stroke: '#a5642f', strokeWidth: 9 }),
    tubes(
      '#8a4a26',
      6,
      [
        [-50, 30],
        [-50, -6],
      ],
      [
        [50, 30],
        [46, -36],
      ],
    ),
    path('M-22 -10C-10 -20 6 -18 14 -8Z', '#c94f3d'),
    tubes('#8a4a26', 6, [
      [46, -36],
      [24, -42],
    ]),
  ),
  giant: layers(
    wheel([16, 12], 58),
    wheel([-66, 54], 16),
    path('M-66 54C-60 -4 -30 -52 12 -52', { stroke: '#2f6fd0', strokeWidth: 6 }),
    tubes('#2f6fd0', 6, [
      [16, 12],
      [16, -58],
    ]),
    tubes(steel, 5, [
      [26, -64],
      [6, -62],
    ]),
    saddle(-12, -52),
    tubes('#2c2f3a', 4, [
      [8, -2],
      [24, 26],
    ]),
    rect([16, 24, 14, 5], 2, '#2c2f3a'),
    rect([0, -6, 14, 5], 2, '#2c2f3a'),
  ),
  tandem: layers(
    wheel([-78, 32], 26),
    wheel([78, 32], 26),
    tubes(
      '#e8503f',
      5.5,
      [
        [-78, 32],
        [-42, 32],
        [20, 32],
        [62, -14],
        [-52, -14],
        [-78, 32],
      ],
      [
        [-52, -14],
        [-42, 32],
        [8, -14],
        [20, 32],
      ],
      [
        [78, 32],
        [62, -14],
        [58, -32],
      ],
    ),
    tubes(
      steel,
      4.5,
      [
        [-52, -14],
        [-56, -28],
      ],
      [
        [8, -14],
        [5, -28],
      ],
      [
        [58, -32],
        [46, -36],
      ],
      [
        [12, -14],
        [12, -34],
        [0, -38],
      ].map(([x, y]) => [x! - 18, y!] as Point),
    ),
    saddle(-56, -31),
    saddle(6, -31),
    cranks([-42, 32], [-78, 32]),
    cranks([20, 32], [-42, 32]),
  ),
  chained: town({ colour: '#18a999', chain: true, extra: 'mudguard' }),
};

export const bicycle = (age: keyof typeof ages) => glossy(ages[age], { outline: 2 });
export const townBicycle = (one: Town) => glossy(town(one), { outline: 2 });
