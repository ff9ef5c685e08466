// Leaves for another screen of this page. The old screen stays in sight until the new one's pictures are
// here, and only then fades to black.
import type { State } from '../../kit/screen/state.ts';
import { NEEDS } from '../assets.ts';
import { Veil } from '../views/Veil.ts';

const FADE = 300;
/** The second of two quick taps comes within this time. */
const DOUBLE_TAP = 300;

/** `mayChange`: while the pictures are on their way, the player's next touch cancels the departure. */
export async function depart(screen: State, state: string, mayChange = false): Promise<void> {
  const { input, page } = screen;
  const { sheets = [] } = NEEDS[state]!;
  let isWanted = true;
  const takeBack = () => {
    isWanted = false;
    screen.hideLoading();
  };
  const change = () => {
    input.enabled = true;
    input.once('pointerdown', takeBack);
  };
  input.enabled = false;
  const timer = mayChange ? screen.time.delayedCall(DOUBLE_TAP, change) : null;
  screen.onLeave(() => {
    isWanted = false;
  });
  page.pictures.prioritize(sheets);
  screen.showLoading(page.pictures.percent(sheets));
  if (!(await page.pictures.loadWithRetry(state, sheets, () => isWanted))) return;
  timer?.remove();
  input.off('pointerdown', takeBack);
  screen.hideLoading();
  new Veil(screen, 'gmFade').fade(1, FADE, () => page.go(state));
}
