// A place on a larger picture that answers like a button: it lights up under the finger.
import Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';

export type HitArea = readonly [x: number, y: number, width: number, height: number];

const LIGHT = { alpha: 0.4, fades: 300 };
const ROUND = 22;
/** How far beside the place a thumb still presses it, in pixels. */
const MARGIN = 4;

export function spot(
  state: State,
  [x, y, width, height]: HitArea,
  name: string,
  onTap: () => void,
): Phaser.GameObjects.Container {
  const light = state.add
    .rectangle(0, 0, width, height, 0xffffff)
    .setRounded(width === height ? width / 2 : ROUND)
    .setAlpha(0);
  const place = state.add.container(x + width / 2, y + height / 2, light).setSize(width, height);
  place.on(Phaser.Input.Events.GAMEOBJECT_POINTER_DOWN, () => {
    light.setAlpha(LIGHT.alpha);
    state.tweens.add({ targets: light, alpha: 0, duration: LIGHT.fades });
  });
  return tap(place, name, onTap, { margin: MARGIN });
}
