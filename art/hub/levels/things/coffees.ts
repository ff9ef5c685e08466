// Coffee in a glass cup, its layers to be seen.
import { chance } from '../../../kit/random.ts';
import { circle, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const stuff = {
  coffee: ['#6e3a1c', '#4a2412'],
  milk: ['#f0c896', '#e0ac74'],
  foam: ['#fff6e2', '#f3dcb4'],
} as const;

/** Shares of the cup, from the bottom up. */
export type Layers = readonly (readonly [keyof typeof stuff, number])[];

export function coffee(shares: Layers): string {
  const [top, foot] = [-50, 56];
  const cup = `M-56 ${top}H56C56 0 46 44 30 ${foot}H-30C-46 44 -56 0 -56 ${top}Z`;
  const random = chance(5);
  let level = foot - 8;
  return glossy(
    layers(
      path('M50 -30C96 -40 96 30 38 26', { stroke: '#cfe6f2', strokeWidth: 11 }),
      path(cup, downward('#cfe6f3', '#a9cbe0')),
      clipped(
        path('M-49 -50H49C49 0 41 40 27 48H-27C-41 40 -49 0 -49 -50Z', '#000'),
        layers(
          shares.map(([name, share]) => {
            const height = share * 90;
            level -= height;
            const y = level;
            const [light, dark] = stuff[name];
            return layers(
              rect([-60, y, 120, height + 0.5], 0, downward(light, dark)),
              name === 'foam' &&
                Array.from({ length: Math.round(share * 60) }, () =>
                  circle(
                    random.between(-50, 50),
                    random.between(y + 3, y + height - 3),
                    random.between(1.5, 4),
                    {
                      fill: '#fff',
                      stroke: '#d8b988',
                      strokeWidth: 1,
                    },
                  ),
                ),
            );
          }),
        ),
      ),
      ellipse(0, 62, 62, 8, '#e3eef5'),
      path('M-44 -34C-42 -6 -38 16 -30 32', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.7 }),
    ),
  );
}
