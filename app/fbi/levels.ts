// Which puzzle this player meets at which level.
import { levelOrder, type PuzzleId, RATING } from './rules/level-order.ts';
import { stackIndex } from './save.ts';

const order = levelOrder(stackIndex());

export const puzzleOf = (level: number): PuzzleId => (level === RATING ? RATING : order[level]!);
