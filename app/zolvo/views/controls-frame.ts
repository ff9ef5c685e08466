// The panel that tells which keys fly the ship. Nothing in the game opens it: a finger needs no lesson.
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Lang } from '../texts.ts';
import { letters, ORANGE } from './lettering.ts';
import { openPlate } from './plate.ts';

const KEYS = [
  { picture: 'tutorialArrowBtn', text: 'tutorialArrowBtnTxt', y: 165 },
  { picture: 'tutorialShiftBtn', text: 'tutorialShiftBtnTxt', y: 290 },
] as const;

export const openControls = (state: State, texts: Lang): Panel =>
  openPlate(state, texts.tutorialFrame, (panel) => {
    for (const { picture, text, y } of KEYS) {
      const line = state.write(250, y, texts[text], letters(20, ORANGE)).setOrigin(0.5);
      panel.add(state.add.image(110, y, picture), line);
    }
  });
