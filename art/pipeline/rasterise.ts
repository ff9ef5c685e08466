// From SVG text to pixels.
import { setImmediate as nextTurn } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

// The renderer would give all memory back at once and ask for it anew, which takes longer than to draw.
process.env.MIMALLOC_PURGE_DELAY = '-1';
const { Resvg } = await import('@resvg/resvg-js');

// For the same reason: Node doesn't know how much a picture holds on to, and would let it lie.
const WORTH_COLLECTING = 8_000_000;
let leftLying = 0;
setFlagsFromString('--expose-gc');
const collectGarbage: (options: { type: 'minor' }) => void = runInNewContext('gc');

export interface Drawing {
  svg: string;
  /** PNG files, in the text under their names. */
  images: Buffer[];
}

/** Only addresses of this form are asked for. */
export const nameOfImage = (i: number) => `http://image/${i}`;

const options = { font: { loadSystemFonts: false } };

/** The box round all that is drawn, seen or not, in the units of the drawing; nothing if there is nothing. */
export const extentOf = (svg: string) => new Resvg(svg, options).getBBox();

/** Colours come multiplied by alpha. `fineness`: how many times larger than told it is drawn. */
export async function rasterise(drawing: Drawing, fineness = 1) {
  const picture = drawn(drawing, fineness);
  leftLying += picture.pixels.length;
  if (leftLying > WORTH_COLLECTING) {
    leftLying = 0;
    collectGarbage({ type: 'minor' });
    await nextTurn(); // only now the renderer hears of it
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
