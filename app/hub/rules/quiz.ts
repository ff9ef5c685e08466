// The quiz without its screen: question after question, tries and crystals, chests in between, and the level
// that comes next. `modes.ts` tells how the four modes differ.
import type { Random } from '../../kit/rules/chance.ts';
import type { LevelState } from './levels.ts';

export type QuizState = LevelState | 'GameTrue';

/** A screen that can come in place of the next question. */
export type Turn = QuizState | 'Sunduk';

/** A quiz mode: which questions it asks, and how its levels follow one another. */
export interface Mode<Question> {
  /** Tries for a question. Each try that is left pays a crystal. */
  tries: number;
  /** The counter in `PageMemory` that leads to the next chests. */
  counter: 'roundCase' | 'roundCases';
  /** Chests come before this stored level, if the page has shown none yet. */
  chestsBefore?: number;
  /** Turns the stored level into the one to begin with. Without this, both are the same. */
  firstLevel?: (stored: number, random: Random) => number;
  /** The screen that takes over at this stored level, if any. */
  handsOverTo?: (stored: number) => QuizState | null;
  /** True if due chests still come before another screen takes over. Otherwise they are left out. */
  chestsBeforeHandingOver?: boolean;
  /** The question's place in its bank. */
  place: (level: number, random: Random) => number;
  isRight: (question: Question, answer: number, level: number, random: Random) => boolean;
  levelAfter: (won: number, stored: number) => number;
  /** The level to store after a win. Without this, it is the next level. */
  storedAfter?: (stored: number, next: number) => number;
}

/** What the page remembers from screen to screen. */
export interface PageMemory {
  /** Questions since the last chests: `roundCase` counts the picture quiz, `roundCases` real-or-fake. */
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

/** The next chests come after this many questions, in place of the eleventh. */
const QUESTIONS_BETWEEN_CHESTS = 10;

export class Quiz<Question> {
  /** The level that is being played; once it is won, the next one. */
  currentRound: number;
  kristal: number;
  /** Tries left, and so the crystals that a right answer pays. */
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

  /** The screen that will come in place of the next question; null if the question itself will come. */
  get upcoming(): Turn | null {
    return this.turn(this.start.memory[this.mode.counter] + 1, this.currentRound);
  }

  /** True from the moment a question is asked until its win is paid. */
  get isAsking(): boolean {
    return this.step !== 'won';
  }

  /** Counts one question more. Returns the screen that comes in its place, or null if it can be asked. */
  next(): Turn | null {
    const { memory } = this.start;
    const { counter } = this.mode;
    const asked = memory[counter] + 1;
    memory[counter] = this.chestsAreDue(asked, this.stored) ? 0 : asked;
    return this.turn(asked, this.stored);
  }

  /** Takes the level's question from the bank, and gives the player new tries. */
  ask(bank: readonly Question[]): void {
    this.question = bank[this.mode.place(this.currentRound, this.start.random)];
    this.popitka = this.mode.tries;
    this.answered.clear();
    this.step = 'asked';
  }

  /** Judges an answer; null if it doesn't count. Until the win is paid, a wrong answer still costs a try. */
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

  /** The level and crystals to store from the right answer on, with a crystal for each try left. */
  get won(): { level: number; kristal: number } | null {
    if (this.step !== 'solved') return null;
    const level = this.mode.storedAfter?.(this.stored, this.levelAfter) ?? this.levelAfter;
    return { level, kristal: this.kristal + this.popitka };
  }

  /** Pays what is `won`, and moves on to the next level. */
  win(): void {
    const { won, levelAfter } = this;
    if (!won) return;
    this.step = 'won';
    this.kristal = won.kristal;
    this.stored = won.level;
    this.currentRound = levelAfter;
  }

  private get levelAfter(): number {
    return this.mode.levelAfter(this.currentRound, this.stored);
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
