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

/** So many columns and rows of the picture are taken, and so many are left of them: the fewer, the softer. */
const SHARP = { width: 192, height: 256 };
const SOFT = { width: 24, height: 32 };

/** On either side the picture goes on, mirrored and out of focus: nothing on it ends at the screen's edge. */
export function goOnBeside({ page, textures }: State, picture: string): void {
  const { box, height, realHeight, scaleRatioMax } = page.scale;
  // An upright phone has no room beside the screen.
  if (box.width >= innerWidth || !textures.exists(picture)) return;
  const { cutX, cutY, cutWidth, cutHeight, source } = textures.get(picture).get();
  const image = source.image as HTMLImageElement | ImageBitmap;
  const seen = (cutHeight * realHeight) / (height * scaleRatioMax);
  let top = cutY;
  const sharp = canvasOf(SHARP);
  if (!(image instanceof HTMLImageElement)) {
    // It lies as the graphics card wants it: upside down.
    top = image.height - cutY - seen;
    sharp.setTransform(1, 0, 0, -1, 0, SHARP.height);
  }
  // Drawn softly it would take in a little of its neighbours in the file.
  sharp.imageSmoothingEnabled = false;
  sharp.drawImage(image, cutX, top, cutWidth, seen, 0, 0, SHARP.width, SHARP.height);
  const soft = canvasOf(SOFT);
  soft.drawImage(sharp.canvas, 0, 0, SOFT.width, SOFT.height);
  const pair = canvasOf({ width: 2 * SHARP.width, height: SHARP.height });
  pair.drawImage(soft.canvas, 0, 0, SHARP.width, SHARP.height);
  pair.scale(-1, 1);
  pair.drawImage(soft.canvas, -2 * SHARP.width, 0, SHARP.width, SHARP.height);
  // The first of the pair lies behind the screen.
  const left = (innerWidth - box.width) / 2;
  document.documentElement.style.background = `url(${pair.canvas.toDataURL()}) ${left}px 0 / ${2 * box.width}px 100%`;
}

function canvasOf(size: Record<'width' | 'height', number>): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement('canvas'), size).getContext('2d')!;
  canvas.imageSmoothingQuality = 'high';
  return canvas;
}
