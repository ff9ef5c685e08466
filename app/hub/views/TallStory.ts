// The board of real-or-fake: a picture, and a button for each of the two verdicts.
import type Phaser from 'phaser';
import { pulse, stop } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { HubTexts } from '../texts.ts';
import { Board, type Marks } from './Board.ts';
import { VERDICT_BUTTON } from './lettering.ts';
import { LOCKED } from './tints.ts';

/** The buttons by the verdict's number in the bank: 0 is fake, 1 is real. `caption` is the x of its words. */
const BUTTONS: readonly { name: string; x: number; y: number; caption: number }[] = [
  { name: 'gameFakeBtn', x: 400, y: 614, caption: 352 },
  { name: 'gameTrueBtn', x: 140, y: 611, caption: 185 },
];
const CAPTIONS_Y = 616;
/** After a wrong verdict, the other one asks to be tapped: it alone leads on. */
const HINT = { peak: 1.04, each: 350, delay: 500 };

const CARD = { x: 268, y: 373 };
/** Where the card flies in from, relative to its place, how far it is turned there, and how long it takes. */
const DEALT = { x: 620, y: 120, angle: 24, ms: 260 };

export class TallStory extends Board {
  protected readonly frames: Phaser.GameObjects.Sprite[];
  private readonly truth: number;
  private readonly buttons: Phaser.GameObjects.Image[];

  constructor(
    state: State,
    panel: Phaser.GameObjects.Container,
    { picture, marks, truth }: { picture: string; marks: Marks; truth: number },
    texts: HubTexts,
    choose: (verdict: number) => void,
  ) {
    super(state, panel, marks);
    this.truth = truth;
    const { add } = state;
    // The frame's opening lies above the frame's middle: 4 pixels lower, it surrounds the picture evenly.
    this.frames = [add.sprite(0, 4, 'otv').setDisplaySize(470, 360)];
    const card = add.container(CARD.x, CARD.y, [
      ...this.frames,
      add.image(0, 0, picture, '0').setDisplaySize(380, 268),
    ]);
    this.buttons = BUTTONS.map(({ name }, verdict) =>
      tap(add.image(0, 0, name), name, () => choose(verdict)),
    );
    const verdicts = BUTTONS.map(({ x, y, caption }, verdict) => {
      const words = verdict ? texts.real : texts.fake;
      const line = state.write(caption - x, CAPTIONS_Y - y, words, VERDICT_BUTTON).setOrigin(0.5);
      return add.container(x, y, [this.buttons[verdict]!, line]);
    });
    this.board.add([...verdicts, card]);
    deal(card);
  }

  override judge(verdict: number, right: boolean): void {
    const button = this.buttons[verdict]!.disableInteractive();
    if (right) {
      stop(button.parentContainer);
    } else {
      button.setTint(LOCKED);
      pulse(this.buttons[1 - verdict]!.parentContainer, HINT);
    }
    const passes = right && verdict !== this.truth;
    this.mark(this.frames[0]!, 60, 220, right, passes ? 'wink' : undefined);
  }
}

function deal(card: Phaser.GameObjects.Container): void {
  const { x, y, angle, ms } = DEALT;
  card.scene.tweens.add({
    targets: card,
    x: { start: CARD.x + x, to: CARD.x },
    y: { start: CARD.y + y, to: CARD.y },
    angle: { start: angle, to: 0 },
    duration: ms,
    ease: 'Cubic.easeOut',
  });
}
