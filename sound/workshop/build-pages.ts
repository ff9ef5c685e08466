// Makes the sound files of pages, and only those that changed since the last build.
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { SoundIndex } from '../../app/kit/page/sounds.ts';
import type { PageSound, PageSounds } from '../kit/page.ts';
import type { Baked } from './bake.ts';
import { areMarksOld, markOfPage, markOfSound, markOfTools } from './marks.ts';
import { bakeAll, type Job } from './threads.ts';

const ROOT = resolve(import.meta.dirname, '../..');
const SOUND = join(ROOT, 'sound');
export const PLACES = { generated: join(ROOT, 'generated'), cache: join(ROOT, '.cache/sound') };

/** Every file beside `build.ts` is the list of one page. */
export const PAGES = readdirSync(SOUND)
  .filter((file) => file.endsWith('.ts') && file !== 'build.ts')
  .map((file) => file.slice(0, -'.ts'.length));

export interface MadeSound extends Omit<Baked, 'mp3'> {
  key: string;
  class: PageSound['class'];
  file: string;
  bytes: number;
}

export interface MadePage {
  page: string;
  sounds: MadeSound[];
  /** How many of the page's sounds were made anew. */
  baked: number;
}

type Progress = (done: number, all: number) => void;

export async function buildPages(
  pages: string[],
  progress: Progress = () => {},
  places = PLACES,
): Promise<MadePage[]> {
  const tools = markOfTools();
  const orders = await Promise.all(pages.map((page) => takeOrder(page, tools, places)));
  const jobs = orders.flatMap((order) => order.jobs);
  let done = 0;
  if (jobs.length > 0) progress(done, jobs.length);
  await bakeAll(
    jobs.map((job) => ({
      ...job,
      done(baked) {
        job.done(baked);
        progress(++done, jobs.length);
      },
    })),
  );
  return orders.map((order) => order.finish());
}

interface PageOrder {
  jobs: Job[];
  finish: () => MadePage;
}

interface LastBuild {
  /** The folder that the build filled: one cache may serve several. */
  out: string;
  mark: string;
  sounds: MadeSound[];
}

/** Finds the sounds to be made. The cache keeps each MP3 with its measures, in files named by their mark. */
async function takeOrder(page: string, tools: string, places: typeof PLACES): Promise<PageOrder> {
  const list = join(SOUND, `${page}.ts`);
  const out = join(places.generated, page);
  const cache = join(places.cache, page);
  const lastBuild = join(cache, 'last-build.json');

  const mark = markOfPage(tools, list);
  if (existsSync(lastBuild)) {
    const last: LastBuild = JSON.parse(readFileSync(lastBuild, 'utf8'));
    const isUnchanged = last.out === out && last.mark === mark && isComplete(out, last.sounds);
    if (isUnchanged) return { jobs: [], finish: () => ({ page, sounds: last.sounds, baked: 0 }) };
    // A build that is cut short must not pass for a finished one.
    rmSync(lastBuild);
  }

  mkdirSync(cache, { recursive: true });
  const { sounds }: { sounds: PageSounds } = await import(list);
  const entries = Object.entries(sounds).map(([key, sound]) => {
    const cached = join(cache, markOfSound(tools, mark, key, sound));
    return { key, sound, mp3: `${cached}.mp3`, facts: `${cached}.json` };
  });
  const jobs = entries
    .filter(({ facts }) => !existsSync(facts))
    .map(({ key, sound, mp3, facts }) => ({
      list,
      key,
      isSong: sound.class === 'music',
      done(baked: Baked) {
        if (areMarksOld(list)) throw new Error(`${page}: what its sounds are made from has just changed`);
        writeFileSync(mp3, baked.mp3);
        writeFileSync(facts, JSON.stringify({ ...baked, mp3: undefined, bytes: baked.mp3.length }));
      },
    }));

  const finish = () => {
    const made = entries.map(({ key, sound, facts }): MadeSound => {
      return { key, class: sound.class, file: sound.file, ...JSON.parse(readFileSync(facts, 'utf8')) };
    });
    removeOldFiles(out);
    for (const { sound, mp3 } of entries) {
      mkdirSync(dirname(join(out, sound.file)), { recursive: true });
      copyFileSync(mp3, join(out, sound.file));
    }
    writeIndex(out, made);
    const inUse = new Set(entries.flatMap(({ mp3, facts }) => [mp3, facts]));
    for (const file of readdirSync(cache)) if (!inUse.has(join(cache, file))) rmSync(join(cache, file));
    writeFileSync(lastBuild, JSON.stringify({ out, mark, sounds: made } satisfies LastBuild));
    return { page, sounds: made, baked: jobs.length };
  };
  return { jobs, finish };
}

const isComplete = (out: string, sounds: MadeSound[]) =>
  existsSync(indexOf(out)) &&
  sounds.every(({ file, bytes }) => {
    return statSync(join(out, file), { throwIfNoEntry: false })?.size === bytes;
  });

const indexOf = (out: string) => join(out, 'sounds.json');

function writeIndex(out: string, sounds: MadeSound[]): void {
  const index: SoundIndex = {};
  for (const { key, file, loop } of sounds) index[key] = { file, loop };
  writeFileSync(indexOf(out), `${JSON.stringify(index, null, 1)}\n`);
}

/** Removes all sounds of the last build, since the page may no longer list some of them. */
function removeOldFiles(out: string): void {
  if (!existsSync(indexOf(out))) return;
  const index: SoundIndex = JSON.parse(readFileSync(indexOf(out), 'utf8'));
  for (const { file } of Object.values(index)) rmSync(join(out, file), { force: true });
}
