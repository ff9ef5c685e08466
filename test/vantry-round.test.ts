/*
 * Plays whole rounds of a quiz on the built page and checks what the round leaves in the store.
 * The right answers come from the same question banks as the game's, gathered before the first
 * test, so `answer` can pick a right or a wrong one from the texts on the screen. `startRound`
 * opens the page past the daily rewards and enters the game; `turn` then paces each step, and
 * `rounds` reads the result. The tests cover a lost round, a full win with lifelines, rescue by an
 * ad, and aimless tapping.
 */
import { expect, test } from 'vitest';
import { answersOf, POOLS, readBank } from '../content/banks.ts';
import { player, visit } from './play.ts';
import type { Phone } from './player.ts';

/** The right answers of each question. */
const right = new Map<string, string[]>();

for (const question of POOLS.flatMap(({ name }) => readBank(name))) {
  const answer = answersOf(question)[question.otv - 1]!;
  // Two questions may share their wording and differ in their answers, so the answers add up under
  // one text. A plain `set` would keep only the last, and `answer` could then take a right one for
  // wrong.
  right.set(question.vo, [...(right.get(question.vo) ?? []), answer]);
}

async function startRound(phone: Phone = {}) {
  // `store` comes after the spread and merges `phone.store` itself; otherwise a test that passes
  // its own store would lose the two quest entries and meet the rewards panel.
  await visit('vantry', {
    width: 480,
    height: 270,
    ...phone,
    // The daily rewards have been shown today already.
    store: { questDate: String(Math.round(Date.now() / 1000)), questCount: '1', ...phone.store },
  });
  await player.tap('menuPlay');
  await player.sees('Game');
}

/** Waits for a question, and answers it rightly or wrongly. */
async function answer(how: 'right' | 'wrong') {
  await turn();
  const texts = await player.texts();
  const some = texts.findIndex((text) => /^[A-D]: /.test(text));
  // After the fifty-fifty, answers can be blank, so the first lettered text need not be A. If "C:
  // …" stands at index 7, A's place is 7 - 2 = 5, and the question is the text before it, at 4.
  const first = some - 'ABCD'.indexOf(texts[some]![0]!);
  const answers = right.get(texts[first - 1]!)!;
  const isRight = (number: number) => answers.includes(texts[first + number - 1]!.slice(3));
  const isThere = (number: number) => texts[first + number - 1] !== '';
  // Blank answers are skipped before they are judged, since an emptied one would otherwise pass
  // for a wrong answer. The lowest number that fits is tapped.
  const number = [1, 2, 3, 4].find((one) => isThere(one) && isRight(one) === (how === 'right'));
  await player.tap(`answerDesk${number}`);
}

const turn = () => player.ready('btnTakeBank');

const rounds = async () => {
  const { gd_money, gd_questions, gd_round, inv } = await player.store();
  const table = JSON.parse(inv!) as Record<string, { cards?: number; level?: number }>;
  // The fixed list sets the order of the cards, so the tests can compare whole arrays however the
  // stored table is ordered. A count of 0 or none leaves the card out.
  const cards = ['mall', 'club', 'hotel', 'airport', 'factory', 'oil'].filter((key) => table[key]!.cards);
  return { money: gd_money, questions: gd_questions, round: gd_round, cards };
};

test('a player fails twice, is forgiven once, and keeps the cards won', async () => {
  await startRound();
  await answer('right');
  await answer('right');
  await answer('wrong');
  await answer('wrong');
  await player.ready('endPlay');
  expect(await player.texts()).toEqual(expect.arrayContaining(['Ваш выигрыш ', '$0']));
  await player.hammer('endPlay');
  await player.sees('MainMenu');
  expect(await rounds()).toEqual({ money: '0', questions: '2', round: '1', cards: ['mall'] });
});

test('a player takes every lifeline and wins a million', async () => {
  await startRound({ language: 'en-GB' });
  await turn();
  await player.tap('btnAudience');
  await player.ready('audienceClose');
  await player.hammer('audienceClose');
  await turn();
  await player.tap('btnCall');
  await player.ready('bubbleYes');
  await player.hammer('bubbleYes');
  await turn();
  await player.tap('btnFifty');
  // The fifty-fifty is still in force at step 1, so the first answer is chosen from what it left.
  // From step 6 to step 15 a bubble follows each answer and has to be confirmed before the round
  // goes on.
  for (let step = 1; step <= 15; step++) {
    await answer('right');
    if (step < 6) continue;
    await player.ready('bubbleYes');
    await player.tap('bubbleYes');
  }
  await player.ready('endPlay');
  await player.reads('You won ');
  await player.reads('$1000000');
  const cards = ['mall', 'club', 'hotel', 'airport', 'factory', 'oil'];
  expect(await rounds()).toEqual({ money: '1000000', questions: '14', round: '1', cards });
}, 120_000);

test('an ad that is closed early costs nothing, a watched one saves the round', async () => {
  const before =
    'addEventListener("OnRewardedAdReceivedRewardEvent", () => { isPaid = true; }); isPaid = false;';
  await startRound({ ads: true, before });
  await answer('wrong');
  for (const next of ['closes', 'paysAndStays'] as const) {
    await player.ready('bubbleYes');
    await player.page.waitForFunction('gc.page.ads.isReady("rewarded")');
    // What the next ad does is set before the tap that calls it. The wait for `null` below shows
    // that the ad has taken it up, so the second pass can't overwrite the first one's setting.
    await player.ads({ next });
    await player.tap('bubbleYes');
    await player.page.waitForFunction('adStandIn.next === null');
  }
  await player.page.waitForFunction('isPaid');
  // The question's time stands still until the video is closed.
  await player.later(20_000);
  expect(await player.page.evaluate('gc.round.countdown.running')).toBe(false);
  await player.page.getByRole('button', { name: 'Закрыть' }).click();
  await answer('right');
  await turn();
  await player.tap('btnHome');
  await player.ready('bubbleYes');
  await player.tap('bubbleYes');
  // The scene changes some time after the tap, so game time is moved on in small steps until it
  // has.
  while (await player.page.evaluate('gc.scene.key === "Game"')) await player.later(200);
  await player.sees('MainMenu');
  // An empty array in `toMatchObject` matches only an empty array, so one right answer must bring
  // 100 and no card.
  expect(await rounds()).toMatchObject({ money: '100', questions: '1', round: '1', cards: [] });
});

test('neither wild tapping nor a page in the background leaves a round stuck', async () => {
  await startRound({ store: { traningComplete: '0' } });
  // The factors scatter the taps but give the same spots in every run: tap 1 lands at x = 480 ×
  // 0.618 ≈ 297 and y = 45 + 225 × 0.755 ≈ 215.
  for (let tap = 1; tap <= 80; tap++) {
    // Taps all over the screen, except on the top bar with its way home.
    await player.page.touchscreen.tap(480 * ((tap * 0.618) % 1), 45 + 225 * ((tap * 0.755) % 1));
    await player.later(700);
    if (tap % 10 === 0)
      await player.page.evaluate(`
      for (const hidden of [true, false]) {
        Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }`);
  }
  // Without further taps the time runs out, whatever is open.
  await player.ready('endPlay');
  await player.tap('endPlay');
  await player.sees('MainMenu');
  expect((await player.store()).gd_round).toBe('1');
});
