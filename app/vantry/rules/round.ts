// A round of the quiz show, from the greeting to its end. It plays on a given clock, chance and stage.
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { drawQuestion, type TriviaPools } from '../../kit/questions/trivia-draw.ts';
import { oneOf, type Random } from '../../kit/rules/chance.ts';
import type { Clock, Coroutine } from '../../kit/rules/clock.ts';
import type { LangData } from '../texts.ts';
import { Countdown } from './countdown.ts';
import { isSafe, PRIZES, safePrize } from './ladder.ts';
import { LIFELINES, type Lifeline, letterOf, votesFor, wrongPair } from './lifelines.ts';
import type { HostAct, Stage } from './stage.ts';
import { type Rescue, Talk } from './talk.ts';

/**
 * `payOut` and `end` of the plan get the same object, so the end screen can't differ from what was
 * paid.
 */
export interface Ending {
  /** "home" leaves at once, without an end screen. */
  how: 'winner' | 'loser' | 'home';
  /**
   * In dollars. A loser at step 7 gets the 1000 of step 5; a player who walks away there gets the
   * 2000 of step 6.
   */
  prize: number;
  /** The step that was being played. */
  step: number;
}

/** What a round needs of the page around it. */
export interface RoundPlan {
  stage: Stage;
  clock: Clock;
  random: Random;
  pools: TriviaPools;
  lines: typeof LangData;
  /** True for a player who has never been asked whether they know the rules. */
  newcomer: boolean;
  /**
   * Called before the question about the rules is put, so a player who leaves in the middle of it
   * isn't a newcomer next time.
   */
  rememberNewcomer(): void;
  /**
   * Asked anew for each rescue. Without an ad the rescue is free, but just once a round.
   */
  hasRewardedAd(): boolean;
  /**
   * Is handed on without its object, so it must not rely on `this`. The reward comes back through
   * `takeReward`.
   */
  showRewardedAd(rescue: Rescue): void;
  thankFriend(): void;
  /** Called once, as soon as the outcome is certain: pays the prize while the host still talks. */
  payOut(ending: Ending): void;
  /** Called when the host has finished: leaves the studio. */
  end(ending: Ending): void;
}

const ANSWERS = [1, 2, 3, 4];
/** The longest question and answer that fit their panels, in characters. */
const FITS = { question: 145, answer: 23 };
/**
 * Up to step 5 a tap is final; from step 6 on the host asks whether the player is sure.
 */
const CONFIRMS_FROM = 6;
const NERVOUS_FROM = 4;
/** How long the friend's call takes, from its first ring, in milliseconds. */
const CALL = 6250;
const IDLE = 3000;

/**
 * Handed to `drawQuestion` as the condition for a question. One caption of 24 characters is enough
 * to rule a question out.
 */
const fits = ({ vo, ot_1, ot_2, ot_3, ot_4 }: TriviaQuestion) =>
  vo.length <= FITS.question && [ot_1, ot_2, ot_3, ot_4].every((caption) => caption.length <= FITS.answer);

/** How long an answer of this step is judged, in milliseconds. */
function suspense(step: number): number {
  // Step 3 takes 2000, step 4 and step 10 take 3500, step 11 takes 5000.
  if (step <= 3) return 2000;
  return step <= 10 ? 3500 : 5000;
}

/**
 * Runs a round as coroutines on the clock. A tap on the board counts only while `waiting` is true;
 * it locks the board and starts a coroutine, which either gives the board back through `release`
 * or leaves the studio through `payOut` and `end`. A right answer leads from `confirmAnswer`
 * through `praise` and `winRound` to the next question. The time-out breaks into all this:
 * `loseGame` drops what is running and starts afresh. Replies to the host go through `talk`, since
 * they come while the board is locked.
 */
export class Round {
  /**
   * From 1 to 15. It goes up at the very end of `winRound`, so until then it is still the step
   * just won.
   */
  currentRound = 1;
  /**
   * The prize of the last step won, 0 before the first. It goes up in `praise`, ahead of
   * `currentRound`.
   */
  currentPrize = 0;
  /** True while the player may answer, take a lifeline or walk away. */
  waiting = false;
  readonly countdown: Countdown;
  private readonly stage: Stage;
  private readonly clock: Clock;
  private readonly talk: Talk;
  private readonly lines: typeof LangData;
  private readonly available: Record<Lifeline, boolean> = { audience: true, call: true, fifty: true };
  /**
   * The number of the right answer, 1 to 4, and 0 until the first question is drawn.
   */
  private questionOtv = 0;
  /** The four answers; an answer that was removed is empty. */
  private captions = ['', '', '', ''];
  private selectedAnswer = 0;
  /** True once used up in a round: the free extra time, the free second try, the offer of new lifelines. */
  private buyTime = false;
  /**
   * Set by the free second try alone. Once it is true, a wrong answer ends the round even if an ad
   * is loaded.
   */
  private buyError = false;
  private allTipsOffer = false;
  /**
   * Keeps the host from looking about twice in a row.
   */
  private hostWatched = false;

  constructor(private readonly plan: RoundPlan) {
    // The brackets are needed, as a statement can't begin with a brace that is meant as a pattern.
    // `Talk` and `Countdown` below take these fields, so they come after.
    ({ stage: this.stage, clock: this.clock, lines: this.lines } = plan);
    this.talk = new Talk(this.stage, this.clock, plan.showRewardedAd);
    this.countdown = new Countdown(
      this.clock,
      (frame) => this.stage.bar.showTime(frame),
      () => this.loseGame(),
    );
  }

  start(): void {
    this.clock.play(this.initGame());
    this.idle();
  }

  // ---- what the player does: taps that don't belong to the moment change nothing

  selectAnswer(answer: number): void {
    // The caption is empty for an answer that was removed, so it can't be chosen again.
    if (!this.waiting || !this.captions[answer - 1]) return;
    this.lock();
    this.selectedAnswer = answer;
    this.stage.board.mark(answer, 'selected');
    // The countdown goes on while the host asks for confirmation. It stops in `confirmAnswer`.
    this.clock.play(this.currentRound < CONFIRMS_FROM ? this.confirmAnswer() : this.askIfSure());
  }

  takeBank({ toHome = false } = {}): void {
    if (!this.waiting) return;
    this.lock();
    this.clock.play(this.offerBank(toHome));
  }

  useLifeline(lifeline: Lifeline): void {
    if (!this.waiting || !this.available[lifeline]) return;
    // Used up before anything plays, so a time-out or a second tap can't give it back.
    this.available[lifeline] = false;
    this.lock();
    this.stage.bar.showLifeline(lifeline, false);
    this.stage.bubble.write('');
    // Stops the time until `backToQuestion` resumes it, which every lifeline has to reach.
    this.countdown.pause();
    // Wrapped in functions so that only the chosen coroutine is created.
    const lifelines = {
      audience: () => this.askAudience(),
      call: () => this.callFriend(),
      fifty: () => this.halve(),
    };
    this.clock.play(lifelines[lifeline]());
  }

  sayYesOrNo(yes: boolean): void {
    this.talk.reply(yes);
  }

  closeVote(): void {
    // Ends the wait in `askAudience` early. The value doesn't matter there.
    this.talk.reply(false);
  }

  takeReward(rescue: Rescue): void {
    this.talk.takeReward(rescue);
  }

  // ---- the greeting

  private *initGame(): Coroutine {
    const { stage, lines } = this;
    yield 500;
    stage.bubble.fadeIn();
    yield 500;
    yield* this.talk.say('hostHi', lines.hostHi);
    yield 1000;
    stage.bubble.write('');
    if (this.plan.newcomer) yield* this.offerRules();
    else yield* this.talk.say('hostRight', lines.hostRulesSkip);
    yield 2000;
    stage.bubble.write('');
    yield* this.initRound();
  }

  private *offerRules(): Coroutine {
    const { lines } = this;
    this.plan.rememberNewcomer();
    // Yes means that the player knows the rules and skips them.
    if (yield* this.talk.ask('hostQuestionAny', lines.hostRules)) {
      yield* this.talk.say('hostRight', lines.hostRulesYes);
    } else {
      yield* this.talk.say('hostHi', lines.hostRulesNo);
      yield* this.initTraning();
    }
  }

  private *initTraning(): Coroutine {
    const { lines } = this;
    const rules: [HostAct, string][] = [
      ['hostQuestionAny', lines.hostRules1],
      ['hostQuestion', lines.hostRules2],
      ['hostQuestionAny', lines.hostRules3],
      ['hostQuestion', lines.hostRules4],
      ['hostHi', lines.hostRules5],
      ['hostQuestionAny', lines.hostRules6],
      ['hostHi', lines.hostRules7],
      ['hostQuestion', lines.hostRules8],
      ['hostQuestionAny', lines.hostRules9],
      ['hostRight', lines.hostRules10],
    ];
    for (const [act, rule] of rules) {
      // The pause comes first, so the line before stays readable for two seconds. After the last
      // rule, `initGame` waits the same time.
      yield 2000;
      this.stage.bubble.write('');
      yield* this.talk.say(act, rule);
    }
  }

  // ---- a step

  private *initRound(): Coroutine {
    // Before later steps the ladder has already slid out, at the end of `winRound` or
    // `renewLifelines`.
    if (this.currentRound === 1) {
      this.stage.ladder.slideOut();
      yield* this.talk.say('hostQuestion', this.lines.hostRoundOne);
      yield 1000;
    }
    yield* this.newQuestion();
  }

  private *newQuestion(): Coroutine {
    const { board } = this.stage;
    const question = drawQuestion(this.currentRound, this.plan.pools, this.plan.random, fits);
    this.questionOtv = question.otv;
    this.captions = [question.ot_1, question.ot_2, question.ot_3, question.ot_4];
    board.ask(question.vo);
    for (const answer of ANSWERS) {
      yield 500;
      board.showAnswer(answer, `${letterOf(answer)}: ${this.captions[answer - 1]}`);
    }
    this.countdown.start();
    // The board opens before the host speaks, so a player may answer while the line is still being
    // typed.
    this.release();
    yield* this.talk.say('hostQuestion', this.lines.hostRoundStart);
    yield* this.hideBubbleAfter(1000);
  }

  private *askIfSure(): Coroutine {
    const sure = yield* this.talk.ask('hostQuestionAny', this.lines.hostConfirm);
    if (!sure) {
      yield* this.talk.say('hostQuestionAny', this.lines.hostElse);
      // Takes the selection off before the board opens again.
      this.clearMarks();
      this.release();
      yield* this.hideBubbleAfter(3000);
      return;
    }
    this.talk.hideBubble();
    yield* this.confirmAnswer();
  }

  private *confirmAnswer(): Coroutine {
    const { stage, lines, currentRound: step } = this;
    stage.play('selectAnswer');
    // The answer is final, so the time must not run out during the suspense.
    this.countdown.freeze();
    stage.lights.tremble(true);
    if (step >= NERVOUS_FROM) {
      const nervous = [lines.hostNervy1, lines.hostNervy2, lines.hostNervy3, lines.hostNervy4];
      // Plays beside the wait below, so the line doesn't lengthen the suspense.
      this.clock.after(500, () => this.talk.speak('hostQuestionAny', this.oneOf(nervous)));
    }
    yield suspense(step);
    stage.stop('selectAnswer');
    stage.lights.tremble(false);
    // `yield*` takes in the whole choice, so it runs whichever of the two coroutines is picked.
    yield* this.selectedAnswer === this.questionOtv ? this.praise() : this.regret();
  }

  private *praise(): Coroutine {
    // Must come before `payOut`, which reads `currentPrize`: otherwise the last step would pay
    // 500000 instead of a million.
    this.currentPrize = PRIZES[this.currentRound - 1]!;
    const top = this.currentRound === PRIZES.length ? this.payOut('winner') : null;
    this.stage.play('correctAnswer');
    this.stage.board.mark(this.selectedAnswer, 'right');
    this.stage.lights.cheer(isSafe(this.currentRound));
    yield* this.talk.say('hostRight', this.lines.hostRight);
    yield 1000;
    this.stage.bubble.write('');
    yield* this.winRound(top);
  }

  // ---- the ladder

  /** Shows what the step has won. `top` is the ending after the last step, otherwise null. */
  private *winRound(top: Ending | null): Coroutine {
    const { stage, lines, currentRound: step } = this;
    this.clearQuestion();
    this.countdown.reset();
    this.clearMarks();
    stage.ladder.slideIn();
    yield* this.talk.say('hostHi', lines.hostYouWin + this.currentPrize);
    yield 3000;
    stage.bubble.write('');
    if (top) {
      stage.play('millionWinning');
      stage.lights.rainMoney();
      stage.lights.cheer(true);
      stage.ladder.shineOnTop();
      stage.bank.show(this.currentPrize);
      yield* this.talk.say('hostRight', lines.hostTakeMillion);
      yield* this.end(top, 5000);
      // Without this return the timer below would move the ladder once more, and a step 16 would
      // begin.
      return;
    }
    this.clock.after(1000, () => {
      stage.ladder.reach(step);
      stage.bank.show(this.currentPrize);
    });
    // The list counts from 0 and steps from 1, so this is the next prize: after step 4 it reads
    // `PRIZES[4]`, which is 1000.
    yield* this.talk.say('hostQuestionAny', lines.hostNextQuestion + PRIZES[step]);
    const allUsed = LIFELINES.every((lifeline) => !this.available[lifeline]);
    if (allUsed && !this.allTipsOffer) {
      // Set before the offer is made, so a refusal uses it up as well. It comes at the end of the
      // first step won with all three gone.
      this.allTipsOffer = true;
      yield* this.renewLifelines();
    } else {
      yield 1000;
      stage.ladder.slideOut();
      yield 1500;
      this.talk.hideBubble();
      yield 500;
    }
    this.currentRound += 1;
    yield* this.initRound();
  }

  /** Offers new lifelines for an ad, or gives them if no ad is loaded. Ends as the next step begins. */
  private *renewLifelines(): Coroutine {
    const { stage, lines } = this;
    // Kept for the whole offer, so an ad that loads during the pause changes nothing.
    const paid = this.plan.hasRewardedAd();
    yield 2000;
    stage.bubble.write('');
    let renewed = true;
    if (paid) {
      stage.bubble.small(true);
      // Without a reply this gives up after ten seconds and counts as a no.
      renewed = yield* this.talk.offer('tips', lines.hostAllTipsBuy, 10000);
      stage.bubble.small(false);
      if (renewed) this.talk.speak('hostRight', lines.hostAllTipsOk);
      else this.talk.hideBubble();
    } else {
      yield* this.talk.say('hostQuestionAny', lines.vipGetTips);
    }
    yield 1000;
    stage.ladder.slideOut();
    yield 2000;
    if (renewed) this.initAlreadyTip();
  }

  private initAlreadyTip(): void {
    for (const lifeline of LIFELINES) {
      this.available[lifeline] = true;
      this.stage.bar.showLifeline(lifeline, true);
    }
  }

  // ---- a wrong answer

  private *regret(): Coroutine {
    const { stage, lines, selectedAnswer, questionOtv } = this;
    stage.board.mark(selectedAnswer, 'wrong');
    if (this.buyError) {
      // Paid before the farewell, so a player who leaves during it has the prize.
      const lost = this.payOut('loser');
      stage.board.mark(questionOtv, 'right');
      yield* this.talk.say('hostNotRight', lines.hostNotRight);
      yield* this.end(lost, 1000);
      return;
    }
    const paid = this.plan.hasRewardedAd();
    stage.play('wrongAnswer');
    yield* this.talk.say('hostNotRight', paid ? lines.hostNotRightBuy : lines.hostNotRight);
    yield 1000;
    if (!paid) {
      yield* this.talk.say('hostQuestionAny', lines.vipGetTips);
      // Not set for a try paid with an ad, so those can go on until only the right answer is left.
      this.buyError = true;
      yield* this.tryAgain(1000);
    } else if (yield* this.talk.offer('chanse', lines.hostNotRightBuy2)) {
      yield* this.talk.say('hostRight', lines.hostNotRightCool);
      yield* this.tryAgain(2000);
    } else {
      const lost = this.payOut('loser');
      yield 500;
      stage.board.mark(questionOtv, 'right');
      yield* this.talk.say('hostNotRight', lines.hostNotRight);
      yield* this.end(lost, 2500);
    }
  }

  /** Asks the same question again, without the wrong answer. */
  private *tryAgain(bubbleStays: number): Coroutine {
    this.stage.board.mark(this.selectedAnswer, 'plain');
    // Has to come before the board opens, as `release` enables just the answers that still have a
    // caption.
    this.removeAnswer(this.selectedAnswer);
    yield* this.restartQuestion(bubbleStays);
  }

  /** Lets the player answer again, with the question's full time. */
  private *restartQuestion(bubbleStays: number): Coroutine {
    this.release();
    // Starts from the full time, unlike `resume` after a lifeline. The question stays the same,
    // and removed answers stay away.
    this.countdown.start();
    yield* this.hideBubbleAfter(bubbleStays);
  }

  // ---- the ways out

  private *offerBank(toHome: boolean): Coroutine {
    const { lines } = this;
    if (yield* this.talk.ask('hostQuestionAny', lines.hostTakeBank)) {
      // The time stops only on a yes. Until then it can run out and drop this question.
      this.countdown.freeze();
      const taken = this.payOut(toHome ? 'home' : 'winner');
      yield* this.talk.say('hostRight', `${lines.hostTakePrize} $${this.currentPrize}`);
      yield* this.end(taken, 2000);
      return;
    }
    yield* this.talk.say(null, lines.hostElse);
    this.clearMarks();
    this.release();
  }

  /** Time is up: whatever was being asked or said about the question is dropped. */
  private loseGame(): void {
    // Must come before the new coroutine is played, which would otherwise be dropped too. The
    // board may be open or locked here, so marks and buttons are reset in either case.
    this.clock.clear();
    this.talk.dropQuestion();
    this.clearMarks();
    this.lock();
    this.clock.play(this.offerTime());
  }

  private *offerTime(): Coroutine {
    const { lines } = this;
    // Checked before the ad: after the free extra time the next time-out ends the round.
    if (this.buyTime) {
      const lost = this.payOut('loser');
      this.stage.bubble.write('');
      yield* this.talk.say('hostNotRight', lines.hostRoundTimeEnd);
      this.clearQuestion();
      yield* this.end(lost, 5000);
    } else if (!this.plan.hasRewardedAd()) {
      yield* this.talk.say('hostQuestionAny', lines.vipGetTips);
      this.buyTime = true;
      yield* this.restartQuestion(2000);
    } else if (yield* this.talk.offer('time', lines.hostRoundTime)) {
      yield* this.talk.say('hostRight', lines.hostRoundTimeBuy);
      yield* this.restartQuestion(2000);
    } else {
      const lost = this.payOut('loser');
      yield* this.talk.say('hostNotRight', lines.hostRoundTimeEnd);
      yield 1000;
      this.clearQuestion();
      yield* this.end(lost, 3000);
    }
  }

  /** Pays the prize, and returns the ending to pass to `end`. */
  private payOut(how: Ending['how']): Ending {
    // Each path that calls this has to go on to `end` and must not open the board again, or the
    // round could pay twice.
    const { currentRound: step, currentPrize } = this;
    const ending = { how, prize: how === 'loser' ? safePrize(step) : currentPrize, step };
    this.plan.payOut(ending);
    return ending;
  }

  /** Leaves the studio after a `pause`, in which the host's last words can be read. */
  private *end(ending: Ending, pause: number): Coroutine {
    yield pause;
    this.plan.end(ending);
  }

  // ---- the lifelines

  private *askAudience(): Coroutine {
    const { stage, lines } = this;
    stage.play('audience');
    yield* this.talk.say('hostHi', lines.hostAudience);
    yield 1000;
    stage.audience.open();
    yield 1000;
    stage.audience.vote(votesFor(this.questionOtv));
    yield 2000;
    stage.audience.offerClose();
    // Waits five seconds at most, or until `closeVote`.
    yield* this.talk.hear(5000);
    stage.audience.close();
    stage.bubble.write('');
    // Isn't waited for, so the player gets the board back at once.
    this.talk.speak('hostQuestion', lines.hostCallEnd);
    yield* this.backToQuestion(3000);
  }

  /** The friend always names the right answer. */
  private *callFriend(): Coroutine {
    const { stage, lines } = this;
    yield* this.talk.say('hostQuestion', lines.hostCall);
    yield 1000;
    stage.play('call');
    stage.call.open();
    const guess = this.oneOf([
      lines.hostCallText1,
      lines.hostCallText2,
      lines.hostCallText3,
      lines.hostCallText4,
    ]);
    // With answer 3 right, the chosen phrase ends in "C".
    const words = `${guess} ${letterOf(this.questionOtv)}`;
    // Counts from the ring, like the wait below, which leaves 2250 milliseconds for typing the
    // words.
    this.clock.after(4000, () => this.talk.type(words, (text) => stage.call.write(text)));
    yield (resume) => this.clock.after(CALL, resume, { aside: true });
    // Silence for five seconds closes the call without thanks.
    const thanks = yield* this.talk.ask(null, lines.hostCallThks, 5000);
    if (thanks) this.plan.thankFriend();
    stage.call.close();
    if (thanks) yield* this.talk.say('hostQuestion', lines.hostCallEnd);
    else this.talk.speak('hostQuestion', lines.hostCallEnd);
    yield* this.backToQuestion(3000);
  }

  private *halve(): Coroutine {
    yield* this.talk.say('hostQuestion', this.lines.hostFifty);
    yield 1000;
    // With answer 3 right and a draw of 1, answers 1 and 2 go. If a wrong try has already removed
    // one of them, just one more disappears.
    for (const answer of wrongPair(this.questionOtv, this.oneOf([1, 2, 3]))) this.removeAnswer(answer);
    yield* this.backToQuestion(2000);
  }

  private *backToQuestion(bubbleStays: number): Coroutine {
    // Goes on with the time that was left when the lifeline was taken.
    this.countdown.resume();
    this.release();
    yield* this.hideBubbleAfter(bubbleStays);
  }

  // ---- between the host's lines

  private *hideBubbleAfter(milliseconds: number): Coroutine {
    yield milliseconds;
    // If the player has tapped during the pause, the bubble may already hold a newer line, which
    // must stay.
    if (this.waiting) this.talk.hideBubble();
  }

  /** While nobody talks, the host blinks or looks about, and a lifeline pulses as a reminder. */
  private idle(): void {
    // Set up again before the returns below, or the loop would stop the first time the host is
    // talking.
    this.clock.after(IDLE, () => this.idle(), { aside: true });
    if (this.talk.bubbleVisible) return;
    this.hostWatched = !this.hostWatched && this.oneOf([false, true]);
    this.stage.host.play(this.hostWatched ? 'hostWatch' : 'hostBlinking');
    if (!this.countdown.running) return;
    // Drawn from all three, so a used one simply gives no pulse this time.
    const lifeline = this.oneOf(LIFELINES);
    if (this.available[lifeline]) this.stage.bar.pulse(lifeline);
  }

  // ---- the board

  private lock(): void {
    this.waiting = false;
    this.enableButtons([]);
  }

  private release(): void {
    this.waiting = true;
    this.enableButtons(ANSWERS.filter((answer) => this.captions[answer - 1]));
  }

  private enableButtons(answers: readonly number[]): void {
    // The bar and the bank follow `waiting`, so it has to be set before this is called.
    this.stage.board.enableAnswers(answers);
    this.stage.bar.setEnabled(this.waiting);
    this.stage.bank.setEnabled(this.waiting);
  }

  private removeAnswer(answer: number): void {
    // The empty caption is what keeps the answer out of play, both in `selectAnswer` and in
    // `release`.
    this.captions[answer - 1] = '';
    this.stage.board.showAnswer(answer, '');
  }

  private clearQuestion(): void {
    this.captions = ['', '', '', ''];
    this.stage.board.clear();
  }

  private clearMarks(): void {
    for (const answer of ANSWERS) this.stage.board.mark(answer, 'plain');
  }

  private oneOf<Choice>(choices: readonly Choice[]): Choice {
    // Uses the plan's chance, so a round with a seeded one can be replayed.
    return oneOf(this.plan.random, choices);
  }
}
