// The card of a kind: its picture on a plate for the card's status, and what the card adds to its profits.
import type Phaser from 'phaser';
import type { UnitCard } from '../../rules/unit/unit-lists.ts';
import { capital } from '../../texts/kind-names.ts';
import { build, type Maker, picture, words } from './build.ts';

/** Writes a bonus such as "+2500%". Its `sizes` are for up to five characters, six, seven, and more. */
export function bonus(
  x: number,
  y: number,
  multiplier: number,
  sizes: readonly [number, number, number, number] = [20, 18, 16, 14],
): Maker<Phaser.GameObjects.Text> {
  const text = `+${100 * (multiplier - 1)}%`;
  const size = sizes[Math.min(Math.max(text.length - 5, 0), 3)]!;
  return words(x, y, size, { text, colour: '#76351B' });
}

/** Draws the card, with its middle at the group's origin. */
export function unitCard(
  group: Phaser.GameObjects.Container,
  { multiplier, status, type }: Pick<UnitCard, 'multiplier' | 'status' | 'type'>,
): void {
  const frame = `popupPlanting${capital(status)}`;
  build(group, {
    plate: picture(0, 0, 'popupStatusAtlas', frame, { by: 'middle' }),
    unit: picture(1, -1, 'unitsAtlas', type, { by: 'middle' }),
  });
  if (status === 'green') return;
  build(group, {
    coin: picture(-47, 31, 'popupStatusAtlas', 'popupCoin'),
    bonus: bonus(15, 49, multiplier),
  });
}
