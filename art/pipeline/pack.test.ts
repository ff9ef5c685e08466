import { expect, test } from 'vitest';
import { frames, picture, type Sheet, skin } from '../kit/sheet.ts';
import { packSheet } from './pack.ts';
import { type Trimmed, trim } from './render.ts';

const nothing = (_width: number, _height: number, ..._details: number[]) => '';

/** A drawing in one colour, so that it can be found again in the packed file. */
function plain(colour: number, width: number, height: number, left = 0, top = 0): Trimmed {
  return { width, height, left, top, data: new Uint8Array(width * height * 4).fill(colour) };
}

test('every frame finds its own drawing in the files, however many it takes', () => {
  const sizes = [1900, 1200, 900, 700, 400, 90, 33, 7, 1];
  const drawings = sizes.map((size, i) => plain(i + 1, size, size, i, 2 * i));
  const names = sizes.map((_, i) => [`frame${i}`, i] as const);
  const sheet: Sheet = { density: 1.5, pictures: { many: frames(1000, 700, nothing, names) } };
  const { index, files } = packSheet('test', sheet, new Map([['many', drawings]]));

  expect(files.length).toBeGreaterThan(1);
  expect(index.files).toEqual(files.map((_, i) => `test-${i}.webp`));
  const found = index.pictures.many!.map(({ name, file, box: [x, y, width, height], offset, size }, i) => {
    const { data, width: fileWidth } = files[file]!;
    const corner = (dx: number, dy: number) => data[((y + dy) * fileWidth + x + dx) * 4];
    expect([
      corner(0, 0),
      corner(width - 1, 0),
      corner(0, height - 1),
      corner(width - 1, height - 1),
    ]).toEqual(Array(4).fill(i + 1));
    return { name, offset, size };
  });
  expect(found).toEqual(sizes.map((_, i) => ({ name: `frame${i}`, offset: [i, 2 * i], size: [1500, 1050] })));
  // Neighbours keep a gap, or they would shine through at each other's edges.
  const boxes = index.pictures.many!;
  for (const one of boxes) {
    const tooNear = boxes.filter(
      (other) =>
        other !== one &&
        other.file === one.file &&
        [0, 1].every((axis) => {
          const [a, b] = [one, other].map(({ box }) => [box[axis]!, box[axis]! + box[axis + 2]!] as const);
          return a![0] < b![1] + 2 && b![0] < a![1] + 2;
        }),
    );
    expect(tooNear).toEqual([]);
  }
});

test('names share a drawing, a lone background fills its file, a skin tells its middle', () => {
  const star = frames(10, 10, nothing, [
    ['a', 1],
    ['b', 2],
    ['c', 1],
  ]);
  const { index } = packSheet(
    's',
    { pictures: { star } },
    new Map([['star', [plain(1, 9, 9), plain(2, 9, 9)]]]),
  );
  const [a, b, c] = index.pictures.star!;
  expect(c!.box).toEqual(a!.box);
  expect(b!.box).not.toEqual(a!.box);

  const sky = packSheet(
    's',
    { pictures: { sky: picture(540, 960, nothing) } },
    new Map([['sky', [plain(1, 1080, 1920)]]]),
  );
  expect(sky.files[0]).toMatchObject({ width: 1080, height: 1920 });

  const plate = skin(96, 76, { left: 32, right: 32, top: 30, bottom: 34 }, nothing);
  const drawn = new Map([['plate', [plain(1, 192, 152)]]]);
  const skins = packSheet('s', { quality: 'lossless', pictures: { plate } }, drawn);
  expect(skins.index.pictures.plate![0]!.stretch).toEqual([64, 60, 64, 24]);
  expect(() => packSheet('s', { pictures: { plate } }, drawn)).toThrow('lossless');
});

test('empty margins are cut off, and an empty frame keeps one pixel', () => {
  const whole = { width: 5, height: 4, data: new Uint8Array(5 * 4 * 4) };
  expect(trim(whole)).toMatchObject({ width: 1, height: 1 });
  for (const [x, y] of [
    [1, 2],
    [3, 1],
  ] as const)
    whole.data[(y * 5 + x) * 4 + 3] = 255;
  const cut = trim(whole);
  expect(cut).toMatchObject({ left: 1, top: 1, width: 3, height: 2 });
  expect([...cut.data].flatMap((value, i) => (value ? [i] : []))).toEqual([2 * 4 + 3, 3 * 4 + 3]);
});
