// Makes the sounds of all pages, or of those named: tsx sound/build.ts [page …] [--report]
import { progressLine } from '../make/progress.ts';
import { buildPages, PAGES } from './workshop/build-pages.ts';
import { report } from './workshop/report.ts';

const named = process.argv.slice(2).filter((word) => !word.startsWith('--'));
const unknown = named.find((page) => !PAGES.includes(page));
if (unknown) {
  console.error(`No sounds are listed for "${unknown}". There are: ${PAGES.join(', ')}.`);
  process.exit(1);
}

const start = performance.now();
const tell = progressLine();
const pages = await buildPages(named.length > 0 ? named : PAGES, (done, all) =>
  tell(`Sounds: ${done} of ${all}`),
);
tell('');
const baked = pages.reduce((sum, page) => sum + page.baked, 0);
const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(baked > 0 ? `Sounds: ${baked} made (${seconds} s)` : 'Sounds: unchanged');
if (process.argv.includes('--report')) for (const page of pages) console.log(report(page));
