// A number that two arrows change, and the button that gives it as the answer.
import { BLACK, DARK } from '../../views/lettering.ts';
import { FOR_THUMBS, type Level } from '../level.ts';

export interface NumberPlan {
  start: number;
  right: number;
  /** The highest number, from which the arrows lead on to 0; 99 by default. */
  top?: 99 | 20;
}

export interface NumberPicker {
  /** Shows the right number, and switches off both arrows. */
  tell(): void;
  /** Does what `tell` does, and then gives the right answer. */
  solve(): void;
}

export function numberPicker(level: Level, { start, right, top = 99 }: NumberPlan): NumberPicker {
  const down = level.put(`lvl${level.id}Down`, 150, 510);
  const up = level.put(`lvl${level.id}Up`, 300, 510);
  const [size, color] = top === 99 ? [40, BLACK] : [50, DARK];
  const number = level.write(253, 536, String(start), size, { color });
  const button = level.control(level.put('lvlBtn', 174, 610));
  level.control(level.write(254, 647, level.text('A'), 30));

  let value = start;
  level.tap(down, () => choose(value - 1), FOR_THUMBS);
  level.tap(up, () => choose(value + 1), FOR_THUMBS);
  level.tap(button, () => (value === right ? level.rightAnswer() : level.wrongAnswer()));
  return {
    tell,
    solve() {
      tell();
      level.later(1000, () => level.rightAnswer());
    },
  };

  function tell(): void {
    down.disableInteractive();
    up.disableInteractive();
    choose(right);
  }

  function choose(chosen: number): void {
    value = (chosen + top + 1) % (top + 1);
    number.setText(String(value));
  }
}
