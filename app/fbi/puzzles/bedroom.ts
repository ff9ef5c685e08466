// A rooster wants to sleep in. The player has to leave the phone alone until the morning comes.
import { play } from '../../kit/screen/film.ts';
import { now } from '../session.ts';
import { watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

const STARTS_AFTER = 5000;
/** How long the phone has to be left alone, in seconds. It may sleep, too: its clock goes on. */
const NIGHT = 30;
/** How much the pull along the screen changes when the phone is moved, in m/s². On a table it only trembles. */
const MOVED = 1;
/** Milliseconds after a disturbance in which moving the phone doesn't count as another. */
const HOLDS_BREATH = 1500;
/** The window brightens slowly: the last frame shows as the night ends. */
const DAWN = { name: 'room', to: 4, rate: 0.14, once: true };
const MORNING = 'room0004';

export const bedroom: Puzzle = (level) => {
  const { host } = level;
  const { motion } = host;
  const room = level.put('lvl38Room', 42, 186, 'room0000');
  const rooster = level.put('lvl38Rooster', 284, 340, 'rooster0000');
  const shakes = watchShakes(level, { onShake: disturb, after: STARTS_AFTER });
  let left = NIGHT;
  /** The time up to which the night has been counted. */
  let counted = 0;
  /** How the phone has been held since it was last moved. */
  let posture: number | null = null;
  const clock = level.every(1000, count);
  const glance = level.every(5000, look);
  clock.paused = true;
  glance.paused = true;
  const nightfall = level.later(STARTS_AFTER, () => {
    level.tap(level.desk, disturb);
    play(room, DAWN);
    motion.startWatchMotion();
    counted = now();
    clock.paused = false;
    glance.paused = false;
  });
  return { completeLevel: wakeUp, showSolution: () => level.say(level.text('S'), 30) };

  function count(): void {
    const time = now();
    if (host.isWatching) left -= time - counted;
    counted = time;
    if (left <= 0) wakeUp();
  }

  function look(): void {
    const { y = 0, z } = motion.acceleration ?? {};
    // Without `z`, the phone hasn't told yet how it is held.
    if (z === undefined || !host.isWatching) return;
    posture ??= y;
    if (Math.abs(y - posture) < MOVED) return;
    posture = y;
    disturb();
  }

  function disturb(): void {
    // A phone that has slept through the night is picked up in the morning.
    count();
    if (clock.paused) return;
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
    room.stop().setFrame(MORNING);
    play(rooster, { name: 'rooster', to: 4, rate: 12, once: true });
    level.later(2000, () => level.rightAnswer());
  }
};
