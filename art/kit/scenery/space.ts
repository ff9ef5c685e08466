// A background of deep space.
import { layers } from '../svg.ts';
import { glow, sky, stars } from './sky.ts';

/** Deep space with two clouds of coloured light. */
export function space(
  width: number,
  height: number,
  { seed = 3, clouds = ['#ff4fc0', '#26c6ff'] as readonly [string, string] } = {},
): string {
  const count = Math.round((width * height) / 2600);
  return layers(
    sky(width, height, '#1b1560', '#2a1a7a', '#0d0a3a'),
    glow(width * 0.22, height * 0.25, width * 0.56, height * 0.27, clouds[0], 0.5),
    glow(width * 0.82, height * 0.7, width * 0.56, height * 0.3, clouds[1], 0.4),
    stars([0, 0, width, height], count, seed),
  );
}
