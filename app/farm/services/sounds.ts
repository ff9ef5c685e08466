// The farm's sounds. Each is fetched when it is first asked for, and heard once at a time.
import type { Page } from '../../kit/page/page.ts';
import type { PageTimers, Ports } from '../rules/ports.ts';

/** A sound that comes later than this no longer belongs to what is seen, in milliseconds. */
const TOO_LATE = 400;
const FADES = 500;

/** Whoever looks at another window doesn't want to hear the farm: within a second it falls silent, and stays so. */
export function farmSounds({ sounds }: Page, timers: PageTimers): Ports['sounds'] {
  let hasFocus = true;
  timers.every('focus', 1000, () => {
    const hadFocus = hasFocus;
    hasFocus = document.hasFocus();
    if (hadFocus && !hasFocus) sounds.stopAll();
  });
  return {
    async playSound(name) {
      if (!hasFocus) return;
      const asked = performance.now();
      await sounds.load(name);
      if (performance.now() - asked > TOO_LATE) return;
      sounds.stop(name);
      sounds.play(name);
    },
    fadeOutSound: (name) => sounds.stop(name, FADES),
    stopAll: () => sounds.stopAll(),
  };
}
