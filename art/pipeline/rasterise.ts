// Turns SVG text into pixels.
import { setImmediate as nextTurn } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

// Without this, the renderer gives back its memory after each picture and asks for it again.
// That takes longer than drawing.
process.env.MIMALLOC_PURGE_DELAY = '-1';
const { Resvg } = await import('@resvg/resvg-js');

// Bytes of pixels after which garbage is collected. Node doesn't know how much memory pictures
// hold, and would collect it too late.
const WORTH_COLLECTING = 8_000_000;
let leftLying = 0;
setFlagsFromString('--expose-gc');
const collectGarbage: (options: { type: 'minor' }) => void = runInNewContext('gc');

export interface Drawing {
  svg: string;
  /** PNG files that the text refers to by `nameOfImage`. */
  images: Buffer[];
}

/** The address of an image in SVG text. The renderer asks only for images with web addresses. */
export const nameOfImage = (i: number) => `http://image/${i}`;

const options = { font: { loadSystemFonts: false } };

/** The box round all shapes, seen or not, in the units of the drawing. An empty drawing has none. */
export const extentOf = (svg: string) => new Resvg(svg, options).getBBox();

/** Draws SVG text `fineness` times larger than it says. The colours of the result are multiplied by alpha. */
export async function rasterise(drawing: Drawing, fineness = 1) {
  const picture = drawn(drawing, fineness);
  leftLying += picture.pixels.length;
  if (leftLying > WORTH_COLLECTING) {
    leftLying = 0;
    collectGarbage({ type: 'minor' });
    await nextTurn(); // only then the renderer frees the memory
  }
  return picture;
}

function drawn({ svg, images }: Drawing, fineness: number) {
  const renderer = new Resvg(svg, { ...options, fitTo: { mode: 'zoom', value: fineness } });
  for (const name of renderer.imagesToResolve())
    renderer.resolveImage(name, images[Number(name.slice(nameOfImage(0).length - 1))]!);
  const { width, height, pixels } = renderer.render();
  return { width, height, pixels };
}
