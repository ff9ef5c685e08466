// npm run questions                         checks every bank and says what is still missing
// npm run questions -- file d ru1 new.txt   files drafts of one grade into a pool
// npm run questions -- level ru/10 new.txt  files a level of the level quiz
//                                           (English levels take their first two questions from en1)
// npm run questions -- sheet ru2 900 950    prints records for a second reader, whose answers read "900 3"
// npm run questions -- judge ru2 read.txt   shows where the second reader chose another answer or hesitated
// npm run questions -- mend ru2 new.txt     replaces records, which are written with their numbers:
//                                           "493. Question? | Right | Wrong | Wrong | Wrong"
// (sheet, judge and mend take a level, too: ru/10)
//
// npm run questions -- levels new.txt       files picture levels in both languages; levels.ts shows the form
// npm run questions -- cards ru {1..12}     draws levels as they are played, for you and for a second reader
// npm run questions -- stories {1..12}      draws tall stories in the same way
import { readFileSync } from 'node:fs';
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import {
  answersOf,
  POOLS,
  type Pool,
  readBank,
  TEXT_LEVELS,
  textLevels,
  wantedIn,
  writeBank,
} from './banks.ts';
import { readDrafts, toRecord } from './drafts.ts';
import { doubles, faultsOf } from './faults.ts';
import {
  FIRST_IN_ENGLISH,
  faultsOfLevels,
  isWritten,
  LEVELS,
  readLevelDrafts,
  readLevels,
  withDrafts,
} from './levels.ts';
import { faultsOfQuizLevel, fileQuizLevel, QUIZ_LEVELS, questionsIn, refreshLinks } from './quiz-levels.ts';

const [task = 'check', ...rest] = process.argv.slice(2);

function poolNamed(name: string | undefined): Pool {
  const pool = POOLS.find((one) => one.name === name);
  if (!pool) throw new Error(`There is no pool “${name}”, only ${POOLS.map((one) => one.name).join(', ')}.`);
  return pool;
}

function check(): void {
  for (const pool of POOLS) {
    const records = readBank(pool.name);
    for (const { id, fault } of faultsOf(pool, records)) console.log(`  ${pool.name} ${id}: ${fault}`);
    console.log(`${pool.name}: ${countOf(records.length, wantedIn(pool))} records`);
  }
  for (const language of ['ru', 'en'] as const) {
    const written = QUIZ_LEVELS.map((level) => `${language}/${level}`).filter(
      (bank) => readBank(bank).length,
    );
    for (const bank of written)
      for (const { id, fault } of faultsOfQuizLevel(bank, readBank(bank)))
        console.log(`  ${bank} ${id}: ${fault}`);
    console.log(`${language}/: ${countOf(written.length, QUIZ_LEVELS.length)} levels of the level quiz`);
    for (const [one, other] of doubles(questionsIn(language)))
      console.log(`  twice? ${one.vo} / ${other.vo}`);
  }
  console.log(
    `${TEXT_LEVELS.name}: ${countOf(readBank(TEXT_LEVELS.name).length, TEXT_LEVELS.wanted)} records`,
  );
  const levels = readLevels();
  for (const { bank, id, fault } of faultsOfLevels(levels)) console.log(`  ${bank} ${id}: ${fault}`);
  for (const [bank, records] of Object.entries(levels))
    console.log(`${bank}: ${countOf(records.filter(isWritten).length, LEVELS)} levels`);
  console.log(`db_true: ${readBank('db_true').length - 1} tall stories`); // the first record is never played
}

/** Names the wanted number only while records are missing: a bank may hold more than it must. */
const countOf = (there: number, wanted: number): string =>
  there < wanted ? `${there} of ${wanted}` : `${there}`;

/** Writes a bank, and renews what is taken from it: the text levels and the links of the level quiz. */
function keep(name: string, records: readonly TriviaQuestion[]): void {
  writeBank(name, records);
  if (TEXT_LEVELS.from.includes(name))
    writeBank(TEXT_LEVELS.name, textLevels(TEXT_LEVELS.from.map(readBank)));
  refreshLinks();
}

/** Files new records behind those of their grade. The easier grades of the pool must be full by then. */
function file(grade: string, name: string, drafts: string): void {
  const pool = poolNamed(name);
  const at = pool.parts.findIndex((part) => part.grade === grade);
  if (at < 0) throw new Error(`${name} has no grade ${grade}.`);
  const upTo = (part: number) => pool.parts.slice(0, part).reduce((sum, { wanted }) => sum + wanted, 0);
  const records = readBank(name);
  if (records.length < upTo(at))
    throw new Error(`${name} first needs ${upTo(at) - records.length} easier records.`);
  const added = readDrafts(readFileSync(drafts, 'utf8')).map((draft) => toRecord(draft, 0));
  const behind = Math.min(records.length, upTo(at + 1));
  const all = [...records.slice(0, behind), ...added, ...records.slice(behind)];
  keep(
    name,
    all.map((record, i) => ({ ...record, id: i + 1 })),
  );
  console.log(`${name}: ${added.length} records more, ${all.length} in all`);
}

function level(bank: string, drafts: string): void {
  fileQuizLevel(
    bank,
    readDrafts(readFileSync(drafts, 'utf8')).map((draft) => toRecord(draft, 0)),
  );
  for (const { id, fault } of faultsOfQuizLevel(bank, readBank(bank)))
    console.log(`  ${bank} ${id}: ${fault}`);
  const language = bank.startsWith('ru') ? 'ru' : 'en';
  const asked = new Set(readBank(bank).map(({ vo }) => vo));
  for (const [one, other] of doubles(questionsIn(language)))
    if (asked.has(one.vo) || asked.has(other.vo)) console.log(`  twice? ${one.vo} / ${other.vo}`);
  console.log(`${bank}: filed`);
}

function sheet(name: string, from: string, to: string): void {
  for (const record of readBank(name).slice(Number(from) - 1, Number(to))) {
    console.log(`${record.id}. ${record.vo}  ${numbered(record)}`);
  }
}

const numbered = (record: TriviaQuestion): string =>
  answersOf(record)
    .map((answer, i) => `${i + 1} ${answer}`)
    .join(' / ');

function judge(name: string, answers: string): void {
  const records = readBank(name);
  for (const line of readFileSync(answers, 'utf8').split('\n').filter(Boolean)) {
    const [id, answer, ...doubt] = line.trim().split(/\s+/);
    const record = records[Number(id) - 1];
    if (!record || (Number(answer) === record.otv && doubt.length === 0)) continue;
    console.log(`${id}. ${record.vo}  ${numbered(record)}`);
    console.log(`   marked ${record.otv}, read ${answer} ${doubt.join(' ')}`);
  }
}

function mend(name: string, drafts: string): void {
  const records = readBank(name);
  const mended = readDrafts(readFileSync(drafts, 'utf8'));
  for (const { question, answers } of mended) {
    const [, id = '', text = ''] = question.match(/^(\d+)\. (.+)$/) ?? [];
    if (!records[Number(id) - 1]) throw new Error(`${name} has no record for “${question}”.`);
    records[Number(id) - 1] = toRecord({ question: text, answers }, Number(id));
  }
  keep(name, records);
  console.log(`${name}: ${mended.length} records mended`);
}

function levels(drafts: string): void {
  const written = readLevelDrafts(readFileSync(drafts, 'utf8'));
  for (const [bank, records] of Object.entries(withDrafts(readLevels(), written))) writeBank(bank, records);
  console.log(`${written.length} levels filed`);
}

async function cards(language: string, ...numbers: string[]): Promise<void> {
  const { drawLevels } = await import('./cards.ts'); // heavy, and no other task draws anything
  const levels = readLevels()[language === 'ru' ? 'db' : 'db_en'];
  const played = (number: number) => (language === 'en' && number === 1 ? FIRST_IN_ENGLISH : number);
  const chosen = numbers.flatMap((number) => levels[played(Number(number)) - 1] ?? []);
  console.log(await drawLevels(chosen, `levels-${language}-${numbers[0]}`));
}

async function stories(...numbers: string[]): Promise<void> {
  const { drawTallStories } = await import('./cards.ts');
  console.log(await drawTallStories(numbers.map(Number), `stories-${numbers[0]}`));
}

const TASKS: Record<string, (...words: string[]) => void | Promise<void>> = {
  check,
  file,
  level,
  sheet,
  judge,
  mend,
  levels,
  cards,
  stories,
};
try {
  const run = TASKS[task];
  if (!run) throw new Error(`Not a task: ${task}. There are ${Object.keys(TASKS).join(', ')}.`);
  await run(...rest);
} catch (error) {
  // A writer of questions needs the message, not the call stack.
  console.error((error as Error).message);
  process.exitCode = 1;
}
