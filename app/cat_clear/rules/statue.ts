// The statue after a round: it offers to double the coins, then pours them out, once.
import type { Random } from '../../kit/rules/chance.ts';
import type { Alarm, Clock } from '../../kit/rules/clock.ts';
import { type Box, fall, GROUND } from './flight.ts';

export interface Coin extends Box {
  vx: number;
  vy: number;
  diesAt: number;
}

export interface StatueEvents {
  /** The offer is over, and the coins come. */
  pours(): void;
  /** The time to catch the last coin is over. */
  isDone(): void;
}

/** How long the statue takes to wake, in milliseconds: five frames, 23 a second. */
const OPENS = (5 / 23) * 1000;
const OFFER_STANDS = 5000;
const COIN_EVERY = 500;
const AFTER_COINS = 3000;
const COIN_LIVES = 8000;
/** The mouth of the statue's jar: coins fly out of it, and come down around its `x`. */
export const MOUTH = { x: 610, y: 330 };
const SIZE = 36;
const GRAVITY = 450;
const [SLOWEST, FASTEST] = [300, 400];
/**
 * Highest speed of a coin to either side, in pixels a second. After a video, and for friends, it is
 * `FURTHER_ASIDE`, so that the player has to run for the coins.
 */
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
    private readonly events: StatueEvents,
  ) {}

  /** Wakes the statue and makes its offer. `coins`: one for each kitten, or for each friend. */
  open(coins: number, aside = ASIDE): void {
    if (this.offer || this.hasPoured) return;
    this.bonusCoins = coins;
    this.offer = this.clock.after(OPENS, () => {
      this.offer = this.clock.after(OFFER_STANDS, () => this.pour(aside));
    });
  }

  /** Stops the offer's time while a video plays and the guide reports on it. Call `endOffer` then. */
  hold(): void {
    if (this.offer) this.clock.cancel(this.offer);
  }

  /** Doubles the coins, once. Call this when the video was watched to its end. */
  double(): void {
    if (this.bonusGold || this.hasPoured) return;
    this.bonusGold = true;
    this.bonusCoins *= 2;
  }

  /** Ends the offer and pours the coins. Call this when the guide has finished his report. */
  endOffer(): void {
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
    this.events.pours();
    for (let number = 0; number < this.bonusCoins; number++) {
      this.clock.after(number * COIN_EVERY, () => this.letOut(aside));
    }
    this.clock.after(this.bonusCoins * COIN_EVERY + AFTER_COINS, () => {
      this.coins = [];
      this.events.isDone();
    });
  }

  private letOut(aside: number): void {
    this.coins.push({
      x: MOUTH.x - SIZE / 2,
      y: MOUTH.y - SIZE / 2,
      width: SIZE,
      height: SIZE,
      vx: (this.random() * 2 - 1) * aside,
      vy: -(SLOWEST + this.random() * (FASTEST - SLOWEST)),
      diesAt: this.now + COIN_LIVES,
    });
  }
}
