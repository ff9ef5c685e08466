// A duel with a simulated opponent: both answer the same questions, and more right answers win.
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { oneOf, type Random, whole } from '../../kit/rules/chance.ts';
import type { Alarm, Clock, Coroutine } from '../../kit/rules/clock.ts';
import type { Sound } from './round.ts';
import { TimeBar } from './time-bar.ts';

export type Outcome = 'won' | 'lost' | 'drawn';

export interface DuelPlan {
  /** Each question is drawn from all of these, so one may come twice. */
  dbPvp: readonly TriviaQuestion[];
  clock: Clock;
  random: Random;
  playSound(sound: Sound): void;
  /** Records the win before the result shows, so that it is kept if the player leaves. */
  winPvpRound(): void;
}

/** The events that a duel reports to its screen. */
export interface DuelEvents {
  /** The search for an opponent begins. */
  searches(): void;
  /** The search goes on, shown by one to three dots. */
  dots(count: number): void;
  opponentFound(): void;
  /** Counts from 3 down to 0. Then the first question comes. */
  countsDown(to: number): void;
  asks(question: TriviaQuestion): void;
  /** The opponent has chosen an answer. It shows only when the player has answered, too. */
  opponentIsReady(): void;
  /** Both have answered. A right answer wins a point, a wrong one loses a point. */
  answered(isRight: { player: boolean; opponent: boolean }): void;
  ends(outcome: Outcome): void;
}

const SEARCH_AFTER = 1000;
const DOT = 500;
/** In seconds; all other times here are in milliseconds. */
const QUESTION_TIME = 30;
export const FACES = 9;
const THINKS = { least: 2000, most: 9000 };

export class Duel {
  readonly qCount: number;
  /** Numbers of the player's and the opponent's face, from 0. */
  readonly imgFrame: number;
  readonly imgFrame2: number;
  currentQuestion = 1;
  /** Right answers less wrong ones, of the player and the opponent. */
  rightA1 = 0;
  rightA2 = 0;
  readonly timeBar: TimeBar;
  /** Null while nothing is asked. */
  private question: TriviaQuestion | null = null;
  private thinking: Alarm | null = null;

  constructor(
    private readonly plan: DuelPlan,
    private readonly events: DuelEvents,
  ) {
    const { random, clock } = plan;
    this.qCount = whole(random, 16, 25);
    this.imgFrame = whole(random, 0, FACES - 1);
    this.imgFrame2 = whole(random, 0, FACES - 1);
    this.timeBar = new TimeBar(clock, QUESTION_TIME, () => this.judge(false));
  }

  start(): void {
    this.plan.clock.play(this.search());
  }

  selectAnswer(answer: number): void {
    if (this.question) this.judge(answer === this.question.otv);
  }

  private *search(): Coroutine {
    yield SEARCH_AFTER;
    this.events.searches();
    const dots = whole(this.plan.random, 5, 7);
    for (let dot = 0; dot < dots; dot++) {
      this.events.dots((dot % 3) + 1);
      yield DOT;
    }
    this.events.dots(3);
    this.events.opponentFound();
    for (const second of [3, 2, 1, 0]) {
      this.events.countsDown(second);
      yield 1000;
    }
    this.newQuestion();
  }

  private newQuestion(): void {
    const { dbPvp, clock, random } = this.plan;
    this.question = oneOf(random, dbPvp);
    this.timeBar.start();
    this.thinking = clock.after(whole(random, THINKS.least, THINKS.most), () =>
      this.events.opponentIsReady(),
    );
    this.events.asks(this.question);
  }

  private judge(player: boolean): void {
    const opponent = whole(this.plan.random, 0, 100) < 80;
    this.question = null;
    if (this.thinking) this.plan.clock.cancel(this.thinking);
    this.rightA1 += player ? 1 : -1;
    this.rightA2 += opponent ? 1 : -1;
    this.currentQuestion += 1;
    this.events.answered({ player, opponent });
    if (this.currentQuestion > this.qCount) {
      this.end();
    } else {
      this.plan.playSound(player ? 'true' : 'false');
      this.newQuestion();
    }
  }

  private end(): void {
    this.timeBar.halt();
    const outcome = this.outcome();
    if (outcome === 'won') this.plan.winPvpRound();
    this.plan.playSound(outcome === 'won' ? 'winner' : 'fail');
    this.events.ends(outcome);
  }

  private outcome(): Outcome {
    if (this.rightA1 === this.rightA2) return 'drawn';
    return this.rightA1 > this.rightA2 ? 'won' : 'lost';
  }
}
