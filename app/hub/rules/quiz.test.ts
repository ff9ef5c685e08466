import { describe, expect, test } from 'vitest';
import type { TriviaQuestion, Verdict } from '../../kit/questions/banks.ts';
import { endlessLevels, pictureLevels, realOrFake, textLevels } from './modes.ts';
import { type Mode, Quiz, type QuizStart } from './quiz.ts';

/** Banks in which a question's id is its place. The right answer is card 2, or the verdict "fake" (0). */
const cards = Array.from({ length: 1400 }, (_, id) => ({ id, otv: 2 }) as TriviaQuestion);
const stories = Array.from({ length: 311 }, (_, id): Verdict => ({ id, ans: 0 }));

const MODES = {
  pictures: [pictureLevels('ru'), cards],
  'English pictures': [pictureLevels('en'), cards],
  texts: [textLevels, cards],
  'endless texts': [endlessLevels, cards],
  'real or fake': [realOrFake, stories],
} as unknown as Record<string, [Mode<{ id: number }>, { id: number }[]]>;

const freshMemory = () => ({ roundCase: 0, roundCases: 0, statusCase: 1 });

function begin(name: string, level: number, start: Partial<QuizStart> = {}) {
  const [mode, bank] = MODES[name]!;
  const quiz = new Quiz(mode, {
    level,
    kristal: 10,
    memory: freshMemory(),
    random: () => 0.9999,
    ...start,
  });
  const ask = () => {
    const { upcoming } = quiz;
    const other = quiz.next();
    expect(other).toBe(upcoming);
    if (!other) quiz.ask(bank);
    return other;
  };
  return { quiz, other: ask(), ask };
}

/**
 * Gives the answers one after another, then calls `win` twice: the second call must pay nothing. Returns what was
 * stored before the first call.
 */
function play({ quiz }: ReturnType<typeof begin>, ...answers: number[]) {
  for (const answer of answers) quiz.answer(answer);
  const { won } = quiz;
  quiz.win();
  quiz.win();
  return won;
}

describe('a question', () => {
  test.each([
    // answers → crystals
    ['pictures', 10, [2], 4],
    ['pictures', 10, [1, 3, 4, 2], 1],
    // No answer counts twice, but other wrong answers still cost crystals until the win is paid.
    ['texts', 500, [1, 1, 1, 2, 2, 3], 2],
    ['texts', 500, [1], 0],
    ['real or fake', 10, [0], 1],
    ['real or fake', 10, [1, 0], 0],
  ])('of %s, level %d, answered %j, pays %d', (mode, level, answers, crystals) => {
    const game = begin(mode, level);
    expect(play(game, ...answers)?.kristal ?? 10).toBe(10 + crystals);
    expect(game.quiz.kristal).toBe(10 + crystals);
    expect(game.quiz.currentRound).toBe(level + (answers.some((answer) => answer % 2 === 0) ? 1 : 0));
  });

  test('is over once its win is paid', () => {
    const game = begin('pictures', 10);
    play(game, 2);
    expect(game.quiz.answer(1)).toBeNull();
  });

  test.each([
    [83, 0, 'wrong'],
    [84, 0.74, 'right'],
    [84, 0.75, 'wrong'],
  ])('with a fake picture: "real" at level %d, with a draw of %d, is %s', (level, draw, verdict) => {
    expect(begin('real or fake', level, { random: () => draw }).quiz.answer(1)).toBe(verdict);
  });
});

test.each([
  // level → its question's place in the bank, the level stored after its win
  ['pictures', 1, 0, 2],
  ['pictures', 5, 4, 7],
  ['English pictures', 5, 4, 6],
  ['English pictures', 3, 2, 5],
  ['English pictures', 379, 378, 381],
  ['English pictures', 380, 379, 382],
  ['pictures', 440, 439, 441],
  // A stored number that can't be a level counts as level 1.
  ['pictures', -7, 0, 2],
  ['texts', 441, 0, 442],
  ['texts', 1820, 1379, 1821],
  ['endless texts', 5000, 1380, 5001],
  ['real or fake', 1, 1, 2],
  ['real or fake', 308, 308, 309],
  // Beyond the last story, the quiz begins with a random one.
  ['real or fake', 500, 308, 501],
])('%s: level %d asks question %d and leads to level %d', (mode, level, place, then) => {
  const game = begin(mode, level);
  expect(game.quiz.question?.id).toBe(place);
  expect(play(game, 0, 2)?.level).toBe(then);
});

test("the endless texts leave out their bank's first question", () => {
  expect(begin('endless texts', 1820, { random: () => 0 }).quiz.question?.id).toBe(1);
});

test('after a random start, the last tall story leads to the first', () => {
  const game = begin('real or fake', 500);
  play(game, 0);
  expect(game.ask()).toBeNull();
  expect(game.quiz.question?.id).toBe(1);
});

describe('another screen comes first:', () => {
  test('the chests, in place of every eleventh question', () => {
    const memory = freshMemory();
    const turns = Array.from({ length: 22 }, () => begin('pictures', 7, { memory }).other);
    expect(turns.flatMap((turn, i) => (turn === 'Sunduk' ? [i + 1] : []))).toEqual([11, 22]);
  });

  test.each([
    // level, questions since the last chests, any chests shown yet → whose turn it is
    ['pictures', 3, 0, 0, 'Sunduk'],
    ['pictures', 3, 0, 1, null],
    ['real or fake', 3, 0, 0, null],
    ['pictures', 441, 0, 1, 'Game2'],
    ['pictures', 441, 10, 1, 'Game2'],
    ['texts', 1821, 0, 1, 'Game3'],
    ['texts', 1821, 10, 1, 'Sunduk'],
    ['endless texts', 1821, 0, 1, null],
    ['real or fake', 309, 0, 1, 'GameTrue'],
    ['real or fake', 309, 10, 1, 'GameTrue'],
    ['real or fake', 310, 0, 1, null],
  ])('%s, level %d, %d questions after the last chests (%d): %s', (mode, level, asked, statusCase, turn) => {
    const memory = { roundCase: asked, roundCases: asked, statusCase };
    expect(begin(mode, level, { memory }).other).toBe(turn);
    // The count to the next chests begins again, whether the chests were shown or gave way to another screen.
    if (asked) expect(Object.values(memory)).toContain(0);
  });
});
