// Which number is the sheep standing on? The numbers are upside down: seen from the other side, it is 87.
import { whole } from '../../kit/rules/chance.ts';
import { play } from '../../kit/screen/film.ts';
import { numberPicker } from './pieces/number-picker.ts';
import type { Puzzle } from './puzzle.ts';

const CHEWS = { name: 'bla', to: 24, once: true };
const BLEATS = { name: 'bla', from: 25, to: 45, once: true };

export const sheep: Puzzle = (level) => {
  level.put('lvl5Grass', 46, 190);
  const sheep = level.put('lvl5Sheep', 346, 288, 'bla0000');
  const baa = level.put('lvl5Baa', 382, 272).setOrigin(0.4, 0.8).setScale(0);
  chew(1);
  const picker = numberPicker(level, { start: 99, right: 87 });
  return {
    completeLevel: () => level.rightAnswer(),
    showSolution() {
      picker.tell();
      baa.setVisible(false);
      level.move(sheep, 1500, { x: 223, y: 370 });
    },
  };

  /** The sheep chews three to seven times, and then bleats. */
  function chew(times: number): void {
    const next = () => (times < whole(Math.random, 3, 7) ? chew(times + 1) : bleat());
    play(sheep, CHEWS).once('animationcomplete', next);
  }

  function bleat(): void {
    play(sheep, BLEATS).once('animationcomplete', () => chew(1));
    level.play('audioLvl5Sheep');
    level.move(baa, 500, { scale: 1, onEnd: () => level.move(baa, 500, { scale: 0, delay: 2000 }) });
  }
};
