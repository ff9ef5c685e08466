// Tells a puzzle when the phone is shaken.
import type { Level } from '../level.ts';

export interface Watch {
  /** Ends the watch for good. */
  stop(): void;
  /** Ignores all shakes for so many milliseconds. */
  rest(milliseconds: number): void;
}

export interface ShakePlan {
  onShake: () => void;
  /** Milliseconds until shakes count; 2500 by default, in which the player reads the question. */
  after?: number;
  /** Whether further shakes count, too. If not, the first one ends the watch until `rest` begins it anew. */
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
