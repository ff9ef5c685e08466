// Shells washed up on the beach.
import { thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { sea } from '../../../kit/scenery/sea.ts';
import { at, circle, clipped, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { moulded, wholeCard } from './specimen.ts';

const fan =
  'M40 90L30 96L24 86C8 74 0 52 6 34C14 12 34 4 50 4C66 4 86 12 94 34C100 52 92 74 76 86L70 96L60 90Z';

const shells = {
  scallop: () => {
    const ribs = [-40, -27, -14, 0, 14, 27, 40].map((turn) =>
      at(50, 92, path('M0 -8V-86', { stroke: '#d2603c', strokeWidth: 3.4, strokeOpacity: 0.75 }), { turn }),
    );
    const bands = [0.8, 0.56].map((share) =>
      at(
        50,
        92,
        path(`M${-50 * share} ${-52 * share}Q0 ${-118 * share} ${50 * share} ${-52 * share}`, {
          stroke: '#fff',
          strokeWidth: 4,
          strokeOpacity: 0.5,
        }),
      ),
    );
    return layers(
      moulded(path(fan, downward('#ffc0a0', '#f2805a'))),
      clipped(path(fan, '#000'), layers(ribs, bands)),
    );
  },
  mussel: () => {
    const half = 'M6 74C2 50 26 14 60 6C84 2 98 20 94 44C88 74 50 96 24 92C12 90 8 84 6 74Z';
    return layers(
      moulded(path(half, downward('#5b6fb0', '#262c5c'))),
      clipped(
        path(half, '#000'),
        layers(
          [0.8, 0.6, 0.4].map((share) =>
            at(
              8,
              84,
              at(-8, -84, path(half, { stroke: '#a9b8ec', strokeWidth: 2.4 / share, strokeOpacity: 0.6 })),
              { scale: share },
            ),
          ),
        ),
      ),
      ellipse(64, 24, 14, 5, { fill: '#fff', fillOpacity: 0.45 }, -22),
    );
  },
  whelk: () => thing('spiral-shell', 100),
  oyster: () => thing('oyster', 100),
};

export const shellOnTheBeach = wholeCard((name: keyof typeof shells) => {
  const random = chance(3);
  const grains = Array.from({ length: 60 }, () =>
    circle(
      random() * 250,
      random.between(60, 176),
      random.between(0.7, 1.8),
      random.pick(['#d9a55e', '#fff3cf', '#c98f4c']),
    ),
  );
  return layers(
    sea([0, 0, 250, 70], { glints: 12 }),
    path('M-4 52Q30 40 66 50T140 50T210 48T256 52V70H-4Z', { fill: '#fff', fillOpacity: 0.85 }),
    downs(250, 62, 180, 3, ['#ffe8b0', '#eebd72'], { seed: 4, hills: 4 }),
    grains,
    contactShadow(125, 156, 120, 0.35),
    at(62, 32, shells[name](), { scale: 1.26 }),
  );
});
