import { describe, expect, test } from 'vitest';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

/** Opens the hub and taps a card of the menu, which leads to `state`. */
async function enter(card: 'trivia' | 'fake', state: string, phone: Phone = {}) {
  await visit('', { notebook: true, ...phone });
  await player.tap(card);
  await player.sees(state);
}

/** Names of the four answers' buttons, the right one first. */
async function answers(): Promise<string[]> {
  const asked = await player.page.waitForFunction('gc.board && gc.quiz.question');
  const { otv, ans } = (await asked.jsonValue()) as { otv?: number; ans?: 0 | 1 };
  if (otv) return [otv, ...[1, 2, 3, 4].filter((card) => card !== otv)].map((card) => `kart${card}`);
  return ans ? ['gameTrueBtn', 'gameFakeBtn'] : ['gameFakeBtn', 'gameTrueBtn'];
}

async function win(title: string) {
  const [right] = await answers();
  await player.tap(right!);
  await player.reads(title);
  await player.hammer('btnNext');
}

const levelReports = async () => (await player.reports()).filter(([event]) => event.startsWith('Round'));

describe('picture levels', () => {
  test('pay for each try that is left, and lead on', async () => {
    await enter('trivia', 'Game', { store: { kristal: '7' } });
    const [right, wrong] = await answers();
    await player.hammer(wrong!);
    await player.tap(right!);
    // The win is stored at once: nothing is lost by leaving now.
    expect(await player.store()).toMatchObject({ currentRound: '2', kristal: '10' });
    await player.reads('Уровень 1');
    await player.hammer('btnNext');
    await player.reads('2');
    expect(await player.store()).toMatchObject({
      caseCount: '1',
      currentRound: '2',
      isCat: '0',
      kristal: '10',
    });
    expect(await levelReports()).toEqual([['Round', { Round: 2 }]]);
    await player.tap('menuBtn');
    await player.sees('MainMenu');
  });

  test('end at 440, and questions in words follow', async () => {
    await enter('trivia', 'Game', { language: 'en-US', store: { currentRound: '440' } });
    await win('Level 440');
    await player.sees('Game2');
    await win('Level 441');
    await player.reads('442');
    expect(await levelReports()).toEqual([
      ['Round', { Round: 441 }],
      ['Round', { Round: 442 }],
    ]);
  });

  test('wait for the first chests, whose kitten asks for a rating', async () => {
    await enter('trivia', 'Sunduk', { store: { currentRound: '3' } });
    for (const chest of ['sunduk', 'sunduk2', 'sunduk3']) await player.tap(chest);
    await player.tap('textChanse3');
    await player.sees('Game');
    await player.reads('Супер Котёнок твой!');
    await player.tap('getBtn');
    await win('Уровень 3');
    await player.reads('4');
  });

  test('invite the owner of a kitten to the farm', async () => {
    await enter('trivia', 'Game', { language: 'en-US', store: { currentRound: '5', isCat: '1' } });
    await player.tap('menuFarm');
    await player.reads('Tired of questions?');
    await player.tap('closeBtn');
    await player.tap('cat');
    await win('Level 5');
    await player.reads('6');
    await player.tap('menuFarm');
    await player.tap('getBtn');
    await player.page.waitForFunction('location.pathname.includes("farm")');
  });
});

test('the text levels end with a notice, and go on without end', async () => {
  await enter('trivia', 'Game2', { language: 'en-US', store: { currentRound: '1819', kristal: '0' } });
  await win('Level 1819');
  await player.reads('1820');
  await win('Level 1820');
  await player.reads('Well done!');
  await player.tap('getBtn');
  await player.sees('Game3');
  await win('Correct');
  await player.reads('1822');
  expect(await player.store()).toMatchObject({ currentRound: '1822', kristal: '12' });
  expect(await levelReports()).toHaveLength(2);
});

describe('real or fake', () => {
  test('pays a crystal for the right verdict', async () => {
    await enter('fake', 'GameTrue', { store: { kristal: '7' } });
    await win('ПРАВИЛЬНО');
    await player.reads('2');
    expect(await player.store()).toMatchObject({ currentRound: '1', currentRound_true: '2', kristal: '8' });
    expect(await levelReports()).toEqual([['RoundTrue', { Round: 2 }]]);
  });

  test('lets a wrong verdict pass further on, without calling it right', async () => {
    // Only a quarter of the verdicts is judged here: those with a random number above 0.75.
    const before = 'const { random } = Math; Math.random = () => random() * 0.7';
    await enter('fake', 'GameTrue', { before, store: { currentRound_true: '90', kristal: '7' } });
    const [, wrong] = await answers();
    await player.tap(wrong!);
    await player.reads('ЭТО ФЭЙК!');
    expect(await player.texts()).not.toContain('ПРАВИЛЬНО');
    await player.tap('btnNext');
    await player.reads('91');
    expect(await player.store()).toMatchObject({ currentRound_true: '91', kristal: '8' });
  });

  test('begins anew after its last picture', async () => {
    await enter('fake', 'GameTrue', { language: 'en-US', store: { currentRound_true: '308' } });
    await player.tap('gameFakeBtn');
    await player.reads("IT'S FAKE!");
    await player.tap('btnNext');
    await player.reads('1');
    expect((await player.store()).currentRound_true).toBe('1');
  });
});

describe('without energy', () => {
  test('a video pays for going on', async () => {
    await enter('trivia', 'Game', { ads: true, store: { energy: '0' } });
    await player.reads('Закончилась энергия!');
    await player.ads({ next: 'pays' });
    await player.tap('getBtn');
    await player.reads('20');
    await win('Уровень 1');
    await player.reads('2');
    expect((await player.store()).energy).toBe('20');
  });

  test('and without a video, the way leads to the menu', async () => {
    await enter('fake', 'GameTrue', { language: 'en-US', store: { energy: '-3' } });
    await player.tap('getBtn');
    await player.reads('Ads not loaded.\n Try again later.');
    await player.tap('closeBtn');
    await player.sees('MainMenu');
  });
});

test('damaged texts in the store still make a first level', async () => {
  const keys = ['kristal', 'energy', 'caseCount', 'isCat', 'soundSet'];
  const damaged = Object.fromEntries(keys.map((key) => [key, '{"?']));
  await enter('trivia', 'Game', { store: { ...damaged, currentRound: '1e3' } });
  await win('Уровень 1');
  await player.reads('2');
  expect(await player.store()).toMatchObject({ currentRound: '2', kristal: '5' });
});

/** Notes everything that the page stores, and turns drawing off to save time. */
const WILD = `
  window.stored = [];
  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (key, text) {
    stored.push([key, Number(text)]);
    setItem.call(this, key, text);
  };
  for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext]) prototype.drawElements = () => {};`;

test('half a minute of twenty taps a second neither breaks a round nor pays it twice', {
  timeout: 180_000,
}, async () => {
  const store = { currentRound: '20', kristal: '1' };
  await enter('trivia', 'Game', { ads: true, clock: true, before: WILD, store });
  // Stay on this screen: from the menu the finger would soon tap its way into another game.
  await player.page.evaluate(`{
    const { page } = gc;
    const { go } = page;
    page.go = (state, ...data) => go.call(page, state === 'MainMenu' ? 'Game' : state, ...data);
  }`);
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed % below;
  };
  const tapAnywhere = async () => {
    await player.page.touchscreen.tap(random(360), random(640));
    await player.page.clock.runFor(50);
  };
  const won = async () => (await player.store()).currentRound !== '20';
  for (let taps = 0; taps < 600 || !(await won()); taps++) await tapAnywhere();
  const stored = await player.page.evaluate<[string, number][]>('stored');
  let [paid, crystals, level] = [1, 1, 20];
  stored.forEach(([key, value], i) => {
    if (key !== 'kristal') return;
    // A win stores the crystals first and the level after them, and both again if a wrong answer follows at once.
    const next = stored[i + 1]!;
    if (next[1] > level) [paid, level] = [crystals, level + 1];
    expect(next).toEqual(['currentRound', level]);
    expect([1, 2, 3, 4]).toContain(value - paid);
    crystals = value;
  });
  expect(await player.store()).toMatchObject({ currentRound: `${level}`, kristal: `${crystals}` });
  await player.page.evaluate('gc.page.go("Game")');
  // If the finger has won the kitten, its popup comes first.
  while (!(await player.page.evaluate('gc.board && gc.quiz.question'))) await tapAnywhere();
});
