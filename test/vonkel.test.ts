/*
 * Plays levels and a duel of the level quiz from the map. Questions and right answers are read
 * from the JSON files under `app/`, so the tests follow the content when it changes. `open` waits
 * for the map, `playLevel` answers a level through, and `record` reads the saved progress, which
 * is compared with what the screen says.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import type { LevelQuestion } from '../app/vonkel/rules/question.ts';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

const open = (phone: Phone) => visit('vonkel', { width: 640, height: 360, ...phone }, 'LevelSelect');

const read = <Record>(file: string): Record[] => JSON.parse(readFileSync(`app/${file}.json`, 'utf8'));

const record = async () => JSON.parse((await player.store()).data_vonkel ?? '');

async function playLevel(language: string, level: number): Promise<void> {
  await player.tap(`card${level}`);
  // The game has to ask the questions in the file's order. Waiting for each text keeps a tap from
  // landing on the question before it, and `rightans` is the button's number as it stands.
  for (const { question, rightans } of read<LevelQuestion>(`vonkel/levels/${language}/${level}`)) {
    await player.reads(question);
    await player.tap(`questBtn${rightans}`);
  }
}

test('a newcomer wins the first level, which is still won after a reload', async () => {
  await open({ language: 'en-US', notebook: true });
  await playLevel('en', 1);
  await player.reads('You win!');
  // The score isn't fixed in advance: it is taken from the store, and the win panel, the map and
  // the reloaded map must all show it.
  const { level, scores } = await record();
  expect(level).toBe(2);
  await player.reads(`Current scores: ${scores}`);
  await player.tap('winGameClose');
  await player.reads(`Total scores: ${scores}`);
  expect(await player.reports()).toEqual([
    ['Round', { Round: 1 }],
    ['RoundVonkel', { Round: 1 }],
  ]);
  await player.page.reload();
  await player.reads(`Total scores: ${scores}`);
  await player.tap('card2');
  await player.reads('Question 1');
}, 120_000);

test('a wrong answer disappears, the sound stays off, and the player can go to the hub and come back', async () => {
  // A record that can't be read counts as a new player's.
  await open({ language: 'en-US', store: { data_vonkel: '{"level":' } });
  await player.tap('card1');
  await player.tap('gameSoundBtn');
  // This relies on answer 1 being wrong in the first question of level 1; a change to that
  // question can break the test.
  await player.tap('questBtn1');
  await player.misses('questBtn1');
  expect((await player.store()).sound).toBe('0');
  await player.tap('gameMenuBtn');
  await player.tap('menuMenuBtn');
  await player.page.waitForURL(/[/]index.html$/);
  await player.tap('vonkel');
  await player.tap('card1');
  await player.page.waitForFunction('gc.page.sounds.isOn === false');
});

test('a duel without answers is lost, one with only right answers opens the next level', async () => {
  const bank = read<TriviaQuestion>('db/ru1');
  await open({ store: { data_vonkel: '{"level":7,"scores":900,"energy":999}' }, ads: true });
  await player.tap('card7');
  await player.sees('Pvp');
  await player.later(10_000);
  // 25 × 30 seconds pass without an answer, enough for the duel to run to its end by itself.
  await player.later(25 * 30_000);
  await player.reads('Победил игрок 2');
  await player.tap('pvpOkBtn');
  await player.page.click('text=Закрыть');
  expect((await record()).level).toBe(7);

  // Without ads nothing covers the map between duels, so the loop can go straight to the next one.
  await player.ads({ absent: true });
  // The opponent may also answer everything: then the duel is a draw, and is played again.
  while ((await record()).level === 7) {
    await player.tap('card7');
    await player.sees('Pvp');
    await player.later(10_000);
    while (!(await player.texts()).includes('Результаты')) {
      const texts = await player.texts();
      // The first answer has to match too, since the wording alone may fit several questions of
      // the bank. `otv` then serves as the button's number.
      const asked = bank.find(({ vo, ot_1 }) => texts.includes(vo) && texts.includes(ot_1));
      await player.tap(`questBtn${asked?.otv}`);
    }
    await player.tap('pvpOkBtn');
  }
  await player.tap('card8');
  await player.reads(read<LevelQuestion>('vonkel/levels/ru/8')[0]!.question);
}, 120_000);
