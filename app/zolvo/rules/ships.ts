// The three ships, what upgrades make of them, and how they fly.
import { STEP } from '../../kit/rules/steps.ts';
import { type Area, Body, type Spot } from './bodies.ts';

export type ShipNumber = '1' | '2' | '3';

/** Bought grades of the three upgrade lines, each a text from "0" to "5"; anything else counts as none. */
export interface ShipGrades {
  grade1?: string;
  grade2?: string;
  grade3?: string;
}

interface Ship {
  picture: 'red' | 'green' | 'blue';
  speedShipAcc: number;
  armor: number;
  fuel: number;
  /** What the armory shows, from 0 to 5. */
  ratings: { speed: number; fuel: number; endurance: number };
}

export const SHIPS: Record<ShipNumber, Ship> = {
  '1': {
    picture: 'red',
    speedShipAcc: 100,
    armor: 100,
    fuel: 60,
    ratings: { speed: 5, fuel: 3, endurance: 1 },
  },
  '2': {
    picture: 'green',
    speedShipAcc: 60,
    armor: 140,
    fuel: 100,
    ratings: { speed: 3, fuel: 4, endurance: 3 },
  },
  '3': {
    picture: 'blue',
    speedShipAcc: 40,
    armor: 160,
    fuel: 60,
    ratings: { speed: 2, fuel: 3, endurance: 4 },
  },
};

/** The size of all three ships. */
const SIZE = [52, 66] as const;
/** Every tank holds this much more than the ship's own `fuel`: no flight ever empties it. */
const TANK = 5_000_000;

export interface ShipStats {
  speedShipAcc: number;
  armor: number;
  maxFuel: number;
  /** Every hit's damage is multiplied by this. */
  shipFireBonus: number;
}

export function shipStats(number: ShipNumber, { grade1, grade2, grade3 }: ShipGrades): ShipStats {
  const { speedShipAcc, armor, fuel } = SHIPS[number];
  return {
    speedShipAcc,
    armor: armor + 20 * gradeOf(grade2),
    maxFuel: TANK + fuel + 100 * gradeOf(grade3),
    shipFireBonus: 1 + gradeOf(grade1) / 5,
  };
}

export const gradeOf = (grade: string | undefined): number =>
  grade !== undefined && /^[1-5]$/.test(grade) ? Number(grade) : 0;

/** The ship flies so fast that it would reach the finger in this many seconds. */
const REACHED_IN = 0.05;
/** Pixels a second, both sideways and up or down. */
const TOP_SPEED = 1000;
/** At this speed sideways the ship leans as far as it can. */
const FULL_LEAN = 500;
/** How much of the way to its new lean the ship turns in each step. */
const LEANS_BY = 0.2;

/** The ship flies above the finger, so that the finger never hides it. */
export class ShipBody extends Body {
  /** How far the ship leans into a turn, from -1 (left) to 1 (right). Only the picture leans. */
  lean = 0;

  /** How far above the finger the ship's middle flies. */
  private get reach(): number {
    return this.height * 1.5;
  }

  launch(area: Area): void {
    const [width, height] = SIZE;
    this.place(0, 0, SIZE, area.ratio);
    this.x = area.width / 2 - width / 2;
    this.y = area.height * 0.7 - height / 2 - this.reach;
  }

  steer(aim: Spot, area: Area): void {
    this.vx = held((aim.x - this.x) / REACHED_IN);
    this.vy = held((aim.y - this.reach - this.y) / REACHED_IN);
    const { x, y } = this;
    this.move();
    this.stayWithin(area);
    this.vx = (this.x - x) / STEP;
    this.vy = (this.y - y) / STEP;
    this.lean += (held(this.vx / FULL_LEAN, 1) - this.lean) * LEANS_BY;
  }

  /** Moves the ship out of something solid, by the shortest way. */
  backOff(from: Body, area: Area): void {
    const right = (this.width + from.width) / 2 - Math.abs(this.x - from.x);
    const down = this.y < from.y ? from.top - this.foot : from.foot - this.top;
    if (right < Math.abs(down)) this.x += this.x < from.x ? -right : right;
    else this.y += down;
    this.stayWithin(area);
    this.vx = 0;
    this.vy = 0;
  }

  private stayWithin({ width, height }: Area): void {
    this.x = Math.min(Math.max(this.x, this.width / 2), width - this.width / 2);
    this.y = Math.min(Math.max(this.y, this.height / 2), height - this.height / 2);
  }
}

const held = (speed: number, top = TOP_SPEED): number => Math.min(Math.max(speed, -top), top);
