// A computer mouse of the first shape, in four materials.
import { circle, clipped, downward, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const materials = {
  wood: {
    lid: ['#e0a868', '#c98a4a'],
    side: ['#b8703a', '#8a4a22'],
    grain: () =>
      path(
        'M-62 0C-30 6 -10 -2 20 4S60 0 82 4M-62 16C-40 22 0 10 30 20S70 14 82 18M-62 32C-20 26 10 38 40 32S70 36 82 32M-50 -20C-20 -26 20 -16 70 -22M-44 -32C-10 -36 30 -28 62 -34',
        { stroke: '#7a4020', strokeWidth: 2.4, strokeOpacity: 0.7 },
      ),
  },
  metal: {
    lid: ['#f4f7fb', '#c3ccdb'],
    side: ['#b9c4d6', '#7f8a9f'],
    grain: () =>
      layers(
        path('M-70 50L10 -50M-30 60L50 -40', { stroke: '#fff', strokeWidth: 13, strokeOpacity: 0.4 }),
        [-52, 70].map((x) => circle(x, 8, 4, '#5a6478')),
      ),
  },
  plastic: {
    lid: ['#fbf3df', '#e6d9bb'],
    side: ['#dccda9', '#b5a47c'],
    grain: () =>
      path('M-56 18H-8M-56 26H-8M-56 34H-8', { stroke: '#8f7f5a', strokeWidth: 3, strokeOpacity: 0.7 }),
  },
  rubber: {
    lid: ['#6a7080', '#4b5060'],
    side: ['#454a59', '#2c303c'],
    grain: () =>
      path('M-60 12V44M-44 12V44M-28 12V44M-12 12V44M4 12V44M20 12V44M36 12V44M52 12V44M68 12V44', {
        stroke: '#20232c',
        strokeWidth: 6,
      }),
  },
};

export function mouse(material: keyof typeof materials): string {
  const { lid, side, grain } = materials[material];
  const whole = 'M-70 2Q-66 -34 -38 -38H50Q78 -36 84 2V34Q84 46 72 46H-58Q-70 46 -70 34Z';
  return glossy(
    layers(
      path('M-60 -20C-92 -28 -76 -62 -112 -66', { stroke: '#3a3f50', strokeWidth: 6 }),
      path(whole, downward(side[0]!, side[1]!)),
      path('M-70 2Q-66 -34 -38 -38H50Q78 -36 84 2Z', downward(lid[0]!, lid[1]!)),
      clipped(path(whole, '#000'), grain()),
      path('M-70 2H84', { stroke: '#3b2148', strokeWidth: 2, strokeOpacity: 0.55 }),
      path('M34 -26H58L64 -10H38Z', '#e0342f'),
      path('M38 -23H55', { stroke: '#ff9a8a', strokeWidth: 3 }),
    ),
  );
}
