// For a moment no tap reaches anything.
import type { Stage } from '../rules/stage.ts';
import type { Screen } from './screen.ts';

export const block = ({ page }: Screen): Stage['block'] => ({
  showOverlap() {
    page.isResting = true;
  },
  hideOverlap() {
    page.isResting = false;
  },
});
