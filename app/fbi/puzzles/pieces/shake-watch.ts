// Waits for the phone to be shaken.
import type { Level } from '../level.ts';

export interface Watch {
  /** For good: the puzzle is solved. */
  stop(): void;
  /** Looks away for so many milliseconds, and forgets what happened meanwhile. */
  rest(milliseconds: number): void;
}

export interface ShakePlan {
  onShake: () => void;
  /** Nobody shakes a phone before he has read the question. */
  after?: number;
  /** Further shakes count, too; else the first one ends the watch, until a `rest` begins it anew. */
  goesOn?: boolean;
}

const LOOKS_EVERY = 500;

export function watchShakes(level: Level, { onShake, after = 2500, goesOn = false }: ShakePlan): Watch {
  const { host } = level;
  const { motion } = host;
  const glance = level.every(LOOKS_EVERY, look);
  let start = level.later(after, begin);
  let isOver = false;
  glance.paused = true;
  return {
    stop() {
      isOver = true;
      start.remove();
      pause();
    },
    rest(milliseconds) {
      if (isOver || !start.hasDispatched) return;
      glance.paused = true;
      start = level.later(milliseconds, begin);
    },
  };

  function begin(): void {
    motion.startWatchShake();
    glance.paused = false;
  }

  function look(): void {
    if (!motion.shakeDispatch || !host.isWatching) return;
    if (goesOn) motion.shakeDispatch = false;
    else pause();
    onShake();
  }

  function pause(): void {
    glance.paused = true;
    motion.stopWatchShake();
  }
}
