// Lets the simulated player play a level many times, with the same seeds at each run, and counts the chains
// that each win took.
import { type Random, seededRandom } from '../../app/kit/rules/chance.ts';
import { LevelSession } from '../../app/puzzle/rules/level/level-session.ts';
import type { LevelRecord } from '../../app/puzzle/rules/level/record.ts';
import { SimulatedPlayer } from './simulated-player.ts';

export const PLAYS = 100;
/** A play that isn't won in so many moves never will be. */
const MOST_MOVES = 40;

/** Returns how many chains each play took to win, fewest first; infinity for a play without a win. */
export function playLevel(level: number, record: LevelRecord, plays = PLAYS): number[] {
  return playSome(level, record, 0, plays).sort(byChains);
}

export const byChains = (a: number, b: number): number => a - b;

export const playSome = (level: number, record: LevelRecord, from: number, to: number): number[] =>
  Array.from({ length: to - from }, (_, i) => playOnce(level, record, seededRandom(level * 1000 + from + i)));

function playOnce(level: number, record: LevelRecord, random: Random): number {
  const session = open(level, { ...record, moves: MOST_MOVES }, random);
  const player = new SimulatedPlayer(session, random);
  const lessons = drawLessons(session);
  for (let chains = lessons + 1; chains <= MOST_MOVES; chains += 1) {
    session.takeActions();
    if (!player.move()) return Number.POSITIVE_INFINITY;
    if (session.gameState.isWin) return chains;
  }
  return Number.POSITIVE_INFINITY;
}

/** Opens a level as the player finds it. */
export function open(level: number, record: LevelRecord, random: Random): LevelSession {
  const session = new LevelSession(record, level, random, { firstMove() {}, endLevel: () => true });
  session.onStartSpecAdd([]);
  return session;
}

/** Draws the chains that the lesson's hand shows. Returns how many there were. */
export function drawLessons(session: LevelSession): number {
  const lessons = session.learning.flatMap((step) => (step.type === 'move' ? [step.value] : []));
  for (const [i, cells] of lessons.entries()) {
    const { longMatch } = session;
    longMatch.lesson = cells.map(([col, row]) => ({ col, row }));
    for (const pos of longMatch.lesson) longMatch.offer(pos);
    if (!session.release()) throw new Error(`has a lesson whose chain ${i + 1} can’t be drawn`);
    if (session.gameState.isWin) throw new Error('is won before its lesson ends');
  }
  return lessons.length;
}

/** Returns the percentage of plays that would have been won in so many moves. */
export const winsWith = (moves: number, chains: readonly number[]): number =>
  Math.round((chains.filter((taken) => taken <= moves).length / chains.length) * 100);

/** Returns the number of moves that comes nearest to the planned percentage of wins. */
export function movesFor(wins: number, chains: readonly number[]): number {
  const choices = Array.from({ length: MOST_MOVES }, (_, i) => i + 1);
  const miss = (moves: number) => Math.abs(winsWith(moves, chains) - wins);
  return choices.reduce((best, moves) => (miss(moves) < miss(best) ? moves : best));
}
