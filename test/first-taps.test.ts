// A newcomer's first taps on each page, in Chromium and in WebKit, the engine of iPhones. Both lack what browsers of
// 2020 lacked.
import { readFileSync } from 'node:fs';
import { describe, expect, inject, test } from 'vitest';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';
import { openFirstLevel, playOn } from './puzzle-strokes.ts';

const upright = { width: 390, height: 844 };
const lying = { width: 844, height: 390 };

/** Takes functions from the browser that Chrome had not yet in version 80. */
const OF_2020 = `for (const [owner, ...names] of [
  [window, 'reportError', 'structuredClone'],
  [Array.prototype, 'at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'],
  [String.prototype, 'at', 'replaceAll'],
  [Object, 'groupBy', 'hasOwn'],
  [Promise, 'any', 'try', 'withResolvers'],
  [Intl, 'Segmenter'],
  [Element.prototype, 'replaceChildren'],
]) for (const name of names) delete owner[name];`;

/** Runs in the page: returns texts whose letters came too late. Written once more, they are wider or narrower. */
async function lateLetters(): Promise<string[]> {
  type Thing = { type: string; text: string; width: number; list?: Thing[]; updateText(): void };
  const written = (list: Thing[]): Thing[] =>
    list.flatMap((thing) => (thing.type === 'Text' ? [thing] : written(thing.list ?? [])));
  await document.fonts.ready;
  const { gc } = window as unknown as { gc: { children: { list: Thing[] } } };
  return written(gc.children.list).flatMap((line) => {
    const { width } = line;
    line.updateText();
    return line.width === width ? [] : [line.text];
  });
}

async function open(folder: string, phone: Phone, firstScreen?: string): Promise<void> {
  await visit(folder, { ...phone, before: OF_2020 }, firstScreen);
  expect(await player.page.evaluate(lateLetters)).toEqual([]);
}

describe.skipIf(!inject('browser'))('a newcomer', () => {
  test('answers a question of the picture quiz', async () => {
    await open('', upright);
    await player.tap('trivia');
    const right = await player.page.waitForFunction('gc.board && gc.quiz.question.otv');
    await player.tap(`kart${await right.jsonValue()}`);
    await player.reads('Уровень 1');
  });

  test('answers a question of the quiz show', async () => {
    await open('vantry', lying);
    await player.tap('questClose');
    await player.tap('menuPlay');
    await player.sees('Game');
    await player.ready('btnTakeBank');
    await player.tap(`answerDesk${await player.page.evaluate('gc.round.questionOtv')}`);
    await player.later(5000);
    await player.reads('$100');
  });

  test('answers a question of the level quiz', async () => {
    const [question] = JSON.parse(readFileSync('app/vonkel/levels/ru/1.json', 'utf8'));
    await open('vonkel', lying, 'LevelSelect');
    await player.tap('card1');
    await player.tap(`questBtn${question.rightans}`);
    await player.reads('Вопрос 2');
  });

  test('makes the pig of the first brain-teaser grunt', async () => {
    await open('fbi', upright, 'Menu');
    await player.tap('edBtn');
    await player.later(2000);
    await player.tap('mapPin1');
    await player.sees('Game');
    await player.later(2500);
    await player.tap('lvl31Pig');
    await player.reads('49');
  });

  test('plants an aubergine on the farm', async () => {
    await open('farm', upright, 'Game');
    await player.tap('ground0');
    await player.tap('cardeggplant');
    await player.reads('Собери 20 монет');
  });

  test('joins three fruits on the island', async () => {
    await open('puzzle', lying, 'Preloader');
    await openFirstLevel();
    // There are nine strokes at first.
    while (!(await player.texts()).includes('8')) await playOn();
  });

  test('runs with the cat under the tower', async () => {
    await open('cat_clear', lying);
    for (const words of ['traningBtn', 'traningBtn2', 'traningBtn']) {
      await player.ready(words);
      await player.tap(words);
    }
    await player.page.waitForFunction('gc.round.movementEnable');
    const cat = () => player.page.evaluate<number>('gc.round.cat.x');
    const before = await cat();
    await player.hold('arrowLeftControl', 1000);
    expect(await cat()).toBeLessThan(before);
  });

  test('shoots an asteroid', async () => {
    await open('zolvo', upright);
    await player.tap('menuBtnPlay');
    await player.sees('Game');
    while ((await player.page.evaluate('gc.flight.score')) === 0) await player.later(1000);
  });
});
