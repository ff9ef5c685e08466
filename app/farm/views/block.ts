// Makes the screen ignore all taps for a while.
import type { Stage } from '../rules/stage.ts';
import type { Screen } from './screen.ts';

const REST = 'rest';

export const block = ({ events, page }: Screen): Stage['block'] => {
  const rest = (isResting: boolean) => {
    page.isBlocked = isResting;
    events.emit(REST, isResting);
  };
  return { showOverlap: () => rest(true), hideOverlap: () => rest(false) };
};

/** Calls `look` with whether taps are ignored: at once, and whenever that changes. */
export function whenTapsRest(screen: Screen, look: (areResting: boolean) => void): void {
  look(screen.page.isBlocked);
  screen.events.on(REST, look);
  screen.onLeave(() => screen.events.off(REST, look));
}
