// The villain in his tower: when he leans out, how often he throws, and when he comes again.
import { oneOf, type Random, whole } from '../../kit/rules/chance.ts';
import type { Clock } from '../../kit/rules/clock.ts';
import type { Window } from './flight.ts';
import { type ThrowPoint, throwsInFollowUp, throwsInWave } from './throws.ts';

export type VillainPose = 'out' | 'hold' | 'throw' | 'in';

/** The part of the round that the waves read and change. */
export interface WaveField {
  readonly round: number;
  readonly difficult: number;
  readonly random: Random;
  /** Goes on while play is paused. */
  readonly clock: Clock;
  /** Stands still while play is paused. */
  readonly playClock: Clock;
  readonly movementEnable: boolean;
  readonly gameEnded: boolean;
  readonly timeLeft: number;
  readonly kittensInAir: number;
  createKitten(): void;
  villain(pose: VillainPose, window: Window): void;
  waveComes(): void;
}

/** How long the villain takes to lean out, in milliseconds: thirteen frames, 30 a second. */
const LEANS_OUT = (13 / 30) * 1000;
const BEFORE_WAVE = 10;
const BEFORE_FOLLOW_UP = 100;
const THROW_EVERY = 600;
const THROW_LEAVES_HAND = 200;
const GOES_IN = 500;
const FOLLOW_UP_AFTER = 3000;
const WATCH_EVERY = 2000;
/** No new wave comes when less time than this is left, in milliseconds. */
const LAST_WAVE = 5000;

export class Waves {
  window: Window = 1;
  /** While no more kittens than this are in the air, new ones go to the first throw point. */
  changeLine = 1;
  /** Where the whole wave goes in the first two rounds. */
  fixThrowPos: ThrowPoint = 1;
  /** True while a follow-up wave is about to come, or is being thrown. */
  reGenerate = false;
  /** True once the wave has thrown something. */
  waveIsGoes = false;
  /** Begins the throws that the villain holds back while the player can't steer the cat; else null. */
  private waiting: (() => void) | null = null;

  constructor(private readonly field: WaveField) {}

  generateLevel(): void {
    this.generateWave();
    this.watch();
  }

  /** Lets the villain throw what he has held back. Call this when the player can steer the cat again. */
  resume(): void {
    const begin = this.waiting;
    this.waiting = null;
    if (!this.field.gameEnded) begin?.();
  }

  private watch(): void {
    this.field.clock.after(WATCH_EVERY, () => {
      const { gameEnded, kittensInAir, timeLeft } = this.field;
      if (!gameEnded && this.waveIsGoes && !kittensInAir && timeLeft > LAST_WAVE && !this.reGenerate) {
        this.generateWave();
        this.field.waveComes();
      }
      this.watch();
    });
  }

  private generateWave(): void {
    const { round, difficult, random, playClock } = this.field;
    this.waveIsGoes = false;
    this.leanOut(BEFORE_WAVE, () => {
      this.changeLine = whole(random, 1, 3);
      this.fixThrowPos = round === 0 ? 1 : oneOf(random, [1, 2]);
      this.throwAll(throwsInWave(round, difficult, random), () => {
        if (round >= 3) playClock.after(FOLLOW_UP_AFTER, () => this.reGenerateWave());
      });
    });
  }

  /** Sends a few more kittens, further out, if others are still in the air. */
  private reGenerateWave(): void {
    const { round, difficult, random, kittensInAir, movementEnable } = this.field;
    if (!kittensInAir || !movementEnable) return;
    this.reGenerate = true;
    this.leanOut(BEFORE_FOLLOW_UP, () => {
      this.throwAll(throwsInFollowUp(round, difficult, random), () => {
        this.reGenerate = false;
      });
    });
  }

  private leanOut(pause: number, begin: () => void): void {
    const { field } = this;
    this.window = oneOf(field.random, [1, 2]);
    field.villain('out', this.window);
    field.clock.after(LEANS_OUT, () => field.villain('hold', this.window));
    field.clock.after(LEANS_OUT + pause, () => {
      if (field.movementEnable) begin();
      else this.waiting = begin;
    });
  }

  private throwAll(throws: number, whenIn: () => void): void {
    const { field } = this;
    for (let number = 1; number <= throws; number++) {
      field.playClock.after(number * THROW_EVERY, () => {
        field.villain('throw', this.window);
        field.clock.after(THROW_LEAVES_HAND, () => {
          field.createKitten();
          this.waveIsGoes = true;
        });
      });
    }
    field.playClock.after(throws * THROW_EVERY + GOES_IN, () => {
      field.villain('in', this.window);
      whenIn();
    });
  }
}
