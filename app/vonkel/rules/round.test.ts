import { expect, test } from 'vitest';
import { Clock } from '../../kit/rules/clock.ts';
import { captionSize, type LevelQuestion } from './question.ts';
import { Round, roundTime } from './round.ts';

const ask = (type: LevelQuestion['type'], rightans: number): LevelQuestion => ({
  id: 9,
  type,
  rightans,
  question: '?',
  picid: '',
  answer1: 'a',
  answer2: 'b',
  answer3: 'c',
  answer4: 'd',
});

function play(questions: LevelQuestion[], { currentRound = 1, chance = 0 } = {}) {
  const sounds: string[] = [];
  const clock = new Clock();
  const round = new Round({
    currentRound,
    questions,
    clock,
    random: () => chance,
    playSound: (sound) => sounds.push(sound),
    timeIsUp: () => sounds.push('alarm'),
    winRound: (seconds, lives) => ({ label: 'winGameEnd', scores: seconds * lives }),
  });
  return { round, clock, sounds };
}

test('a level is played to its end: wrong options leave the desk, the right one leads on', () => {
  const { round, clock, sounds } = play([ask('1', 3), ask('3', 2), ask('2', 1)]);
  const taps = [1, 1, 4, 3, 3, 1, 2, 2, 1, 1].map((option) => round.selectAnswer(option));
  expect(taps).toEqual([
    ...['wrong', null, 'wrong', 'right'],
    ...[null, 'wrong', 'right'],
    ...['wrong', 'won', null],
  ]);
  expect(sounds).toEqual(['false', 'false', 'true', 'false', 'true', 'false', 'winner']);
  clock.advance(5000);
  expect([round.scoreLine?.scores, round.timeBar.fill]).toEqual([330, 1]);
});

test.each([
  [0, [1, 2, 3, 4]],
  [0.25, [2, 3, 4, 1]],
  [0.5, [3, 4, 1, 2]],
  [0.99, [4, 1, 2, 3]],
])('with chance %d, four pictures lie as %o, and captions in their order', (chance, order) => {
  expect(play([ask('2', 1)], { chance }).round.options).toEqual(order);
  expect(play([ask('1', 1)], { chance }).round.options).toEqual([1, 2, 3, 4]);
});

test.each([
  // level, seconds played, points
  [1, 52.6, 171],
  [1, 52.5, 174],
  [2, 0, 480],
  [3, 109.6, 300],
  [104, 500, 0],
])('level %i won after %d seconds brings %i points', (currentRound, seconds, points) => {
  const { round, clock, sounds } = play([ask('1', 1)], { currentRound });
  clock.advance(seconds * 1000);
  expect(round.timeBar.fill).toBeCloseTo(Math.max(0, 1 - seconds / roundTime(currentRound)));
  expect(sounds).toEqual(points ? [] : ['alarm']);
  round.selectAnswer(1);
  expect(round.scoreLine?.scores).toBe(points);
});

test('long captions are written smaller, in a duel a little earlier', () => {
  const sizes = [17, 18, 19].map((length) => [
    captionSize('x'.repeat(length), 'round'),
    captionSize('x'.repeat(length), 'duel'),
  ]);
  expect(sizes).toEqual([
    [22, 22],
    [22, 18],
    [18, 18],
  ]);
});
