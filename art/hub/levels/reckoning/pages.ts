// A loose page of a book with its number.
import { lettering } from '../../../kit/lettering.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function page(number: number): string {
  const lines = Array.from({ length: 5 }, (_, i) => `M-42 ${-56 + i * 13}H${i === 4 ? 12 : 42}`).join('');
  const sheet = layers(
    rect([-56, -74, 112, 148], 4, downward('#fffdf4', '#f3e6c9')),
    path(lines, { stroke: '#c9b79a', strokeWidth: 4.5 }),
  );
  return at(
    0,
    0,
    layers(toy(sheet), lettering(String(number), 0, 58, { size: 54, outline: 0, colour: '#6a3f2a' })),
    { turn: -3 },
  );
}
