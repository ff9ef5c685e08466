// Turns drawings into flat shapes or casts: for shadows, X-rays, and things to be guessed by their outline.
import { type Box, define, group, short } from './svg.ts';

/** Fills a whole drawing with one colour. The box is where the drawing lies. */
export function silhouette(drawing: string, colour: string, [x, y, width, height]: Box): string {
  const place = `filterUnits="userSpaceOnUse" x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}"`;
  const steps = `<feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in"/>`;
  return group({ filter: define('filter', `${place} color-interpolation-filters="sRGB"`, steps) }, drawing);
}

/** A drawing as if cast in one material: its dark parts take the colour `shade`, its bright ones `light`. */
export function castIn(
  [shade, light]: readonly [shade: string, light: string],
  drawing: string,
  [x, y, width, height]: Box,
): string {
  const place = `filterUnits="userSpaceOnUse" x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}"`;
  const rows = [1, 3, 5].map((at) => {
    const [low, high] = [shade, light].map((tone) => Number.parseInt(tone.slice(at, at + 2), 16) / 255) as [
      number,
      number,
    ];
    // How bright each colour looks to the eye.
    return [0.3, 0.59, 0.11, 0, 0].map((share, i) => short(i === 4 ? low : share * (high - low))).join(' ');
  });
  const steps = `<feColorMatrix type="matrix" values="${rows.join(' ')} 0 0 0 1 0"/>`;
  return group({ filter: define('filter', `${place} color-interpolation-filters="sRGB"`, steps) }, drawing);
}
