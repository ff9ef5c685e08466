// Lets taps rest: meanwhile no tap reaches anything on the screen.
import type { Stage } from '../rules/stage.ts';
import type { Screen } from './screen.ts';

const REST = 'rest';

export const block = ({ events, page }: Screen): Stage['block'] => {
  const rest = (isResting: boolean) => {
    page.isResting = isResting;
    events.emit(REST, isResting);
  };
  return { showOverlap: () => rest(true), hideOverlap: () => rest(false) };
};

/** Calls `look` with whether taps rest: at once, and whenever that changes. */
export function whenTapsRest(screen: Screen, look: (areResting: boolean) => void): void {
  look(screen.page.isResting);
  screen.events.on(REST, look);
  screen.whilePlayed(() => screen.events.off(REST, look));
}
