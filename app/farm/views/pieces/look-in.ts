// A ribbon that looks in from beside the screen, stays a moment, and goes back to where it waits.
import { slide, stop } from '../../../kit/screen/motions.ts';
import { type PlaceName, spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';
import type { Layer } from './visitor.ts';

const BEYOND = 10;

interface Look {
  /** How far the ribbon comes in. */
  way: number;
  /** How long the ribbon can be read, in milliseconds. */
  stays: number;
}

/** Lets a ribbon look in. One that is still out begins anew. */
export function lookIn(ribbon: Layer, { way, stays, onEnd }: Look & { onEnd?: () => void }): void {
  stop(ribbon);
  ribbon.setX(0);
  const leave = () => slide(ribbon, { x: 0 }, { ms: 150, delay: stays, ease: 'Linear', onEnd });
  slide(ribbon, { x: way }, { ms: 150, beyond: BEYOND, ease: 'Linear', onEnd: leave });
}

/**
 * Makes an empty ribbon for a full screen. It waits at the window's left edge, wherever `group` stands.
 * If the group's plan has a `middle`, pass it here, too. `callIn` lets the ribbon look in; while the ribbon
 * is out, another call changes nothing.
 */
export function edgeRibbon(
  screen: Screen,
  group: Layer,
  [waits, stands]: readonly [waits: PlaceName, stands: PlaceName],
  { middle: [x, y] = [0, 0], ...look }: Look & { middle?: readonly [x: number, y: number] },
): { cloth: Layer; callIn(): void } {
  const [corner, cloth] = [screen.add.container(), screen.add.container().setVisible(false)];
  group.add(corner.add(cloth));
  screen.place(corner, () => {
    const { scale } = screen.page;
    const [from, to] = [spotOf(stands, scale), spotOf(waits, scale)];
    corner.setPosition(to.x - from.x + x, to.y - from.y + y);
  });
  return {
    cloth,
    callIn() {
      if (cloth.visible) return;
      cloth.setVisible(true);
      lookIn(cloth, { ...look, onEnd: () => void cloth.setVisible(false) });
    },
  };
}
