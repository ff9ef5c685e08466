// Draws pictures from their SVG text, and writes them as WebP files.
import sharp from 'sharp';
import { withoutFilters } from './filtered.ts';
import { type Pixels, shrink, straighten, type Trimmed, trim } from './pixels.ts';
import { rasterise } from './rasterise.ts';

/**
 * How many times larger a picture is drawn before it shrinks to its size.
 * At low densities, filters would otherwise have jagged edges.
 */
const finenessAt = (density: number) => (density < 1.5 ? 2 : 1);

export async function renderTrimmed(svg: string, density: number, keepMargins: boolean): Promise<Trimmed> {
  const whole = await render(svg, finenessAt(density));
  return keepMargins ? { ...whole, left: 0, top: 0 } : trim(whole);
}

export const renderWebp = async (
  svg: string,
  density: number,
  quality: number | 'lossless',
): Promise<Buffer> => toWebp(await render(svg, finenessAt(density)), quality);

export function toWebp({ width, height, data }: Pixels, quality: number | 'lossless'): Promise<Buffer> {
  const options = quality === 'lossless' ? { lossless: true } : { quality, alphaQuality: 100 };
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp(options)
    .toBuffer();
}

/** Draws SVG text `fineness` times larger than it says, and shrinks the result to its size. */
export async function render(svg: string, fineness = 1): Promise<Pixels> {
  const fine = await rasterise(await withoutFilters(svg, fineness), fineness);
  const [width, height] = [fine.width / fineness, fine.height / fineness];
  return { width, height, data: straighten(shrink(fine.pixels, width, height, fineness)) };
}
