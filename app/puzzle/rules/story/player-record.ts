// The player's record, as the store holds it.
import { count, type Shaped } from '../../../kit/rules/shape.ts';
import type { getTasksNow } from './tasks.ts';

const atLeastOne = (stored: unknown): number => Math.max(1, count(1)(stored));
const atMost = (most: number) => (stored: unknown) => Math.min(most, count(most)(stored));
export const isOn =
  (usual: 0 | 1 = 1) =>
  (stored: unknown): number =>
    Number(stored ?? usual) === 0 ? 0 : 1;

export const MOST_LIVES = 5;

/** A new player's record. Moments are in seconds since 1970, 0 for none. */
export const NEW_RECORD = {
  /** The next level to play. */
  level: atLeastOne,
  time_first: count(),
  /** When unlimited lives end. */
  unlimite_time: count(),
  user_id: count(1),
  lives: {
    maxLives: MOST_LIVES,
    /** Seconds until a life comes back. */
    maxWait: count(1800),
    now: atMost(MOST_LIVES),
    /** When the next life comes. */
    waitTime: count(),
  },
  resources: {
    money: count(100_000),
    stars: count(),
    /** How many of each start booster, "2,0,1"; "0" for none at all. */
    start_busters: '0',
  },
  /** 1 on, 0 off. */
  settings: { music: isOn(), sounds: isOn() },
  tasksData: {
    day: atLeastOne,
    progress: { complete: '', steps: '', time: '' },
    /** The day's tasks. The game writes them at each start and with each paid step, but never reads them. */
    tasks: (): ReturnType<typeof getTasksNow> | undefined => undefined,
  },
};

export type PlayerRecord = Shaped<typeof NEW_RECORD>;

/** Reads `start_busters`: a count for each of the three start boosters. */
export const boostersIn = (text: string): number[] => {
  const counts = text.split(',');
  return [0, 1, 2].map((kind) => count()(counts.length > 1 ? counts[kind] : 0));
};
