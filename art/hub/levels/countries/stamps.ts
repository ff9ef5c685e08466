// Postage stamps, each with a sight.
import { finished } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, circle, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';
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

/** The corner of an envelope with its striped edge. */
const letter: View = (width, height) => {
  const stripes = Array.from({ length: 22 }, (_, i) =>
    path(
      d`M${i * 14 - 8} ${-1}h8l-7 9h-8ZM${i * 14 - 8} ${height - 8}h8l-7 9h-8Z`,
      i % 2 ? '#e8503f' : '#3f7fd8',
    ),
  );
  return layers(
    rect([0, 0, width, height], 0, downward('#fffaf0', '#f3e3c8')),
    stripes,
    path(d`M12 ${height * 0.3}h44M12 ${height * 0.42}h36`, { stroke: '#b9a98f', strokeWidth: 3 }),
  );
};

export const stamp: Draw<[sight: keyof typeof sights]> = (width, height, sight) => {
  const [w, h] = [162, 130];
  const [x, y] = [width * 0.57 - w / 2, (height - h) / 2];
  const waves = [0, 9, 18].map((dy) => `M${x + w - 62} ${y + 18 + dy}q8 -7 16 0t16 0t16 0t16 0`);
  return layers(
    letter(width, height),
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
