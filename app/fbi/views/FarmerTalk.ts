// A talk of the farmer: the screen dims, his words come down from above, and he comes up from below.
//
//   const talk = new FarmerTalk(this, { tapToC: 'tap to continue', play: (sound) => this.play(sound) });
//   talk.open(() => talk.say(words, { gesture: 'hints', onEnd: () => talk.awaitTap(() => talk.close()) }));
import type Phaser from 'phaser';
import { fitWords, sizeOf } from '../../kit/screen/fit-words.ts';
import { pop, popOut, slide } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { Farmer, type FarmerGesture } from './Farmer.ts';
import { letters } from './lettering.ts';
import { belowNotch, mirroredAbove } from './safe-area.ts';
import { ARRIVAL, LEAVING, SOFT } from './transitions.ts';
import { Veil } from './Veil.ts';

export interface TalkPlan {
  /** The line that asks for a tap. */
  tapToC: string;
  /** True if the farmer leans forward, and so is larger. */
  close?: boolean;
  play: (sound: string) => void;
}

export interface Saying {
  /** By default, the farmer goes on with what he does. */
  gesture?: FarmerGesture;
  /** Size of the letters; 40 by default. */
  size?: number;
  onEnd: () => void;
}

export interface Choice {
  name: string;
  /** The button's picture. */
  key: 'dlBtn' | 'dlYesBtn' | 'dlNoBtn';
  x: number;
  caption: string;
  onTap: () => void;
}

const SLIDE = { ms: 500, ...SOFT };
const BUBBLE = { height: 330, words: { x: 270, y: 120, width: 450, height: 200 }, line: { x: 270, y: 270 } };
const BUTTON = { width: 190, height: 76, room: { width: 160, height: 44 } };
/** How much of the farmer shows above the foot of the screen, in design pixels. */
const FARMER_STANDS = 480;
const GOES = { ...LEAVING, up: 100, down: 250 };
const BLINKS_EVERY = 3000;
/** How much closer than usual the lines stand, as a share of the letters' size. Closer, they would touch. */
const CLOSER = 0.18;
/** Milliseconds from one letter to the next. */
const LETTER = 16;

export class FarmerTalk {
  isOpen = false;
  /** The bubble with the words and buttons, placed in design pixels. */
  readonly bubble: Phaser.GameObjects.Container;
  private readonly veil: Veil;
  private readonly farmer: Farmer;
  private readonly words: Phaser.GameObjects.Text;
  private readonly line: Phaser.GameObjects.Text;
  private readonly blinks: Phaser.Time.TimerEvent;
  private onTap: () => void = () => {};

  constructor(
    private readonly screen: State,
    private readonly plan: TalkPlan,
  ) {
    const { add, time } = screen;
    const { words, line } = BUBBLE;
    this.veil = new Veil(screen, 'tsFade').setVisible(false);
    this.veil.on('pointerdown', () => this.onTap());
    this.words = screen.write(words.x, words.y, '', letters(40)).setOrigin(0.5);
    this.line = screen.write(line.x, line.y, plan.tapToC, letters(24)).setOrigin(0.5).setVisible(false);
    this.bubble = add.container(0, 0, [...mirroredAbove(screen, 'dlBubble'), this.words, this.line]);
    this.farmer = new Farmer(screen);
    if (plan.close) this.farmer.setAngle(-10);
    this.blinks = time.addEvent({
      delay: BLINKS_EVERY,
      loop: true,
      callback: () => this.farmer.act('blinks'),
    });
    this.blinks.paused = true;
    for (const thing of [this.bubble, this.farmer]) screen.place(thing, () => this.fit());
  }

  /** True from the farmer's coming until he is out of sight. */
  get isHere(): boolean {
    return this.veil.visible;
  }

  open(onArrived: () => void): void {
    this.isOpen = true;
    this.plan.play('audioTsShow');
    this.veil.setVisible(true).fade(0.5, SLIDE.ms);
    slide(this.farmer, this.place.farmer, SLIDE);
    slide(this.bubble, this.place.bubble, { ...SLIDE, onEnd: onArrived });
  }

  /** Writes the message letter by letter. Taps don't speed it up. */
  say(message: string, { gesture, size = 40, onEnd }: Saying): void {
    this.blinks.paused = true;
    if (gesture) this.farmer.act(gesture);
    const lines = this.lay(message, size);
    const length = lines.join('').length;
    this.screen.tweens.addCounter({
      to: length,
      duration: length * LETTER,
      onUpdate: (typing) => this.words.setText(firstLetters(lines, Math.ceil(typing.getValue() ?? 0))),
      onComplete: onEnd,
    });
  }

  /** Shows the line that asks for a tap, and waits for one anywhere. */
  awaitTap(onTap: () => void): void {
    const { tweens } = this.screen;
    this.line.setVisible(true).setAlpha(0);
    const line = { targets: this.line, duration: 800, ...SOFT };
    const begin = () => {
      tweens.add({ ...line, alpha: 0.5, yoyo: true, repeat: -1 });
      this.listen();
      this.onTap = () => {
        this.onTap = () => {};
        onTap();
      };
    };
    tweens.add({ ...line, alpha: 1, onComplete: begin });
  }

  /** Shows one button, which can be tapped once. */
  offer(caption: string, onTap: () => void, name = 'dlBtn'): void {
    this.choose([{ name, key: 'dlBtn', x: BUBBLE.line.x, caption, onTap }]);
  }

  /** Shows buttons, one of which can be tapped, once. Then all of them go, and the farmer's words, too. */
  choose(choices: readonly Choice[]): void {
    const { add } = this.screen;
    const goes = this.plan.close ? LEAVING : GOES;
    const buttons = choices.map(({ key, x, caption }) => {
      const words = this.screen.write(0, -6, caption, letters(34)).setOrigin(0.5);
      const picture = add.image(0, 0, key);
      return add.container(x, BUBBLE.line.y, [picture, fitWords(words, BUTTON.room)]);
    });
    const answer = (onTap: () => void) => {
      for (const button of buttons) popOut(button, { ...goes, onEnd: () => button.destroy() });
      popOut(this.words, goes);
      onTap();
    };
    const listen = () => {
      this.listen();
      buttons.forEach((button, i) => {
        const { name, onTap } = choices[i]!;
        tap(button, name, () => answer(onTap));
      });
    };
    buttons.forEach((button, i) => {
      this.bubble.add(button.setSize(BUTTON.width, BUTTON.height));
      const isLast = i === buttons.length - 1;
      pop(button, { ...ARRIVAL, delay: 200 * (i + 1), ...(isLast && { onEnd: listen }) });
    });
  }

  /** Lets the farmer blink while the player thinks. */
  listen(): void {
    this.blinks.paused = false;
  }

  refuse(): void {
    this.act('refuses');
  }

  /** Lets the farmer make a gesture without a word. */
  act(gesture: FarmerGesture): void {
    this.blinks.paused = true;
    this.farmer.act(gesture);
  }

  close(onLeft: () => void = () => {}): void {
    this.isOpen = false;
    this.plan.play('audioTsClose');
    this.screen.tweens.killTweensOf(this.line);
    this.line.setVisible(false);
    this.blinks.paused = true;
    this.veil.fade(0, SLIDE.ms, () => this.veil.setVisible(this.isOpen));
    slide(this.farmer, this.place.farmer, SLIDE);
    const left = () => {
      this.words.setText('');
      onLeft();
    };
    slide(this.bubble, this.place.bubble, { ...SLIDE, onEnd: left });
  }

  /** Where farmer and bubble belong: on the screen during the talk, outside it before and after. */
  private get place() {
    const { scale: screen } = this.screen.page;
    const { x, y, scale } = belowNotch(screen);
    const lean = this.plan.close ? 1.3 : 1;
    const farmer = this.isOpen
      ? { x: x + (this.plan.close ? 0 : 130 * scale), y: screen.realHeight - FARMER_STANDS * scale }
      : { x: x + 200 * scale, y: screen.realHeight + 110 * scale };
    return {
      farmer,
      bubble: { x, y: this.isOpen ? y : -(BUBBLE.height + 50) * scale },
      scale,
      farmerScale: scale * lean,
    };
  }

  private fit(): void {
    const { farmer, bubble, scale, farmerScale } = this.place;
    this.bubble.setScale(scale).setPosition(bubble.x, bubble.y);
    this.farmer.setScale(farmerScale).setPosition(farmer.x, farmer.y);
  }

  /** Breaks the lines beforehand, so that no word jumps while it is being written. */
  private lay(message: string, size: number): string[] {
    const { words } = this;
    const moveTogether = () => words.setLineSpacing(-CLOSER * sizeOf(words));
    words.setVisible(true).setFontSize(size).setWordWrapWidth(BUBBLE.words.width).setText(message);
    moveTogether();
    const lines = fitWords(words, BUBBLE.words).getWrappedText();
    moveTogether();
    words.setWordWrapWidth(null).setText('');
    return lines.map((line) => line.trim());
  }
}

/** Returns the first `count` letters. Lines that have not begun are there, but empty, and keep their room. */
function firstLetters(lines: string[], count: number): string {
  let left = count;
  return lines
    .map((line) => {
      const told = line.slice(0, Math.max(0, left));
      left -= line.length;
      return told;
    })
    .join('\n');
}
