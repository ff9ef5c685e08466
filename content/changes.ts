// What `file`, `level` and `mend` do to the banks: each returns those that change, or throws why it takes nothing.
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import { answersOf, isQuizLevel, isShort, LINKS, POOLS, type Pool, readBank, TEXT_LEVELS } from './banks.ts';
import { type Draft, toRecord } from './drafts.ts';
import { doubles, type Fault, faultsOf } from './faults.ts';
import {
  checkPlayed,
  faultsOfQuizLevel,
  type Language,
  linkedTo,
  QUESTIONS,
  questionsIn,
  withLinks,
} from './quiz-levels.ts';

/** Banks by name. */
export type Banks = Record<string, readonly TriviaQuestion[]>;

/** Adds questions to a pool's last grade. The games draw the others by position, so those can't grow. */
export function withAdded(grade: string, name: string, drafts: readonly Draft[]): Banks {
  const { parts } = poolNamed(name);
  const at = parts.findIndex((part) => part.grade === grade);
  const last = parts.at(-1)!.grade;
  if (at < 0) throw new Error(`${name} has no grade ${grade}. New questions go into grade ${last}.`);
  if (grade !== last) {
    const from = parts.slice(0, at).reduce((sum, { wanted }) => sum + wanted, 1);
    const to = from + parts[at]!.wanted - 1;
    throw new Error(
      `${name} only grows in grade ${last}: grade ${grade} is always its questions ${from} to ${to}.
To replace one, write its number before yours, as in “${to}. Question? | Right | Wrong | Wrong | Wrong”, and type
npm run questions -- mend ${name} new.txt`,
    );
  }
  const records = readBank(name);
  const added = drafts.map((draft, i) => toRecord(draft, records.length + i + 1));
  return checked(name, [...records, ...added]);
}

/** Replaces a level's questions, except those that an English level takes from the pool. */
export function withLevel(bank: string, drafts: readonly Draft[]): Banks {
  checkPlayed(bank);
  const links = linkedTo(bank, readBank(LINKS.bank));
  const own = QUESTIONS - links.length;
  if (drafts.length !== own) {
    const others = links.map(({ vo }) => `\n“${vo}” stays: it comes from ${LINKS.bank}.`).join('');
    throw new Error(`${bank} takes ${own} questions, not ${drafts.length}.${others}`);
  }
  return checked(bank, [...links, ...drafts.map((draft, i) => toRecord(draft, links.length + i + 1))]);
}

/** Replaces questions, written with their numbers, also in the levels that take them from their pool. */
export function withMended(bank: string, drafts: readonly Draft[]): Banks {
  const before = questionsOf(bank);
  const records = [...before];
  const links = isQuizLevel(bank) ? linkedTo(bank, readBank(LINKS.bank)) : [];
  for (const { question, answers } of drafts) {
    const [, number, text = question] = question.match(/^(\d+)\. (.+)$/) ?? [];
    const id = Number(number);
    if (!records[id - 1]) {
      throw new Error(
        `“${question}” needs the number of the question that it replaces, 1 to ${records.length}, as in “1. ${text}”.`,
      );
    }
    if (links[id - 1]) {
      const there = readBank(LINKS.bank).find(({ vo }) => vo === links[id - 1]!.vo)!;
      throw new Error(
        `Question ${id} of ${bank} is ${there.id} of ${LINKS.bank}. Write yours as “${there.id}. ${text}”, and type
npm run questions -- mend ${LINKS.bank} new.txt`,
      );
    }
    if (records[id - 1] !== before[id - 1]) throw new Error(`There are two questions with the number ${id}.`);
    records[id - 1] = toRecord({ question: text, answers }, id);
  }
  const levels = bank === LINKS.bank ? withLinks(records) : {};
  refuse(Object.entries(levels).flatMap(([level, questions]) => faultsOfQuizLevel(level, questions)));
  return {
    ...checked(bank, records),
    ...levels,
    ...(bank === TEXT_LEVELS.from && { [TEXT_LEVELS.name]: renewedTextLevels(before, records) }),
  };
}

/** Text levels keep their places, and ask what their questions have become. */
function renewedTextLevels(
  before: readonly TriviaQuestion[],
  after: readonly TriviaQuestion[],
): TriviaQuestion[] {
  const wording = (question: TriviaQuestion) => [question.vo, ...answersOf(question)].join('|');
  const places = new Map(before.map((question, i) => [wording(question), i]));
  return readBank(TEXT_LEVELS.name).map((level) => {
    const question = after[places.get(wording(level)) ?? -1];
    if (!question) return level;
    if (!isShort(question)) {
      throw new Error(
        `Question ${question.id} of ${TEXT_LEVELS.from} is also text level ${level.id}, which has room for ${TEXT_LEVELS.question} characters, and for ${TEXT_LEVELS.answer} in an answer.`,
      );
    }
    return { ...question, id: level.id, otvetTrue: '' };
  });
}

/** Returns the questions of a pool or of a level of the level quiz. */
export function questionsOf(bank: string): TriviaQuestion[] {
  if (isQuizLevel(bank)) checkPlayed(bank);
  else poolNamed(bank);
  return readBank(bank);
}

function poolNamed(name: string): Pool {
  const pool = POOLS.find((one) => one.name === name);
  if (!pool) throw new Error(`There is no pool “${name}”, only ${POOLS.map((one) => one.name).join(', ')}.`);
  return pool;
}

/** Returns a bank with its new records, or throws the faults that the tests would find in them. */
function checked(bank: string, records: readonly TriviaQuestion[]): Banks {
  const pool = POOLS.find(({ name }) => name === bank);
  refuse(pool ? faultsOf(pool, records) : faultsOfQuizLevel(bank, records));
  const [twice] = doubles(questionsIn(bank.slice(0, 2) as Language, { [bank]: records }));
  if (twice)
    throw new Error(`Nothing has changed, since these ask the same: “${twice[0].vo}” and “${twice[1].vo}”`);
  return { [bank]: records };
}

export function refuse(faults: readonly Fault[]): void {
  if (!faults.length) return;
  const lines = faults.map(({ bank, id, fault }) => `  ${bank} ${id}: ${fault}`);
  throw new Error(['Nothing has changed, since this is wrong:', ...lines].join('\n'));
}
