// npm run questions                         checks every bank and says what is still missing
// npm run questions -- file d ru1 new.txt   adds questions to a pool, in its last grade: the others can't grow
// npm run questions -- mend ru1 new.txt     replaces questions of a pool, which are written with their numbers:
//                                           "493. Question? | Right | Wrong | Wrong | Wrong"
// npm run questions -- level ru/10 new.txt  replaces a whole level of the level quiz
//                                           (English levels up to en/87 take their first two questions from en1)
// npm run questions -- sheet ru1 900 950    prints questions for a second reader, whose answers read "900 3"
// npm run questions -- judge ru1 read.txt   shows where the second reader chose another answer or hesitated
// (mend, sheet and judge take a level, too: ru/10)
//
// npm run questions -- levels new.txt       replaces picture levels in both languages; levels.ts shows the form
// npm run questions -- cards ru {1..12}     draws picture levels as they are played, and prints where the picture lies
// npm run questions -- stories {1..12}      draws tall stories in the same way
import { existsSync, readFileSync } from 'node:fs';
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import { answersOf, POOLS, readBank, TEXT_LEVELS, wantedIn, writeBank } from './banks.ts';
import { type Banks, questionsOf, refuse, withAdded, withLevel, withMended } from './changes.ts';
import { readDrafts } from './drafts.ts';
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
import { faultsOfQuizLevel, QUIZ_LEVELS, questionsIn } from './quiz-levels.ts';

const [task = 'check', ...rest] = process.argv.slice(2);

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

function file(grade: string, name: string, path: string): void {
  const drafts = readDrafts(textOf(path));
  const banks = withAdded(grade, name, drafts);
  write(banks);
  console.log(`${name}: ${counted(drafts, 'question')} added, ${banks[name]!.length} in all`);
}

const replace =
  (change: typeof withMended | typeof withLevel) =>
  (bank: string, path: string): void => {
    const drafts = readDrafts(textOf(path));
    write(change(bank, drafts));
    console.log(`${bank}: ${counted(drafts, 'question')} replaced`);
  };

function levels(path: string): void {
  const drafts = readLevelDrafts(textOf(path));
  const banks = withDrafts(readLevels(), drafts);
  refuse(faultsOfLevels(banks));
  write(banks);
  console.log(`${counted(drafts, 'level')} replaced in both languages`);
  if (drafts.some(({ id }) => id === 1))
    console.log(
      `(English players begin with level ${FIRST_IN_ENGLISH}, so level 1 changes only in Russian.)`,
    );
}

function write(banks: Banks): void {
  for (const [bank, records] of Object.entries(banks)) writeBank(bank, records);
}

const counted = (things: readonly unknown[], name: string): string =>
  `${things.length} ${name}${things.length === 1 ? '' : 's'}`;

function textOf(path: string): string {
  if (!existsSync(path)) throw new Error(`There is no file “${path}”.`);
  const text = readFileSync(path, 'utf8');
  if (!text.trim()) throw new Error(`“${path}” is empty.`);
  return text;
}

function sheet(bank: string, from: string, to: string): void {
  const records = questionsOf(bank);
  const chosen = records.slice(Number(from) - 1, Number(to));
  if (!chosen.length) throw new Error(`${bank} has questions 1 to ${records.length}.`);
  for (const record of chosen) console.log(`${record.id}. ${record.vo}  ${numbered(record)}`);
}

const numbered = (record: TriviaQuestion): string =>
  answersOf(record)
    .map((answer, i) => `${i + 1} ${answer}`)
    .join(' / ');

function judge(name: string, answers: string): void {
  const records = questionsOf(name);
  for (const line of textOf(answers).split('\n').filter(Boolean)) {
    const [id, answer, ...doubt] = line.trim().split(/\s+/);
    const record = records[Number(id) - 1];
    if (!record || (Number(answer) === record.otv && doubt.length === 0)) continue;
    console.log(`${id}. ${record.vo}  ${numbered(record)}`);
    console.log(`   marked ${record.otv}, read ${answer} ${doubt.join(' ')}`);
  }
}

async function cards(language: string, ...numbers: string[]): Promise<void> {
  const bank = { ru: 'db', en: 'db_en' }[language];
  const levels = bank ? readBank(bank) : [];
  const chosen = numbers.map((number) => {
    const level = levels[(language === 'en' && number === '1' ? FIRST_IN_ENGLISH : Number(number)) - 1];
    if (!level)
      throw new Error(
        `There is no picture level ${number} in “${language}”, only 1 to ${LEVELS} in ru and en.`,
      );
    return level;
  });
  const { drawLevels } = await import('./cards.ts'); // heavy, and no other task draws anything
  console.log(await drawLevels(chosen, `levels-${language}-${numbers[0]}`));
}

async function stories(...numbers: string[]): Promise<void> {
  const { drawTallStories } = await import('./cards.ts');
  console.log(await drawTallStories(numbers.map(Number), `stories-${numbers[0]}`));
}

/** Each task with an example of the words that it needs. */
const TASKS: Record<string, [(...words: string[]) => void | Promise<void>, ...example: string[]]> = {
  check: [check],
  file: [file, 'd', 'ru1', 'new.txt'],
  mend: [replace(withMended), 'ru1', 'new.txt'],
  level: [replace(withLevel), 'ru/10', 'new.txt'],
  sheet: [sheet, 'ru1', '900', '950'],
  judge: [judge, 'ru1', 'read.txt'],
  levels: [levels, 'new.txt'],
  cards: [cards, 'ru', '12'],
  stories: [stories, '12'],
};
try {
  if (!TASKS[task]) throw new Error(`There is no task “${task}”, only ${Object.keys(TASKS).join(', ')}.`);
  const [run, ...example] = TASKS[task];
  if (rest.length < example.length)
    throw new Error(`Some words are missing. Type: npm run questions -- ${task} ${example.join(' ')}`);
  await run(...rest);
} catch (error) {
  // A writer of questions needs the message, not the call stack.
  console.error((error as Error).message);
  process.exitCode = 1;
}
