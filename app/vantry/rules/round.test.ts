/*
 * Plays whole rounds in simulated time and checks what they say, pay and end with. `Show` builds a
 * `Round` on a stage that turns calls into text with their time. Its helpers let the clock run
 * until the round reaches some state, and then tap as a player would. The tests then read the
 * recorded calls, payments and endings. A tap out of place changes nothing, so the helpers wait
 * first, while a test that calls `round` directly picks the moment itself.
 */
import { describe, expect, test } from 'vitest';
import { seededRandom } from '../../kit/rules/chance.ts';
import { Clock } from '../../kit/rules/clock.ts';
import { LangData } from '../texts.ts';
import { cardsWon, PRIZES } from './ladder.ts';
import { LIFELINES, type Lifeline } from './lifelines.ts';
import { type Ending, Round } from './round.ts';
import type { Stage } from './stage.ts';
import type { Rescue } from './talk.ts';

// Must run before the tests below are declared, as some of them already read lines from `LangData`
// at that point.
LangData.setEn();
const RIGHT = 3;
const question = { id: 1, vo: '?', ot_1: 'a', ot_2: 'b', ot_3: 'c', ot_4: 'd', otv: RIGHT };
const questions = Array(802).fill(question);

interface Options {
  /** True if a rewarded ad is loaded. */
  ad?: boolean;
  newcomer?: boolean;
  /**
   * A constant 0 unless set, so that two shows given the same taps keep the same timing.
   */
  random?: () => number;
  pool?: readonly (typeof question)[];
}

/** Plays a round on a stage that only records its calls. */
class Show {
  now = 0;
  /** Calls to the stage, such as "board.mark(3,right)". */
  calls: { at: number; what: string }[] = [];
  /**
   * Filled by `payOut`, while `endings` is filled by `end`, so a test can tell the payment from
   * the later departure.
   */
  paid: Ending[] = [];
  endings: Ending[] = [];
  /**
   * An entry only says that an ad was wanted. The test has to give the reward itself, with
   * `round.takeReward`.
   */
  asked: Rescue[] = [];
  /**
   * What the bubble holds now. Lines are typed out, so this passes through the beginnings of a
   * line before it is whole.
   */
  text = '';
  pair = false;
  ad: boolean;
  readonly round: Round;
  private readonly clock = new Clock();

  constructor({ ad = false, newcomer = false, random = () => 0, pool = questions }: Options = {}) {
    this.ad = ad;
    this.round = new Round({
      stage: this.stage(),
      clock: this.clock,
      random,
      pools: { vonkel: pool, easy: pool, medium: pool, hard: pool },
      lines: LangData,
      newcomer,
      rememberNewcomer: () => this.record('rememberNewcomer', []),
      // Read at each call, so a test may change `ad` in the middle of a round.
      hasRewardedAd: () => this.ad,
      showRewardedAd: (rescue) => this.asked.push(rescue),
      thankFriend: () => this.record('thankFriend', []),
      payOut: (ending) => this.paid.push(ending),
      end: (ending) => this.endings.push(ending),
    });
    this.round.start();
  }

  private stage(): Stage {
    // Builds a name from the properties read, so the stage's methods needn't be listed: `board`,
    // then `mark`, gives "board.mark", and the call records it. The target is a function because a
    // proxy can be called only if its target can.
    const piece = (name: string) =>
      new Proxy(() => {}, {
        get: (_, part) => piece(`${name}.${String(part)}`),
        apply: (_, __, told) => this.record(name, told),
      });
    return new Proxy({}, { get: (_, part) => piece(String(part)) }) as Stage;
  }

  private record(name: string, told: unknown[]): void {
    this.calls.push({ at: this.now, what: `${name}(${told})` });
    if (name === 'bubble.write') this.text = String(told[0]);
    if (name === 'bubble.askYesNo') this.pair = Boolean(told[0]);
  }

  /** Lets time pass, ten milliseconds at a time. */
  pass(milliseconds: number): this {
    for (const end = this.now + milliseconds; this.now < end; ) {
      // Time moves before the clock does, so calls made during this tick are noted with the time
      // at its end.
      this.now += 10;
      this.clock.advance(10);
    }
    return this;
  }

  /** Lets time pass until something has come about, and tells how long that took. */
  until(come: () => boolean): number {
    const start = this.now;
    // Checked before any time passes, so a state already reached takes 0 milliseconds.
    while (!come()) {
      // Two minutes without the awaited state count as a standstill. The text tells where the
      // round got stuck.
      if (this.now - start > 120_000) throw new Error(`Nothing goes on any more: ${this.text}`);
      this.pass(10);
    }
    return this.now - start;
  }

  untilWaiting = () => this.until(() => this.round.waiting);
  untilAsked = () => this.until(() => this.pair);
  untilOver = () => this.until(() => this.endings.length > 0);
  untilSaid = (line: string) => this.until(() => this.text === line);

  reply(yes: boolean): this {
    this.untilAsked();
    this.round.sayYesOrNo(yes);
    return this;
  }

  /**
   * Waits for an open board, taps, and from step 6 on also confirms the choice. Returns before the
   * verdict.
   */
  answer(answer = RIGHT): this {
    this.untilWaiting();
    this.round.selectAnswer(answer);
    if (this.round.currentRound >= 6) this.reply(true);
    return this;
  }

  /** Takes a lifeline and waits for its end. Returns whether it has done anything. */
  use(lifeline: Lifeline): boolean {
    this.round.useLifeline(lifeline);
    // A lifeline that starts locks the board within the call. This tells something only if the
    // board was open before.
    const works = !this.round.waiting;
    this.untilWaiting();
    return works;
  }

  /** Answers all questions before this step, and waits for its own. */
  climb(step: number): this {
    while (this.round.currentRound < step) {
      // Kept aside because the round's own number changes while `until` waits.
      const { currentRound } = this.round;
      this.answer().until(() => this.round.currentRound > currentRound);
    }
    // The step number goes up before the question is on the board. For step 1 the loop does
    // nothing, and this waits out the greeting.
    this.untilWaiting();
    return this;
  }

  /** When the stage got each call that begins with `what`. */
  timesOf(what: string): number[] {
    // A prefix that includes the closing bracket, such as "bank.show(100)", keeps 100 apart from
    // 1000.
    return this.calls.filter((call) => call.what.startsWith(what)).map(({ at }) => at);
  }

  /** Calls after the time `at` that match `what`. */
  since(at: number, what: RegExp): string[] {
    return this.calls.filter((call) => call.at > at && what.test(call.what)).map((call) => call.what);
  }
}

/** Time between the player's last word on an answer and the verdict. */
function suspense(show: Show): number {
  // Takes the last of each, so after several answers this measures the latest one. Both calls must
  // have been made.
  return show.timesOf('lights.tremble(false)').at(-1)! - show.timesOf('lights.tremble(true)').at(-1)!;
}

test('fifteen right answers lead up the ladder to a million', () => {
  const show = new Show();
  const pauses: number[] = [];
  for (const [i, prize] of PRIZES.entries()) {
    show.answer().untilSaid(`You won\n $${prize}`);
    expect(show.round).toMatchObject({ currentRound: i + 1, currentPrize: prize });
    pauses.push(suspense(show));
    // On the last step the prize is paid while the host still has lines to say, so there is one
    // payment and no ending yet.
    expect([show.paid.length, show.endings.length]).toEqual([Number(i === 14), 0]);
    if (i === 14) break;
    show.untilSaid(`Let's start with question $${PRIZES[i + 1]}`);
    show.until(() => show.timesOf(`ladder.reach(${i + 1})`).length > 0);
    expect(show.timesOf(`bank.show(${prize})`)).toHaveLength(1);
  }
  expect(pauses).toEqual([2000, 2000, 2000, ...Array(7).fill(3500), ...Array(5).fill(5000)]);
  show.untilOver();
  // A minute more would bring out a second ending or a late move on the ladder.
  show.pass(60_000);
  expect(show.endings).toEqual([{ how: 'winner', prize: 1000000, step: 15 }]);
  expect(show.timesOf('ladder.reach(15)')).toEqual([]);
  expect(show.timesOf('bank.show(1000000)')).toHaveLength(1);
});

test('the talk keeps its time', () => {
  const show = new Show();
  const { hostHi, hostRulesSkip, hostRoundOne, hostRoundStart } = LangData;
  // Typing takes 50 milliseconds a character and one beat more: a line of ten characters takes
  // 550.
  const saying = (line: string) => (line.length + 1) * 50;
  const opening =
    500 + 500 + saying(hostHi) + 1000 + saying(hostRulesSkip) + 2000 + saying(hostRoundOne) + 1000;
  // The four answers come up 500 milliseconds apart, which adds the 2000.
  expect(show.untilWaiting()).toBe(opening + 2000);
  expect(show.until(() => show.timesOf('bubble.hide').length > 0)).toBe(saying(hostRoundStart) + 1000);
});

describe('the rules', () => {
  test.each([
    ['are left out for a player who knows them', true, 0],
    ['are told in ten lines to a player who does not', false, 10],
  ])('%s', (_, knows, lines) => {
    const show = new Show({ newcomer: true });
    show.untilAsked();
    expect(show.timesOf('rememberNewcomer')).toHaveLength(1);
    show.reply(knows).untilWaiting();
    const rules = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((n) => LangData[`hostRules${n}` as 'hostRules1']);
    const told = rules.filter((rule) => show.timesOf(`bubble.write(${rule})`).length > 0);
    // The last rule is also the line for players who know the rules.
    expect(told).toHaveLength(lines || 1);
  });
});

describe('an ending', () => {
  test.each([
    // step → what a loss pays, what walking away pays, cards
    [1, 0, 0, 0],
    [2, 0, 100, 1],
    [5, 0, 500, 4],
    [6, 1000, 1000, 5],
    [10, 1000, 16000, 5],
    [11, 32000, 32000, 6],
    [15, 32000, 500000, 7],
  ])('at step %i pays %i to a player who fails and %i to one who walks away', (step, lost, taken, cards) => {
    // Without an ad the first wrong answer is forgiven, so it takes a second one to lose.
    const loser = new Show().climb(step).answer(1).answer(2);
    const walker = new Show().climb(step);
    walker.round.takeBank();
    walker.reply(true);
    const leaver = new Show().climb(step);
    leaver.round.takeBank({ toHome: true });
    leaver.reply(true);
    for (const show of [loser, walker, leaver]) {
      show.until(() => show.paid.length > 0);
      // The prize is safe while the host still talks.
      expect(show.untilOver()).toBeGreaterThan(2000);
      show.pass(60_000);
      expect(show.paid).toEqual(show.endings);
    }
    // At step 10, for example, the loser keeps the 1000 of step 5, while the others take the 16000
    // of step 9.
    expect([...loser.endings, ...walker.endings, ...leaver.endings]).toEqual([
      { how: 'loser', prize: lost, step },
      { how: 'winner', prize: taken, step },
      { how: 'home', prize: taken, step },
    ]);
    expect(cardsWon(step)).toHaveLength(cards);
  });

  test('does not come when the player decides to stay', () => {
    const show = new Show().climb(7);
    show.round.takeBank();
    show.reply(false).untilWaiting();
    show.round.selectAnswer(1);
    show.reply(false).untilWaiting();
    // The answer is confirmed here but not judged yet, so the step is still 7.
    expect(show.answer().round.currentRound).toBe(7);
    show.until(() => show.round.currentRound === 8);
  });
});

describe('a wrong answer', () => {
  test('is forgiven once without an ad, and then never, ad or not', () => {
    const show = new Show().climb(3).answer(1);
    show.untilSaid(LangData.vipGetTips);
    show.untilWaiting();
    // Answer 1 was removed after the first mistake, so this tap is ignored and the board stays
    // open.
    show.round.selectAnswer(1);
    expect(show.round.waiting).toBe(true);
    show.ad = true;
    show.answer(2).untilSaid(LangData.hostNotRight);
    // The mark comes just before the host's line, hence the look back over two seconds.
    expect(show.since(show.now - 2000, /mark/)).toContain(`board.mark(2,wrong)`);
    show.untilOver();
    expect(show.asked).toEqual([]);
  });

  test('is forgiven for an ad, again and again', () => {
    const show = new Show({ ad: true }).climb(7);
    // A forgiven answer leaves the board, so after the third only the right one is left.
    for (const wrong of [4, 1, 2]) {
      show.answer(wrong).untilSaid(LangData.hostNotRightBuy2);
      // Each yes asks for an ad. The first brings no reward within five seconds, so the player
      // asks again, which makes six requests in three turns.
      show.reply(true).pass(5000).reply(true);
      // A reward for another rescue doesn't settle this offer.
      show.round.takeReward('time');
      expect(show.pair).toBe(true);
      show.round.takeReward('chanse');
      show.untilWaiting();
      expect(show.round.countdown.running).toBe(true);
    }
    expect(show.asked).toEqual(Array(6).fill('chanse'));
    show.answer().until(() => show.round.currentRound === 8);
  });

  test('ends the round for a player who wants no ad, even if one pays afterwards', () => {
    const show = new Show({ ad: true }).climb(2).answer(1);
    show.untilSaid(LangData.hostNotRightBuy2);
    // The ad is asked for and then declined. A reward that still arrives must not bring the player
    // back, neither before the ending nor after it.
    show.reply(true).reply(false);
    show.round.takeReward('chanse');
    show.untilOver();
    show.round.takeReward('chanse');
    show.pass(60_000);
    expect(show.endings).toEqual([{ how: 'loser', prize: 0, step: 2 }]);
  });
});

describe('the countdown', () => {
  test('gives 31 seconds, once more without an ad, and then ends the round', () => {
    const show = new Show().climb(6);
    expect(show.until(() => !show.round.waiting)).toBe(31_000);
    show.untilWaiting();
    // The extra time is a full 31 seconds again.
    expect(show.until(() => !show.round.waiting)).toBe(31_000);
    // Comes too late to help: the free extra time was given, so no ad is offered any more.
    show.ad = true;
    show.untilOver();
    expect(show.endings).toEqual([{ how: 'loser', prize: 1000, step: 6 }]);
  });

  test.each([
    ['for an ad goes on', true, []],
    ['without it ends the round', false, [{ how: 'loser', prize: 0, step: 1 }]],
  ])('%s', (_, paid, endings) => {
    const show = new Show({ ad: true }).climb(1);
    for (let times = 0; times < 3; times++) {
      show.untilSaid(LangData.hostRoundTime);
      show.reply(paid);
      if (paid) show.round.takeReward('time');
      else break;
      show.untilWaiting();
    }
    // Shorter than a new countdown, yet long enough for the host's farewell.
    show.pass(20_000);
    expect(show.endings).toEqual(endings);
  });

  const { hostConfirm, hostTakeBank, hostElse } = LangData;
  const sure = (show: Show) => show.round.selectAnswer(RIGHT);
  const bank = (show: Show) => show.round.takeBank();
  test.each([
    // the question that the time-out drops, and when
    ['is being put', sure, (show: Show) => show.untilSaid(hostConfirm.slice(0, 5))],
    ['waits for an answer', sure, (show: Show) => show.untilSaid(hostConfirm)],
    ['was answered No', sure, (show: Show) => show.reply(false).untilSaid(hostElse.slice(0, 5))],
    ['is being put', bank, (show: Show) => show.untilSaid(hostTakeBank.slice(0, 5))],
    ['waits for an answer', bank, (show: Show) => show.untilSaid(hostTakeBank)],
    ['was answered No', bank, (show: Show) => show.reply(false).untilSaid(hostElse.slice(0, 5))],
  ])('drops a question that %s', (_, begin, reachMoment) => {
    // Played just to measure how long this moment takes to come. The second show gets the same
    // taps and the same chance, so it gets there as fast.
    const dryRun = new Show().climb(6);
    begin(dryRun);
    const start = dryRun.now;
    reachMoment(dryRun);
    // If the moment comes 300 milliseconds after the tap, the tap is held back for 30680, which
    // leaves 20 until the time is up.
    const show = new Show({ ad: true }).climb(6);
    // The time-out comes right after that moment.
    show.pass(31_000 - 20 - (dryRun.now - start));
    begin(show);
    reachMoment(show);
    show.until(() => show.timesOf('bar.showTime(30)').length > 0);
    const { now } = show;
    show.untilSaid(LangData.hostRoundTime);
    show.pass(15_000);
    // A dropped question that went on would have opened the board by now, or put up its own pair
    // of buttons.
    expect(show.round.waiting).toBe(false);
    expect(show.since(now, /askYesNo.true/)).toHaveLength(1);
    show.reply(false).untilOver();
    show.pass(60_000);
    expect(show.endings).toHaveLength(1);
  });
});

describe('a lifeline', () => {
  test.each([
    [1, [82, 45, 25, 28], 'A'],
    [2, [25, 72, 45, 38], 'B'],
    [3, [25, 28, 82, 45], 'C'],
    [4, [45, 38, 25, 72], 'D'],
  ])('knows that answer %i is right', (otv, votes, letter) => {
    const pool = Array(802).fill({ ...question, otv });
    const show = new Show({ pool, random: () => 0.99 }).climb(1);
    for (const lifeline of LIFELINES) show.use(lifeline);
    expect(show.timesOf(`audience.vote(${votes})`)).toHaveLength(1);
    expect(show.timesOf(`call.write(${LangData.hostCallText4} ${letter})`)).not.toEqual([]);
    // The digits in the latest list of open answers, the one that `fifty` left.
    const left = show
      .since(show.now - 100, /board.enableAnswers/)
      .at(-1)!
      .match(/\d/g)!
      .map(Number);
    expect(left).toHaveLength(2);
    expect(left).toContain(otv);
  });

  test.each(LIFELINES)('does nothing once it is used: %s', (lifeline) => {
    const show = new Show().climb(1);
    expect([show.use(lifeline), show.use(lifeline)]).toEqual([true, false]);
  });

  test('costs no time', () => {
    const show = new Show().climb(1).pass(12_340);
    for (const lifeline of LIFELINES) show.use(lifeline);
    // That leaves 18660 milliseconds, however long the three lifelines took.
    expect(show.until(() => !show.round.waiting)).toBe(31_000 - 12_340);
  });

  test('can be closed sooner', () => {
    const show = new Show().climb(1);
    show.round.useLifeline('audience');
    show.until(() => show.timesOf('audience.offerClose').length > 0);
    show.round.closeVote();
    // The board opens within the call, as the host's closing words aren't waited for.
    expect(show.round.waiting).toBe(true);
    show.round.useLifeline('call');
    show.untilAsked();
    show.reply(true);
    expect(show.timesOf('thankFriend')).toHaveLength(1);
    show.untilWaiting();
    expect(show.endings).toEqual([]);
  });

  const closed = (show: Show) => show.untilSaid(LangData.hostAllTipsBuy);
  test.each<[string, boolean, (show: Show) => unknown, boolean]>([
    ['comes back without an ad', false, () => {}, true],
    [
      'comes back for an ad',
      true,
      (show) => {
        // Thirty seconds outlast the ten that the offer waits for a player, so it has to stay open
        // once an ad is asked for.
        show.reply(true).pass(30_000);
        expect(show.pair).toBe(true);
        show.round.takeReward('tips');
      },
      true,
    ],
    ['does not come back without the ad', true, (show) => show.reply(false), false],
    ['does not come back to a player who says nothing', true, closed, false],
  ])('%s once all are used', (_, ad, choose, back) => {
    const show = new Show({ ad }).climb(4);
    for (const lifeline of LIFELINES) show.use(lifeline);
    show.answer().untilSaid("Let's start with question $1000");
    choose(show);
    show.until(() => show.round.currentRound === 5);
    show.untilWaiting();
    expect(LIFELINES.map((lifeline) => show.use(lifeline))).toEqual(Array(3).fill(back));
  });
});

test('only questions that fit their panels are asked', () => {
  const long = (vo: number, ot_1: number) => ({ ...question, vo: 'x'.repeat(vo), ot_1: 'x'.repeat(ot_1) });
  // By turns a question one character too long, an answer one too long, and a pair that just fits.
  const pool = Array.from({ length: 810 }, (_, i) => [long(146, 23), long(145, 24), long(145, 23)][i % 3]!);
  const show = new Show({ pool, random: Math.random }).climb(15);
  const asked = show.since(0, /board.ask.x/);
  expect(new Set(asked.map((what) => what.length))).toEqual(new Set(['board.ask()'.length + 145]));
  expect(asked).toHaveLength(15);
});

test('wild tapping ends each round exactly once', () => {
  for (let seed = 1; seed <= 60; seed++) {
    // A seed replays the same taps, so a failing round can be run again.
    const random = seededRandom(seed);
    const show = new Show({ random, newcomer: random() < 0.5 });
    const { round } = show;
    // Five of the eight answer taps are right and the bank is seldom taken, so that rounds can get
    // up the ladder.
    const taps = [
      ...[1, 2, 3, 4, 3, 3, 3, 3].map((answer) => () => round.selectAnswer(answer)),
      ...LIFELINES.map((lifeline) => () => round.useLifeline(lifeline)),
      ...(['chanse', 'time', 'tips'] as const).map((rescue) => () => round.takeReward(rescue)),
      () => round.sayYesOrNo(true),
      () => round.sayYesOrNo(true),
      () => round.sayYesOrNo(false),
      () => round.closeVote(),
      () => random() < 0.02 && round.takeBank({ toHome: random() < 0.5 }),
    ];
    while (show.endings.length === 0) {
      expect(show.now).toBeLessThan(3_600_000);
      show.ad = random() < 0.5;
      taps[Math.floor(random() * taps.length)]!();
      show.pass(10 * Math.ceil(random() * 100));
    }
    // After the ending no tap may start anything new.
    for (const tap of taps) tap();
    show.pass(60_000);
    expect(show.endings).toHaveLength(1);
  }
});
