// Catches touches anywhere on the screen, except on things that take taps themselves.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { type Finger, Grip, pulled } from '../../kit/screen/touch.ts';

/** Larger than any screen, wherever the middle of the area is. */
const EVERYWHERE = 8000;
const area = (state: State) => state.add.container(0, 0).setSize(EVERYWHERE, EVERYWHERE);

export const tapAnywhere = (state: State, name: string, act: () => void): Phaser.GameObjects.Container =>
  tap(area(state), name, act, { pressed: 1 });

/** A finger that has moved so far draws a stroke and doesn't tap, in pixels of the window. */
const STROKE = 40;

/** Tells taps from strokes. `onStroke` is called while the finger is still on its way. */
export function touchAnywhere(
  state: State,
  name: string,
  { onTap, onStroke }: { onTap: () => void; onStroke: (finger: Finger) => void },
): Phaser.GameObjects.Container {
  const { page } = state;
  const touched = area(state);
  const follow = (finger: Finger) => {
    const grip = new Grip(touched, finger, {
      moves: () => {
        if (pulled(finger) <= STROKE) return;
        grip.end();
        onStroke(finger);
      },
      ends: (isLifted) => {
        if (!isLifted || page.ignoresTaps) return;
        page.lastTap.renew();
        onTap();
      },
    });
  };
  return tap(touched, name, follow, { on: 'press' });
}
