// Draws the pictures of all pages, or of those named: `tsx art/build.ts hub farm`.
// With `--look`, contact sheets for judging them by eye appear in `.cache/art/contact/`.
import { existsSync, readdirSync } from 'node:fs';
import { breakStamp, isUpToDate, putStamp, sumOfSources } from './pipeline/stamp.ts';

const words = process.argv.slice(2);
const look = words.includes('--look');
const named = words.filter((word) => !word.startsWith('--'));
const allPages = readdirSync(new URL('.', import.meta.url)).filter((folder) =>
  existsSync(new URL(`${folder}/sheets.ts`, import.meta.url)),
);

const start = performance.now();
const reports: string[] = [];
for (const page of named.length ? named : allPages) {
  const sources = sumOfSources(page);
  if (!look && isUpToDate(page, sources)) {
    reports.push(`${page} unchanged`);
    continue;
  }
  const { makePage } = await import('./pipeline/page.ts'); // heavy, and often not needed
  breakStamp(page);
  const result = await makePage(page, {
    look,
    onProgress: (done, all) => show(`${page}: ${done} of ${all} drawings`),
  });
  putStamp(page, sources, result.files);
  reports.push(`${page} ${result.drawings} drawings, ${Math.round(result.bytes / 1024)} KB`);
}
show('');
console.log(`Pictures: ${reports.join('; ')} (${((performance.now() - start) / 1000).toFixed(1)} s)`);

/** One line that rewrites itself, where somebody watches. */
function show(progress: string): void {
  if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${progress}`);
}
