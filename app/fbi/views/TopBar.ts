// The bar at the top of a level and of the map: the back button, five hearts and the coins.
import Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { letters } from './lettering.ts';
import { belowNotch, mirroredAbove } from './safe-area.ts';
import { SOFT } from './transitions.ts';

export interface Purse {
  coins: number;
  lifes: number;
}

export interface TopBarTaps {
  back: () => void;
  /** Called when the coins are tapped: one puzzle needs them as a number. */
  coins?: () => void;
}

interface Look {
  back: string;
  heart: string;
  money: string;
  /** The board behind the bar, which keeps taps off what lies below. In a level there is none. */
  desk?: string;
  /** How much higher than in a level the things hang, in design pixels. */
  lift: number;
}

const LEVEL: Look = { back: 'gameUiBack', heart: 'gameUiHeart', money: 'gameUiMoney', lift: 0 };
export const MAP_BAR: Look = {
  back: 'mnMenuBtn',
  heart: 'mnHeart',
  money: 'mnMoney',
  desk: 'mnDesk',
  lift: 5,
};

const BACK = { x: 57, y: 54, width: 84 };
const HEART = { width: 42, step: 50, y: 56 };
/** Large numbers of coins are written smaller, so that the hearts keep their room. */
const COUNTER = { x: 470, y: 58, room: { width: 116, height: 60 } };

export class TopBar extends Phaser.GameObjects.Container {
  readonly gameUiBack: Phaser.GameObjects.Image;
  readonly gameUiMoneyTxt: Phaser.GameObjects.Text;
  readonly hearts: Phaser.GameObjects.Image[];
  private readonly coins: Phaser.GameObjects.Image;

  constructor(
    private readonly screen: State,
    { coins, lifes }: Purse,
    taps: TopBarTaps,
    { back, heart: heartKey, money, desk, lift } = LEVEL,
  ) {
    super(screen);
    const { add } = screen;
    if (desk) this.add(mirroredAbove(screen, desk).map((board) => board.setInteractive()));
    this.gameUiBack = tap(add.image(BACK.x, BACK.y - lift, back), back, taps.back);
    this.coins = add.image(504, 53 - lift, money);
    const counter = screen.write(COUNTER.x, COUNTER.y - lift, String(coins), letters(40)).setOrigin(1, 0.5);
    if (taps.coins) tap(counter, `${money}Txt`, taps.coins, { on: 'press', margin: 10 });
    this.gameUiMoneyTxt = counter;
    this.showCoins(coins);
    const left = this.startOfHearts();
    this.hearts = [1, 2, 3, 4, 5].map((heart) =>
      add
        .image(
          left + HEART.width / 2 + (heart - 1) * HEART.step,
          HEART.y - lift,
          heartKey,
          frameOf(heart, lifes),
        )
        .setName(`${heartKey}${heart}`),
    );
    this.add([this.gameUiBack, ...this.hearts, counter, this.coins]);
    screen.add.existing(this);
    screen.place(this, () => {
      const { realWidth, width } = screen.page.scale;
      const { x, y, scale } = belowNotch(screen.page.scale);
      if (desk) this.setScale(realWidth / width).setPosition(0, y);
      else this.setScale(scale).setPosition(x, y);
    });
  }

  /** Lets the things in the bar pop up one after the other, each with its sound. */
  arrive(play: (sound: string) => void): void {
    const { tweens } = this.screen;
    const roll = (thing: Phaser.GameObjects.Image, delay: number, sound: string) => {
      thing.setScale(0).setAngle(90);
      tweens.chain({
        targets: thing,
        delay,
        tweens: [
          { scale: 1.1, angle: -20, duration: 500, onComplete: () => play(sound), ...SOFT },
          { scale: 1, angle: 0, duration: 200, ...SOFT },
        ],
      });
    };
    const grow = (
      thing: Phaser.GameObjects.Image | Phaser.GameObjects.Text,
      delay: number,
      sound?: string,
    ) => {
      thing.setScale(0);
      const onComplete = () => sound && play(sound);
      tweens.add({ targets: thing, scale: 1, duration: 400, delay, onComplete, ...SOFT });
    };
    roll(this.gameUiBack, 0, 'audioUiBack');
    roll(this.coins, 150, 'audioUiMoney');
    grow(this.gameUiMoneyTxt, 350);
    this.hearts.forEach((heart, i) => void grow(heart, 400 + 50 * i, 'audioUiHeart'));
  }

  showLives(lifes: number): void {
    this.hearts.forEach((heart, i) => void heart.setFrame(frameOf(i + 1, lifes)));
  }

  showCoins(coins: number): void {
    fitWords(this.gameUiMoneyTxt.setFontSize(40).setText(String(coins)), COUNTER.room);
  }

  /** Counts the shown coins up or down one by one, `each` milliseconds apart. */
  countCoins(by: number, each: number): void {
    if (by === 0) return;
    const count = () => this.showCoins(Number(this.gameUiMoneyTxt.text) + Math.sign(by));
    this.screen.time.addEvent({ delay: each, repeat: Math.abs(by) - 1, callback: count });
  }

  /** Returns a copy of a picture in the bar, at the same place in the bar's own pixels. */
  twinOf(name: 'gameUiBack' | 'gameUiHeart1'): Phaser.GameObjects.Image {
    const { x, y, texture } = name === 'gameUiBack' ? this.gameUiBack : this.hearts[0]!;
    return this.screen.add
      .image(x, y, texture.key, texture.has('0') ? '0' : undefined)
      .setName(`${name}Twin`);
  }

  /** Left edge of the hearts, which stand in the middle between the back button and the coins. */
  private startOfHearts(): number {
    const [left, right] = [BACK.x + BACK.width / 2, COUNTER.x - this.gameUiMoneyTxt.width];
    return left + (right - left - (4 * HEART.step + HEART.width)) / 2;
  }
}

/** 0 is a full heart, 1 an empty one. */
const frameOf = (heart: number, lifes: number) => (lifes < heart ? '1' : '0');
