// Tells whether a page's pictures are up to date, without drawing any. The stamp of the last build holds a
// hash of every source file that the page's table depends on, and of the list of installed packages.
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { areWritten, sourcesOf } from '../../make/sources.ts';
import { cacheFolder, fileOf, sha1 } from './cache.ts';

/** Files of a page's folder in `generated/`, each with the name under which the cache keeps its content. */
export type Output = Record<string, string>;

interface Stamp {
  sources: string;
  files: Output;
}

const root = new URL('../../', import.meta.url);
const stampOf = (page: string) => new URL(`stamp-${page}.json`, cacheFolder);
const made = (page: string, file: string) => new URL(`generated/${page}/${file}`, root);

/** Read only once: when another branch lists other packages, this process still draws with those that it began with. */
const packages = readFileSync(new URL('package-lock.json', root));

const sourcesOfPage = (page: string): Map<string, string> =>
  sourcesOf(
    new URL(`../${page}/sheets.ts`, import.meta.url),
    new URL('./page.ts', import.meta.url),
    new URL('./easel.ts', import.meta.url),
  );

export const sumOfSources = (page: string): string => sha1(packages, ...sourcesOfPage(page).values());

export function isUpToDate(page: string, sources: string): boolean {
  const stamp = lastStamp(page);
  return stamp.sources === sources && Object.keys(stamp.files).every((file) => existsSync(made(page, file)));
}

/** Puts new and changed files into the page's folder, removes old ones, and writes the stamp. */
export function putOut(page: string, sources: string, files: Output): void {
  const before = lastStamp(page).files;
  const changed = Object.keys(files).filter(
    (file) => before[file] !== files[file] || !existsSync(made(page, file)),
  );
  // The build may be stopped while it copies: until the end, the stamp counts these files as unknown.
  writeStamp(page, {
    sources: '',
    files: { ...before, ...Object.fromEntries(changed.map((file) => [file, ''])) },
  });
  for (const file of changed) {
    mkdirSync(new URL('.', made(page, file)), { recursive: true });
    copyFileSync(fileOf(files[file]!), made(page, file));
  }
  for (const file of Object.keys(before)) if (!(file in files)) rmSync(made(page, file), { force: true });
  // Pictures whose sources were written meanwhile may show a mixture: without a sum they count as old.
  writeStamp(page, { sources: areWritten(sourcesOfPage(page).keys()) ? '' : sources, files });
}

function writeStamp(page: string, stamp: Stamp): void {
  mkdirSync(cacheFolder, { recursive: true });
  writeFileSync(stampOf(page), JSON.stringify(stamp));
}

function lastStamp(page: string): Stamp {
  return existsSync(stampOf(page))
    ? JSON.parse(readFileSync(stampOf(page), 'utf8'))
    : { sources: '', files: {} };
}
