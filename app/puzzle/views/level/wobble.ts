// A chosen or landed tile gives way like jelly: it is squashed, drawn out, and comes to rest.

type Shape = readonly [x: number, y: number];

const EACH = 90;
const REST: Shape = [1, 1];

/** A chosen tile first becomes wide and flat, a landed or released one narrow and tall. */
const SWINGS = {
  chosen: { first: 100, shapes: swingsOf(0.16) },
  landed: { first: 60, shapes: swingsOf(-0.16) },
};

export type Swing = keyof typeof SWINGS;

function swingsOf(by: number): Shape[] {
  return [by, -by, 0.8 * by, -0.8 * by, 0].map((share): Shape => [1 + share, 1 - share]);
}

/** A tile's scale after `time` milliseconds; undefined once it rests. A slow device shows only one swing. */
export function shapeAt(swing: Swing, time: number, isSlow: boolean): Shape | undefined {
  const { first, shapes: all } = SWINGS[swing];
  const shapes = isSlow ? [all[0]!, REST] : all;
  const step = time < first ? 0 : 1 + Math.floor((time - first) / EACH);
  const to = shapes[step];
  if (!to) return undefined;
  const from = shapes[step - 1] ?? REST;
  const share = step === 0 ? time / first : ((time - first) % EACH) / EACH;
  const eased = 1 - (1 - share) ** 2;
  return [from[0] + (to[0] - from[0]) * eased, from[1] + (to[1] - from[1]) * eased];
}
