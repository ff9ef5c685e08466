// Reads and writes the levels' files, where the rows of a map stand below each other, to be drawn by hand.
import { readFileSync, writeFileSync } from 'node:fs';
import { CHAPTER, type WrittenLevel } from '../../app/puzzle/levels/written.ts';

export const LEVELS = 819;

const addressOf = (chapter: number) =>
  new URL(`../../app/puzzle/levels/chapters/${chapter}.json`, import.meta.url);

/** All levels that are written, in the order of play. */
export function readLevels(): WrittenLevel[] {
  return Array.from({ length: Math.ceil(LEVELS / CHAPTER) }, (_, i) => i + 1).flatMap((chapter) => {
    try {
      return JSON.parse(readFileSync(addressOf(chapter), 'utf8')) as WrittenLevel[];
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return [];
      throw error;
    }
  });
}

export function writeLevels(levels: readonly WrittenLevel[]): void {
  for (let from = 0; from < levels.length; from += CHAPTER) {
    const chapter = levels.slice(from, from + CHAPTER).map(lay);
    writeFileSync(addressOf(from / CHAPTER + 1), `[\n${chapter.join(',\n')}\n]\n`);
  }
}

function lay({ map, learning, enemies, ...head }: WrittenLevel): string {
  const rows = map.map((row) => row.trim().split(/ +/));
  const widths = rows[0]!.map((_, col) => Math.max(...rows.map((row) => row[col]!.length)));
  const drawn = rows.map((row) =>
    row
      .map((sign, col) => sign.padEnd(widths[col]!))
      .join(' ')
      .trimEnd(),
  );
  const lines = (list: readonly unknown[]) => list.map((item) => `  ${JSON.stringify(item)}`).join(',\n');
  const parts = [JSON.stringify(head).slice(1, -1), `"map":[\n${lines(drawn)}\n]`];
  if (enemies) parts.push(`"enemies":${JSON.stringify(enemies)}`);
  if (learning) parts.push(`"learning":[\n${lines(learning)}\n]`);
  return `{${parts.join(',')}}`;
}
