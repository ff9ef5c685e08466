import { expect, test } from 'vitest';
import { POOLS, readBank } from '../content/banks.ts';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

/** The number of the right answer, by the question's text and its first answer. */
const right = new Map(
  POOLS.flatMap(({ name }) => readBank(name)).map(({ vo, ot_1, otv }) => [vo + ot_1, otv]),
);

async function startTrivia(phone: Phone) {
  await visit('', { notebook: true, ...phone });
  await player.tap('bonus');
  await player.sees('Trivia');
}

const triviaReports = async () =>
  (await player.reports()).filter(([event]) => event === 'Trivia').map(([, parameters]) => parameters);

async function rightAnswer(): Promise<number> {
  const [question = '', first = ''] = (await player.texts()).slice(-5);
  return right.get(question + first) ?? 0;
}

/** Waits for a question and answers it, after `wrongTaps` wrong answers. Returns the texts that were on the screen. */
async function answer(wrongTaps = 0) {
  await player.later(900);
  const otv = await rightAnswer();
  const others = [1, 2, 3, 4].filter((number) => number !== otv);
  for (const number of others.slice(0, wrongTaps)) await player.tap(`answerDesk${number}`);
  await player.tap(`answerDesk${otv}`);
  const said = await player.texts();
  await player.later(1400);
  return said;
}

test('a newcomer reads the rules, plays fifteen questions, doubles the energy won, and plays again', async () => {
  await startTrivia({ ads: true, store: { energy: '100' } });
  expect(await player.texts()).toContain('Добро пожаловать!');
  await player.later(2400);
  await expect.poll(() => player.texts()).toContain('Правила игры');
  await player.later(3000);
  await player.hammer('textChanse2');

  for (let step = 1; step <= 15; step++) {
    expect(await player.texts()).toContain(`Вопрос ${step} из 15`);
    const wrongTaps = step === 4 ? 3 : step === 9 ? 1 : 0;
    const said = await answer(wrongTaps);
    expect(said.includes('Правильно!\n +1 очко')).toBe(wrongTaps === 0);
  }
  expect(await player.texts()).toContain('Поздравляю!\n Вы выиграли 13 энергии');
  await player.later(3500);
  await player.sees('TriviaWin');
  // The energy is safe before the payout counts it in the top bar.
  expect(await player.texts()).toEqual(expect.arrayContaining(['13', '100']));
  expect((await player.store()).energy).toBe('113');

  await player.page.evaluate('adStandIn.next = "pays"');
  await player.hammer('double_trivia');
  await player.page.waitForFunction('adStandIn.next === null');
  await player.reads('26');
  expect((await player.store()).energy).toBe('126');
  await player.later(3100);
  expect(await player.texts()).not.toContain('Нет, спасибо.');
  await player.hammer('textClose');
  await player.sees('Trivia');
  expect(await player.texts()).toEqual(expect.arrayContaining(['Начнем игру!', '126']));
  expect(await player.store()).toMatchObject({ energy: '126', trivia_tutorial: '2' });
  expect(await triviaReports()).toEqual([
    { action: 'Tutorial' },
    { action: 'TutorialComplete' },
    { action: 'TutorialComplete' },
    { action: 'VideoAds' },
    { winEnergy: 26 },
    { action: 'Close' },
  ]);
});

test('a player who knows no answer still plays to the end, in English, and declines the video', async () => {
  await startTrivia({ ads: true, language: 'en-GB', store: { energy: '100', trivia_tutorial: '2' } });
  expect(await player.texts()).toContain("Let's play!");
  await player.later(2400);
  for (let step = 1; step <= 15; step++) {
    await expect.poll(() => player.texts()).toContain(`Question ${step} of 15`);
    await answer(1);
  }
  expect(await player.texts()).toContain('Congratulations!\n You won 0 energy!');
  await player.later(3500);
  await player.sees('TriviaWin');
  await player.later(3000);
  await player.page.evaluate('adStandIn.next = "closes"');
  await player.hammer('textChanse');
  await player.sees('Trivia');
  await player.page.waitForFunction('adStandIn.next === null');
  expect(await triviaReports()).toEqual([
    { action: 'TutorialComplete' },
    { action: 'No chanse' },
    { winEnergy: 0 },
  ]);
  await player.tap('trivia_close');
  await player.sees('MainMenu');
});

test('the last answer wins the energy, and the payout does not call back a player who leaves', async () => {
  await startTrivia({ store: { energy: '100', trivia_tutorial: '2' } });
  await player.later(2400);
  await player.reads('Вопрос 1 из 15');
  await player.page.evaluate('Object.assign(gc.round, { step: 15, points: 8 })');
  await answer();
  expect((await player.store()).energy).toBe('109');
  await player.later(1500);
  await player.tap('trivia_close');
  await player.later(2000);
  await player.sees('MainMenu');
  expect((await player.store()).energy).toBe('109');
});

test('two fingers on two answers count as one, and without ads the player can go on at once', async () => {
  await startTrivia({ store: { energy: 'much', trivia_tutorial: '2' } });
  await player.later(2400);
  await expect.poll(() => player.texts()).toContain('Вопрос 1 из 15');
  await player.later(900);
  const otv = await rightAnswer();
  const other = await player.find(`answerDesk${(otv % 4) + 1}`);
  await player.touch('touchStart', await player.find(`answerDesk${otv}`), other);
  await player.touch('touchEnd');
  await player.hammer('soundBtn');
  await player.later(1400);
  expect(await player.texts()).toContain('Вопрос 2 из 15');

  await player.page.evaluate('Object.assign(gc.round, { step: 15, points: 0 })');
  await answer(1);
  await player.later(3500);
  await player.sees('TriviaWin');
  await player.later(1000);
  expect(await player.texts()).not.toContain('Нет, спасибо.');
  await player.tap('textClose');
  await player.sees('Trivia');
  expect(await player.store()).toMatchObject({ energy: '20', soundSet: '1' });
});
