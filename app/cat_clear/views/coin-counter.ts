// The counter of the player's coins, which several screens show.
import Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop, stop } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { write } from './lettering.ts';

const CHANGES = 'gold';
/** Width for the number, beside the coin on the counter's plate. */
const ROOM = 82;

/** Updates every coin counter on the screen. Call this when `data.gold` has changed. */
export const refreshCoins = (state: State): void => void state.events.emit(CHANGES);

export function coinCounter(
  state: State,
  x: number,
  top: number,
  size: number,
  data: { gold: number },
): Phaser.GameObjects.Text {
  const text = fitLine(write(state, x, top, data.gold, size), ROOM);
  const refresh = () => {
    if (text.text === String(data.gold)) return;
    stop(text);
    pop(fitLine(text.setText(String(data.gold)), ROOM), { from: 1, peak: 1.2, up: 60 });
  };
  state.events.on(CHANGES, refresh);
  text.once(Phaser.GameObjects.Events.DESTROY, () => state.events.off(CHANGES, refresh));
  return text;
}
