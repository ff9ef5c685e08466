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
  value: number;
  /** Shows the right number, and leaves no choice. */
  settle(): void;
}

export function numberPicker(level: Level, { start, right, top = 99 }: NumberPlan): NumberPicker {
  const down = level.put(`lvl${level.id}Down`, 150, 510);
  const up = level.put(`lvl${level.id}Up`, 300, 510);
  const [size, color] = top === 99 ? [40, BLACK] : [50, DARK];
  const number = level.write(253, 536, String(start), size, { color });
  const button = level.control(level.put('lvlBtn', 174, 610));
  level.control(level.write(254, 653, level.text('A'), 30));

  const picker: NumberPicker = {
    value: start,
    settle() {
      down.disableInteractive();
      up.disableInteractive();
      choose(right);
    },
  };
  level.tap(down, () => choose(picker.value - 1));
  level.tap(up, () => choose(picker.value + 1));
  level.tap(button, () => (picker.value === right ? level.rightAnswer() : level.wrongAnswer()));
  return picker;

  function choose(value: number): void {
    picker.value = (value + top + 1) % (top + 1);
    number.setText(String(picker.value));
  }
}
