// The quiz without its screen: question after question, tries and crystals, chests in between, and the level
// that comes next. What the four modes do differently stands in `modes.ts`.
import type { Random } from '../../kit/rules/chance.ts';
import type { LevelState } from './levels.ts';

export type QuizState = LevelState | 'GameTrue';

/** Whose turn it may be in place of a question. */
export type Turn = QuizState | 'Sunduk';

/** What a mode asks, and how its levels follow one another. */
export interface Mode<Question> {
  /** Tries for a question. Each one left is worth a crystal. */
  tries: number;
  /** Which of the page's counters leads to the next chests. */
  counter: 'roundCase' | 'roundCases';
  /** The stored level that chests come before, if the page has shown none yet. */
  chestsBefore?: number;
  /** Where to begin when this level is stored. */
  firstLevel?: (stored: number, random: Random) => number;
  /** The screen that takes over once this level is stored. */
  handsOverTo?: (stored: number) => QuizState | null;
  /** Chests that are due at the same time come before the other screen, or not at all. */
  chestsBeforeHandingOver?: boolean;
  /** The question's place in its bank. */
  place: (level: number, random: Random) => number;
  isRight: (question: Question, answer: number, level: number, random: Random) => boolean;
  levelAfter: (won: number, stored: number) => number;
  storedAfter?: (stored: number, next: number) => number;
}

/** What the page remembers from screen to screen. */
export interface PageMemory {
  /** Questions laid out since the last chests: of the picture quiz, and of real-or-fake. */
  roundCase: number;
  roundCases: number;
  /** 1 once chests have been shown. */
  statusCase: number;
}

export interface QuizStart {
  /** The level that is stored. */
  level: number;
  kristal: number;
  memory: PageMemory;
  random: Random;
}

/** The eleventh question since the last chests gives way to the next ones. */
const QUESTIONS_BETWEEN_CHESTS = 10;

export class Quiz<Question> {
  /** The level that is played; from its win on, the one after it. */
  currentRound: number;
  kristal: number;
  /** Tries left: the crystals on offer. */
  popitka = 0;
  question: Question | undefined;
  private stored: number;
  private readonly answered = new Set<number>();
  private step: 'asked' | 'solved' | 'won' = 'won';

  constructor(
    private readonly mode: Mode<Question>,
    private readonly start: QuizStart,
  ) {
    this.stored = Math.max(1, start.level);
    this.currentRound = mode.firstLevel?.(this.stored, start.random) ?? this.stored;
    this.kristal = start.kristal;
  }

  /** What follows the level that is won: a question, or the screen that comes in its place. */
  get upcoming(): Turn | null {
    return this.turn(this.start.memory[this.mode.counter] + 1, this.currentRound);
  }

  /** Whether a question stands on the screen whose win isn't paid yet. */
  get isAsking(): boolean {
    return this.step !== 'won';
  }

  /** Counts the next question, or the screen that comes in its place. */
  next(): Turn | null {
    const { memory } = this.start;
    const { counter } = this.mode;
    const asked = memory[counter] + 1;
    memory[counter] = this.chestsAreDue(asked, this.stored) ? 0 : asked;
    return this.turn(asked, this.stored);
  }

  /** Lays out the question. */
  ask(bank: readonly Question[]): void {
    this.question = bank[this.mode.place(this.currentRound, this.start.random)];
    this.popitka = this.mode.tries;
    this.answered.clear();
    this.step = 'asked';
  }

  /** Judges an answer; tells nothing when it doesn't count. Until the win is paid, a wrong one still costs a try. */
  answer(answer: number): 'right' | 'wrong' | null {
    if (!this.question || !this.isAsking || this.answered.has(answer)) return null;
    this.answered.add(answer);
    if (this.mode.isRight(this.question, answer, this.currentRound, this.start.random)) {
      if (this.step === 'solved') return null;
      this.step = 'solved';
      return 'right';
    }
    this.popitka -= 1;
    return 'wrong';
  }

  /** Pays the crystals that are left; they are kept, with the level reached, once the player goes on. */
  win(): void {
    if (this.step !== 'solved') return;
    this.step = 'won';
    this.kristal += this.popitka;
    this.currentRound = this.mode.levelAfter(this.currentRound, this.stored);
  }

  /** The player goes on: what is to be stored now. */
  goOn(): { level: number; kristal: number } {
    this.stored = this.mode.storedAfter?.(this.stored, this.currentRound) ?? this.currentRound;
    return { level: this.stored, kristal: this.kristal };
  }

  private turn(asked: number, level: number): Turn | null {
    const chests = this.chestsAreDue(asked, level);
    const successor = this.mode.handsOverTo?.(level);
    if (successor && !(chests && this.mode.chestsBeforeHandingOver)) return successor;
    return chests ? 'Sunduk' : null;
  }

  private chestsAreDue(asked: number, level: number): boolean {
    const early = level === this.mode.chestsBefore && this.start.memory.statusCase === 0;
    return early || asked > QUESTIONS_BETWEEN_CHESTS;
  }
}
