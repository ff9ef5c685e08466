// Where the lamps round the payout's number stand: their picture and the app both need to know.

/** One for each question of the bonus trivia. */
export const LAMPS = 15;

/** The ring, about the middle of its picture; at its foot a bolt lies over the gap. */
const RING = { radius: 139, y: -3, gap: 52 };

/** Clockwise from the left of the gap. */
export function lampAt(index: number): { x: number; y: number } {
  const degrees = 90 + RING.gap / 2 + (index * (360 - RING.gap)) / (LAMPS - 1);
  const angle = (degrees * Math.PI) / 180;
  return { x: RING.radius * Math.cos(angle), y: RING.y + RING.radius * Math.sin(angle) };
}
