// The clouds that weather people tell apart.
import { blurred } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { downs } from '../../../kit/scenery/land.ts';
import { fir } from '../../../kit/scenery/plants.ts';
import { cloud, sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, d, ellipse, layers, path, rect } from '../../../kit/svg.ts';

const kinds = {
  cirrus: (w: number, h: number) => {
    const random = chance(9);
    const hairs = Array.from({ length: 17 }, (_, i) => {
      const [x, y] = [w * random.between(-0.05, 0.55), h * (0.12 + i * 0.032)];
      const [reach, thick] = [w * random.between(0.35, 0.6), h * random.between(0.02, 0.045)];
      return d`M${x} ${y + h * 0.1}Q${x + reach * 0.2} ${y - h * 0.04} ${x + reach * 0.6} ${y - thick}T${x + reach} ${y - h * 0.12}Q${x + reach * 0.9} ${y + thick * 0.4} ${x + reach * 0.55} ${y + thick}Q${x + reach * 0.2} ${y + thick} ${x} ${y + h * 0.1}Z`;
    });
    const ice = hairs.map((hair) =>
      path(hair, across([0, '#fff', 0.05], [0.4, '#fff', 0.6], [1, '#fff', 0.1])),
    );
    return blurred(layers(ice), 1.6, [-w * 0.1, 0, w * 1.3, h]);
  },
  cumulus: (w: number, h: number) =>
    layers(cloud(w * 0.1, h * 0.16, w * 0.66, 8), cloud(w * 0.64, h * 0.5, w * 0.34, 9)),
  stratus: (w: number, h: number) =>
    layers(
      rect([0, 0, w, h * 0.7], 0, { fill: '#aebcd0', fillOpacity: 0.9 }),
      [0.06, 0.2, 0.34, 0.48, 0.62].map((y, i) =>
        blurred(
          path(
            d`M${-20} ${h * y}q${w * 0.3} ${-h * 0.08} ${w * 0.55} 0t${w * 0.6} 0v${h * 0.09}H-20Z`,
            i % 2 ? '#8fa0ba' : '#d3dce8',
          ),
          3,
          [-20, h * (y - 0.05), w + 40, h * 0.18],
        ),
      ),
    ),
  fog: (w: number, h: number) =>
    [0.5, 0.62, 0.74, 0.86, 0.97].map((y, i) =>
      blurred(
        ellipse(w * (0.3 + 0.4 * (i % 2)), h * y, w * 0.62, h * 0.1, { fill: '#fff', fillOpacity: 0.8 }),
        5,
        [-w * 0.4, h * (y - 0.1), w * 1.8, h * 0.2],
      ),
    ),
};

export const cloudKind: Draw<[kind: keyof typeof kinds]> = (w, h, kind) => {
  const drawn = kinds[kind](w, h);
  return layers(
    sky(w, h, '#2f93e6', '#a8dcfb'),
    kind !== 'fog' && drawn,
    downs(w, h * 0.84, h, h * 0.04, ['#7fcf5a', '#3f9a40'], { seed: 4 }),
    [0.08, 0.16, 0.84, 0.93].map((x, i) =>
      fir(w * x, h * 0.92, h * (0.24 + 0.08 * (i % 2)), { colour: '#2f8f63' }),
    ),
    kind === 'fog' && drawn,
  );
};
