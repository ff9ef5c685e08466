// One worker: plays the levels that it is handed, or fits them to their plan.
import { parentPort } from 'node:worker_threads';
import { toRecord, type WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { type Fitted, fitLevel } from './fit.ts';
import { playLevel } from './plays.ts';

export interface Job {
  level: number;
  written: WrittenLevel;
  /** True for a draft: its goals and moves may still be changed to fit its plan. */
  isDraft?: boolean;
}

parentPort?.on('message', ({ level, written, isDraft }: Job) => {
  const played: Fitted | undefined = isDraft
    ? fitLevel(level, written)
    : { written, chains: playLevel(level, toRecord(level, written)) };
  parentPort?.postMessage(played);
});
