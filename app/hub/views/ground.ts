// What lies behind a whole screen, and goes on beside it where the window is wider.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

type Image = Phaser.GameObjects.Image;

/** It covers the screen, from the upper left corner on. */
export function spread(state: State, picture: string, andThen: () => void = () => {}): Image {
  const image = state.add.image(0, 0, picture).setOrigin(0);
  state.place(image, () => {
    image.setScale(state.page.scale.scaleRatioMax);
    andThen();
  });
  return image;
}

export function showGround(state: State, picture: string): Image {
  return spread(state, picture, () => goOnBeside(state, picture));
}

/** So many pixels of an edge are taken, and so many rows are made of them: the fewer, the softer. */
const EDGE = 12;
const ROWS = 32;

/** Draws the picture's left and right edge out to those of the window. */
export function goOnBeside({ page, textures }: State, picture: string): void {
  const { box, height, realHeight, scaleRatioMax } = page.scale;
  // An upright phone has no room beside the screen.
  if (box.width >= innerWidth) return;
  const sides = document.createElement('canvas').getContext('2d');
  const { cutX, cutY, cutWidth, cutHeight, source } = textures.get(picture).get();
  const isMissing = cutWidth < EDGE;
  if (!sides || isMissing) return;
  const image = source.image as HTMLImageElement | ImageBitmap;
  const seen = (cutHeight * realHeight) / (height * scaleRatioMax);
  let top = cutY;
  // Two columns for each side: where the colours change from one to the other, the screen lies over them.
  Object.assign(sides.canvas, { width: 4, height: ROWS });
  if (!(image instanceof HTMLImageElement)) {
    // It lies as the graphics card wants it: upside down.
    top = image.height - cutY - seen;
    sides.setTransform(1, 0, 0, -1, 0, ROWS);
  }
  sides.imageSmoothingQuality = 'high';
  // What is drawn softly lets a little through: it lies on the same, drawn hard.
  for (const isSoft of [false, true]) {
    sides.imageSmoothingEnabled = isSoft;
    sides.drawImage(image, cutX, top, EDGE, seen, 0, 0, 2, ROWS);
    sides.drawImage(image, cutX + cutWidth - EDGE, top, EDGE, seen, 2, 0, 2, ROWS);
  }
  document.documentElement.style.background = `url(${sides.canvas.toDataURL()}) 0 0 / 100% 100%`;
}
