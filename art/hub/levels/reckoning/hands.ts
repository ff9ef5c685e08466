// Hands thrown in rock, paper, scissors: one large, or several that share the card.
import { thing } from '../../../kit/package-art.ts';
import { at } from '../../../kit/svg.ts';
import { alone } from './alone.ts';

export function thrown(hands: readonly string[]): string {
  if (hands.length === 1) return alone(hands[0]!);
  const [step, size] = [72, 76];
  return hands
    .map((hand, i) => at((i - (hands.length - 1) / 2) * step - size / 2, -size / 2, thing(hand, size)))
    .join('');
}
