// The backgrounds of the screens. Their leaves stay at the top: hearts, coins and titles are read on them.
import type { State } from '../../kit/screen/state.ts';

/** The background of a level and of the bank. `view` is a frame of `gmBg`. */
export const showView = (state: State, view: number): void => hang(state, 'gmBg', String(view));

/** The background of the loading bar and of the chests. */
export const showCountry = (state: State): void => hang(state, 'plBg');

function hang(state: State, key: string, frame?: string): void {
  const image = state.add.image(0, 0, key, frame).setOrigin(0.5, 0);
  state.place(image, () => {
    const { realWidth, scaleRatio } = state.page.scale;
    image.setScale(scaleRatio).setPosition(realWidth / 2, 0);
  });
}
