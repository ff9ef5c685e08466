// The parrot explains something: a cloud of words beside him, and perhaps a green arrow at what to tap.
import type Phaser from 'phaser';
import { evenLines } from '../../kit/screen/even-lines.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Finger } from '../../kit/screen/touch.ts';
import { mobileMode, texts } from '../session.ts';
import { tapAnywhere } from './anywhere.ts';
import { button } from './button.ts';
import { lettering } from './lettering.ts';

export interface HelperPlan {
  words: string;
  /** Called once the player has read the words: after a tap on OK or, without an arrow, anywhere. */
  onEnd?: () => void;
  /** Called after `onEnd` if the player has begun the stroke that the words ask for: the finger goes on. */
  onStroke?: (finger: Finger) => void;
  /** Brings dusk over the screen under the dialog, and takes its taps. */
  dimmer?: boolean;
  /** Whether there is an OK button; true by default. Without one only `destroy` ends the dialog. */
  withButton?: boolean;
  /** Puts the dialog in the middle of the screen, not in its lower left corner. */
  centred?: boolean;
  /** Where the arrow's middle is, in pixels of the window. Asked again after each change of the window. */
  arrow?: () => { x: number; y: number };
}

const TAIL = 20;
const ARRIVAL = { from: 150, ms: 300 };
/** Milliseconds in which nobody has read the words yet: a stroke that comes so soon is meant for something else. */
const UNREAD = 1000;
const BIRD = { x: -85, y: 75 };
/** The dusk is this many times as large as the screen: its outermost pixels are fading. */
const OVERHANG = 1.04;
/** The size of the OK button: a larger one would cover the last word. */
const OK_SIZE = 0.8;

export class HelperDialog {
  readonly root: Phaser.GameObjects.Container;
  private readonly speaker: Phaser.GameObjects.Container;
  private isRead = false;
  private isAnswered = false;

  constructor(
    private readonly state: State,
    private readonly plan: HelperPlan,
  ) {
    const { add } = state;
    this.root = add.container(0, 0);
    if (plan.dimmer) this.root.add(this.dusk());
    // A tap anywhere tells that the player has read the words, and so does the stroke that they ask for.
    if (!plan.arrow && plan.withButton !== false) {
      const slips = (finger: Finger) => this.giveWay(finger);
      this.root.add(tapAnywhere(state, 'helper', () => this.answer(), { slips }));
      state.time.delayedCall(UNREAD, () => {
        this.isRead = true;
      });
    }
    this.speaker = add.container(0, 0, this.speech());
    this.root.add(this.speaker);
    if (plan.arrow) this.root.add(this.pointer(plan.arrow));
    state.place(this.speaker, () => this.stand());
    const { y } = this.speaker;
    state.tweens.add({
      targets: this.speaker.setAlpha(0).setY(y + ARRIVAL.from),
      alpha: 1,
      y,
      duration: ARRIVAL.ms,
      ease: 'Quad.easeOut',
    });
  }

  destroy(): void {
    this.root.destroy();
  }

  /** Covers the screen, so that nothing beneath takes a tap. Its middle lets light through to the island or board. */
  private dusk(): Phaser.GameObjects.Image {
    const { add, page } = this.state;
    const dusk = add.image(0, 0, 'ui01', 'guideDusk');
    this.state.place(dusk, () => {
      const { realWidth, realHeight } = page.scale;
      dusk
        .setPosition(realWidth / 2, realHeight / 2)
        .setDisplaySize(realWidth * OVERHANG, realHeight * OVERHANG);
    });
    return dusk.setInteractive();
  }

  private speech(): Phaser.GameObjects.GameObject[] {
    const { state, plan } = this;
    // Words that point at a button are short, and have line breaks of their own.
    const wordWrap = plan.withButton === false ? undefined : { width: 350 };
    const words = state
      .write(0, 0, plan.words, {
        ...lettering('title', 30, { color: '#000000', align: 'center', wordWrap }),
        shadow: undefined,
      })
      .setOrigin(0.5);
    if (wordWrap) evenLines(words, wordWrap.width);
    const size = { width: words.width + 60, height: words.height + 40 + TAIL };
    const cloud = state.add
      .nineslice(0, 0, 'ui01', 'tutorialDialog', size.width / 0.6, size.height / 0.6)
      .setOrigin(0)
      .setScale(0.6);
    words.setPosition(size.width / 2, (size.height - TAIL) / 2);
    const bird = state.add.image(BIRD.x, BIRD.y, 'ui01', 'parrotPers');
    if (plan.withButton === false) return [bird, cloud, words];
    const ok = button(state, 'btnOk', texts.ok, () => this.answer(), { fontSize: 33 });
    return [bird, cloud, words, ok.setPosition(size.width, size.height - TAIL).setScale(OK_SIZE)];
  }

  private pointer(arrow: NonNullable<HelperPlan['arrow']>): Phaser.GameObjects.Image {
    const { state } = this;
    const pointer = state.add.image(0, 0, 'ui01', 'arrowGreen');
    state.place(pointer, () => pointer.setPosition(arrow().x, arrow().y).setScale(this.size));
    const { scaleY } = pointer;
    state.tweens.add({ targets: pointer, scaleY: 0.8 * scaleY, duration: 500, yoyo: true, repeat: -1 });
    return pointer;
  }

  private get size(): number {
    const { scaleRatio } = this.state.page.scale;
    return mobileMode ? Math.min(1, scaleRatio / 0.8) : 1;
  }

  private stand(): void {
    const { speaker, state, plan } = this;
    const { realWidth, realHeight } = state.page.scale;
    state.tweens.killTweensOf(speaker);
    speaker.setAlpha(1).setScale(this.size).setPosition(0, 0);
    const { x, y, width, height } = speaker.getBounds();
    const middle = plan.centred
      ? { x: realWidth / 2, y: realHeight / 2 }
      : { x: width / 2 + realWidth / 40, y: realHeight - height / 2 - realHeight / 40 };
    speaker.setPosition(middle.x - (x + width / 2), middle.y - (y + height / 2));
  }

  private answer(): void {
    if (this.isAnswered) return;
    this.isAnswered = true;
    // Delayed, so that the tap that closes this dialog is over before the next one opens.
    this.state.time.delayedCall(0, () => this.end());
  }

  /** Closes the dialog at once, under a finger that draws. */
  private giveWay(finger: Finger): void {
    if (this.isAnswered || !this.isRead) return;
    this.isAnswered = true;
    this.end();
    this.plan.onStroke?.(finger);
  }

  private end(): void {
    this.destroy();
    this.plan.onEnd?.();
  }
}
