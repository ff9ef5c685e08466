// Saves the farm: once a second while the player looks at it, and whenever a video has paid.
import { SECOND } from './countdown.ts';
import type { Game } from './game.ts';
import type { SaveEnvelope } from './record.ts';
import { MINUTE } from './time-display.ts';

const LONG_AWAY = 5 * MINUTE;

export interface SavingPage {
  hasFocus(): boolean;
  /** Stores the farm. Returns false when the device refuses: then the farm lasts only as long as the page. */
  keep(envelope: SaveEnvelope): boolean;
  reload(): void;
}

/**
 * Starts saving. When the player comes back after more than `LONG_AWAY`, the page reloads: the farm opens as
 * it was when they left, and catches up on the time away. A page that was put to sleep notices this by the
 * gap between two ticks of its timer.
 */
export function launchDataSaver(game: Game, page: SavingPage): void {
  const { now, timers } = game.ports;
  let hadFocus = true;
  let lastSeen = now();
  let isKept = true;
  const isLongAway = () => now() - lastSeen > LONG_AWAY;
  const keep = () => {
    isKept = page.keep({ game: game.getPayload(), version: now() });
  };
  // On a phone a video has the focus until it is closed, so the timer below doesn't save what it has paid.
  game.ads.onReward = () => {
    // The page is about to reload: the farm then catches up on all the time since the player left.
    if (isLongAway()) game.popup.popupOfflines.state.offlineTimestamp = lastSeen;
    keep();
  };
  timers.every('saver', SECOND, () => {
    const hasFocus = page.hasFocus();
    if (hasFocus && isKept && isLongAway()) {
      timers.stop('saver');
      page.reload();
      return;
    }
    if (hasFocus) lastSeen = now();
    // The player left within a second of the last tick, however late this tick comes.
    else if (hadFocus) lastSeen = Math.min(lastSeen + SECOND, now());
    hadFocus = hasFocus;
    if (hasFocus) keep();
  });
}
