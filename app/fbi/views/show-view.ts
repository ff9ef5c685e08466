// The backgrounds of the screens. Their leaves stay at the top: hearts, coins and titles are read on them.
import type { State } from '../../kit/screen/state.ts';
import { belowNotch, mirroredAbove } from './safe-area.ts';

/** The background of a level and of the bank. `view` is a frame of `gmBg`. */
export const showView = (state: State, view: number): void => hang(state, 'gmBg', String(view));

/** The background of the loading bar and of the chests. */
export const showCountry = (state: State): void => hang(state, 'plBg');

function hang(state: State, key: string, frame?: string): void {
  const view = state.add.container(0, 0, mirroredAbove(state, key, frame));
  state.place(view, () => {
    const { width, height, realWidth, realHeight } = state.page.scale;
    const { y } = belowNotch(state.page.scale);
    const scale = Math.max(realWidth / width, (realHeight - y) / height);
    view.setScale(scale).setPosition((realWidth - width * scale) / 2, y);
  });
}
