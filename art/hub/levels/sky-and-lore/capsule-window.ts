// A traveller at the round window of a spacecraft that passes the Moon.
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, clipped, downward, layers, outward, path } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';
import { modelled } from './modelled.ts';
import { world } from './planets.ts';
import { somebody } from './somebody.ts';

export const traveller: Draw<[animal: string]> = (w, h, animal) => {
  const side = h * 0.86;
  const bolts = Array.from({ length: 10 }, (_, i) => {
    const angle = ((i + 0.5) / 10) * 2 * Math.PI;
    return circle(50 + 45.5 * Math.cos(angle), 50 + 45.5 * Math.sin(angle), 2.2, '#6d7794');
  });
  const hull = layers(
    path(
      'M50 -34C86 -20 122 20 122 60V104H-22V60C-22 20 14 -20 50 -34Z',
      downward('#f7f9fd', '#cdd6e8', '#a3afca'),
    ),
    path('M-22 96H122', { stroke: '#ff7a3a', strokeWidth: 9 }),
    circle(50, 50, 50, downward('#c3cce0', '#8793b2')),
    circle(50, 50, 41, outward({ x: 0.4, y: 0.3, radius: 0.8 }, '#fff1c9', '#f0b96a')),
    bolts,
  );
  const size = side * 0.74;
  const inside = at(side * 0.13, side * 0.19, somebody(animal, size));
  return layers(
    outerSpace(w, h),
    at(-h * 0.12, h * 0.1, world('moon', h * 0.42)),
    at(
      w / 2 - side / 2,
      h * 0.1,
      layers(
        modelled(side, hull, { canvas: [-24, -36, 148, 142] }),
        clipped(circle(side * 0.5, side * 0.5, side * 0.41, '#000'), inside),
        path(`M${side * 0.2} ${side * 0.44}Q${side * 0.24} ${side * 0.2} ${side * 0.48} ${side * 0.15}`, {
          stroke: '#fff',
          strokeOpacity: 0.7,
          strokeWidth: side * 0.03,
        }),
      ),
    ),
  );
};
