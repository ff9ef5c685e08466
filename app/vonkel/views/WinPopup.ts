// The popup of a won level.
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { WIN_SCORE, WIN_TITLE } from './lettering.ts';

interface WinPlan {
  title: string;
  score: string;
  /** Tells the player's friends, where he has some. */
  share: (() => void) | null;
}

export function openWinPopup(state: State, { title, score, share }: WinPlan, onClose: () => void): Panel {
  return new Panel(state, {
    onClose,
    sheets: share ? ['share'] : [],
    build(panel) {
      const cross = state.add.image(685, 155, 'winGameClose');
      panel.add(
        state.add.image(292, 117, 'winGameDesk').setOrigin(0),
        tap(cross, 'winGameClose', () => panel.close(), { margin: 16 }),
        state.write(504, 150, title, WIN_TITLE).setOrigin(0.5),
        state.write(505, 210, score, WIN_SCORE).setOrigin(0.5),
      );
      if (share) panel.add(tap(state.add.image(323, 155, 'winGameShare'), 'winGameShare', share));
    },
  });
}
