// The part of a thing that answers to a finger, when that isn't simply its whole picture.

/** A polygon by its corners in order, or an ellipse, measured from the picture's upper left corner. */
export type Area =
  readonly (readonly [x: number, y: number])[] | { x: number; y: number; radiusX: number; radiusY: number };

/** Whether a spot lies in the area, or no farther than the margin from it. */
export function reaches(area: Area, margin: number, x: number, y: number): boolean {
  if ('radiusX' in area)
    return Math.hypot((x - area.x) / (area.radiusX + margin), (y - area.y) / (area.radiusY + margin)) <= 1;
  let isInside = false;
  let [x1, y1] = area.at(-1)!;
  for (const [x2, y2] of area) {
    if (distanceToLine(x1, y1, x2, y2, x, y) <= margin) return true;
    // A line from the spot to the right leaves or enters the area at each side that it crosses.
    if (y1 > y !== y2 > y && x < x1 + ((x2 - x1) * (y - y1)) / (y2 - y1)) isInside = !isInside;
    [x1, y1] = [x2, y2];
  }
  return isInside;
}

function distanceToLine(x1: number, y1: number, x2: number, y2: number, x: number, y: number): number {
  const [dx, dy] = [x2 - x1, y2 - y1];
  const along = ((x - x1) * dx + (y - y1) * dy) / (dx * dx + dy * dy || 1);
  const nearest = Math.min(1, Math.max(0, along));
  return Math.hypot(x - x1 - dx * nearest, y - y1 - dy * nearest);
}
