// Finds the faults of questions that a program can see.
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import { answersOf, LINKS, type Pool } from './banks.ts';

export interface Fault {
  bank: string;
  id: number;
  fault: string;
}

const KEYS = 'id,vo,ot_1,ot_2,ot_3,ot_4,otv';
export interface Room {
  question: number;
  answer: number;
}

const ROOM: Room = { question: 145, answer: 23 };
/** The longest texts that the level quiz shows in full size, in characters. */
export const QUIZ_LEVEL_ROOM: Room = { question: 125, answer: 18 };
/** What to write in place of ' and ". */
export const QUOTES = { ru: '« »', en: '’ and “ ”' };
/** The most questions that may begin with the same four words: more are a table, not a quiz. */
const SAME_PATTERN = 25;
/** The largest share of right answers that may stand in one place. */
const MOST_IN_ONE_PLACE = 0.3;

export function faultsOf(pool: Pool, records: readonly TriviaQuestion[]): Fault[] {
  const faults: Fault[] = [];
  records.forEach((record, position) => {
    const isLinked = pool.name === LINKS.bank && record.id >= LINKS.from && record.id <= LINKS.to;
    const room = isLinked ? QUIZ_LEVEL_ROOM : ROOM;
    for (const fault of faultsOfRecord(pool.language, record, room))
      faults.push({ bank: pool.name, id: record.id, fault });
    if (record.id !== position + 1)
      faults.push({ bank: pool.name, id: record.id, fault: `stands at ${position + 1}` });
  });
  for (const [pattern, count] of countBy(records, ({ vo }) => words(vo).slice(0, 4).join(' '))) {
    if (count > SAME_PATTERN)
      faults.push({ bank: pool.name, id: 0, fault: `${count} questions begin “${pattern}”` });
  }
  if (records.length >= 100) {
    for (const [place, count] of countBy(records, ({ otv }) => otv)) {
      const share = count / records.length;
      if (share > MOST_IN_ONE_PLACE) {
        faults.push({
          bank: pool.name,
          id: 0,
          fault: `answer ${place} is right in ${Math.round(share * 100)} %`,
        });
      }
    }
  }
  return faults;
}

export function* faultsOfRecord(
  language: Pool['language'],
  record: TriviaQuestion,
  room: Room,
): Generator<string> {
  if (Object.keys(record).join() !== KEYS) yield `keys ${Object.keys(record)}`;
  if (![1, 2, 3, 4].includes(record.otv)) yield `otv ${JSON.stringify(record.otv)}`;
  const answers = answersOf(record);
  for (const text of [record.vo, ...answers]) {
    if (typeof text !== 'string' || !text.trim()) yield 'an empty text';
    else if (text !== text.trim() || /\s{2}|[\n\r\t<>|]/.test(text)) yield `stray signs in “${text}”`;
    else if (/["']/.test(text)) yield `straight quotes in “${text}”: write ${QUOTES[language]}`;
    else if (language === 'en' && /\p{Script=Cyrillic}/u.test(text)) yield `Russian in “${text}”`;
    else if (language === 'ru' && MISSING_YO.test(text)) yield `е for ё in “${text}”`;
  }
  if (language === 'ru' && !/\p{Script=Cyrillic}/u.test(record.vo)) yield `no Russian in “${record.vo}”`;
  if (/^\d+\. /.test(record.vo)) yield `a number before “${record.vo}”: only mend takes numbers`;
  if (record.vo.length > room.question)
    yield `the question has ${record.vo.length} characters, and room for ${room.question}`;
  for (const answer of answers)
    if (answer.length > room.answer)
      yield `“${answer}” has ${answer.length} characters, and room for ${room.answer}`;
  if (new Set(answers.map((answer) => answer.toLowerCase())).size < 4) yield 'two answers are the same';
}

/** Frequent Russian words that are never written with е in place of ё. */
const YO_WORDS =
  `ещё её неё моё твоё своё чёрный чёрная чёрное чёрные жёлтый жёлтая жёлтое жёлтые зелёный зелёная
  зелёное зелёные тёплый тёплая тёплое самолёт вертолёт полёт ёлка ёжик ёж лёд котёнок ребёнок телёнок берёза костёр
  актёр режиссёр шофёр трёх четырёх лёгкий лёгкая лёгкое далёкий далёкая серьёзный тяжёлый счётчик расчёт подъём
  приём объём орёл козёл котёл ковёр весёлый твёрдый мёртвый вперёд учёба учёный учёные причём утёс овёс пёс щётка
  тётя`.split(/\s+/);
const MISSING_YO = new RegExp(`(?<!\\p{L})(${YO_WORDS.join('|').replaceAll('ё', 'е')})(?!\\p{L})`, 'iu');

/** Pairs of questions of one language that seem to ask the same thing. */
export function doubles(records: readonly TriviaQuestion[]): [TriviaQuestion, TriviaQuestion][] {
  const byAnswer = new Map<string, { record: TriviaQuestion; wording: string; roots: Set<string> }[]>();
  const found: [TriviaQuestion, TriviaQuestion][] = [];
  for (const record of records) {
    const right = (answersOf(record)[record.otv - 1] ?? '').toLowerCase();
    const asked = words(record.vo);
    const wording = asked.join();
    const roots = new Set(asked.filter((word) => word.length > 3).map((word) => word.slice(0, 5)));
    const sameAnswer = byAnswer.get(right) ?? [];
    for (const other of sameAnswer) {
      const shared = [...roots].filter((root) => other.roots.has(root)).length;
      const least = Math.min(roots.size, other.roots.size);
      const isSame = other.wording === wording || (shared >= 3 && shared / least >= 0.75);
      if (isSame) found.push([other.record, record]);
    }
    byAnswer.set(right, [...sameAnswer, { record, wording, roots }]);
  }
  return found;
}

const words = (text: string): string[] =>
  text
    .toLowerCase()
    .replaceAll('ё', 'е')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

function countBy<T, K>(items: readonly T[], keyOf: (item: T) => K): Map<K, number> {
  const counts = new Map<K, number>();
  for (const item of items) counts.set(keyOf(item), (counts.get(keyOf(item)) ?? 0) + 1);
  return counts;
}
