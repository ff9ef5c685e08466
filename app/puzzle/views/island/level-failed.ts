// The window on the island after a lost level.
import type { State } from '../../../kit/screen/state.ts';
import { texts } from '../../session.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { onPaper } from './words.ts';

export function openLevelFailed(
  state: State,
  level: number,
  act: { repeat: () => void; close: () => void },
): void {
  const { add } = state;
  const window = new GameWindow(state, 'levelFailed', {
    title: `${texts.levelTitle}${level}`,
    share: 0.65,
    lower: 6,
    sheets: ['levelLost'],
    build: (put) =>
      put(
        add.nineslice(0, -34, 'ui02', 'panelSteps', 430, 196),
        add.image(0, -50, 'ui02', 'hardShotIcon').setScale(0.9),
        onPaper(state, 0, 40, texts.levelFailed, 23),
        button(
          state,
          'levelRepeat',
          texts.repeat,
          () => {
            if (!window.isOpen) return;
            window.close();
            act.repeat();
          },
          { fontSize: 28, width: 250, height: 62 },
        ).setY(116),
      ),
    onClose: act.close,
  });
}
