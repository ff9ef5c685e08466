// The picture levels: one level in two languages over the same four pictures.
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import { answersOf, readBank } from './banks.ts';
import { type Fault, QUOTES } from './faults.ts';

export const LEVELS = 440;

/** Levels whose captions are question marks: their pictures alone tell the answer. */
const WORDLESS = new Set([
  3, 7, 9, 15, 26, 29, 48, 50, 53, 58, 61, 73, 82, 88, 92, 95, 100, 109, 110, 119, 154, 156, 157, 173, 175,
  176, 177, 178, 182, 183, 184, 186, 194, 196, 200, 201, 203, 206, 207, 209, 211, 212, 213, 214, 215, 216,
  217, 218, 219, 220, 224, 225, 226, 227, 228, 235, 237, 238, 239, 242, 243, 244, 248, 250, 255, 289, 316,
  329, 355,
]);

/** English players begin with this level's question and pictures. */
export const FIRST_IN_ENGLISH = 86;

/** The longest texts that fit their plates without shrinking, in characters. */
const ROOM = { question: 80, caption: 20, explanation: 200 };

/** A level as its author writes it. The right caption comes first, like the right picture. */
export interface LevelDraft {
  id: number;
  ru: Words;
  en: Words;
}

interface Words {
  question: string;
  captions: string[];
  explanation: string;
}

/**
 * Three lines a level: its number, the Russian words, the English ones.
 *   Кто носит детёныша в сумке? | Кенгуру | Заяц | Белка | Лиса | Новорождённый кенгурёнок не больше фасолины.
 * A wordless level has only its question and its explanation.
 */
export function readLevelDrafts(text: string): LevelDraft[] {
  const lines = text.split('\n').filter((line) => line.trim() && !line.startsWith('#'));
  if (lines.length % 3)
    throw new Error('Each level takes three lines: its number, its Russian words, its English words.');
  const drafts = Array.from({ length: lines.length / 3 }, (_, i) => {
    const [number = '', ru = '', en = ''] = lines.slice(i * 3);
    const id = Number(number);
    if (!Number.isInteger(id) || id < 1 || id > LEVELS) throw new Error(`Not a level's number: ${number}`);
    return { id, ru: readWords(ru, id), en: readWords(en, id) };
  });
  const twice = drafts.find(({ id }, i) => drafts.findIndex((other) => other.id === id) < i);
  if (twice) throw new Error(`Level ${twice.id} is there twice.`);
  return drafts;
}

function readWords(line: string, id: number): Words {
  const [question = '', ...rest] = line.split('|').map((part) => part.trim());
  const explanation = rest.pop() ?? '';
  const wanted = WORDLESS.has(id) ? 0 : 4;
  if (rest.length !== wanted)
    throw new Error(
      wanted
        ? `Level ${id} takes four captions between question and explanation, not “${line}”.`
        : `Level ${id} has only question marks for captions. Leave them out, or take ${id} out of \`WORDLESS\` in content/levels.ts.`,
    );
  return { question, captions: wanted ? rest : ['?', '?', '?', '?'], explanation };
}

/** Puts the right caption on the card that `otv` names. The others keep their order. */
function toLevelRecord(id: number, otv: number, { question, captions, explanation }: Words): TriviaQuestion {
  const [right = '', ...others] = captions;
  const [ot_1, ot_2, ot_3, ot_4] = others.toSpliced(otv - 1, 0, right) as [string, string, string, string];
  return { id, vo: question, ot_1, ot_2, ot_3, ot_4, otv, otvetTrue: explanation };
}

export type LevelBanks = Record<'db' | 'db_en', readonly TriviaQuestion[]>;

export const readLevels = (): LevelBanks => ({ db: readBank('db'), db_en: readBank('db_en') });

export const isWritten = ({ vo }: TriviaQuestion): boolean => vo !== '';

export function faultsOfLevels({ db, db_en }: LevelBanks): Fault[] {
  const faults: Fault[] = [];
  const say = (bank: string, id: number, fault: string) => faults.push({ bank, id, fault });
  for (const [bank, records] of Object.entries({ db, db_en })) {
    if (records.length !== LEVELS) say(bank, 0, `${records.length} levels`);
    records.forEach((record, i) => {
      if (record.id !== i + 1) say(bank, record.id, `stands at ${i + 1}`);
      if (isWritten(record))
        for (const fault of faultsOfLevel(record, bank === 'db')) say(bank, record.id, fault);
    });
  }
  db.forEach((level, i) => {
    const english = db_en[i];
    if (i > 0 && level.otv !== english?.otv) say('db_en', level.id, 'another card is right than in Russian');
    if (isWritten(level) !== (english && isWritten(english)))
      say('db_en', level.id, 'written in one language only');
  });
  const [first, model] = [db_en[0], db_en[FIRST_IN_ENGLISH - 1]];
  if (JSON.stringify({ ...first, id: 0 }) !== JSON.stringify({ ...model, id: 0 }))
    say('db_en', 1, `differs from level ${FIRST_IN_ENGLISH}`);
  return faults;
}

const KEYS = 'id,vo,ot_1,ot_2,ot_3,ot_4,otv,otvetTrue';

function* faultsOfLevel(record: TriviaQuestion, russian: boolean): Generator<string> {
  if (Object.keys(record).join() !== KEYS) yield `keys ${Object.keys(record)}`;
  if (![1, 2, 3, 4].includes(record.otv)) yield `otv ${JSON.stringify(record.otv)}`;
  const captions = answersOf(record);
  const { vo: question, otvetTrue: explanation = '' } = record;
  for (const text of [question, ...captions, explanation]) {
    if (!text.trim()) yield 'an empty text';
    else if (text !== text.trim() || /\s{2}|[\n\r\t<>|]/.test(text)) yield `stray signs in “${text}”`;
    else if (/["']/.test(text)) yield `straight quotes in “${text}”: write ${QUOTES[russian ? 'ru' : 'en']}`;
    else if (!russian && /\p{Script=Cyrillic}/u.test(text) && !captions.includes(text))
      yield `Russian in “${text}”`;
  }
  const marks = captions.filter((caption) => caption === '?').length;
  if (marks !== (WORDLESS.has(record.id) ? 4 : 0))
    yield `${marks} question marks for captions, where \`WORDLESS\` in content/levels.ts says ${WORDLESS.has(record.id) ? 4 : 0}`;
  if (!WORDLESS.has(record.id) && new Set(captions.map((caption) => caption.toLowerCase())).size < 4)
    yield 'two captions are the same';
  if (question.length > ROOM.question) yield `the question has ${question.length} characters`;
  for (const caption of captions)
    if (caption.length > ROOM.caption) yield `“${caption}” has ${caption.length} characters`;
  if (explanation.length > ROOM.explanation) yield `the explanation has ${explanation.length} characters`;
}

/** Files drafts into both banks. The first English level is always a copy of level `FIRST_IN_ENGLISH`. */
export function withDrafts({ db, db_en }: LevelBanks, drafts: readonly LevelDraft[]): LevelBanks {
  const written = { db: [...db], db_en: [...db_en] };
  for (const { id, ru, en } of drafts) {
    const { otv } = db[id - 1]!;
    written.db[id - 1] = toLevelRecord(id, otv, ru);
    if (id > 1) written.db_en[id - 1] = toLevelRecord(id, otv, en);
  }
  written.db_en[0] = { ...written.db_en[FIRST_IN_ENGLISH - 1]!, id: 1 };
  return written;
}
