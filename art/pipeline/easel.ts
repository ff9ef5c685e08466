// One worker: draws the pictures it is told, one after the other.
import { parentPort } from 'node:worker_threads';
import sharp from 'sharp';
import type { Sheets } from '../kit/sheet.ts';
import { svgPicture } from '../kit/svg.ts';
import { sha1 } from './cache.ts';
import { renderTrimmed, renderWebp, type Trimmed } from './render.ts';

/** Which drawing of which picture. Workers know the tables themselves: functions cannot be sent. */
export interface Order {
  page: string;
  sheet: string;
  key: string;
  drawing: number;
}

/** `sameness` is equal for drawings that look alike to the last pixel. */
export type Drawn = { sameness: string; pixels: Trimmed } | { sameness: string; webp: Uint8Array };

export type Answer = { drawn: Drawn } | { fault: string };

sharp.concurrency(1); // there are as many workers as cores

parentPort?.on('message', async (order: Order) => {
  try {
    parentPort?.postMessage({ drawn: await draw(order) } satisfies Answer);
  } catch (error) {
    const place = `${order.page}, sheet ${order.sheet}, picture ${order.key}`;
    parentPort?.postMessage({
      fault: `${place}: ${error instanceof Error ? error.stack : error}`,
    } satisfies Answer);
  }
});

async function draw(order: Order): Promise<Drawn> {
  const { sheets }: { sheets: Sheets } = await import(`../${order.page}/sheets.ts`);
  const { density = 2, quality = 90, as, pictures } = sheets[order.sheet]!;
  const { drawings, edges } = pictures[order.key]!;
  const { width, height, draw } = drawings[order.drawing]!;
  const svg = svgPicture(width, height, density, draw);
  if (as === 'files') return { sameness: sha1(svg), webp: await renderWebp(svg, density, quality) };
  const keepMargins = edges !== undefined; // a skin stretches wrongly once it is trimmed
  return { sameness: sha1(svg, String(keepMargins)), pixels: await renderTrimmed(svg, density, keepMargins) };
}
