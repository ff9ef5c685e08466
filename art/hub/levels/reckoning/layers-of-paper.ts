// A folded newspaper seen from its edge, layer upon layer.
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function folded(count: number): string {
  const thick = 4;
  const top = 68 - count * thick;
  const edges = Array.from({ length: count - 1 }, (_, i) => `M-66 ${top + (i + 1) * thick}H66`).join('');
  return layers(
    toy(rect([-78, top, 156, count * thick], Math.min(16, count * 2), downward('#fffdf4', '#e6dcc8'))),
    path(edges, { stroke: '#a3957c', strokeWidth: 1.3 }),
  );
}
