// Which keys fly the ship. Nothing opens it: the finger needs no lesson.
import type { State } from '../../kit/screen/state.ts';
import type { Lang } from '../texts.ts';
import { letters, ORANGE } from './lettering.ts';
import { Plate } from './Plate.ts';

const KEYS = [
  { picture: 'tutorialArrowBtn', text: 'tutorialArrowBtnTxt', y: 165 },
  { picture: 'tutorialShiftBtn', text: 'tutorialShiftBtnTxt', y: 290 },
] as const;

export class ControlsFrame extends Plate {
  constructor(state: State, texts: Lang) {
    super(state, texts.tutorialFrame);
    for (const { picture, text, y } of KEYS) {
      this.group.add([
        state.add.image(110, y, picture),
        state.write(250, y, texts[text], letters(20, ORANGE)).setOrigin(0.5),
      ]);
    }
  }
}
