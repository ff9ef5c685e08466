// What the villain throws, and where to.
import { oneOf, type Random, whole } from '../../kit/rules/chance.ts';

export type Gift = 'sneaker' | 'magnet' | 'coin' | 'bomb' | 'time';
export type Thrown = 'kitten' | Gift;

/** Where a throw ends: 1 is nearest to the tower, 4 to the hill. */
export type ThrowPoint = 1 | 2 | 3 | 4;

/** The gifts in the order in which they first appear: one a round, from the second round on. */
const GIFTS: readonly Gift[] = ['sneaker', 'magnet', 'coin', 'bomb', 'time'];
/** The only random gifts in a round with the start booster. */
const BOOSTERS: readonly Gift[] = ['sneaker', 'magnet', 'time'];
const LAST_KITTEN = 89;
const LAST_DRAW = 100;

export interface ThrowRoll {
  round: number;
  /** True until something has been thrown in this round. */
  first: boolean;
  /** Boosters caught in this round. Without the start booster, a coin comes in place of a second one. */
  caught: ReadonlySet<Gift>;
  /** True if the start booster has been taken. */
  bonusBoosters?: boolean;
  random: Random;
}

export function rollThrown({ round, first, caught, bonusBoosters, random }: ThrowRoll): Thrown {
  const introduces = GIFTS[round - 1];
  if (first && introduces) return introduces;
  const learnt = (round === 1 && caught.has('sneaker')) || (round === 2 && caught.has('magnet'));
  if (round === 0 || learnt || whole(random, 0, LAST_DRAW) <= LAST_KITTEN) return 'kitten';
  if (bonusBoosters) return oneOf(random, BOOSTERS);
  const gift = oneOf(random, introduces ? GIFTS.slice(0, round) : GIFTS);
  return caught.has(gift) ? 'coin' : gift;
}

export interface Aim {
  round: number;
  difficult: number;
  /** Includes the new one. */
  kittensInAir: number;
  /** While no more kittens than this are in the air, new ones go to the first point. */
  changeLine: number;
  /** Where the whole wave goes in the first two rounds. */
  fixThrowPos: ThrowPoint;
  followUp: boolean;
  random: Random;
}

export function kittenPoint(aim: Aim): ThrowPoint {
  const { round, difficult, kittensInAir, changeLine, fixThrowPos, followUp, random } = aim;
  if (followUp) return round === 3 ? 4 : oneOf(random, [3, 4]);
  if (round <= 1) return fixThrowPos;
  if (kittensInAir <= changeLine) return 1;
  if (round <= 3) return 2;
  return whole(random, 2, difficult >= 5 ? 4 : difficult >= 3 ? 3 : 2) as ThrowPoint;
}

export const giftPoint = (random: Random): ThrowPoint => oneOf(random, [1, 2]);

export function throwsInWave(round: number, difficult: number, random: Random): number {
  if (round <= 1) return whole(random, 4, 5);
  if (round <= 4) return whole(random, 5, 6);
  return whole(random, 5, Math.floor(5 + difficult / 2) + 1);
}

export function throwsInFollowUp(round: number, difficult: number, random: Random): number {
  const most = round <= 4 ? 2 : Math.floor(2 + difficult / 2);
  return whole(random, 2, most + 1);
}
