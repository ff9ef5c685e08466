// A magnet reaching for something small.
import { gold } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, circle, layers, path } from '../../../kit/svg.ts';

const goldRing = layers(
  circle(45, 45, 33, { stroke: gold[2], strokeWidth: 15 }),
  circle(45, 45, 33, { stroke: gold[1], strokeWidth: 10 }),
  path('M17 32A31 31 0 0 1 45 14', { stroke: gold[0], strokeWidth: 5 }),
);

export function byMagnet(name: string): string {
  const pull = [-34, 0, 34].map((y) =>
    path(`M-20 ${y * 0.8}Q-4 ${y * 0.4 - 5} 10 ${y * 0.5}`, {
      stroke: '#fff',
      strokeWidth: 4,
      strokeDasharray: '1 9',
      strokeOpacity: 0.9,
    }),
  );
  return layers(
    at(-108, -40, thing('magnet', 80)),
    pull,
    at(16, -45, name === 'gold ring' ? finished(goldRing, { size: 90 }) : thing(name, 90)),
  );
}
