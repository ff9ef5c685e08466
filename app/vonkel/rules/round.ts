// A level against the clock. It can't be lost: a wrong tap costs time, and lost time only costs points.
import { type Random, whole } from '../../kit/rules/chance.ts';
import type { Clock } from '../../kit/rules/clock.ts';
import { type LevelQuestion, OPTIONS } from './question.ts';
import { TimeBar } from './time-bar.ts';

export type Sound = 'true' | 'false' | 'winner' | 'fail';

/** What the win popup tells: the points of a first win, or the total when the level was won before. */
export interface ScoreLine {
  label: 'winGameEnd' | 'winGameEnd2';
  scores: number;
}

export interface RoundPlan {
  /** The level being played. */
  currentRound: number;
  /** At least one question. */
  questions: readonly LevelQuestion[];
  clock: Clock;
  random: Random;
  playSound(sound: Sound): void;
  /** The time is up. The level can still be won, but brings no points any more. */
  timeIsUp(): void;
  /** Records the win at once, so that it is kept if the player leaves the popup. Returns the score line. */
  winRound(seconds: number, lives: number): ScoreLine;
}

/** A level's time, in seconds. */
export const roundTime = (level: number): number => [110, 160][level - 1] ?? 210;

export class Round {
  currentQuestion = 1;
  /** Lives: each second that is left pays this many points. */
  readonly currentLife = 3;
  /** Numbers of the options that can still be tapped, in reading order. */
  options: readonly number[];
  /** Null until the level is won. */
  scoreLine: ScoreLine | null = null;
  readonly timeBar: TimeBar;

  constructor(private readonly plan: RoundPlan) {
    this.timeBar = new TimeBar(plan.clock, roundTime(plan.currentRound), () => plan.timeIsUp());
    this.timeBar.start();
    this.options = this.layOut();
  }

  get question(): LevelQuestion {
    return this.plan.questions[this.currentQuestion - 1]!;
  }

  /** Judges an answer. Null if the option is already gone, or the level won. */
  selectAnswer(answer: number): 'right' | 'wrong' | 'won' | null {
    if (this.scoreLine || !this.options.includes(answer)) return null;
    if (answer !== this.question.rightans) {
      this.options = this.options.filter((option) => option !== answer);
      this.plan.playSound('false');
      return 'wrong';
    }
    if (this.currentQuestion === this.plan.questions.length) {
      this.win();
      return 'won';
    }
    this.plan.playSound('true');
    this.currentQuestion += 1;
    this.options = this.layOut();
    return 'right';
  }

  private win(): void {
    this.plan.playSound('winner');
    this.timeBar.halt();
    this.scoreLine = this.plan.winRound(Math.round(this.timeBar.timeRemain), this.currentLife);
  }

  /** The options in reading order. Four pictures are shifted at random, since the first is always right. */
  private layOut(): number[] {
    const { type } = this.question;
    const options = Array.from({ length: OPTIONS[type] }, (_, place) => place + 1);
    if (type !== '2') return options;
    const first = whole(this.plan.random, 1, 4);
    return [...options.slice(first - 1), ...options.slice(0, first - 1)];
  }
}
