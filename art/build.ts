// Draws the pictures of all pages, or of those named: `tsx art/build.ts hub farm`.
// With `--look`, contact sheets for judging them by eye appear in `.cache/art/contact/`.
import { progressLine } from '../make/progress.ts';
import { makePictures, PAGES } from './pipeline/pages.ts';

const words = process.argv.slice(2);
const look = words.includes('--look');
const named = words.filter((word) => !word.startsWith('--'));

const start = performance.now();
const tell = progressLine();
const reports: string[] = [];
await makePictures(named.length ? named : PAGES, {
  look,
  onProgress: (done, all) => tell(`Pictures: ${done} of ${all} drawings`),
  onPage: (_, report) => reports.push(report),
});
tell('');
const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(reports.length ? `Pictures: ${reports.join('; ')} (${seconds} s)` : 'Pictures: unchanged');
