// The 27 missions: three tracks, each with one goal at a time.
import { ITEM_NUMBERS, type Levels } from './items.ts';

export const MISSION_PAYS = 100;

/** What the goals are measured by; taken when a round is set up, and again after missions were paid. */
export interface Deeds {
  /** Kittens rescued in all rounds. */
  kittens: number;
  best: number;
  bombs: number;
  levels: Levels;
  /** New best scores since the page was opened. */
  newBests: number;
  firstLogin: number;
  now: number;
}

export interface Goal {
  /** 0 when the track is done. */
  id: number;
  met: boolean;
}

export type Track = 'kittens' | 'score' | 'extra';

const owned = ({ levels }: Deeds): number => ITEM_NUMBERS.filter((item) => levels[item] >= 0).length;
const day = (time: number): number => new Date(time).getUTCDate();
/** The day of the month that follows the one of `time`. Any month will do; the 1st follows the 31st. */
const nextDay = (time: number): number => (day(time) % 31) + 1;

/** The conditions of the extra track's missions, from mission 20 on. */
const EXTRA: readonly ((deeds: Deeds) => boolean)[] = [
  ({ now, firstLogin }) => day(now) === nextDay(firstLogin),
  ({ bombs }) => bombs >= 5,
  (deeds) => owned(deeds) >= 3,
  ({ newBests }) => newBests >= 3,
  ({ bombs }) => bombs >= 30,
  ({ bombs }) => bombs >= 50,
  ({ bombs }) => bombs >= 100,
  (deeds) => owned(deeds) === 6,
];

/** The first and the last mission of each track; they are claimed in order. */
const TRACKS: Record<Track, { from: number; to: number; met: (id: number, deeds: Deeds) => boolean }> = {
  kittens: { from: 1, to: 9, met: (id, { kittens }) => kittens > (id + 1) * 100 },
  score: { from: 10, to: 19, met: (id, { best }) => best > (id - 9) * 1000 },
  extra: { from: 20, to: 27, met: (id, deeds) => EXTRA[id - 20]!(deeds) },
};

/** The next goal of each track. `claimed` holds a leading 0 and the missions already paid: "0.1.10.20". */
export function goalsOf(claimed: string, deeds: Deeds): Record<Track, Goal> {
  const done = claimed.split('.').map(Number);
  const goal = (track: Track): Goal => {
    const { from, to, met } = TRACKS[track];
    const id = Math.max(from - 1, ...done.filter((id) => id >= from && id <= to)) + 1;
    return id > to ? { id: 0, met: false } : { id, met: met(id, deeds) };
  };
  return { kittens: goal('kittens'), score: goal('score'), extra: goal('extra') };
}

/** The picture of a mission's row, and how its text stands in it. */
export interface RowLook {
  atlas: string;
  size: number;
  y: number;
}

const LARGE = { size: 26, y: 33 };
const SMALL = { size: 18, y: 40 };
const EXTRA_LOOKS: Record<number, RowLook> = {
  20: { atlas: 'mission3Atlas', ...SMALL },
  22: { atlas: 'mission6Atlas', ...SMALL },
  23: { atlas: 'mission5Atlas', ...SMALL },
  27: { atlas: 'mission6Atlas', ...LARGE },
  0: { atlas: 'mission6Atlas', ...LARGE },
};

export function rowLook(track: Track, { id }: Goal): RowLook {
  if (track === 'kittens') return { atlas: 'mission1Atlas', ...LARGE };
  if (track === 'score') return { atlas: 'mission2Atlas', ...LARGE };
  return EXTRA_LOOKS[id] ?? { atlas: 'mission4Atlas', ...LARGE };
}
