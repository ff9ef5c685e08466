// Four matches lie as a cross. Moving one outwards a little makes a square: a tiny one, in the middle.
import type { Puzzle } from './puzzle.ts';

const CROSS = [
  [80, 360],
  [236, 374],
  [236, 204],
] as const;
const ROW = 360;
/** The last match's `x` from which there is a square in the middle. */
const APART = 251;
/** How far beside the match a finger may touch it: a finger is wider than a match. */
const MARGIN = 20;

export const cross: Puzzle = (level) => {
  level.say(level.text('Q'), 30);
  level.put('lvl23Table', 42, 182);
  CROSS.forEach(([x, y], i) => {
    level.tap(level.put('lvl23Match', x, y, i), () => level.wrongAnswer(), { name: `lvl23Match${i + 1}` });
  });
  const last = level.put('lvl23Match', 238, ROW, 3);
  const judge = () => last.x >= APART && level.rightAnswer();
  const within = { left: 238, right: 252, top: ROW, bottom: ROW };
  level.drag(last, { drops: judge }, { name: 'lvl23Match4', within, margin: MARGIN });
  return {
    completeLevel: () => level.move(last, 1000, { x: APART, onEnd: () => level.rightAnswer() }),
    showSolution() {
      level.later(1000, () => {
        level.film('lvl23Stroke', 146, 306, { name: 'stroke', to: 4, once: true });
      });
    },
  };
};
