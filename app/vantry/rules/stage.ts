// What a round asks of the screen. The screen moves and shows things, but decides nothing.
import type { Lifeline } from './lifelines.ts';

export type HostAct =
  'hostHi' | 'hostQuestion' | 'hostQuestionAny' | 'hostRight' | 'hostNotRight' | 'hostBlinking' | 'hostWatch';

export type AnswerFace = 'plain' | 'right' | 'selected' | 'wrong';

export type RoundSound =
  'audience' | 'call' | 'correctAnswer' | 'millionWinning' | 'selectAnswer' | 'wrongAnswer';

export interface Stage {
  host: { play(act: HostAct): void };
  /** The host's speech bubble, with the Yes and No buttons. */
  bubble: {
    fadeIn(): void;
    /** Shows the bubble with a short pulse, at the start of each line. */
    beat(): void;
    write(text: string): void;
    /** One size smaller, for a long line. */
    small(on: boolean): void;
    hide(): void;
    askYesNo(on: boolean): void;
  };
  /** The question with its four answers. */
  board: {
    ask(question: string): void;
    showAnswer(answer: number, caption: string): void;
    clear(): void;
    mark(answer: number, face: AnswerFace): void;
    /** Which answers take taps. */
    enableAnswers(answers: readonly number[]): void;
  };
  /** The prize ladder trades places with the board. */
  ladder: {
    slideIn(): void;
    slideOut(): void;
    reach(step: number): void;
    /** Lets the top row shine, because the million is won. */
    shineOnTop(): void;
  };
  bank: { show(prize: number): void; setEnabled(on: boolean): void };
  bar: {
    showTime(frame: number): void;
    showLifeline(lifeline: Lifeline, available: boolean): void;
    pulse(lifeline: Lifeline): void;
    setEnabled(on: boolean): void;
  };
  audience: {
    open(): void;
    vote(heights: readonly number[]): void;
    offerClose(): void;
    close(): void;
  };
  call: { open(): void; write(text: string): void; close(): void };
  lights: {
    /** The lights tremble while an answer is judged. */
    tremble(on: boolean): void;
    /** Cameras flash in the hall, more of them when the prize is `safe`. */
    cheer(safe: boolean): void;
    /** Banknotes fall for the top prize. */
    rainMoney(): void;
  };
  play(sound: RoundSound): void;
  stop(sound: RoundSound): void;
}
