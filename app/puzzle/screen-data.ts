// The data that the states `Island` and `Level` pass to each other.
//
//   this.page.go('Level', { level: 7, record, selectedBusters } satisfies LevelStart);
//   this.page.go('Island', { result: 'won', level: 7, money: 63 } satisfies LevelEnd);
import type { Bookkeeping } from './rules/level/level-session.ts';
import type { LevelRecord } from './rules/level/record.ts';
import type { GoalLeft } from './views/GoalsPanel.ts';

/** The data that `Level` is opened with. */
export interface LevelStart {
  /** The level's number in the order of play. */
  level: number;
  record: LevelRecord;
  /** Which of the three start boosters the player uses in this level. */
  selectedBusters: readonly boolean[];
}

/** The data that `Island` is opened with after a level; empty when the page has just been opened. */
export interface LevelEnd {
  /** `lost`: no moves were left. `left`: the player left by the settings, so the island shows no result. */
  result: 'won' | 'lost' | 'left';
  level: number;
  /** Coins that the win has brought. They are already in the player's record. */
  money?: number;
  /** Moves that were left when the level was won. */
  movesLeft?: number;
  /** How much of a lost level's goals was reached, in percent. */
  progress?: number;
}

/** The part of the player's `Profile` that a level reports to. */
export interface LevelBook extends Bookkeeping {
  /** Call this first: `firstMove` and `endLevel` are about the level started last. */
  startLevel(start: LevelStart): void;
  /** Adds the coins of the win's firework. `money`: all coins of the win. */
  winLevel(money: number, movesLeft: number): void;
  loseLevel(progress: number): void;
}

/** The data that the window "No moves left!" is opened with. */
export interface MovesOffer {
  /** The open goals, with what is left of each. */
  goals: readonly GoalLeft[];
  /** Called when the player has paid for `count` more moves: the level goes on. */
  buyMoves(count: number): void;
  giveUp(): void;
  /** Shows a video that pays for a few moves; tells whether it was watched. Missing where there is none. */
  watch?(): Promise<boolean>;
}
