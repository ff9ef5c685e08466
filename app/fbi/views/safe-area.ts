// The top of the screen's safe area. A phone's notch or camera hides what lies beside it: bars, boards and
// talks hang below it, and the pictures behind them go on above as their mirror image.
import type Phaser from 'phaser';
import { topInset } from '../../kit/page/insets.ts';
import type { Place, Scale } from '../../kit/screen/scale.ts';
import type { State } from '../../kit/screen/state.ts';

/** Place and scale for a panel drawn at the design size: whole, and as high up as it can be seen. */
export function belowNotch({ width, height, realWidth, realHeight, devicePixelRatio }: Scale): Place {
  const y = topInset(devicePixelRatio);
  const scale = Math.min(realWidth / width, (realHeight - y) / height);
  return { x: realWidth / 2 - (width * scale) / 2, y, scale };
}

/** Adds a picture that begins at the upper edge of its panel, and its mirror image above. */
export const mirroredAbove = (state: State, key: string, frame?: string): Phaser.GameObjects.Image[] => [
  state.add.image(0, 0, key, frame).setOrigin(0),
  state.add.image(0, 0, key, frame).setOrigin(0, 1).setFlipY(true),
];
