// Makes all pictures of one page and puts what changed into `generated/`.
import { statSync } from 'node:fs';
import { setImmediate as nextTurn } from 'node:timers/promises';
import type { CuttingList, PictureIndex } from '../../app/kit/page/picture-index.ts';
import type { Cut, Drawing, Sheet, Sheets } from '../kit/sheet.ts';
import { svgPicture } from '../kit/svg.ts';
import { fileOf, isKept, keep, kept, nameFor } from './cache.ts';
import { writeContactSheet } from './contact-sheet.ts';
import { nameOfFile, readDrawing } from './easel.ts';
import type { PackedSheet, SheetPlan } from './pack.ts';
import { type Output, putOut } from './stamp.ts';
import type { Studio } from './studio.ts';

interface Making {
  studio: Studio;
  look: boolean;
  /** Called with the number of all drawings to come, then with `done` = 1 for each that is finished. */
  onDrawings: (coming: number, done: number) => void;
}

/** Names under which the cache will keep the drawings of each picture. */
type Drawn = [key: string, names: string[]][];

export async function makePage(page: string, sources: string, making: Making): Promise<string> {
  const { sheets }: { sheets: Sheets } = await import(`../${page}/sheets.ts`);
  const wanted = Object.entries(sheets).filter(([, sheet]) => making.look || sheet.as !== 'look');
  const drawings = wanted.flatMap(([, { pictures }]) =>
    Object.values(pictures).flatMap((one) => one.drawings),
  );
  making.onDrawings(drawings.length, 0);

  const index: PictureIndex = {};
  const output: Output = {};
  const work: Promise<void>[] = [];
  for (const [name, sheet] of wanted) {
    const { drawn, done } = await order(sheet, making);
    const finish = async () => {
      await done;
      if (sheet.as === 'files') {
        for (const [file, [drawing]] of drawn) output[file] = drawing!;
        if (sheet.cut) output[sheet.cut.list] = keepText(JSON.stringify(cuttingList(sheet, sheet.cut)));
        return;
      }
      if (making.look) await writeContactSheet(page, name, sheet, readAll(drawn));
      if (sheet.as === 'look') return;
      const packed = await pack(name, sheet, drawn, making.studio);
      index[name] = packed.index;
      Object.assign(output, packed.output);
    };
    const finished = finish();
    finished.catch(() => {}); // `Promise.all` below reports its error
    work.push(finished);
  }
  await Promise.all(work);

  const inOrder = Object.fromEntries(wanted.flatMap(([name]) => (index[name] ? [[name, index[name]]] : [])));
  output['pictures.json'] = keepText(JSON.stringify(inOrder));
  putOut(page, sources, output);
  const bytes = Object.values(output).reduce((sum, name) => sum + statSync(fileOf(name)).size, 0);
  return `${page} ${drawings.length} drawings, ${Math.round(bytes / 1024)} KB`;
}

/** Orders all drawings of a sheet. They lie in the cache when `done` is fulfilled. */
async function order(sheet: Sheet, { studio, onDrawings }: Making) {
  const drawn: Drawn = [];
  const work: Promise<void>[] = [];
  for (const [key, { drawings }] of Object.entries(sheet.pictures)) {
    const names: string[] = [];
    for (const drawing of drawings) {
      const { name, made } = draw(sheet, drawing, studio);
      names.push(name);
      work.push(made.then(() => onDrawings(0, 1)));
      await nextTurn(); // gives the workers' answers a turn
    }
    drawn.push([key, names]);
  }
  return { drawn, done: Promise.all(work) };
}

/**
 * The name under which the cache keeps each drawing, so that its SVG text isn't made again.
 * Modules that `npm start` loads anew make new `Drawing` objects, and those have no name yet.
 */
const named = new WeakMap<Drawing, { how: string; name: string }>();

function draw({ density = 2, quality = 90, as }: Sheet, drawing: Drawing, studio: Studio) {
  const keepMargins = drawing.edges !== undefined; // a skin stretches wrongly once it is trimmed
  const how =
    as === 'files' ? `file ${density} ${quality}` : `${keepMargins ? 'whole' : 'trimmed'} ${density}`;
  const before = named.get(drawing);
  if (before?.how === how && isKept(before.name)) return { name: before.name, made: Promise.resolve() };
  const svg = svgPicture(drawing.width, drawing.height, density, drawing.draw);
  const name = nameFor(how, svg);
  named.set(drawing, { how, name });
  const made = studio.make(
    as === 'files'
      ? { kind: 'file', name, svg, density, quality }
      : { kind: 'drawing', name, svg, density, keepMargins },
  );
  return { name, made };
}

async function pack(name: string, sheet: Sheet, drawn: Drawn, studio: Studio) {
  const { density, quality } = sheet;
  const pictures = Object.entries(sheet.pictures).map(([key, { drawings, frames }]) => {
    return [
      key,
      { frames, drawings: drawings.map(({ width, height, edges }) => ({ width, height, edges })) },
    ];
  });
  const plan: SheetPlan = { density, quality, pictures: Object.fromEntries(pictures) };
  const packed = nameFor('sheet', name, JSON.stringify([plan, drawn]));
  await studio.make({ kind: 'sheet', name: packed, sheet: name, plan, drawn });
  const index: PackedSheet['index'] = JSON.parse(kept(packed).toString());
  return { index, output: Object.fromEntries(index.files.map((file, i) => [file, nameOfFile(packed, i)])) };
}

function keepText(text: string): string {
  const name = nameFor(text);
  keep(name, Buffer.from(text));
  return name;
}

/** Reads drawings from the cache. Equal ones have the same name, and become one object. */
function readAll(drawn: Drawn) {
  const drawings = new Map(drawn.flatMap(([, names]) => names).map((name) => [name, readDrawing(name)]));
  return new Map(drawn.map(([key, names]) => [key, names.map((name) => drawings.get(name)!)]));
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
