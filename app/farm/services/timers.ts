// Timers of the page: they outlast a screen that is built anew.
import type { PageTimers } from '../rules/ports.ts';

export function pageTimers(): PageTimers {
  const running = new Map<string, number>();
  return {
    after: (milliseconds, act) => void window.setTimeout(act, milliseconds),
    every(name, milliseconds, act) {
      if (!running.has(name)) running.set(name, window.setInterval(act, milliseconds));
    },
    stop(name) {
      window.clearInterval(running.get(name));
      running.delete(name);
    },
  };
}
