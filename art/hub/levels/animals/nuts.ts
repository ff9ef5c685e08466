// Nuts while they still hang on the tree.

import { circle, d, downward, ellipse, layers, mirrored, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded, part } from './specimen.ts';

const twig = () =>
  moulded(
    path('M-30 8Q20 -4 50 8T130 2', { stroke: '#8a5a3c', strokeWidth: 6 }),
    path(
      'M20 4C4 -2 -10 8 -16 22C4 26 18 18 20 4ZM78 6C92 -4 108 2 116 16C100 24 84 20 78 6Z',
      downward('#8fd650', '#4fae38'),
    ),
  );

const nuts = {
  cashew: () =>
    layers(
      moulded(
        path('M50 8V24', { stroke: '#8a5a3c', strokeWidth: 4 }),
        path(
          'M50 18C62 16 70 28 74 46C78 62 66 70 50 70C34 70 22 62 26 46C30 28 38 16 50 18Z',
          downward('#ffb03a', '#f0452e'),
        ),
      ),
      part(
        path(
          'M38 68C32 82 42 98 56 96C68 94 72 84 68 78C62 84 54 82 54 74C54 68 50 64 44 64C41 64 39 66 38 68Z',
          downward('#b9a878', '#857048'),
        ),
      ),
      ellipse(40, 38, 4, 9, { fill: '#fff', fillOpacity: 0.5 }, 16),
    ),
  hazelnut: () => {
    const half = 'M51 30C34 26 20 34 16 48L24 46L20 60L30 54L30 68L40 58L44 66L51 56Z';
    const nut = (x: number) =>
      layers(
        ellipse(x, 66, 19, 21, downward('#d99a4e', '#9a5c2c')),
        path(d`M${x} 87v4`, { stroke: '#7d4726', strokeWidth: 3 }),
      );
    return layers(
      moulded(path('M50 8V34', { stroke: '#8a5a3c', strokeWidth: 4 }), nut(33), nut(67)),
      part(path(half, '#8fc94a'), mirrored(100, path(half, '#8fc94a'))),
    );
  },
  chestnut: () => {
    const spikes = Array.from({ length: 40 }, (_, i) => {
      const angle = (i / 40) * 2 * Math.PI;
      const reach = i % 2 ? 43 : 37;
      return d`M${50 + 26 * Math.cos(angle)} ${56 + 26 * Math.sin(angle)}L${50 + reach * Math.cos(angle)} ${56 + reach * Math.sin(angle)}`;
    });
    return layers(
      moulded(
        path('M50 8V24', { stroke: '#8a5a3c', strokeWidth: 4 }),
        path(spikes.join(''), { stroke: '#a5c93f', strokeWidth: 3 }),
        circle(50, 56, 30, downward('#c2dd5a', '#86a832')),
      ),
      part(
        path('M34 44C44 36 58 38 66 48C70 62 62 74 50 76C36 74 30 58 34 44Z', downward('#a8562c', '#6b2f18')),
      ),
      ellipse(44, 50, 6, 3.4, { fill: '#fff', fillOpacity: 0.5 }, -30),
    );
  },
  walnut: () => {
    const shell = 'M50 34C66 34 76 46 76 62C76 80 64 92 50 94C36 92 24 80 24 62C24 46 34 34 50 34Z';
    return layers(
      moulded(
        path('M50 8V28', { stroke: '#8a5a3c', strokeWidth: 4 }),
        path(
          'M50 24C76 24 90 42 88 64C86 84 70 98 50 98C30 98 14 84 12 64C10 42 24 24 50 24Z',
          downward('#9fd052', '#5f9a36'),
        ),
      ),
      part(path(shell, downward('#e3b67a', '#b07c44'))),
      path('M50 36V92M40 44Q34 54 40 62T36 82M60 44Q66 54 60 62T64 82M30 56Q34 60 30 68M70 56Q66 60 70 68', {
        stroke: '#8a5a30',
        strokeWidth: 2.4,
      }),
    );
  },
};

export const nutOnTheTree = seenIn('woods', (name: keyof typeof nuts) => layers(twig(), nuts[name]()), {
  hangs: true,
  box: [0, 0, 100, 100],
});
