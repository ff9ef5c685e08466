// Where the lamps around the payout's number stand, both for the app and for the picture behind them.

/** Number of lamps: one for each question of the bonus trivia. */
export const LAMPS = 15;

/** The ring of lamps, seen from its picture's middle. At its foot, `gap` degrees are left for a bolt. */
const RING = { radius: 139, y: -3, gap: 52 };

/** The place of a lamp, from 0 on, counted clockwise from the left of the gap. */
export function lampAt(index: number): { x: number; y: number } {
  const degrees = 90 + RING.gap / 2 + (index * (360 - RING.gap)) / (LAMPS - 1);
  const angle = (degrees * Math.PI) / 180;
  return { x: RING.radius * Math.cos(angle), y: RING.y + RING.radius * Math.sin(angle) };
}
