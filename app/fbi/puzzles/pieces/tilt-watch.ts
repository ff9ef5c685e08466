// Tells a puzzle when the phone is held in a certain way.
import type { Pull } from '../../services/motion.ts';
import type { Level } from '../level.ts';

export interface TiltPlan {
  when: (pull: Pull) => boolean;
  onTilt: () => void;
  /** Milliseconds until the watch begins; 2500 by default. */
  after?: number;
}

export const faceDown = ({ y, z = 0 }: Pull): boolean => y < 5 && z < -5;
export const tiltedRight = ({ x }: Pull): boolean => x < -5;
export const tiltedLeft = ({ x }: Pull): boolean => x > 5;

const LOOKS_EVERY = 500;

/** Calls `onTilt` once, as soon as `when` is true. The returned function ends the watch earlier. */
export function watchTilt(level: Level, { when, onTilt, after = 2500 }: TiltPlan): () => void {
  const { host } = level;
  const { motion } = host;
  const glance = level.every(LOOKS_EVERY, look);
  glance.paused = true;
  const start = level.later(after, () => {
    motion.startWatchMotion();
    glance.paused = false;
  });
  return stop;

  function look(): void {
    if (!motion.acceleration || !when(motion.acceleration) || !host.isWatching) return;
    stop();
    onTilt();
  }

  function stop(): void {
    start.remove();
    glance.remove();
    motion.stopWatchMotion();
  }
}
