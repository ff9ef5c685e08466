// The places that the levels lead through after the first forty. Each place has twenty levels, with pictures
// and things of its own.
import { CHAPTER, chapterOf } from '../../app/puzzle/levels/written.ts';
import type { WallKind } from '../../app/puzzle/rules/level/signs.ts';
import { CAVE, JUNGLE, LETTERS, type LevelPicture, PARTY, RADIO, SEA, SNOW, WRECK } from './pictures.ts';

/** What a picture can be made of on the field. */
export type Material = 'outline' | 'feast' | 'ice' | 'things' | 'rocks' | 'fence' | 'jaws' | 'frozen';

export interface Theme {
  pictures: readonly LevelPicture[];
  /** How many of the first pictures spell words, and so keep their order. */
  spelled: number;
  /** Signs of the things that have to be broken here, the more frequent one first. */
  things: readonly string[];
  walls: WallKind;
  block: '%' | '&';
  /** More frequent materials are listed more than once. */
  materials: readonly Material[];
}

const BEACH: Theme = {
  pictures: SEA,
  spelled: 0,
  things: ['S', 'N'],
  walls: 'garden',
  block: '%',
  materials: ['outline', 'outline', 'things', 'things', 'ice', 'rocks', 'jaws'],
};

const THICKET: Theme = {
  pictures: JUNGLE,
  spelled: 0,
  things: ['S', 'C'],
  walls: 'garden',
  block: '&',
  materials: ['outline', 'outline', 'fence', 'jaws', 'jaws', 'things', 'rocks'],
};

const SHIPWRECK: Theme = {
  pictures: WRECK,
  spelled: 0,
  things: ['C', 'N'],
  walls: 'bamboo',
  block: '&',
  materials: ['outline', 'outline', 'things', 'things', 'fence', 'ice', 'rocks'],
};

const HOLLOW: Theme = {
  pictures: CAVE,
  spelled: 0,
  things: ['N', 'I'],
  walls: 'garden',
  block: '%',
  materials: ['outline', 'rocks', 'rocks', 'things', 'jaws', 'ice', 'fence'],
};

const PEAK: Theme = {
  pictures: SNOW,
  spelled: 0,
  things: ['I', 'S'],
  walls: 'snow',
  block: '%',
  materials: ['ice', 'ice', 'ice', 'outline', 'fence', 'things', 'frozen'],
};

const STATION: Theme = {
  pictures: RADIO,
  spelled: 3,
  things: ['N', 'S'],
  walls: 'bamboo',
  block: '&',
  materials: ['frozen', 'frozen', 'frozen', 'outline', 'ice', 'fence', 'things'],
};

const FAIR: Theme = {
  pictures: PARTY,
  spelled: 0,
  things: ['C', 'S'],
  walls: 'garden',
  block: '&',
  materials: ['outline', 'outline', 'ice', 'jaws', 'things', 'fence', 'frozen'],
};

/** A beach where somebody writes LEO and HELP into the sand, for passing planes to read. */
const SAND: Theme = {
  pictures: LETTERS,
  spelled: 7,
  things: ['S', 'N'],
  walls: 'bamboo',
  block: '%',
  materials: ['ice', 'outline', 'outline', 'fence', 'jaws', 'ice', 'frozen'],
};

const ROUNDS: readonly (readonly Theme[])[] = [
  [BEACH, THICKET, SHIPWRECK, PEAK, STATION, HOLLOW, FAIR, SAND],
  [THICKET, BEACH, HOLLOW, STATION, PEAK, SHIPWRECK, SAND, FAIR],
];

/** The first two chapters are drawn by hand. */
const BY_HAND = 2;

/** How often the levels have been through all places before this one. */
export const roundOf = (level: number): number => Math.floor((chapterOf(level) - BY_HAND - 1) / 8);

export const themeOf = (level: number): Theme =>
  ROUNDS[roundOf(level) % ROUNDS.length]![(chapterOf(level) - BY_HAND - 1) % 8]!;

export const FIRST_DRAWN = BY_HAND * CHAPTER + 1;
