// Finds what is wrong with levels, as far as a program can see it without playing them.
import { seededRandom } from '../../app/kit/rules/chance.ts';
import type { WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { toRecord } from '../../app/puzzle/levels/written.ts';
import { ALL_CELLS, COLS, ROWS, shift, stepOf } from '../../app/puzzle/rules/field/places.ts';
import {
  type BackSpec,
  type FrontSpec,
  type LayerSpec,
  type LevelRecord,
  own,
  type WallSpec,
} from '../../app/puzzle/rules/level/record.ts';
import { START_GIFTS } from '../../app/puzzle/rules/specials/gifts.ts';
import { COLOURS, getObject } from '../../app/puzzle/rules/tables/tiles.ts';
import { drawLessons, open } from './plays.ts';

/** Columns and rows of the cells on which the third level's lesson puts gifts. */
const LESSON_GIFTS = { 3: [[3, 2], [3, 3], [3, 4], [1, 5]] } as Record<number, [number, number][]>; // biome-ignore format: cells

/** The number of a level that opens without gifts. */
const PLAIN = 1;

/** The things that a goal may ask for. */
const GOALS = [...COLOURS, 102, 104, 116, 148, 151, 25, 114, 146, 149];
const SWITCH = 151;
const HELD_ICE = 150;
const MOST = 20;
/** The most letters that the parrot's speech bubble has room for. */
const BREATH = 100;
/** How many deals a lesson is tried in: it must work in any of them. */
const DEALS = 100;
/** The first levels, which teach one thing after another on the same ground, may be alike. */
const LESSONS = 3;
/** In how many ways a level must differ from the one before. */
export const DIFFERENT = 2;

export interface LevelFault {
  level: number;
  fault: string;
}

export function faultsOfLevels(levels: readonly WrittenLevel[]): LevelFault[] {
  const seen = new Map<string, number>();
  return levels.flatMap((written, i) => {
    const level = i + 1;
    const faults = faultsOfLevel(level, written);
    const drawing = drawingOf(written);
    const twin = seen.get(drawing);
    if (twin) faults.push(`is drawn like level ${twin}`);
    seen.set(drawing, level);
    const before = levels[i - 1];
    if (before && level > LESSONS && differences(before, written) < DIFFERENT)
      faults.push('is too much like the one before');
    return faults.map((fault) => ({ level, fault }));
  });
}

const evenly = (row: string): string => row.trim().replace(/ +/g, ' ');
const mirrored = (row: string): string => evenly(row).split(' ').reverse().join(' ');

/** Returns a text that is the same for a map and its mirror image. */
export const drawingOf = ({ map }: WrittenLevel): string =>
  [map.map(evenly), map.map(mirrored)].map((rows) => rows.join('\n')).sort()[0]!;

/** Counts the ways in which two levels differ: goals, ground, things in the way, colours, bombs. */
export function differences(a: WrittenLevel, b: WrittenLevel): number {
  const others = sidesOf(b);
  return sidesOf(a).filter((side, i) => side !== others[i]).length;
}

function sidesOf({ goals, map, deal }: WrittenLevel): string[] {
  const drawn = map.join(' ');
  const found = (signs: string) => [...signs].filter((sign) => drawn.includes(sign)).join('');
  const holes = map.map((row) => evenly(row).replace(/[^#%& ]/g, 'x')).join();
  const weights = [...new Set(deal)].map((colour) => deal.split(colour).length).sort();
  return [
    Object.keys(goals)
      .map((sign) => sign.replace(/[ygbpr]/g, 'colour'))
      .sort()
      .join(),
    holes,
    found('SNICO!*~|_/='),
    weights.join(),
    found('+KB'),
  ];
}

export function faultsOfLevel(level: number, written: WrittenLevel): string[] {
  const rows = written.map.map((row) => evenly(row).split(' '));
  if (rows.length !== ROWS || rows.some((row) => row.length !== COLS))
    return ['is not six rows of seven cells'];
  const record = toRecord(level, written);
  return [
    ...faultsOfGoals(record),
    ...faultsOfField(record),
    ...faultsOfGifts(level, record),
    ...faultsOfLessons(level, record),
  ];
}

function faultsOfGoals(record: LevelRecord): string[] {
  const { list } = record.goals;
  const faults = list.length >= 1 && list.length <= 3 ? [] : ['has no goal, or more than three'];
  const things = thingsOf(record);
  const countOf = (wanted: number) =>
    things.reduce((sum, { cid }) => sum + Number(cid === wanted) + (getObject(cid).items?.[wanted] ?? 0), 0);
  const isDealt = (thing: number) => Number(record.assort[thing]) > 0;
  for (const { cid, count: wanted, goalCIDs = [Number(cid)] } of list) {
    const [count, name] = [Number(wanted), goalCIDs.join(' and ')];
    const has = goalCIDs.reduce((sum, thing) => sum + countOf(thing), 0);
    const absent = goalCIDs.find((thing) => !isDealt(thing) && countOf(thing) === 0);
    if (count < 1) faults.push(`wants nothing of ${name}`);
    else if (!goalCIDs.every((thing) => GOALS.includes(thing)))
      faults.push(`wants ${name}, which nobody can collect`);
    else if (absent) faults.push(`wants ${absent}, which never comes`);
    else if (goalCIDs.some(isDealt)) continue;
    else if (count > MOST) faults.push(`wants more of ${name} than anybody likes to break`);
    else if (has < count) faults.push(`wants ${count} of ${name}, and has ${has}`);
  }
  for (const { cid, hp } of things)
    if (hp > (getObject(cid).maxHP ?? 1)) faults.push(`has ${cid} with ${hp} hit points, which nobody drew`);
  if (countOf(HELD_ICE) > 0 !== countOf(SWITCH) > 0) faults.push('has ice without a switch, or the reverse');
  return faults;
}

/** Lists everything in a level that can be broken. */
function thingsOf({ frontTiles, backTiles }: LevelRecord): { cid: number; hp: number }[] {
  const over = frontTiles.flat().flatMap((spec) => {
    const tile = own<FrontSpec>(spec ?? 0);
    return tile.b ? [tile, own<LayerSpec>(tile.b)] : [tile];
  });
  const under = backTiles.flat().flatMap((spec) => {
    const { ss, tw, rw, bw, lw } = own<BackSpec>(spec);
    const walls = [tw, rw, bw, lw].flatMap((wall) => (wall ? own<WallSpec>(wall) : []));
    return [...(ss ? [own<LayerSpec>(ss)] : []), ...walls.filter(({ immortal }) => !immortal)];
  });
  return [...over, ...under].filter(({ cid }) => cid > 0).map(({ cid, hp = 1 }) => ({ cid, hp: Number(hp) }));
}

/**
 * Checks that pieces from above reach every cell once all that can break is broken, and that any deal has
 * room for a chain.
 */
function faultsOfField(record: LevelRecord): string[] {
  const { fieldData } = open(
    PLAIN,
    {
      ...record,
      frontTiles: record.frontTiles.map((row) => row.map(() => 0)),
      backTiles: record.backTiles.map((row) => row.map((spec) => withoutSoftWalls(own<BackSpec>(spec)))),
    },
    seededRandom(1),
  );
  const reached = new Set<string>();
  const byRows = ALL_CELLS.toSorted((a, b) => a.row - b.row);
  for (const pos of byRows) {
    if (!fieldData.back(pos)!.canHaveFrontTile) continue;
    const isOpen = ([1, 2, 3] as const).some((code) => {
      const from = shift(pos, stepOf(code));
      const comes = from.row < 0 ? from.col >= 0 && from.col < COLS : reached.has(`${from.col} ${from.row}`);
      return comes && !fieldData.isPassBlocked(pos, code);
    });
    if (isOpen) reached.add(`${pos.col} ${pos.row}`);
  }
  const cells = byRows.filter((pos) => fieldData.back(pos)!.canHaveFrontTile);
  const faults = cells
    .filter(({ col, row }) => !reached.has(`${col} ${row}`))
    .map(({ col, row }) => `lets no piece come to column ${col}, row ${row}`);
  const dealt = COLOURS.filter((colour) => Number(record.assort[colour]) > 0).length;
  const free = open(PLAIN, record, seededRandom(1)).fieldData.freePieces.length;
  if (free <= 2 * dealt) faults.push('may be dealt without a chain');
  return faults;
}

function withoutSoftWalls(spec: Omit<BackSpec, 'c' | 'cid'> & { cid: number }): BackSpec {
  const walls = { tw: spec.tw, rw: spec.rw, bw: spec.bw, lw: spec.lw };
  const hard = Object.entries(walls).filter(([, wall]) => typeof wall === 'object' && wall.immortal);
  return { cid: spec.cid, ...Object.fromEntries(hard) };
}

function faultsOfGifts(level: number, record: LevelRecord): string[] {
  const cells = (START_GIFTS[level] ?? []).map(({ cell }) => [cell.col, cell.row] as const);
  const { fieldData } = open(PLAIN, record, seededRandom(1));
  return [...cells, ...(LESSON_GIFTS[level] ?? [])]
    .filter(([col, row]) => !fieldData.front({ col, row })?.isSimplePiece())
    .map(([col, row]) => `has no piece at column ${col}, row ${row}, where a gift comes`);
}

/** Checks that the lesson's chains can be drawn in any deal, and that none of them ends the level. */
function faultsOfLessons(level: number, record: LevelRecord): string[] {
  const steps = record.learning ?? [];
  const words = steps.flatMap((step) => (step.type === 'message' ? [step.value, step.value_EN] : []));
  const faults = words
    .filter((text) => text.length < 1 || text.length > BREATH)
    .map((text) => `says too much or nothing: “${text}”`);
  if (!steps.some(({ type }) => type === 'move')) return faults;
  try {
    for (let deal = 1; deal <= DEALS; deal += 1) drawLessons(open(level, record, seededRandom(deal)));
  } catch (error) {
    faults.push((error as Error).message);
  }
  return faults;
}
