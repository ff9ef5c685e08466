// Shows people from a social network: their pictures, and their names in letters that our fonts have.
import type Phaser from 'phaser';
import type { Person } from '../outside/social/network.ts';
import type { State } from './state.ts';

interface PortraitLook {
  /** Cuts the picture round; by default it is a square. */
  isRound?: boolean;
}

/**
 * Adds a person's picture by its upper left corner. It appears once it has come from the network's site;
 * if it never does, the place stays empty.
 */
export function portrait(
  state: State,
  x: number,
  y: number,
  address: string,
  size: number,
  { isRound = false }: PortraitLook = {},
): Phaser.GameObjects.Image {
  const image = state.add.image(x, y, '').setOrigin(0).setVisible(false);
  if (address) {
    void fetchPhoto(state.textures, address, isRound).then(
      (key) => image.scene && image.setTexture(key).setDisplaySize(size, size).setVisible(true),
      () => {},
    );
  }
  return image;
}

async function fetchPhoto(textures: Phaser.Textures.TextureManager, address: string, isRound: boolean) {
  const key = isRound ? `round ${address}` : address;
  if (textures.exists(key)) return key;
  const photo = new Image();
  photo.crossOrigin = 'anonymous';
  photo.src = address;
  await photo.decode();
  if (textures.exists(key)) return key;
  if (isRound) cutRound(textures, photo, key);
  else textures.addImage(key, photo);
  return key;
}

function cutRound(textures: Phaser.Textures.TextureManager, photo: HTMLImageElement, key: string): void {
  const { width, height } = photo;
  const round = textures.createCanvas(key, width, height)!;
  round.context.ellipse(width / 2, height / 2, width / 2, height / 2, 0, 0, 2 * Math.PI);
  round.context.clip();
  round.context.drawImage(photo, 0, 0);
  round.refresh();
}

/** Keeps only the Latin and Russian letters of a name: our fonts have no others. */
export const lettersOf = (name: string): string => name.replace(/[^A-Za-zА-Яа-яЁё]/g, '');

export const nameOf = ({ first_name, last_name }: Pick<Person, 'first_name' | 'last_name'>): string =>
  `${lettersOf(first_name)} ${lettersOf(last_name)}`;
