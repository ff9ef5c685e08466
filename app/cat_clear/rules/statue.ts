// The statue after a round: it offers to double the coins, then pours them out, once.
import type { Random } from '../../kit/rules/chance.ts';
import type { Alarm, Clock } from '../../kit/rules/clock.ts';
import { type Box, fall, GROUND } from './flight.ts';

export interface Coin extends Box {
  vx: number;
  vy: number;
  diesAt: number;
}

export interface StatueNews {
  /** The offer stands. */
  offers(): void;
  /** The offer is over, and the coins come. */
  pours(): void;
  /** The last coin has had its time. */
  isDone(): void;
}

/** Five pictures, 23 a second. */
const OPENS = (5 / 23) * 1000;
const OFFER_STANDS = 5000;
const COIN_EVERY = 500;
const AFTER_COINS = 3000;
const COIN_LIVES = 8000;
const MOUTH = { x: 610, y: 330 };
const SIZE = 36;
const GRAVITY = 450;
const [SLOWEST, FASTEST] = [300, 400];
/** How fast coins fly to either side: further after a video, so that the player runs for them. */
const ASIDE = 50;
export const FURTHER_ASIDE = 90;

export class Statue {
  bonusCoins = 0;
  bonusGold = false;
  coins: Coin[] = [];
  private offer: Alarm | null = null;
  private hasPoured = false;
  private now = 0;

  constructor(
    private readonly clock: Clock,
    private readonly random: Random,
    private readonly news: StatueNews,
  ) {}

  /** It pays a coin for each kitten, or for each friend. */
  open(coins: number, aside = ASIDE): void {
    if (this.offer || this.hasPoured) return;
    this.bonusCoins = coins;
    this.offer = this.clock.after(OPENS, () => {
      this.offer = this.clock.after(OFFER_STANDS, () => this.pour(aside));
      this.news.offers();
    });
  }

  /** A video plays, or the guide tells how it went: from here on only `goOn` ends the offer. */
  hold(): void {
    if (this.offer) this.clock.cancel(this.offer);
  }

  /** The video was watched to its end. */
  double(): void {
    if (this.bonusGold || this.hasPoured) return;
    this.bonusGold = true;
    this.bonusCoins *= 2;
  }

  /** The guide has told how the video went. */
  goOn(): void {
    if (!this.offer) return;
    this.hold();
    this.pour(FURTHER_ASIDE);
  }

  step(milliseconds: number): void {
    this.now += milliseconds;
    for (const coin of this.coins) fall(coin, GRAVITY);
    this.coins = this.coins.filter(({ y, diesAt }) => y <= GROUND && diesAt > this.now);
  }

  take(coin: Coin): void {
    this.coins = this.coins.filter((other) => other !== coin);
  }

  private pour(aside: number): void {
    if (this.hasPoured) return;
    this.hasPoured = true;
    this.news.pours();
    for (let number = 0; number < this.bonusCoins; number++) {
      this.clock.after(number * COIN_EVERY, () => this.letOut(aside));
    }
    this.clock.after(this.bonusCoins * COIN_EVERY + AFTER_COINS, () => {
      this.coins = [];
      this.news.isDone();
    });
  }

  private letOut(aside: number): void {
    this.coins.push({
      ...{ x: MOUTH.x - SIZE / 2, y: MOUTH.y - SIZE / 2, width: SIZE, height: SIZE },
      vx: (this.random() * 2 - 1) * aside,
      vy: -(SLOWEST + this.random() * (FASTEST - SLOWEST)),
      diesAt: this.now + COIN_LIVES,
    });
  }
}
