// The background of a whole screen, which goes on beside the screen where the window is wider.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

type Image = Phaser.GameObjects.Image;

/** Covers the screen with a picture, from the upper left corner on. `andThen` runs each time it is scaled. */
export function spread(state: State, picture: string, andThen: () => void = () => {}): Image {
  const image = state.add.image(0, 0, picture).setOrigin(0);
  state.place(image, () => {
    image.setScale(state.page.scale.scaleRatioMax);
    andThen();
  });
  return image;
}

export function showBackground(state: State, picture: string): Image {
  return spread(state, picture, () => goOnBeside(state, picture));
}

/** The picture is read at the size `SHARP` and shrunk to `SOFT`: the smaller, the softer it gets. */
const SHARP = { width: 192, height: 256 };
const SOFT = { width: 24, height: 32 };

/** Lets a picture go on beside the screen, mirrored and out of focus, so that it doesn't end at the edge. */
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
    // An `ImageBitmap` lies upside down, as the graphics card wants it.
    top = image.height - cutY - seen;
    sharp.setTransform(1, 0, 0, -1, 0, SHARP.height);
  }
  // Smoothing would mix in a little of the neighbouring pictures in the file.
  sharp.imageSmoothingEnabled = false;
  sharp.drawImage(image, cutX, top, cutWidth, seen, 0, 0, SHARP.width, SHARP.height);
  const soft = canvasOf(SOFT);
  soft.drawImage(sharp.canvas, 0, 0, SOFT.width, SOFT.height);
  const pair = canvasOf({ width: 2 * SHARP.width, height: SHARP.height });
  pair.drawImage(soft.canvas, 0, 0, SHARP.width, SHARP.height);
  pair.scale(-1, 1);
  pair.drawImage(soft.canvas, -2 * SHARP.width, 0, SHARP.width, SHARP.height);
  // The first picture of the pair lies behind the screen, its mirror image beside it.
  const wide = canvasOf({ width: (SHARP.width * innerWidth) / box.width, height: SHARP.height });
  wide.translate((wide.canvas.width - SHARP.width) / 2, 0);
  wide.fillStyle = wide.createPattern(pair.canvas, 'repeat-x')!;
  wide.fillRect(-wide.canvas.width, 0, 2 * wide.canvas.width, SHARP.height);
  // Shown as it is: browsers that keep players from being recognised let no page copy a canvas into its style.
  wide.canvas.className = 'background';
  document.querySelector('.background')?.remove();
  document.body.append(wide.canvas);
}

function canvasOf(size: Record<'width' | 'height', number>): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement('canvas'), size).getContext('2d')!;
  canvas.imageSmoothingQuality = 'high';
  return canvas;
}
