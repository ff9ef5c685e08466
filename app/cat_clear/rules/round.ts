// One round, from the start screen until the statue's last coin has fallen.
import type { Random } from '../../kit/rules/chance.ts';
import { type Alarm, Clock } from '../../kit/rules/clock.ts';
import { STEP } from '../../kit/rules/steps.ts';
import { Cat, type Held, type Side, TURN_TAKES } from './cat.ts';
import { Flyer, GROUND, type Window } from './flight.ts';
import { clothWidth, type Gear, hasMagnet, kickEvery, runSpeed } from './items.ts';
import { FURTHER_ASIDE, MOUTH, Statue } from './statue.ts';
import { type Gift, giftPoint, kittenPoint, rollThrown } from './throws.ts';
import { type VillainPose, type WaveField, Waves } from './waves.ts';

export interface RoundPlan {
  /** Rounds finished before this one. */
  round: number;
  /** The player's level. */
  difficult: number;
  /** Read anew in each step, because the shop is also open while the round is paused. */
  gear: Gear;
  random: Random;
  /** A round with the start booster lasts longer, and its random gifts are all boosters. */
  hasStartBooster?: boolean;
}

/** The events that a round reports to its screen. */
export interface RoundEvents {
  villain(pose: VillainPose, window: Window): void;
  /** The cat on the hill waits, rises to catch, or has caught a kitten. */
  catcher(pose: 'stand' | 'up' | 'catch'): void;
  thrown(flyer: Flyer): void;
  bounced(kitten: Flyer, by: { kick: boolean; magnet: boolean }): void;
  /** A kitten is about to hit the ground. */
  falls(): void;
  caught(gift: Gift): void;
  /** One more coin for the player. */
  coin(): void;
  timeIsUp(): void;
  /** No kitten is in the air any more: time for the statue, which the guide explains in the first round. */
  fieldIsClear(): void;
  statuePours(): void;
  ends(): void;
}

/** Figures of a finished round, to be saved. */
export interface RoundResult {
  score: number;
  /** Kittens rescued in the round. */
  kittens: number;
  bombs: number;
  bonusGold: boolean;
  /** True if the start booster was taken. */
  bonusTime: boolean;
}

const STEP_TAKES = STEP * 1000;
const FIRST_WAVE_AFTER = 2000;
const CLEAR_CHECKED_EVERY = 1000;
const FIRST_ROUND_TIME = 30_000;
const LONGER_EACH_ROUND = 10_000;
const LONGEST_ROUND = 120_000;
const START_BOOSTER = 30_000;
const TIME_BOOSTER = 15_000;
/** How long a bomb stuns the cat, in milliseconds: sixty frames, 23 a second. */
const STUN_TAKES = (60 / 23) * 1000;
/** Value of `sneakerBoost` after the sneaker booster was caught. */
const SNEAKER_BOOST = 20;
/** Value of `sneakerBoost` while the rescuer trampoline is ready to kick; it replaces `SNEAKER_BOOST`. */
const KICK_ARMED = 1;
/** How fast a kick sends a kitten towards the hill, by where it lands. Anywhere else it keeps its speed. */
const KICKS = [
  { from: 400, to: 500, speed: 310 },
  { from: 600, to: 720, speed: 230 },
  { from: 800, to: 900, speed: 150 },
];
const CATCHER_SEES = 1035;
const CRY_AT = GROUND - 10;
/** Within this distance of the statue's jar, the cat catches coins where it stands. */
const NEAR_COINS = 130;
const POINTS = { bounce: 5, rescue: 50, coin: 20, gift: 99, statueCoin: 30 };

export const roundTimeOf = (round: number): number =>
  Math.min(FIRST_ROUND_TIME + round * LONGER_EACH_ROUND, LONGEST_ROUND);

export class Round implements WaveField {
  readonly clock = new Clock();
  readonly playClock = new Clock();
  readonly cat = new Cat();
  statue: Statue;
  readonly round: number;
  readonly difficult: number;
  readonly random: Random;
  flyers: Flyer[] = [];

  scoreCurrentScore = 0;
  scoreKittens = 0;
  bombInRound = 0;
  /** Boosters caught in this round; they work until its end. */
  readonly boosters = new Set<Gift>();
  /** Added to the run speed. It is also the sign that a kick is ready: see `KICK_ARMED`. */
  sneakerBoost = 0;

  gameStart = false;
  gameEnded = false;
  isPaused = false;
  isStunned = false;
  /** True while nothing moves, because the guide explains the statue or the round has ended. */
  isHeld = false;
  readonly bonusTime: boolean;
  private bonusGold = false;

  private readonly gear: Gear;
  private readonly waves = new Waves(this);
  private now = 0;
  private firstDrop = true;
  private isSteered = false;
  private pussyState: 'stand' | 'up' = 'stand';
  private timerEvent: Alarm | null = null;
  private rescuer: Alarm | null = null;
  private turning: Alarm | null = null;

  constructor(
    { round, difficult, gear, random, hasStartBooster = false }: RoundPlan,
    private readonly events: RoundEvents,
  ) {
    this.round = round;
    this.difficult = difficult;
    this.random = random;
    this.gear = gear;
    this.bonusTime = hasStartBooster;
    this.statue = this.raiseStatue();
    this.setRescureDelay();
  }

  /** Plays a sixtieth of a second. */
  step(held: Held): void {
    this.now += STEP_TAKES;
    this.clock.advance(STEP_TAKES);
    if (!this.isPaused) this.playClock.advance(STEP_TAKES);
    for (const flyer of this.flyers) flyer.act();
    if (!this.isPaused && !this.isHeld) this.play(held);
    this.flyers = this.flyers.filter(({ state }) => state !== 'gone');
  }

  startEngine(): void {
    if (this.gameStart) return;
    this.gameStart = true;
    this.clock.after(FIRST_WAVE_AFTER, () => {
      this.waves.generateLevel();
      this.timerEvent = this.playClock.after(this.roundTime, () => this.endTimer());
    });
  }

  /** Whether the player can steer the cat. */
  get movementEnable(): boolean {
    return this.gameStart && !this.isPaused && !this.isStunned && !this.isHeld;
  }

  /** In milliseconds. */
  get timeLeft(): number {
    if (this.gameEnded) return 0;
    return this.timerEvent ? this.playClock.left(this.timerEvent) : this.roundTime;
  }

  get roundTime(): number {
    return roundTimeOf(this.round) + (this.bonusTime ? START_BOOSTER : 0);
  }

  get kittensInAir(): number {
    return this.flyers.filter(({ kind, state }) => kind === 'kitten' && state !== 'gone').length;
  }

  get hasMagnet(): boolean {
    return hasMagnet(this.gear) || this.boosters.has('magnet');
  }

  get speedIncrease(): number {
    return runSpeed(this.gear) + this.sneakerBoost;
  }

  get canPause(): boolean {
    return this.timerEvent !== null && !this.gameEnded && !this.isPaused && !this.isSteered;
  }

  pause(): void {
    if (!this.canPause) return;
    this.isPaused = true;
    this.cat.halt();
  }

  resume(): void {
    this.isPaused = false;
    this.controlReturns();
  }

  /** Call this at each press of an arrow or its key: two quick presses turn the cat, even a stunned one. */
  press(side: Side): void {
    const turns = this.cat.turnsAt(side, this.now);
    if (turns && this.gameStart && !this.isPaused && !this.isHeld) this.turn();
  }

  changeCatDirection(): void {
    if (this.movementEnable) this.turn();
  }

  /** Starts the wait for the rescuer trampoline's next kick. Call this when the trampoline has changed. */
  setRescureDelay(): void {
    if (this.rescuer) this.clock.cancel(this.rescuer);
    const delay = kickEvery(this.gear);
    this.rescuer = delay === null ? null : this.clock.after(delay, () => this.armKick());
  }

  createKitten(): void {
    const { round, difficult, random, waves } = this;
    const kind = rollThrown({
      round,
      first: this.firstDrop,
      caught: this.boosters,
      random,
      bonusBoosters: this.bonusTime,
    });
    const { changeLine, fixThrowPos, reGenerate: followUp } = waves;
    const kittensInAir = this.kittensInAir + 1;
    const point =
      kind === 'kitten'
        ? kittenPoint({ round, difficult, kittensInAir, changeLine, fixThrowPos, followUp, random })
        : giftPoint(random);
    const flyer = new Flyer(kind, waves.window, point);
    this.firstDrop = false;
    this.flyers.push(flyer);
    this.events.thrown(flyer);
  }

  villain(pose: VillainPose, window: Window): void {
    this.events.villain(pose, window);
  }

  waveComes(): void {
    this.pussyState = 'stand';
    this.events.catcher('stand');
  }

  /** Wakes the statue. In the first round, call this once the guide has explained it. */
  statueBonus(): void {
    this.isHeld = false;
    this.statue.open(this.scoreKittens);
  }

  /** Wakes the statue once more: now it pays a coin for each of the player's friends. */
  statueFriendsBonus(friends: number): void {
    this.bonusGold = this.statue.bonusGold;
    this.isHeld = false;
    this.statue = this.raiseStatue();
    this.statue.open(friends, FURTHER_ASIDE);
  }

  /** The way that the cat has to run for the statue's coins; null if it is there, or if none come. */
  get wayToCoins(): Side | null {
    const { cloth } = this.cat;
    const way = MOUTH.x - (cloth.x + cloth.width / 2);
    if (!this.statue.bonusCoins || Math.abs(way) < NEAR_COINS) return null;
    return way < 0 ? 'left' : 'right';
  }

  get result(): RoundResult {
    return {
      score: this.scoreCurrentScore,
      kittens: this.scoreKittens,
      bombs: this.bombInRound,
      bonusGold: this.bonusGold || this.statue.bonusGold,
      bonusTime: this.bonusTime,
    };
  }

  private raiseStatue(): Statue {
    return new Statue(this.clock, this.random, {
      pours: () => this.events.statuePours(),
      isDone: () => this.end(),
    });
  }

  private play(held: Held): void {
    for (const flyer of this.flyers) {
      flyer.fly();
      if (flyer.state !== 'flies') continue;
      if (flyer.kind === 'kitten') this.checkKitten(flyer);
      else this.checkBoost(flyer, flyer.kind);
    }
    this.statue.step(STEP_TAKES);
    for (const coin of this.statue.coins) {
      if (!this.cat.touches(coin)) continue;
      this.statue.take(coin);
      this.addScore(POINTS.statueCoin);
      this.events.coin();
    }
    this.isSteered = this.movementEnable && (held.left || held.right);
    if (this.movementEnable) this.cat.move(held, this.speedIncrease, clothWidth(this.gear, this.hasMagnet));
  }

  private checkKitten(kitten: Flyer): void {
    if (kitten.y > CRY_AT && !kitten.cries) {
      kitten.cries = true;
      this.events.falls();
    }
    if (kitten.x > CATCHER_SEES && this.pussyState === 'stand') {
      this.pussyState = 'up';
      this.events.catcher('up');
    }
    if (kitten.reachesCatcher) this.rescue(kitten);
    else if (kitten.isDown) kitten.die();
    else if (kitten.falls && this.cat.touches(kitten)) this.bounce(kitten);
  }

  private rescue(kitten: Flyer): void {
    kitten.state = 'gone';
    this.scoreKittens += 1;
    this.addScore(POINTS.rescue);
    this.events.catcher('catch');
  }

  private bounce(kitten: Flyer): void {
    kitten.bounce();
    this.addScore(POINTS.bounce);
    const kick = this.sneakerBoost === KICK_ARMED;
    if (kick) {
      this.sneakerBoost = 0;
      this.setRescureDelay();
      kitten.vx = KICKS.find(({ from, to }) => kitten.x > from && kitten.x < to)?.speed ?? kitten.vx;
    }
    this.events.bounced(kitten, { kick, magnet: this.hasMagnet });
  }

  private checkBoost(flyer: Flyer, gift: Gift): void {
    if (flyer.isDown || flyer.reachesCatcher) flyer.state = 'gone';
    else if (this.cat.touches(flyer)) {
      flyer.state = 'gone';
      this.catch(gift);
    }
  }

  private catch(gift: Gift): void {
    this.addScore(gift === 'coin' ? POINTS.coin : POINTS.gift);
    if (gift === 'coin') this.events.coin();
    else if (gift === 'bomb') this.stun();
    else this.boosters.add(gift);
    if (gift === 'sneaker') this.sneakerBoost = SNEAKER_BOOST;
    if (gift === 'time') this.lengthen();
    this.events.caught(gift);
  }

  /** Adds the time of a booster, unless the round's time is over already. */
  private lengthen(): void {
    if (!this.timerEvent || this.gameEnded) return;
    const left = this.timeLeft;
    this.playClock.cancel(this.timerEvent);
    this.timerEvent = this.playClock.after(left + TIME_BOOSTER, () => this.endTimer());
  }

  private stun(): void {
    this.bombInRound += 1;
    this.isStunned = true;
    this.cat.halt();
    this.clock.after(STUN_TAKES, () => {
      this.isStunned = false;
      this.controlReturns();
    });
  }

  private controlReturns(): void {
    if (this.movementEnable) this.waves.resume();
  }

  private armKick(): void {
    this.sneakerBoost = KICK_ARMED;
    this.setRescureDelay();
  }

  private turn(): void {
    if (this.turning) this.clock.cancel(this.turning);
    this.cat.turn();
    this.turning = this.clock.after(TURN_TAKES, () => {
      this.cat.pose = 'stand';
    });
  }

  private addScore(points: number): void {
    this.scoreCurrentScore += points;
  }

  private endTimer(): void {
    this.gameEnded = true;
    this.events.timeIsUp();
    this.waitForClearField();
  }

  private waitForClearField(): void {
    this.clock.after(CLEAR_CHECKED_EVERY, () => {
      if (this.kittensInAir) {
        this.waitForClearField();
        return;
      }
      this.isHeld = this.round === 0;
      if (this.isHeld) this.cat.halt();
      this.events.fieldIsClear();
    });
  }

  private end(): void {
    this.isHeld = true;
    this.cat.halt();
    this.events.ends();
  }
}
