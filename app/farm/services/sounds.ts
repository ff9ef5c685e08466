// The farm's sounds. Each is fetched when it is first asked for, and heard once at a time.
import type { Page } from '../../kit/page/page.ts';
import type { PageTimers, Ports } from '../rules/ports.ts';

/** An effect that comes later than this no longer belongs to what is seen, in milliseconds. */
const TOO_LATE = 400;
/** Half a minute and more: they take their time to come, and begin whenever they are there. */
const MUSIC = ['gameStart', 'marketHarvestMusic'];
const FADES = 500;

/** Whoever looks at another window doesn't want to hear the farm: within a second it falls silent, and stays so. */
export function farmSounds({ sounds }: Page, timers: PageTimers): Ports['sounds'] {
  let hasFocus = true;
  /** Music on its way, unless it has been stopped meanwhile. */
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
