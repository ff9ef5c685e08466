// A domino, which can also have more pips than a real one.
import { at, layers, rect } from '../../../kit/svg.ts';
import { pips } from './dice.ts';
import { toy } from './stage.ts';

export function domino([left, right]: readonly [number, number]): string {
  const half = (count: number) => (count ? pips(count, 78, '#fff8ea') : '');
  return toy(
    layers(
      rect([-88, -44, 176, 88], 14, '#38314f'),
      rect([-2, -34, 4, 68], 2, '#d8b45a'),
      at(-84, -39, half(left)),
      at(6, -39, half(right)),
    ),
  );
}
