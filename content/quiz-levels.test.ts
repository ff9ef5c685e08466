// The level quiz's picture levels: both languages ask about the same pictures at the same places.
import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { type LevelQuestion, OPTIONS } from '../app/vonkel/rules/question.ts';
import { fromLevel } from './banks.ts';
import { doubles } from './faults.ts';
import { questionsIn } from './quiz-levels.ts';

/** Each level's questions: T asks in words, F shows four pictures, O one picture with two captions. */
const KINDS = {
  1: 'TFOTTTOTFOOFTTOF',
  2: 'OFTTTOOFTTTTOTTFOOTTFTO',
  3: 'TTTOFOTOTTTFOTTTOOFTTTTOOTT',
  4: 'OOFTTTTOOTTFTOOFTTTTOOFTTTTT',
  5: 'OOTTTFTOTTFOTTTTOOOTTFTTTFFFT',
  6: 'FFOOOTFTTTTTFFTOTTTFOOTTTT',
  8: 'OOTFFFTTTFFTTFFFFTTOOTTFFF',
  9: 'FFOTFTTFFFTTTFOTTTFTTFTTF',
};
const TYPES = { T: '1', F: '2', O: '3' } as const;

/** Which of the two captions is right, for each of the 47 single pictures. */
const RIGHT = {
  ru: '21122212212221222221122222112221212112111212122',
  en: '21122211212221222221122222112221212112111212122',
};
/** How often each button is right in the text questions. */
const SPREAD = { ru: [33, 27, 26, 18], en: [28, 27, 23, 26] };
const ROOM = { question: 97, caption: 18 };

const KEYS = 'id,type,question,answer1,answer2,answer3,answer4,rightans,picid';
const captionsOf = (one: LevelQuestion) => [one.answer1, one.answer2, one.answer3, one.answer4];

describe.each(['ru', 'en'] as const)('the picture levels in %s', (language) => {
  const levels = Object.entries(KINDS).map(([level, kinds]) => {
    const file = new URL(`../app/vonkel/levels/${language}/${level}.json`, import.meta.url);
    return { kinds, records: JSON.parse(readFileSync(file, 'utf8')) as LevelQuestion[] };
  });
  const all = levels.flatMap(({ records }) => records);
  const ofType = (type: string) => all.filter((one) => one.type === type);

  test('ask in a fixed order, each picture once', () => {
    for (const { kinds, records } of levels) {
      expect(records.map(({ type }) => type)).toEqual([...kinds].map((kind) => TYPES[kind as 'T']));
      expect(records.map(({ id }) => id)).toEqual(records.map((_, i) => i + 1));
    }
    const numbers = (count: number) => Array.from({ length: count }, (_, i) => String(i + 1));
    expect(ofType('2').map(({ picid }) => picid)).toEqual(numbers(49));
    expect(ofType('3').map(({ picid }) => picid)).toEqual(numbers(47));
  });

  test('mark the right button', () => {
    const right = (type: string) => ofType(type).map(({ rightans }) => rightans);
    expect([1, 2, 3, 4].map((place) => right('1').filter((one) => one === place).length)).toEqual(
      SPREAD[language],
    );
    expect(new Set(right('2'))).toEqual(new Set([1]));
    expect(right('3').join('')).toBe(RIGHT[language]);
  });

  test('fit their buttons, and have no stray spaces or signs', () => {
    for (const one of all) {
      const captions = captionsOf(one);
      const shown = one.type === '2' ? [] : captions.slice(0, OPTIONS[one.type]);
      expect(Object.keys(one).join(), one.question).toBe(KEYS);
      expect(captions.filter(Boolean), one.question).toEqual(shown);
      expect(new Set(shown).size, one.question).toBe(shown.length);
      expect(one.question.length, one.question).toBeLessThanOrEqual(ROOM.question);
      for (const caption of shown) expect(caption.length, caption).toBeLessThanOrEqual(ROOM.caption);
      for (const text of [one.question, ...shown]) {
        expect(text).toBe(text.trim().replace(/\s+/g, ' '));
        if (language === 'en') expect(text).toMatch(/^[ !#-~]+$/);
      }
    }
  });

  test('ask nothing twice, and nothing that the other quizzes ask', () => {
    const asked = all.filter(({ type }) => type !== '2').map(fromLevel);
    const twice = doubles([...questionsIn(language), ...asked]).filter((pair) =>
      pair.some((one) => asked.includes(one)),
    );
    expect(twice.map((pair) => pair.map(({ vo }) => vo))).toEqual([]);
    expect(new Set(all.map(({ question }) => question)).size).toBe(all.length);
  });
});
