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
  void fetchPhoto(state.textures, key, address).then(
    () => image.scene && image.setTexture(key).setScale(scale).setVisible(true),
    () => {},
  );
  return image;
}

async function fetchPhoto(textures: Phaser.Textures.TextureManager, key: string, address: string) {
  if (textures.exists(key)) return;
  const photo = new Image();
  photo.crossOrigin = 'anonymous';
  photo.src = address;
  await photo.decode();
  if (!textures.exists(key)) textures.addImage(key, photo);
}

/** Players write names in all ways; our letters know two alphabets. */
export const lettersOf = (name: string): string => name.replace(/[^A-Za-zА-Яа-яЁё]/g, '');
