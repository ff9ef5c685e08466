import { at, layers } from '../../kit/svg.ts';

/**
 * Sets an island where every screen shows all of it: narrow phones cut off the right fifth of the picture,
 * and tablets write the percentage close below the shore. Islands are drawn about (226, 480).
 */
export function inView(...island: (string | readonly string[])[]): string {
  const scale = 0.93;
  return at(214 - 226 * scale, 380 - 390 * scale, layers(...island), { scale });
}
