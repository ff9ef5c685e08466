// The host's speech bubble, with the Yes and No buttons below it.
import type Phaser from 'phaser';
import { pop, pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { BUTTON, SPEECH } from './lettering.ts';

/** The middle of the bubble without its tip. */
const MIDDLE = { x: -7, y: -3 };
const BEAT = { each: 200, beats: 2 };
const SIZE = { usual: 19, small: 18 };

/** A bubble's picture and the words in it. */
export const spoken = (state: State, words: string) =>
  [
    state.add.image(0, 0, 'gameAssets', 'bubble.png'),
    state.write(MIDDLE.x, MIDDLE.y, words, SPEECH).setOrigin(0.5),
  ] as const;

export class SpeechBubble {
  private readonly bubble: Phaser.GameObjects.Container;
  private readonly text: Phaser.GameObjects.Text;
  private readonly pair: Phaser.GameObjects.Container;

  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
    words: { yes: string; no: string },
    onReply: (yes: boolean) => void,
  ) {
    const [picture, text] = spoken(state, '');
    this.text = text;
    this.bubble = state.add.container(150, 141, [picture, this.text]).setAlpha(0);
    const button = (x: number, name: string, word: string, yes: boolean) => [
      tap(state.add.image(x, 0, 'gameAssets', `${name}.png`), name, () => onReply(yes), { margin: 6 }),
      state.write(x, -3, word, BUTTON).setOrigin(0.5),
    ];
    this.pair = state.add.container(150 + MIDDLE.x, 240, [
      ...button(-56, 'bubbleYes', words.yes, true),
      ...button(56, 'bubbleNo', words.no, false),
    ]);
    this.pair.setVisible(false);
    panel.add([this.bubble, this.pair]);
  }

  fadeIn(): void {
    this.state.tweens.add({ targets: this.bubble, alpha: 1, duration: 500 });
  }

  beat(): void {
    const { bubble, state } = this;
    state.tweens.killTweensOf(bubble);
    bubble.setVisible(true).setAlpha(1);
    pulse(bubble, BEAT);
  }

  write(text: string): void {
    this.text.setText(text);
  }

  small(on: boolean): void {
    this.text.setFontSize(on ? SIZE.small : SIZE.usual);
  }

  hide(): void {
    this.bubble.setVisible(false);
  }

  askYesNo(on: boolean): void {
    this.pair.setVisible(on);
    if (on) pop(this.pair, { from: 0.5, peak: 1.1 });
  }
}
