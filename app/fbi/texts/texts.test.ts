import { expect, test } from 'vitest';
import { levelOrder } from '../rules/level-order.ts';
import { de } from './de.ts';
import { en } from './en.ts';
import { es } from './es.ts';
import { fr } from './fr.ts';
import { it } from './it.ts';
import { pt } from './pt.ts';
import { ru } from './ru.ts';
import { Lang } from './texts.ts';

/** Every puzzle that some player meets. */
const PUZZLES = [...new Set([0, 1, 2, 3, 4, 5, 6].flatMap(levelOrder))];

test.each(Object.entries({ de, en, es, fr, it, pt, ru }))('the texts in "%s" are complete', (code, table) => {
  Lang.reloadLang(code);
  expect(Lang.str).toBe(table);

  // `livesCoins2` follows the price of new hearts, and may be empty.
  const silent = Object.entries(table).filter(([key, text]) => !text.length && key !== 'livesCoins2');
  expect(silent).toEqual([]);
  const texts: Record<string, unknown> = table;
  const missing = PUZZLES.flatMap((id) => [
    ...[`lvl${id}Q`, `lvl${id}S`].filter((key) => !texts[key]),
    ...(table.tips[id]?.every((tip) => tip.trim()) ? [] : [`tips[${id}]`]),
  ]);
  expect(missing, `missing in ${code}.ts`).toEqual([]);
  // The game adds the order of the nails to this text.
  expect(table.tips[7]![1]).toMatch(/: $/);
  expect(table.frNames.length).toBeGreaterThanOrEqual(10);
  expect(table.bankVideo).toContain('$');

  // Each word that the player can take off the board leaves a gap in its question, and the solution names it.
  const words = Object.keys(texts).filter((key) => /^lvl[1-9]\d*Q2$/.test(key));
  const gaps = Object.keys(texts).filter((key) => String(texts[key]).includes('*'));
  expect(gaps.map((key) => `${key}2`)).toEqual(words);
  for (const key of words) {
    expect(String(texts[key.slice(0, -1)]).split('*')).toHaveLength(2);
    expect(table.tips[Number.parseInt(key.slice(3), 10)]![1]).toContain(texts[key]);
  }
});

test.each([
  ['be', ru],
  ['uk', ru],
  ['zh', en],
])('"%s" has no texts of its own, and gets those of another language', (code, table) => {
  Lang.reloadLang(code);
  expect(Lang).toMatchObject({ code, str: table });
});
