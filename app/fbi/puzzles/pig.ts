// The player makes a pig grunt fifty times. Its counter skips some numbers, and is at 0 a few grunts early.
import { play } from '../../kit/screen/film.ts';
import type { Puzzle } from './puzzle.ts';

const GRUNTS = 50;
/** By how much the counter falls at these numbers, instead of by 1. */
const SKIPS: Record<number, number> = { 35: 4, 25: 3 };

export const pig: Puzzle = (level) => {
  const pig = level.put('lvl31Pig', 96, 200);
  const counter = level.write(252, 520, String(GRUNTS), 80, { color: '#545454' });
  let shown = GRUNTS;
  let missing = GRUNTS;
  level.tap(pig, grunt);
  return {
    completeLevel() {
      pig.disableInteractive();
      const grunts = missing;
      for (let i = 1; i <= grunts; i++) level.later(i * 100, grunt);
    },
    showSolution: () => level.say(level.text('S'), 36),
  };

  function grunt(): void {
    level.play('audioLvl31Pig');
    if (!pig.anims.isPlaying) play(pig, { name: 'pig', to: 7, once: true });
    shown = Math.max(0, shown - (SKIPS[shown] ?? 1));
    counter.setText(String(shown));
    missing -= 1;
    if (missing > 0) return;
    pig.disableInteractive();
    level.rightAnswer();
  }
};
