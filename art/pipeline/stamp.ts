// Knows whether a page's pictures are up to date without drawing any: the stamp of the last build holds a sum
// over every source file that the page's table imports, directly or not, and over the installed packages.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { cacheFolder, sha1 } from './cache.ts';

interface Stamp {
  sources: string;
  files: string[];
}

const stampOf = (page: string) => new URL(`stamp-${page}.json`, cacheFolder);
const made = (page: string, file: string) => new URL(`../../generated/${page}/${file}`, import.meta.url);

export function isUpToDate(page: string, sources: string): boolean {
  const stamp = lastStamp(page);
  return stamp?.sources === sources && stamp.files.every((file) => existsSync(made(page, file)));
}

/** From here on the page counts as unfinished, also when the build is cut short and its sources go back. */
export function breakStamp(page: string): void {
  const stamp = lastStamp(page);
  if (stamp) writeStamp(page, { ...stamp, sources: '' });
}

/** Remembers a finished build and removes what an earlier one made and this one no longer does. */
export function putStamp(page: string, sources: string, files: string[]): void {
  for (const file of lastStamp(page)?.files ?? [])
    if (!files.includes(file)) rmSync(made(page, file), { force: true });
  writeStamp(page, { sources, files });
}

function writeStamp(page: string, stamp: Stamp): void {
  mkdirSync(cacheFolder, { recursive: true });
  writeFileSync(stampOf(page), JSON.stringify(stamp));
}

function lastStamp(page: string): Stamp | undefined {
  return existsSync(stampOf(page)) ? JSON.parse(readFileSync(stampOf(page), 'utf8')) : undefined;
}

export function sumOfSources(page: string): string {
  const starts = [new URL(`../${page}/sheets.ts`, import.meta.url), new URL('./page.ts', import.meta.url)];
  const sources = new Map<string, string>();
  const read = (file: URL) => {
    if (sources.has(file.href)) return;
    const text = readFileSync(file, 'utf8');
    sources.set(file.href, text);
    for (const [, path] of text.matchAll(/(?:\bfrom|\bimport)\s*\(?\s*['"](\.[^'"]+)['"]/g))
      read(new URL(path!, file));
  };
  starts.forEach(read);
  return sha1(readFileSync(new URL('../../package-lock.json', import.meta.url)), ...sources.values());
}
