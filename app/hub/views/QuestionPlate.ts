// The plate with the question, and with the crystals that a right answer pays.
import type Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { holdInMiddle, pop, popOut } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { COUNTER } from './lettering.ts';

export interface PlateLook {
  picture: string;
  /** Where the crystals lie. They are lost from the last to the first. */
  crystals: readonly (readonly [x: number, y: number])[];
  /** The height of the question's middle. */
  y: number;
  /** The greatest width of a line. */
  width: number;
}

const MIDDLE = 275;
/** The room for the question, between the plate's upper edge and the crystals. */
const ROOM = { height: 62, closerFrom: 60 };

export class QuestionPlate {
  private readonly crystals: Phaser.GameObjects.Image[];
  private question: Phaser.GameObjects.Text | null = null;
  private offered: number;

  constructor(
    private readonly state: State,
    private readonly panel: Phaser.GameObjects.Container,
    private readonly look: PlateLook,
  ) {
    panel.add(state.add.image(50, 107, look.picture).setOrigin(0).setScale(1.13));
    this.crystals = look.crystals.map(([x, y]) => holdInMiddle(state.add.image(x, y, 'kris').setOrigin(0)));
    this.offered = this.crystals.length;
    panel.add(this.crystals);
  }

  ask(question: string): void {
    const { y, width } = this.look;
    this.question?.destroy();
    this.question = this.state.write(MIDDLE, y, question, { ...COUNTER, wordWrap: { width } }).setOrigin(0.5);
    this.panel.add(fitWords(this.question, { width, ...ROOM }));
  }

  /** Shows a crystal for each try that is left. */
  offer(popitka: number): void {
    const { offered } = this;
    this.offered = popitka;
    for (const crystal of this.crystals.slice(popitka, offered)) popOut(crystal);
    for (const crystal of this.crystals.slice(offered, popitka)) pop(crystal);
  }
}
