// Postage stamps, each with a sight.
import { finished } from '../../../kit/finish.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { sights } from './sights.ts';

/** Little teeth along the edge. */
function perforated([x, y, width, height]: Box, paper: string): string {
  const step = 9;
  const along = (length: number) =>
    Array.from({ length: Math.round(length / step) }, (_, i) => (i + 0.5) * step);
  return layers(
    rect([x, y, width, height], 0, paper),
    along(width).flatMap((dx) => [circle(x + dx, y, 3.2, paper), circle(x + dx, y + height, 3.2, paper)]),
    along(height).flatMap((dy) => [circle(x, y + dy, 3.2, paper), circle(x + width, y + dy, 3.2, paper)]),
  );
}

export const stamp: Draw<[sight: keyof typeof sights]> = (width, height, sight) => {
  const [w, h] = [171, 135];
  const [x, y] = [(width - w) / 2, (height - h) / 2];
  const waves = [0, 9, 18].map((dy) => `M${x + w - 62} ${y + 18 + dy}q8 -7 16 0t16 0t16 0t16 0`);
  return layers(
    backdrop(width, height, 'rays', 1),
    finished(perforated([x, y, w, h], '#fffdf6'), {
      size: 100,
      box: [x - 4, y - 4, w + 8, h + 8],
      outline: 1.8,
    }),
    rect([x + 9, y + 9, w - 18, h - 18], 2, downward('#ffd28a', '#ff9a72')),
    circle(x + 36, y + 36, 13, { fill: '#fff6c9', fillOpacity: 0.9 }),
    at(x + w / 2, y + h - 12, sights[sight](), { scale: 0.98 }),
    path(waves.join(''), { stroke: '#3b2148', strokeOpacity: 0.55, strokeWidth: 2.2 }),
  );
};
