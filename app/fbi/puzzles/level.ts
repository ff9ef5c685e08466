// The board that a puzzle is played on, and all that a puzzle may do.
import Phaser from 'phaser';
import { type DragActs, type DragChoice, drag } from '../../kit/screen/drag.ts';
import { type Film, play } from '../../kit/screen/film.ts';
import { fitWords, sizeOf } from '../../kit/screen/fit-words.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { PuzzleId } from '../rules/level-order.ts';
import type { Tip } from '../rules/tips.ts';
import type { MotionHandler } from '../services/motion.ts';
import type { Texts } from '../texts/texts.ts';
import { CLOSE, letters } from '../views/lettering.ts';

/** The screen round the board, as far as a puzzle may know it. */
export interface Host extends State {
  readonly texts: Texts;
  readonly motion: MotionHandler;
  /** Whether shakes, tilts and waiting count: no dialog lies over the board, and a heart is left. */
  readonly isWatching: boolean;
  /** What the player has now. */
  readonly purse: { readonly coins: number; readonly lifes: number };
  /** `ownSolution`: the puzzle shows its ending by itself. */
  rightAnswer(ownSolution?: boolean): void;
  wrongAnswer(): void;
  tapToClose(): void;
  play(sound: string): void;
  /** Lays a twin over a thing in the top bar, for the puzzle to take it away. */
  borrow(thing: 'gameUiBack' | 'gameUiHeart1'): Phaser.GameObjects.Image;
  /** The first lesson: the farmer has a word on an error, and offers a tip. */
  tipTutor(): void;
  tipTutorShow(tip: Tip): void;
}

export type Thing = Phaser.GameObjects.Image | Phaser.GameObjects.Sprite | Phaser.GameObjects.Text;

/** Where a thing goes, how it turns, grows or fades on the way, and when. */
export interface Move {
  x?: number;
  y?: number;
  angle?: number;
  alpha?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  /** In milliseconds. */
  delay?: number;
  /** Soft at both ends unless told. */
  ease?: string;
  yoyo?: boolean;
  repeat?: number;
  onEnd?: () => void;
}

/** Of the board; a row of answers lies below it. */
export const BOARD = { width: 505, height: 600 };
/** Letters of a short question. */
const LARGE = 40;
const QUESTION = { x: 252, y: 108, width: 376, height: 112 };

export class Level extends Phaser.GameObjects.Container {
  readonly desk: Phaser.GameObjects.Sprite;
  readonly question: Phaser.GameObjects.Text;
  private readonly controls: Thing[] = [];
  private size = LARGE;

  constructor(
    readonly host: Host,
    readonly id: PuzzleId,
  ) {
    super(host);
    this.desk = this.put('lvlDesk', 0, 0);
    this.put('lvlQDesk', 38, 38);
    this.question = this.write(QUESTION.x, QUESTION.y, '', this.size);
    this.say(this.text('Q'));
  }

  // ---- what stands on the board: told by its upper left corner, later things lie on top

  put(key: string, x: number, y: number, frame?: string | number): Phaser.GameObjects.Sprite {
    return this.stand(this.host.add.sprite(x, y, key, frame?.toString()).setOrigin(0).setName(key));
  }

  /** A picture with a film; it plays at once, over and over unless told. */
  film(key: string, x: number, y: number, plan: Film): Phaser.GameObjects.Sprite {
    return play(this.put(key, x, y), plan);
  }

  /** Words about their middle. */
  write(
    x: number,
    y: number,
    words: string,
    size: number,
    look?: Parameters<typeof letters>[1],
  ): Phaser.GameObjects.Text {
    return this.stand(this.host.write(x, y, words, letters(size, look)).setOrigin(0.5).setLineSpacing(CLOSE));
  }

  /** A further board of this puzzle, out of sight on the right; its question is another of the puzzle's texts. */
  beside(distance: number, question: string): Level {
    const board = new Level(this.host, this.id);
    board.setPosition(this.x + distance, this.y).say(this.text(question));
    this.parentContainer.add(board);
    return board;
  }

  /** A button of the answer, gone as soon as the puzzle is solved. */
  control<T extends Thing>(thing: T): T {
    this.controls.push(thing);
    return thing;
  }

  // ---- words

  /** The text of this puzzle: `Q` is its question, `S` its solution, `A1` its first answer. */
  text(which: string): string {
    return String(this.host.texts[`lvl${this.id}${which}` as keyof Texts] ?? '');
  }

  /** Writes on the question's board, as large as it fits. Only the text itself breaks its lines. */
  say(words: string, size = this.size): void {
    this.size = size;
    this.question.setFontSize(size).setText(words);
    fitWords(this.question, QUESTION);
    // Small lines stand as close as large ones, not over each other.
    this.question.setLineSpacing((CLOSE * sizeOf(this.question)) / LARGE);
  }

  // ---- fingers

  /** Acts as soon as a finger comes down on it. */
  tap<T extends Thing>(thing: T, act: () => void, name = thing.name): T {
    return tap(thing, name, act, { on: 'press' });
  }

  /** Follows a finger; two fingers may each hold one. */
  drag<T extends Thing>(thing: T, acts: DragActs = {}, choice: DragChoice = {}, name = thing.name): T {
    return drag(thing, name, acts, choice);
  }

  /** Their frames overlap on the screen, or touch. */
  meets(one: Thing, other: Thing): boolean {
    return Phaser.Geom.Intersects.RectangleToRectangle(one.getBounds(), other.getBounds());
  }

  // ---- time

  later(milliseconds: number, act: () => void): Phaser.Time.TimerEvent {
    return this.host.time.delayedCall(milliseconds, act);
  }

  every(milliseconds: number, act: () => void): Phaser.Time.TimerEvent {
    return this.host.time.addEvent({ delay: milliseconds, loop: true, callback: act });
  }

  move(thing: Thing | Level, milliseconds: number, { onEnd, ease = 'Sine.easeInOut', ...way }: Move): void {
    this.host.tweens.add({
      targets: thing,
      duration: milliseconds,
      ease,
      ...way,
      onComplete: () => onEnd?.(),
    });
  }

  play(sound: string): void {
    this.host.play(sound);
  }

  // ---- answers

  rightAnswer(): void {
    this.host.rightAnswer();
  }

  wrongAnswer(): void {
    this.host.wrongAnswer();
  }

  /** The board tells the solution, and the answers have gone. */
  solved(): void {
    this.say(this.text('S'));
    for (const control of this.controls.splice(0)) control.destroy();
  }

  private stand<T extends Thing>(thing: T): T {
    this.add(thing);
    return thing;
  }
}
