// The panel of a player without hearts: a scarecrow holds two signs, back to the map and new hearts.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { type Motion, pop, popOut, pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { CLOSE, letters } from './lettering.ts';
import { belowNotch } from './safe-area.ts';
import { ARRIVAL, LEAVING } from './transitions.ts';

export interface ScarecrowPlan {
  title: readonly [string, string];
  /** The words on the sign back to the map. */
  back: string;
  /** The words on the other sign, which offers hearts for a video; null when none is ready. */
  byVideo: string | null;
  /** The words on the same sign when only coins buy hearts. */
  byCoins: string;
  /** Called when the panel has come, and its buttons may be tapped. */
  onReady: () => void;
  goBack: () => void;
  watch: () => void;
  pay: () => void;
  tapScarecrow: () => void;
}

/** Upper edge of the panel, below the top bar, in design pixels. */
const TOP = 269;
const SIZE = { width: 440, height: 660 };
const SIGN = { width: 118, height: 100 };
const CAWS_EVERY = 5000;

export class ScarecrowPanel {
  private readonly panel: Phaser.GameObjects.Container;
  /** The parts of the panel, placed from its upper left corner; `panel` is placed by its middle. */
  private readonly drawing: Phaser.GameObjects.Container;
  private readonly sign: Phaser.GameObjects.Container;
  private readonly offer: Phaser.GameObjects.Text;
  private readonly scarecrow: Phaser.GameObjects.Image;
  /** Whether the scarecrow was tapped: he answers only once. */
  private isAsked = false;
  private readonly backBtn: Phaser.GameObjects.Image;
  private refillBtn: Phaser.GameObjects.Image;
  private pulse: Motion | null = null;

  constructor(
    private readonly screen: State,
    private readonly plan: ScarecrowPlan,
  ) {
    const { add, time } = screen;
    this.scarecrow = add.image(0, 0, 'livesScare').setOrigin(0);
    const ask = () => {
      this.isAsked = true;
      this.scarecrow.disableInteractive();
      plan.tapScarecrow();
    };
    tap(this.scarecrow, 'livesScare', ask, { on: 'press' });
    const crow = add.sprite(324, 105, 'livesCrow').setOrigin(0);
    const caw = () => play(crow, { name: 'crow', to: 9, once: true });
    const caws = time.addEvent({ delay: CAWS_EVERY, loop: true, callback: caw });
    crow.once('destroy', () => caws.remove());
    caw();
    const back = this.onSign(82, 406, plan.back).setAngle(-3);
    this.offer = this.onSign(358, 412, plan.byVideo ?? plan.byCoins).setAngle(4);
    this.backBtn = add.image(106, 584, 'livesBackBtn');
    tap(this.backBtn, 'livesBackBtn', () => {
      this.rest();
      plan.goBack();
    });
    this.drawing = add.container(-SIZE.width / 2, -SIZE.height / 2, [
      ...[this.scarecrow, back, this.offer, crow, this.backBtn],
    ]);
    this.refillBtn = plan.byVideo
      ? this.addRefill('livesAdsBtn', plan.watch)
      : this.addRefill('livesCoinsBtn', plan.pay);
    this.pulse = this.throb();
    this.panel = add.container(0, 0, [this.drawing]);
    this.sign = this.hang(plan.title);
    screen.place(this.panel, () => {
      const { y, scale } = belowNotch(screen.page.scale);
      const middle = y + (TOP + SIZE.height / 2) * scale;
      this.panel.setScale(scale).setPosition(screen.page.scale.realWidth / 2, middle);
    });
    pop(this.panel, ARRIVAL);
    pop(this.sign, { ...ARRIVAL, delay: 500, onEnd: plan.onReady });
  }

  /** False once the panel has gone, or the player. */
  get isHere(): boolean {
    return Boolean(this.panel.scene);
  }

  /** Switches off the scarecrow and both buttons. */
  rest(): void {
    this.scarecrow.disableInteractive();
    this.backBtn.disableInteractive();
    this.refillBtn.disableInteractive();
  }

  /** Offers hearts for coins, after a video that wasn't watched to its end. */
  offerCoins(): void {
    const { refillBtn, offer } = this;
    this.pulse?.stop();
    popOut(refillBtn, { ...LEAVING, onEnd: () => refillBtn.destroy() });
    popOut(offer, {
      ...LEAVING,
      onEnd: () => {
        fitWords(offer.setFontSize(22).setText(this.plan.byCoins), SIGN);
        pop(offer, ARRIVAL);
        this.refillBtn = this.addRefill('livesCoinsBtn', this.plan.pay);
        pop(this.refillBtn, {
          ...ARRIVAL,
          onEnd: () => {
            this.pulse = this.throb();
          },
        });
        this.backBtn.setInteractive();
        if (!this.isAsked) this.scarecrow.setInteractive();
      },
    });
  }

  leave(onGone: () => void): void {
    popOut(this.sign, { ...LEAVING, onEnd: () => this.sign.destroy() });
    popOut(this.panel, {
      ...LEAVING,
      delay: 400,
      onEnd: () => {
        this.panel.destroy();
        onGone();
      },
    });
  }

  private onSign(x: number, y: number, words: string): Phaser.GameObjects.Text {
    const text = this.screen.write(x, y, words, letters(22, { wrap: SIGN.width })).setOrigin(0.5);
    return fitWords(text.setLineSpacing(CLOSE / 2), SIGN);
  }

  private addRefill(key: string, act: () => void): Phaser.GameObjects.Image {
    const button = tap(this.screen.add.image(346, 584, key), key, () => {
      this.rest();
      act();
    });
    this.drawing.add(button);
    return button;
  }

  private throb(): Motion {
    return pulse(this.refillBtn, { each: 500 });
  }

  /** Hangs the title above the panel, on a sign of its own. */
  private hang([first, second]: readonly [string, string]): Phaser.GameObjects.Container {
    const { add } = this.screen;
    const line = (y: number, words: string, size: number) =>
      fitWords(this.screen.write(0, y, words, letters(size)).setOrigin(0.5), { width: 420, height: 50 });
    const sign = add.container(0, 0, [
      add.image(0, 0, 'livesTitle'),
      line(-27, first, 40),
      line(27, second, 30),
    ]);
    this.screen.place(sign, () => {
      const { y, scale } = belowNotch(this.screen.page.scale);
      sign.setScale(scale).setPosition(this.screen.page.scale.realWidth / 2, y + 163 * scale);
    });
    return sign;
  }
}
