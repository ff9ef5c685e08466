// One side of the duel's board: a face, the count below it, and what an answer has won or lost.
import type Phaser from 'phaser';
import type { Person } from '../../kit/outside/social/network.ts';
import { holdInMiddle, pop, pulse, shake } from '../../kit/screen/motions.ts';
import { lettersOf } from '../../kit/screen/people.ts';
import type { State } from '../../kit/screen/state.ts';
import { Lang } from '../session.ts';
import { ANSWERS, NAMES } from './lettering.ts';
import { portrait } from './portrait.ts';

type Spot = readonly [x: number, y: number];

/** Where each side's parts stand: the face by its middle, all others by their upper left corners. */
const PLACES: Record<'player' | 'opponent', Record<'face' | 'count' | 'plusOne' | 'minusOne', Spot>> = {
  player: { face: [277, 153], count: [232, 200], plusOne: [260, 145], minusOne: [263, 145] },
  opponent: { face: [697, 153], count: [653, 200], plusOne: [679, 145], minusOne: [682, 145] },
};
/** The opponent's name stands above the face. */
const NAME = { x: 697, y: 103 };
/** The opponent's thought stands beside the face. */
const THOUGHT = { x: 768, y: 142 };
const MARKERS_RISE = { y: 50, duration: 1000 };
const MARKERS_POP = { from: 0.6, peak: 1.5, up: 110, back: 240 };
const NODS = { peak: 1.12, each: 110, beats: 1 };
const FLINCHES = { by: 5 };
const THINKS = { peak: 1.08, each: 450 };

export class Duellist {
  private portrait: Phaser.GameObjects.Container;
  private readonly count: Phaser.GameObjects.Text;
  private readonly thought: Phaser.GameObjects.Image;

  /** Without `face`, the place stays empty until `reveal`. */
  constructor(
    private readonly state: State,
    private readonly board: Phaser.GameObjects.Container,
    private readonly side: keyof typeof PLACES,
    face?: number,
    photo?: string,
  ) {
    this.count = state.write(...PLACES[side].count, '', ANSWERS);
    this.thought = state.add.image(THOUGHT.x, THOUGHT.y, 'pvpThought', '0').setVisible(false);
    this.portrait = portrait(state, ...PLACES[side].face, face, photo);
    board.add([this.portrait, this.count, this.thought]);
  }

  /** Shows the opponent's face, or a friend's photo and name. */
  reveal(face: number, friend?: Person): void {
    const { state, board } = this;
    this.portrait.destroy();
    this.portrait = portrait(state, ...PLACES[this.side].face, face, friend?.photo);
    board.add(this.portrait);
    if (friend) board.add(state.write(NAME.x, NAME.y, lettersOf(friend.first_name), NAMES).setOrigin(0.5));
  }

  showCount(rightA: number): void {
    this.count.setText(`${Lang.pvpScores} ${rightA}`);
  }

  thinks(): void {
    pulse(this.thought.setFrame('0').setVisible(true), THINKS);
  }

  isReady(): void {
    pop(this.thought.setFrame('1'), { from: 0.6 });
  }

  /** Shows whether the answer was right: a marker rises from the face. */
  answered(isRight: boolean): void {
    this.thought.setVisible(false);
    if (isRight) pulse(this.portrait, NODS);
    else shake(this.portrait, FLINCHES);
    const { add, tweens } = this.state;
    const key = isRight ? 'plusOne' : 'minusOne';
    const marker = holdInMiddle(add.image(...PLACES[this.side][key], key).setOrigin(0));
    this.board.add(marker);
    pop(marker, MARKERS_POP);
    const { duration } = MARKERS_RISE;
    const y = MARKERS_RISE.y + marker.height / 2;
    tweens.add({ targets: marker, alpha: 0, duration });
    tweens.add({ targets: marker, y, duration, ease: 'Sine.easeInOut', onComplete: () => marker.destroy() });
  }
}
