// The board that a puzzle is played on, with everything that a puzzle can do.
import Phaser from 'phaser';
import { type DragActs, type DragChoice, drag } from '../../kit/screen/drag.ts';
import { type Film, play } from '../../kit/screen/film.ts';
import { fitWords, sizeOf } from '../../kit/screen/fit-words.ts';
import type { State } from '../../kit/screen/state.ts';
import { type TapChoice, tap } from '../../kit/screen/tap.ts';
import type { PuzzleId } from '../rules/level-order.ts';
import type { Tip } from '../rules/tips.ts';
import type { MotionHandler } from '../services/motion.ts';
import type { Texts } from '../texts/texts.ts';
import { CLOSE, letters } from '../views/lettering.ts';

/** What a puzzle may know of the screen around its board. */
export interface Host extends State {
  readonly texts: Texts;
  readonly motion: MotionHandler;
  /** Whether shakes, tilts and waiting count: no dialog lies over the board, and a heart is left. */
  readonly isWatching: boolean;
  /** The player's present coins and hearts. */
  readonly purse: { readonly coins: number; readonly lifes: number };
  /** `ownSolution`: the puzzle shows its solution itself, and may go on. */
  rightAnswer(ownSolution?: boolean): void;
  wrongAnswer(): void;
  /** Ends the level at the player's next tap. */
  tapToClose(): void;
  play(sound: string): void;
  /** Lays a copy over a thing in the top bar. The puzzle can move the copy, or let the player drag it. */
  borrow(thing: 'gameUiBack' | 'gameUiHeart1'): Phaser.GameObjects.Image;
  /** Only in the lesson: the farmer explains a mistake, and offers the hint. */
  tipTutor(): void;
  /** Only in the lesson: offers this tip, and points at it. */
  tipTutorShow(tip: Tip): void;
}

export type Thing = Phaser.GameObjects.Image | Phaser.GameObjects.Sprite | Phaser.GameObjects.Text;

interface Naming {
  /** For one of several things with the same picture. By default a thing has its picture's name. */
  name?: string;
}

/** Where a thing moves, how it turns, grows or fades on the way, and when it starts. */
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
  /** The motion starts and ends softly unless this tells otherwise. */
  ease?: string;
  yoyo?: boolean;
  repeat?: number;
  onEnd?: () => void;
}

/** Size of the board, in design pixels. A row of answers may lie below it. */
export const BOARD = { width: 505, height: 600 };
/** For small things: a thumb that lands beside them touches them, too. */
export const FOR_THUMBS = { margin: 14 };
/** Size of the letters of a short question. */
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

  // ---- things on the board: `x` and `y` are the upper left corner, and later things lie on top

  put(key: string, x: number, y: number, frame?: string | number): Phaser.GameObjects.Sprite {
    return this.stand(this.host.add.sprite(x, y, key, frame?.toString()).setOrigin(0).setName(key));
  }

  /** Puts a moving picture on the board. It plays at once, over and over unless `plan` tells otherwise. */
  film(key: string, x: number, y: number, plan: Film): Phaser.GameObjects.Sprite {
    return play(this.put(key, x, y), plan);
  }

  /** Writes words on the board. Here `x` and `y` are the middle. */
  write(
    x: number,
    y: number,
    words: string,
    size: number,
    look?: Parameters<typeof letters>[1],
  ): Phaser.GameObjects.Text {
    return this.stand(this.host.write(x, y, words, letters(size, look)).setOrigin(0.5).setLineSpacing(CLOSE));
  }

  /** Adds a second board, out of sight on the right. `question` names its text, as in `text`. */
  beside(distance: number, question: string): Level {
    const board = new Level(this.host, this.id);
    board.setPosition(this.x + distance, this.y).say(this.text(question));
    this.parentContainer.add(board);
    return board;
  }

  /** Makes a thing one of the controls, which go as soon as the puzzle is solved. */
  control<T extends Thing>(thing: T): T {
    this.controls.push(thing);
    return thing;
  }

  // ---- words

  /** A text of this puzzle, or an empty one: `Q` is the question, `S` the solution, `A1` the first answer. */
  text(which: string): string {
    return String(this.host.texts[`lvl${this.id}${which}` as keyof Texts] ?? '');
  }

  /** Writes in place of the question, as large as it fits. Lines break only where `words` do. */
  say(words: string, size = this.size): void {
    this.size = size;
    this.question.setFontSize(size).setText(words);
    fitWords(this.question, QUESTION);
    // The lines of large letters are moved together. Small ones need less of that, or they would overlap.
    this.question.setLineSpacing((CLOSE * sizeOf(this.question)) / LARGE);
  }

  // ---- fingers

  /** Makes a thing act as soon as a finger comes down on it. */
  tap<T extends Thing>(
    thing: T,
    act: () => void,
    { name = thing.name, ...choice }: TapChoice & Naming = {},
  ): T {
    return tap(thing, name, act, { on: 'press', ...choice });
  }

  /** Lets a thing follow a finger. Two fingers can drag two things at once. */
  drag<T extends Thing>(
    thing: T,
    acts: DragActs = {},
    { name = thing.name, ...choice }: DragChoice & Naming = {},
  ): T {
    return drag(thing, name, acts, choice);
  }

  /** Whether the frames of two things overlap or touch on the screen. */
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

  /** Plays a sound. The puzzle's own ones have to be listed in `assets.ts`. */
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

  /** Shows the solution in place of the question, and removes the controls. */
  solved(): void {
    this.say(this.text('S'));
    for (const control of this.controls.splice(0)) control.destroy();
  }

  private stand<T extends Thing>(thing: T): T {
    this.add(thing);
    return thing;
  }
}
