// Makes the pictures of several pages, and only of those whose sources changed.
import { existsSync, readdirSync } from 'node:fs';
import { isUpToDate, sumOfSources } from './stamp.ts';
import type { Studio } from './studio.ts';

const art = new URL('../', import.meta.url);

/** A folder with a table of sheets is a page. */
export const PAGES = readdirSync(art).filter((folder) => existsSync(new URL(`${folder}/sheets.ts`, art)));

interface Making {
  studio: Studio;
  look?: boolean;
  /** Goes through unchanged pages too: whoever knows them redraws them within a moment. */
  learn?: boolean;
  onProgress: (done: number, all: number) => void;
  /** Hears of each page whose pictures are made anew. */
  onPage: (page: string, report: string) => void;
}

export async function makePictures(
  pages: readonly string[],
  { studio, look = false, learn = false, onProgress, onPage }: Making,
): Promise<void> {
  let [done, all] = [0, 0];
  const onDrawings = (coming: number, made: number) => {
    all += coming;
    done += made;
    onProgress(done, all);
  };
  const make = async (page: string) => {
    const sources = sumOfSources(page);
    const isOld = look || !isUpToDate(page, sources);
    if (!isOld && !learn) return;
    const { makePage } = await import('./page.ts'); // heavy, and often not needed
    const report = await makePage(page, sources, { studio, look, onDrawings });
    if (isOld) onPage(page, report);
  };
  await Promise.all(pages.map(make));
}
