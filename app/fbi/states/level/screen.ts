// What the parts of a level (hearts, tips, piggy bank, lesson) know of its screen.
import type { Host } from '../../puzzles/level.ts';
import type { Solution } from '../../puzzles/puzzle.ts';
import type { PuzzleId } from '../../rules/level-order.ts';
import type { LevelScore } from '../../rules/level-score.ts';
import type { TopBar } from '../../views/TopBar.ts';
import type { Hearts } from './Hearts.ts';

export interface LevelScreen extends Host {
  readonly puzzle: PuzzleId;
  readonly solution: Solution;
  readonly topBar: TopBar;
  readonly score: LevelScore;
  readonly hearts: Hearts;
  /** True once the level is solved: nothing that happens on the board counts any more. */
  readonly isSolved: boolean;
  /** Keeps all taps off the level, or lets them through again. */
  block(isBlocked: boolean): void;
  /** Saves that a level is solved, and what its first time brings: the player may leave now, or have left. */
  keepSolved(level: number): void;
}
