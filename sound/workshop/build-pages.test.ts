import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { buildPages, PAGES, PLACES } from './build-pages.ts';
import { faults } from './report.ts';

const SLOW = 120_000;
const folder = mkdtempSync(join(tmpdir(), 'sounds-'));
afterAll(() => rmSync(folder, { recursive: true }));

const filesOf = (place: string) =>
  readdirSync(place, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name))
    .sort()
    .map((file) => [file.slice(place.length), readFileSync(file, 'base64')]);

/** Counts samples as a decoder does: all frames, less what the first frame says was added at both ends. */
function samplesOf(mp3: Buffer): number {
  const kilobits = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
  let frames = 0;
  for (let at = 0; at < mp3.length; frames++) {
    expect(mp3.readUInt16BE(at)).toBe(0xfffb);
    at += Math.floor((144 * 1000 * kilobits[mp3[at + 2]! >> 4]!) / 44100) + ((mp3[at + 2]! >> 1) & 1);
  }
  const added = mp3.readUIntBE(mp3.indexOf('LAME') + 21, 3);
  return (frames - 1) * 1152 - (added >> 12) - (added & 0xfff);
}

test(
  'every sound of every page is whole, as loud as its class and heard on a phone',
  async () => {
    const generated = join(folder, 'all');
    for (const { page, sounds } of await buildPages(PAGES, undefined, { ...PLACES, generated })) {
      for (const sound of sounds) {
        const name = `${page} ${sound.key}`;
        expect.soft(faults(sound), name).toEqual([]);
        const samples = samplesOf(readFileSync(join(generated, page, sound.file)));
        expect.soft(samples, name).toBe(Math.round(sound.measures.seconds * 44100));
      }
    }
  },
  SLOW,
);

test(
  'two builds give the same bytes, and only what is missing is made',
  async () => {
    const [first, second] = ['first', 'second'].map((name) => ({
      generated: join(folder, name),
      cache: join(folder, `${name}-cache`),
    })) as [typeof PLACES, typeof PLACES];
    await buildPages(['hub'], undefined, first);
    await buildPages(['hub'], undefined, second);
    const files = filesOf(first.generated);
    expect(filesOf(second.generated)).toEqual(files);

    rmSync(join(first.generated, 'hub/sound/win.mp3'));
    const [again] = await buildPages(['hub'], undefined, first);
    expect(again!.baked).toBe(0);
    expect(filesOf(first.generated)).toEqual(files);

    // A build into another folder says nothing about this one, so the next build here mends the damaged list.
    writeFileSync(join(first.generated, 'hub/sounds.json'), '{}');
    await buildPages(['hub'], undefined, { ...first, generated: second.generated });
    await buildPages(['hub'], undefined, first);
    expect(filesOf(first.generated)).toEqual(files);
  },
  SLOW,
);
