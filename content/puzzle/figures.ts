// Results of the simulated player's plays, kept beside the levels: they show what a change of the rules does.
import { readFileSync, writeFileSync } from 'node:fs';
import type { WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { winsPlanned } from './plan.ts';
import { winsWith } from './plays.ts';

const FILE = new URL('../../app/puzzle/levels/figures.tsv', import.meta.url);
const HEAD = ['level', 'moves', 'planned', 'wins', 'first quarter', 'half', 'three quarters won by move'];

export interface Figures {
  level: number;
  moves: number;
  /** `planned` and `wins` are the wins in a hundred plays. */
  planned: number;
  wins: number;
  /** The moves in which a quarter, half and three quarters of the plays were won. */
  quarters: number[];
}

export function figuresOf(level: number, { moves }: WrittenLevel, chains: readonly number[]): Figures {
  const quarters = [0.25, 0.5, 0.75].map((share) => chains[Math.ceil(share * chains.length) - 1]!);
  return { level, moves, planned: winsPlanned(level), wins: winsWith(moves, chains), quarters };
}

export function readFigures(): Figures[] {
  const lines = readFileSync(FILE, 'utf8').trim().split('\n').slice(1);
  return lines.map((line) => {
    const [level, moves, planned, wins, ...quarters] = line.split('\t').map(Number);
    return { level: level!, moves: moves!, planned: planned!, wins: wins!, quarters };
  });
}

export function writeFigures(figures: readonly Figures[]): void {
  const lines = figures.map(({ level, moves, planned, wins, quarters }) =>
    [level, moves, planned, wins, ...quarters].join('\t'),
  );
  writeFileSync(FILE, `${[HEAD.join('\t'), ...lines].join('\n')}\n`);
}
