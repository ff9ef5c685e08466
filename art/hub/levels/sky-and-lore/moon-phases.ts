// The Moon as the calendar draws it.
import { moon } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { circle, clipped, d, layers, mirrored, path } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';

/** `lit`: how much of the disc is bright, 0 to 1 from the right; below 0 it is bright from the left. */
export const moonPhase: Draw<[lit: number]> = (w, h, lit) => {
  if (lit < 0) return mirrored(w, moonPhase(w, h, -lit));
  const [x, y, r] = [w / 2, h / 2, h * 0.36];
  const bulge = r * (1 - 2 * lit);
  const bright = d`M${x} ${y - r}A${r} ${r} 0 0 1 ${x} ${y + r}A${Math.abs(bulge)} ${r} 0 0 ${bulge > 0 ? 0 : 1} ${x} ${y - r}Z`;
  return layers(
    outerSpace(w, h),
    circle(x, y, r, { fill: '#1a1648', stroke: '#8f8ad0', strokeOpacity: 0.7, strokeWidth: 1.6 }),
    lit > 0 && clipped(path(bright, '#000'), moon(x, y, r)),
  );
};
