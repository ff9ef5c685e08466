// Plays the farm's sounds. Each sound is fetched when it is first played, and never sounds twice at a time.
import type { Page } from '../../kit/page/page.ts';
import type { PageTimers, Ports } from '../rules/ports.ts';

/** An effect that takes longer than this to load isn't played: its moment has passed. In milliseconds. */
const TOO_LATE = 400;
/** Music of half a minute and more. It begins whenever it has loaded, however late. */
const MUSIC = ['gameStart', 'marketHarvestMusic'];
const FADES = 500;

/** When the player turns to another window, all sounds stop within a second, and don't go on afterwards. */
export function farmSounds({ sounds }: Page, timers: PageTimers): Ports['sounds'] {
  let hasFocus = true;
  /** Music that is still loading and hasn't been stopped meanwhile. */
  const coming = new Set<string>();
  const stopAll = () => {
    coming.clear();
    sounds.stopAll();
  };
  timers.every('focus', 1000, () => {
    const hadFocus = hasFocus;
    hasFocus = document.hasFocus();
    if (hadFocus && !hasFocus) stopAll();
  });
  return {
    async playSound(name) {
      if (!hasFocus) return;
      const isMusic = MUSIC.includes(name);
      if (isMusic) coming.add(name);
      const asked = performance.now();
      await sounds.load(name);
      const isWanted = isMusic ? coming.delete(name) : performance.now() - asked <= TOO_LATE;
      if (!isWanted) return;
      sounds.stop(name);
      sounds.play(name, { waits: isMusic });
    },
    fadeOutSound(name) {
      coming.delete(name);
      sounds.stop(name, FADES);
    },
    stopAll,
  };
}
