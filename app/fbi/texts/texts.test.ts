import { expect, test } from 'vitest';
import { de } from './de.ts';
import { en } from './en.ts';
import { es } from './es.ts';
import { fr } from './fr.ts';
import { it } from './it.ts';
import { pt } from './pt.ts';
import { ru } from './ru.ts';
import { Lang } from './texts.ts';

/** Puzzles whose question has a word that the player can take off the board. */
const LOOSE_WORDS = [3, 12, 18, 26, 37] as const;

test.each(Object.entries({ de, en, es, fr, it, pt, ru }))('the texts in "%s" are complete', (code, table) => {
  Lang.reloadLang(code);
  expect(Lang.str).toBe(table);

  // `livesCoins2` follows the price of new hearts, and may be empty.
  const silent = Object.entries(table).filter(([key, text]) => !text.length && key !== 'livesCoins2');
  expect(silent).toEqual([]);
  expect(table.tips).toHaveLength(41);
  expect(table.tips.flat().filter((tip) => !tip.trim())).toEqual([]);
  // The game adds the order of the nails to this text.
  expect(table.tips[7]![1]).toMatch(/: $/);
  expect(table.frNames.length).toBeGreaterThanOrEqual(10);
  expect(table.bankVideo).toContain('$');

  const gaps = Object.entries(table).filter(([, text]) => String(text).includes('*'));
  expect(gaps.map(([key]) => key).sort()).toEqual(LOOSE_WORDS.map((id) => `lvl${id}Q`).sort());
  for (const id of LOOSE_WORDS) {
    const [question, word, solution] = [table[`lvl${id}Q`], table[`lvl${id}Q2`], table.tips[id]![1]];
    expect(question.split('*')).toHaveLength(2);
    expect(solution).toContain(word);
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
