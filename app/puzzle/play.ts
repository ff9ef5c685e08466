// How the island and a level hand the player over to one another.
//
//   this.page.go('Level', { level: 7, record, selectedBusters } satisfies LevelStart);
//   this.page.go('Island', { result: 'won', level: 7, money: 63 } satisfies LevelEnd);
import type { Bookkeeping } from './rules/level/level-session.ts';
import type { LevelRecord } from './rules/level/record.ts';

/** What `Level` is given. */
export interface LevelStart {
  /** Its number in the order of play. */
  level: number;
  record: LevelRecord;
  /** Which of the three start boosters are used up by it. */
  selectedBusters: readonly boolean[];
}

/** What `Island` is given after a level; nothing when the page has just been opened. */
export interface LevelEnd {
  /** `lost`: without moves left. `left`: through the settings, and nobody needs to hear why. */
  result: 'won' | 'lost' | 'left';
  level: number;
  /** Coins that the win has brought. The player has them already. */
  money?: number;
  /** When the level was won. */
  movesLeft?: number;
  /** Of a lost level's goals, in percent. */
  progress?: number;
}

/** The player's book, as a level writes in it. */
export interface LevelBook extends Bookkeeping {
  /** A level begins; the book hears of its first move and of its end. */
  startLevel(start: LevelStart): void;
  /** Coins, a star, and the next level: kept at once. */
  winLevel(money: number, movesLeft: number): void;
  loseLevel(progress: number): void;
}

/** What the window of a level without moves is opened with, over the level itself. */
export interface MovesOffer {
  /** Goals still open, with what is left of each. */
  goals: readonly { cid: number; count: number }[];
  /** The player has paid for so many: the level goes on. */
  buyMoves(count: number): void;
  giveUp(): void;
  /** Where a video pays for a few; kept with whether it was watched. */
  watch?(): Promise<boolean>;
}
