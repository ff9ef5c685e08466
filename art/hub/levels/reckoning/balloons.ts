// A party balloon with a number.
import { lettering } from '../../../kit/lettering.ts';
import { ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function balloon(number: number): string {
  return layers(
    toy(
      layers(
        path('M0 58Q-12 72 2 90', { stroke: '#fff', strokeWidth: 3 }),
        path('M-9 66L0 52L9 66Z', '#d9302f'),
        ellipse(0, -10, 62, 67, outward({ x: 0.35, y: 0.3, radius: 0.8 }, '#ff9a8a', '#ff4d44', '#d9302f')),
      ),
    ),
    lettering(String(number), 0, 9, { size: 54, ground: '#d9302f', maxWidth: 108 }),
    ellipse(-30, -46, 9, 15, { fill: '#fff', fillOpacity: 0.7 }, 35),
  );
}
