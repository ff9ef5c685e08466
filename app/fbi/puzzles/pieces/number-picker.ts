// A number between two arrows, and the button that hands it in.
import { BLACK, DARK } from '../../views/lettering.ts';
import type { Level } from '../level.ts';

export interface NumberPlan {
  start: number;
  right: number;
  /** From here the arrows lead on to 0. */
  top?: 99 | 20;
}

export interface NumberPicker {
  /** Shows the right number, and both arrows rest. */
  tell(): void;
  /** The same, and gives it as the answer. */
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
  level.tap(down, () => choose(value - 1));
  level.tap(up, () => choose(value + 1));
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
