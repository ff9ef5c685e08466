// Turns a level as it is written in `chapters/` into the record that the rules play.
import type { Goal, LevelRecord } from '../rules/level/record.ts';
import { readCell, WALLS, type WallKind } from '../rules/level/signs.ts';
import { getCIDByNumLevel } from '../rules/tables/level-order.ts';
import { COLOURS } from '../rules/tables/tiles.ts';

export interface WrittenLevel extends Pick<LevelRecord, 'learning' | 'enemies'> {
  moves: number;
  /**
   * How many of each thing to collect, by its sign on the map; "|" stands for the walls that can break. Things
   * whose signs stand together add up: "yg" wants so many yellow and green pieces in all.
   */
  goals: Readonly<Record<string, number>>;
  /** The colours of new pieces by their letters: "yyyb" deals three yellow pieces for each blue one. */
  deal: string;
  walls?: WallKind;
  /** Six rows of seven signs, as `signs.ts` reads them. */
  map: readonly string[];
}

/** Levels in one file: enough for some days of play. */
export const CHAPTER = 20;

export const chapterOf = (level: number): number => Math.ceil(level / CHAPTER);

const LETTERS = 'ygbpr';
const HEROES = Object.fromEntries(COLOURS.map((colour) => [colour, 'r']));

export function toRecord(level: number, written: WrittenLevel): LevelRecord {
  const { moves, goals, deal, walls = 'garden', map, ...lessons } = written;
  const cells = map.map((row) => row.split(/ +/).map((sign) => readCell(sign, walls)));
  return {
    cid: getCIDByNumLevel(level)!,
    cat: 'levels',
    moves,
    goals: { list: Object.entries(goals).map(([signs, count], i) => toGoal(signs, count, walls, i)) },
    assort: Object.fromEntries(
      COLOURS.map((colour) => [colour, deal.split(LETTERS[colour - 1]!).length - 1]),
    ),
    specTiles: HEROES,
    backTiles: cells.map((row) => row.map(({ back }) => back)),
    frontTiles: cells.map((row) => row.map(({ front }) => front)),
    ...lessons,
  };
}

/** Goals that add up several things are numbered from here on. */
const EXTRA_GOALS = 1000;

function toGoal(signs: string, count: number, walls: WallKind, place: number): Goal {
  const [cid, ...others] = [...signs].map((sign) => thingOf(sign, walls));
  return others.length === 0
    ? { cid: cid!, count }
    : { cid: EXTRA_GOALS + place, count, goalCIDs: [cid!, ...others] };
}

function thingOf(sign: string, walls: WallKind): number {
  if (sign === '|') return WALLS[walls].soft;
  const { back, front } = readCell(sign === '~' ? 'x~' : sign);
  return Number(typeof back.ss === 'object' ? back.ss.c : front.c);
}
