// Any drawing as one flat shape: shadows, X-rays, what is to be guessed by its outline.
import { type Box, define, group, short } from './svg.ts';

/** `box` is where the drawing lies. */
export function silhouette(drawing: string, colour: string, [x, y, width, height]: Box): string {
  const place = `filterUnits="userSpaceOnUse" x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}"`;
  const steps = `<feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in"/>`;
  return group({ filter: define('filter', `${place} color-interpolation-filters="sRGB"`, steps) }, drawing);
}
