// The card of a kind: its picture on the plate of its standing, and what it adds to the kind's profits.
import type Phaser from 'phaser';
import type { UnitCard } from '../../rules/unit/unit-lists.ts';
import { build, picture, words } from './build.ts';

/** Long sums are written smaller. */
const SIZES = [20, 20, 20, 20, 20, 20, 18, 16];
const SMALLEST = 14;

/** Draws it about the group's middle. */
export function unitCard(
  group: Phaser.GameObjects.Container,
  { multiplier, status, type }: Pick<UnitCard, 'multiplier' | 'status' | 'type'>,
): void {
  const frame = `popupPlanting${status.charAt(0).toUpperCase()}${status.slice(1)}`;
  build(group, {
    plate: picture(0, 0, 'popupStatusAtlas', frame, { by: 'middle' }),
    unit: picture(1, -1, 'unitsAtlas', type, { by: 'middle' }),
  });
  if (status === 'green') return;
  const bonus = `+${100 * (multiplier - 1)}%`;
  build(group, {
    coin: picture(-47, 31, 'popupStatusAtlas', 'popupCoin'),
    bonus: words(15, 49, SIZES[bonus.length] ?? SMALLEST, { text: bonus, colour: '#76351B' }),
  });
}
