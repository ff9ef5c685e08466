// The farm is saved once a second, while the player looks at it, and whenever a video has paid.
import { SECOND } from './countdown.ts';
import type { Game } from './game.ts';
import type { SaveEnvelope } from './record.ts';
import { MINUTE } from './time-display.ts';

const LONG_AWAY = 5 * MINUTE;

export interface SavingPage {
  hasFocus(): boolean;
  /** False when the device refuses: then the farm lives only as long as the page. */
  keep(envelope: SaveEnvelope): boolean;
  /** Opens the page anew. */
  reload(): void;
}

/**
 * Who comes back after long finds the page opened anew: from what was saved before he left, so that all that ran
 * meanwhile is caught up with. A page that was put to sleep notices by the time that its timer was silent.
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
  // On a phone the video has the focus until it is closed. After a long absence the page opens anew instead.
  game.ads.onReward = () => {
    if (!isLongAway()) keep();
  };
  timers.every('saver', SECOND, () => {
    const hasFocus = page.hasFocus();
    if (hasFocus && isKept && isLongAway()) {
      timers.stop('saver');
      page.reload();
      return;
    }
    if (hasFocus) lastSeen = now();
    // He left within this second, however long the timer was silent.
    else if (hadFocus) lastSeen = Math.min(lastSeen + SECOND, now());
    hadFocus = hasFocus;
    if (hasFocus) keep();
  });
}
