// A clock as it looks in the mirror on the opposite wall.
import { gold } from '../../../kit/colour.ts';
import { at, clipped, downward, ellipse, layers, mirrored, path } from '../../../kit/svg.ts';
import { clockFace } from './clocks.ts';
import { toy } from './stage.ts';

export function inMirror(time: number): string {
  const glass = (paint: string) => ellipse(0, 0, 96, 68, paint);
  return layers(
    toy(ellipse(0, 0, 110, 81, downward(...gold))),
    clipped(
      glass('#000'),
      layers(
        glass(downward('#d9f3ff', '#a9d8f2')),
        path('M-90 40L-20 -80H10L-70 70Z', { fill: '#fff', fillOpacity: 0.5 }),
        at(0, 0, mirrored(0, clockFace(time, 56, { rim: '#9a63f2' }))),
        path('M40 70L96 -30V10L66 70Z', { fill: '#fff', fillOpacity: 0.35 }),
      ),
    ),
  );
}
