// A rooster wants to sleep in. The player has to leave the phone alone until the morning comes.
import { play } from '../../kit/screen/film.ts';
import { watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

const STARTS_AFTER = 5000;
/** How long the phone has to be left alone, in seconds. */
const NIGHT = 30;
/** Milliseconds after a disturbance in which moving the phone doesn't count as another. */
const HOLDS_BREATH = 1500;
/** The window brightens slowly: the last frame shows as the night ends. */
const DAWN = { name: 'room', to: 4, rate: 0.14, once: true };

export const bedroom: Puzzle = (level) => {
  const { host } = level;
  const { motion } = host;
  const room = level.put('lvl38Room', 42, 186, 'room0000');
  const rooster = level.put('lvl38Rooster', 284, 340, 'rooster0000');
  const shakes = watchShakes(level, { onShake: disturb, after: STARTS_AFTER });
  let left = NIGHT;
  /** How the phone was held at the last look. */
  let posture: number | null = null;
  const clock = level.every(1000, tick);
  const glance = level.every(5000, look);
  clock.paused = true;
  glance.paused = true;
  const nightfall = level.later(STARTS_AFTER, () => {
    level.tap(level.desk, disturb);
    play(room, DAWN);
    motion.startWatchMotion();
    clock.paused = false;
    glance.paused = false;
  });
  return { completeLevel: wakeUp, showSolution: () => level.say(level.text('S'), 30) };

  function tick(): void {
    if (!host.isWatching) return;
    left -= 1;
    if (left === 0) wakeUp();
  }

  function look(): void {
    if (!motion.acceleration || !host.isWatching) return;
    const now = Math.floor(motion.acceleration.y);
    const before = posture ?? now;
    posture = now;
    if (now !== before) disturb();
  }

  function disturb(): void {
    play(room, DAWN);
    level.wrongAnswer();
    left = NIGHT;
    shakes.rest(HOLDS_BREATH);
    motion.stopWatchMotion();
    glance.paused = true;
    level.later(HOLDS_BREATH, () => {
      if (clock.paused) return;
      motion.startWatchMotion();
      glance.paused = false;
    });
  }

  function wakeUp(): void {
    nightfall.remove();
    clock.paused = true;
    glance.paused = true;
    shakes.stop();
    motion.stopWatchMotion();
    level.desk.disableInteractive();
    play(rooster, { name: 'rooster', to: 4, rate: 12, once: true });
    level.later(2000, () => level.rightAnswer());
  }
};
