// Places a sky that is drawn at the design size so that it covers the whole screen.
import type Phaser from 'phaser';
import type { State } from '../../kit/state.ts';

export function cover(state: State, sky: Phaser.GameObjects.Container): void {
  const { realWidth, realHeight, scaleRatioMax, width, height } = state.page.scale;
  sky
    .setScale(scaleRatioMax)
    .setPosition((realWidth - width * scaleRatioMax) / 2, (realHeight - height * scaleRatioMax) / 2);
}
