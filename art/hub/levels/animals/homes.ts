// Homes that animals build.
import { eyes } from '../../../kit/animals/face.ts';
import { animal } from '../../../kit/animals/herd.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { beak } from '../../../kit/animals/snouts.ts';
import { chance } from '../../../kit/random.ts';
import { at, circle, clipped, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { before, moulded, part } from './specimen.ts';

const branch = () =>
  moulded(path('M-34 12C10 4 60 16 134 6L134 14C64 24 14 14 -34 20Z', downward('#a8714a', '#6d4330')));

const homes = {
  /** A wasps' nest of grey paper in layers. */
  wasps: () => {
    const lantern = 'M50 14C78 16 88 38 84 58C80 80 64 96 50 98C36 96 20 80 16 58C12 38 22 16 50 14Z';
    const bands = [24, 34, 44, 54, 64, 74, 84].map((y, i) => {
      const bow = i % 2 ? 9 : 6;
      return `M8 ${y}q10.5 ${bow} 21 0t21 0t21 0t21 0`;
    });
    return layers(
      branch(),
      moulded(path(lantern, downward('#e9e2d6', '#b3a695'))),
      clipped(
        path(lantern, '#000'),
        layers(
          path(bands.join(''), { stroke: '#8d7f70', strokeWidth: 2.6 }),
          at(0, 4, path(bands.join(''), { stroke: '#fbf7ee', strokeWidth: 2.4 })),
        ),
      ),
      ellipse(54, 80, 8, 6.5, '#3b2a30'),
      at(104, 72, animal('bee', 'glad', { look: [-0.8, 0] }), { scale: 0.28 }),
    );
  },
  beavers: () => {
    const random = chance(3);
    const sticks = Array.from({ length: 46 }, (_, i) => {
      const row = i / 46;
      const half = 16 + 32 * row;
      const [x, y] = [50 + random.between(-half, half), 30 + 58 * row];
      const slope = random.between(-9, 9);
      return path(d`M${x - 13} ${y - slope}L${x + 13} ${y + slope}`, {
        stroke: random.pick(['#a8714a', '#8a5a3c', '#c08a58', '#74492f']),
        strokeWidth: 5,
      });
    });
    return layers(
      ellipse(50, 93, 62, 9, '#58b7e8'),
      moulded(path('M2 92C8 62 28 26 50 24C72 26 92 62 98 92Z', '#6d4330'), ...sticks),
      at(102, 97, animal('beaver', 'calm', { look: [-0.8, 0] }), { scale: 0.3 }),
      ellipse(50, 96, 60, 5, { fill: '#a5e2ff', fillOpacity: 0.8 }),
    );
  },
  ants: () => {
    const random = chance(8);
    const needles = Array.from({ length: 130 }, () => {
      const row = Math.sqrt(random());
      const [x, y] = [50 + random.between(-42, 42) * row, 18 + 76 * row];
      return d`M${x - 4} ${y}l8 ${random.between(-5, 5)}`;
    });
    return layers(
      moulded(path('M0 98C14 84 26 20 50 18C74 20 86 84 100 98Z', downward('#b98450', '#8a5530'))),
      path(needles.join(''), { stroke: '#e2b47a', strokeWidth: 1.8, strokeOpacity: 0.85 }),
      [
        [50, 42],
        [36, 66],
        [66, 70],
      ].map(([x, y]) => ellipse(x!, y!, 5.4, 4.2, '#3b2430')),
      at(80, 44, animal('ant', 'glad'), { scale: 0.24 }),
      at(20, 80, animal('ant', 'calm'), { scale: 0.24 }),
    );
  },
  swallows: () => {
    const cup = 'M12 44C14 78 32 96 50 96C68 96 86 78 88 44C64 50 36 50 12 44Z';
    const beads = [52, 61, 70, 79, 88].flatMap((y, row) =>
      Array.from({ length: 11 }, (_, i) =>
        ellipse(8 + i * 9 + (row % 2) * 4.5, y, 4.6, 4.2, i % 2 ? '#a87a52' : '#8f6240'),
      ),
    );
    const hungry = posed('calm', { look: [0, -1], mouth: 1, smile: 1 });
    const chick = (x: number, y: number) =>
      layers(
        part(circle(x, y, 13, downward('#4f62a0', '#2f3a70'))),
        at(
          x,
          y - 1,
          layers(
            eyes({ x: 21, y: -14, iris: '#8a5a2c', lid: '#3d4d7a' }, hungry),
            beak(6, 17, 20, '#ffc23a', hungry),
          ),
          { scale: 0.27 },
        ),
      );
    return layers(
      moulded(path('M-34 6H134V26H-34Z', downward('#c98b55', '#94603a'))),
      chick(34, 40),
      chick(66, 40),
      chick(50, 37),
      moulded(path(cup, '#7a5236')),
      clipped(path(cup, '#000'), layers(beads)),
    );
  },
};

export const home = before('forest', (whose: keyof typeof homes) => homes[whose](), {
  size: 0.86,
  foot: 0.95,
});
