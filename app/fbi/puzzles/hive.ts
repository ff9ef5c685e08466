// How many bees are in the team? They are too quick to be counted, but a football team has eleven players.
import { whole } from '../../kit/rules/chance.ts';
import { numberPicker } from './pieces/number-picker.ts';
import type { Puzzle } from './puzzle.ts';

const TEAM = 11;
const anywhere = () => ({ x: whole(Math.random, 60, 410), y: whole(Math.random, 200, 470) });

export const hive: Puzzle = (level) => {
  level.put('lvl13Hive', 134, 200);
  const bees = Array.from({ length: TEAM }, () => {
    const { x, y } = anywhere();
    return level.film('lvl13Bee', x, y, { name: 'bee', to: 1 });
  });
  const whirl = level.every(100, () => {
    for (const bee of bees) level.move(bee, 100, anywhere());
  });
  const picker = numberPicker(level, { start: 1, right: TEAM });
  return {
    completeLevel() {
      whirl.remove();
      level.later(1000, () => level.rightAnswer());
    },
    showSolution() {
      picker.tell();
      whirl.remove();
    },
  };
};
