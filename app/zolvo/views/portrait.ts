// Somebody's own picture, from another site.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

/** It appears once it is here; where it doesn't come, the place stays empty. */
export function portrait(
  state: State,
  x: number,
  y: number,
  key: string,
  address: string,
  scale: number,
): Phaser.GameObjects.Image {
  const image = state.add.image(x, y, '').setOrigin(0).setVisible(false);
  const show = () => image.scene && image.setTexture(key).setScale(scale).setVisible(true);
  if (state.textures.exists(key)) return show() || image;
  state.load.image(key, address).once(`filecomplete-image-${key}`, show);
  state.load.start();
  return image;
}

/** Players write names in all ways; our letters know two alphabets. */
export const lettersOf = (name: string): string => name.replace(/[^A-Za-zА-Яа-яЁё]/g, '');
