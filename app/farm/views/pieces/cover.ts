// Lets the farm rest under a full screen: what can't be seen is neither drawn nor moved.
import type { Seen } from '../../rules/module.ts';
import type { Screen } from '../screen.ts';

const COVER = 'cover';

/** Tells the farm that a full screen comes over it, or leaves. */
export const cover = ({ events }: Screen, isComing: boolean): void =>
  void events.emit(COVER, isComing ? 1 : -1);

export function restUnderCover(screen: Screen, thing: Seen): void {
  let covers = 0;
  const count = (more: number) => {
    covers += more;
    if (covers > 0) thing.iconHide();
    else thing.iconShow();
  };
  screen.events.on(COVER, count);
  screen.onLeave(() => screen.events.off(COVER, count));
}
