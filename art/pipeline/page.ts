// Makes all pictures of one page and writes what changed into `generated/`.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { CuttingList, PictureIndex } from '../../app/kit/page/picture-index.ts';
import type { Cut, Sheet, Sheets } from '../kit/sheet.ts';
import { remembered } from './cache.ts';
import { writeContactSheet } from './contact-sheet.ts';
import type { Drawn, Order } from './easel.ts';
import { packSheet } from './pack.ts';
import { type Trimmed, toWebp } from './render.ts';
import { drawAll } from './studio.ts';

export interface PageResult {
  /** Paths below the page's folder in `generated/`. */
  files: string[];
  drawings: number;
  bytes: number;
}

export async function makePage(
  page: string,
  { look, onProgress }: { look: boolean; onProgress: (done: number, all: number) => void },
): Promise<PageResult> {
  const { sheets }: { sheets: Sheets } = await import(`../${page}/sheets.ts`);
  const wanted = Object.entries(sheets).filter(([, sheet]) => look || sheet.as !== 'look');
  const orders = wanted.flatMap(([name, sheet]) => ordersFor(page, name, sheet));
  const drawn = await drawAll(orders, (done) => onProgress(done, orders.length));

  const index: PictureIndex = {};
  const output = new Map<string, Uint8Array>();
  for (const [name, sheet] of wanted) {
    const own = orders
      .map((order, i) => ({ ...order, drawn: drawn[i]! }))
      .filter((order) => order.sheet === name);
    if (sheet.as === 'files') {
      for (const { key, drawn } of own) if ('webp' in drawn) output.set(key, drawn.webp);
      if (sheet.cut) output.set(sheet.cut.list, Buffer.from(JSON.stringify(cuttingList(sheet, sheet.cut))));
      continue;
    }
    const drawings = byKey(own);
    if (look) await writeContactSheet(page, name, sheet, drawings);
    if (sheet.as === 'look') continue;
    const packed = packSheet(name, sheet, drawings);
    const { quality = 90 } = sheet;
    index[name] = packed.index;
    for (const [i, pixels] of packed.files.entries()) {
      const size = `${pixels.width}x${pixels.height} ${quality}`;
      output.set(
        packed.index.files[i]!,
        await remembered([pixels.data, size], () => toWebp(pixels, quality)),
      );
    }
  }
  output.set('pictures.json', Buffer.from(JSON.stringify(index)));

  for (const [file, bytes] of output)
    writeIfChanged(new URL(`../../generated/${page}/${file}`, import.meta.url), bytes);
  const bytes = [...output.values()].reduce((sum, file) => sum + file.length, 0);
  return { files: [...output.keys()], drawings: orders.length, bytes };
}

function cuttingList({ density = 2 }: Sheet, { boxes }: Cut): CuttingList {
  return {
    density,
    boxes: boxes.map(([x, y, width, height]) => [
      x * density,
      y * density,
      width * density,
      height * density,
    ]),
  };
}

function ordersFor(page: string, sheet: string, { pictures }: Sheet): Order[] {
  return Object.entries(pictures).flatMap(([key, { drawings }]) =>
    drawings.map((_, drawing) => ({ page, sheet, key, drawing })),
  );
}

/** The drawings of each picture; those that look alike become one. */
function byKey(own: { key: string; drawn: Drawn }[]): Map<string, Trimmed[]> {
  const distinct = new Map<string, Trimmed>();
  const pictures = new Map<string, Trimmed[]>();
  for (const { key, drawn } of own) {
    if (!('pixels' in drawn)) continue;
    const pixels = distinct.get(drawn.sameness) ?? drawn.pixels;
    distinct.set(drawn.sameness, pixels);
    pictures.set(key, [...(pictures.get(key) ?? []), pixels]);
  }
  return pictures;
}

function writeIfChanged(file: URL, bytes: Uint8Array): void {
  if (existsSync(file) && readFileSync(file).equals(bytes)) return;
  mkdirSync(new URL('.', file), { recursive: true });
  writeFileSync(file, bytes);
}
