// What lies under a full screen is neither drawn nor moved.
import type { Seen } from '../../rules/module.ts';
import type { Screen } from '../screen.ts';

const COVER = 'cover';

/** A full screen comes over the farm, or leaves. */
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
  screen.whilePlayed(() => screen.events.off(COVER, count));
}
