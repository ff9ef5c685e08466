// Makes the sounds of all pages, or of those named: tsx sound/build.ts [page …] [--report]
import { buildPages, PAGES, type Progress } from './workshop/build-pages.ts';
import { report } from './workshop/report.ts';

const named = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const unknown = named.find((page) => !PAGES.includes(page));
if (unknown) {
  console.error(`No sounds are listed for "${unknown}". There are: ${PAGES.join(', ')}.`);
  process.exit(1);
}

const isWatched = process.stdout.isTTY;
const drawBar: Progress = (done, count, key) => {
  const bar = '█'.repeat(Math.round((20 * done) / count)).padEnd(20, '░');
  process.stdout.write(`\r\x1b[KSounds ${bar} ${done}/${count} ${key}`);
};

const start = performance.now();
const pages = await buildPages(named.length > 0 ? named : PAGES, isWatched ? drawBar : undefined);
if (isWatched) {
  const sum = (count: (page: (typeof pages)[number]) => number) =>
    pages.reduce((n, page) => n + count(page), 0);
  const [count, baked] = [sum((page) => page.sounds.length), sum((page) => page.baked)];
  const work =
    baked > 0 ? `${baked} made in ${((performance.now() - start) / 1000).toFixed(1)} s` : 'unchanged';
  process.stdout.write(`\r\x1b[KSounds: ${count}, ${work}\n`);
}
if (process.argv.includes('--report')) for (const page of pages) console.log(report(page));
