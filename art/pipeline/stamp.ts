// Knows whether a page's pictures are up to date without drawing any: the stamp of the last build holds a sum
// over every source file that the page's table stands on, and over the installed packages.
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { sourcesOf } from '../../make/sources.ts';
import { cacheFolder, fileOf, sha1 } from './cache.ts';

/** Of each file in the page's folder in `generated/`, the name under which its content is kept. */
export type Output = Record<string, string>;

interface Stamp {
  sources: string;
  files: Output;
}

const stampOf = (page: string) => new URL(`stamp-${page}.json`, cacheFolder);
const made = (page: string, file: string) => new URL(`../../generated/${page}/${file}`, import.meta.url);

export function sumOfSources(page: string): string {
  const starts = [`../${page}/sheets.ts`, './page.ts', './easel.ts'].map(
    (file) => new URL(file, import.meta.url),
  );
  return sha1(
    readFileSync(new URL('../../package-lock.json', import.meta.url)),
    ...sourcesOf(...starts).values(),
  );
}

export function isUpToDate(page: string, sources: string): boolean {
  const stamp = lastStamp(page);
  return stamp.sources === sources && Object.keys(stamp.files).every((file) => existsSync(made(page, file)));
}

/** Brings the page's folder to what was made now, and remembers that it is finished. */
export function putOut(page: string, sources: string, files: Output): void {
  const before = lastStamp(page).files;
  const changed = Object.keys(files).filter(
    (file) => before[file] !== files[file] || !existsSync(made(page, file)),
  );
  // A build may be cut short here: what is in work counts as unknown until the end.
  writeStamp(page, {
    sources: '',
    files: { ...before, ...Object.fromEntries(changed.map((file) => [file, ''])) },
  });
  for (const file of changed) {
    mkdirSync(new URL('.', made(page, file)), { recursive: true });
    copyFileSync(fileOf(files[file]!), made(page, file));
  }
  for (const file of Object.keys(before)) if (!(file in files)) rmSync(made(page, file), { force: true });
  writeStamp(page, { sources, files });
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
