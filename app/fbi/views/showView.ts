// The view behind a level. Its leaves stay at the top of every screen: hearts and coins are read on them.
import type { State } from '../../kit/screen/state.ts';

export function showView(state: State, view: number): void {
  const image = state.add.image(0, 0, 'gmBg', String(view)).setOrigin(0.5, 0);
  state.place(image, () => {
    const { realWidth, scaleRatio } = state.page.scale;
    image.setScale(scaleRatio).setPosition(realWidth / 2, 0);
  });
}
