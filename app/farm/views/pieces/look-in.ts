// A ribbon that looks in from beside the screen, stays a moment, and goes back to where it waits.
import { slide, stop } from '../../../kit/screen/motions.ts';
import type { Layer } from './visitor.ts';

const BEYOND = 10;

/** `way` is how far it comes in, `stays` how long it can be read. One that is still out begins anew. */
export function lookIn(
  ribbon: Layer,
  { way, stays, onEnd }: { way: number; stays: number; onEnd?: () => void },
): void {
  stop(ribbon);
  ribbon.setX(0);
  const leave = () => slide(ribbon, { x: 0 }, { ms: 150, delay: stays, ease: 'Linear', onEnd });
  slide(ribbon, { x: way }, { ms: 150, beyond: BEYOND, ease: 'Linear', onEnd: leave });
}
