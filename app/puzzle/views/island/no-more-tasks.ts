// The window when there are no new tasks or levels yet.
import type { State } from '../../../kit/screen/state.ts';
import { localMode } from '../../editions.ts';
import { texts } from '../../session.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { onPaper } from './words.ts';

/** The alpha of an invisible button: one with 0 would take no taps. */
const UNSEEN = 0.004;

/**
 * `community` is the address of our community's page; without one there is no button to it. In `localMode` the
 * button is invisible, but still answers.
 */
export const openNoMoreTasks = (state: State, community: string) =>
  new GameWindow(state, 'noMoreTasks', {
    title: 'Ooops!',
    share: 0.75,
    dimmer: 0.45,
    closesBeside: 'at once',
    build: (put) => {
      put(
        state.add.nineslice(0, 8, 'ui02', 'panelSteps', 430, 270),
        state.add.image(0, -52, 'main', 'btnNotebooks').setScale(1.15),
        onPaper(state, 0, 66, texts.noTasks, 20, 416),
      );
      if (!community) return;
      const visit = () => state.page.shell.openInAppBrowser(community);
      put(
        button(state, 'community', texts.officialGroup, visit, { fontSize: 25 })
          .setY(118)
          .setAlpha(localMode ? UNSEEN : 1),
      );
    },
  });
