// Questions as they are written: one a line, the right answer first.
//   Which bird lays the largest eggs? | Ostrich | Swan | Emu | Condor
import { createHash } from 'node:crypto';
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';

export interface Draft {
  question: string;
  /** The right one comes first. */
  answers: string[];
}

export function readDrafts(text: string): Draft[] {
  return text
    .split('\n')
    .filter((line) => line.trim() && !line.startsWith('#'))
    .map((line) => {
      const [question = '', ...answers] = line.split('|').map((part) => part.trim());
      if (answers.length !== 4)
        throw new Error(`Write “Question? | Right | Wrong | Wrong | Wrong” in place of “${line}”.`);
      return { question, answers };
    });
}

/** Makes a record, with the answers in an order that follows from the question: the same on every machine. */
export function toRecord({ question, answers }: Draft, id: number): TriviaQuestion {
  const dice = [...createHash('sha1').update(question).digest()];
  const order = answers.map((answer, i) => ({ answer, i, at: dice[i]! * 256 + dice[i + 4]! }));
  order.sort((one, other) => one.at - other.at || one.i - other.i);
  const [ot_1, ot_2, ot_3, ot_4] = order.map(({ answer }) => answer) as [string, string, string, string];
  return { id, vo: question, ot_1, ot_2, ot_3, ot_4, otv: order.findIndex(({ i }) => i === 0) + 1 };
}
