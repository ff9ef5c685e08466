import { existsSync, readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { loop, once, type Sheets } from './kit/sheet.ts';
import { svgPicture } from './kit/svg.ts';

const pages = readdirSync(import.meta.dirname).filter((page) =>
  existsSync(`${import.meta.dirname}/${page}/sheets.ts`),
);

test.each(pages)(
  'pictures of %s come out the same each time and refer only to their own parts',
  async (page) => {
    const { sheets }: { sheets: Sheets } = await import(`./${page}/sheets.ts`);
    const drawings = Object.values(sheets).flatMap(({ pictures }) =>
      Object.entries(pictures).flatMap(([key, { drawings }]) =>
        [...new Set([drawings[0]!, drawings.at(-1)!])].map(({ width, height, draw }) => ({
          key,
          draw: () => svgPicture(width, height, 2, draw),
        })),
      ),
    );
    const first = drawings.map(({ draw }) => draw());
    const again = drawings.toReversed().map(({ draw }) => draw());
    for (const [i, { key }] of drawings.entries()) {
      const svg = first[i]!;
      expect(again.at(-1 - i) === svg, `${key} differs when drawn again`).toBe(true);
      const ids = [...svg.matchAll(/\bid="([^"]+)"/g)].map(([, id]) => id);
      const wanted = [...svg.matchAll(/(?:url\(|href=")#([^")]+)/g)].map(([, id]) => id);
      expect(new Set(ids).size, `${key} uses an id twice`).toBe(ids.length);
      expect(
        wanted.filter((id) => !ids.includes(id)),
        `${key} refers to what it lacks`,
      ).toEqual([]);
    }
  },
  120_000, // thousands of pictures, each drawn twice
);

test('a loop stops short of its beginning, a single run ends at its end, and names share drawings', () => {
  const times = (make: typeof loop) => {
    const seen: number[] = [];
    const { frames, drawings } = make(
      9,
      9,
      ['a', 'b', 'c', 'd', 'e', 'f'],
      3,
      (_w, _h, t) => `${seen.push(t)}`,
    );
    for (const { draw } of drawings) draw();
    return { order: frames.map(({ drawing }) => drawing), times: seen };
  };
  expect(times(loop)).toEqual({ order: [0, 0, 1, 1, 2, 2], times: [0, 1 / 3, 2 / 3] });
  expect(times(once)).toEqual({ order: [0, 0, 1, 1, 2, 2], times: [0, 0.5, 1] });
});
