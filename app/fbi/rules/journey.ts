// The player's marker on the map: at which pin it stands, and the way it has to go after a level.
import { LAST_LEVEL, LEVELS_ON_A_MAP, type Progress, type Tidings } from './progress.ts';

export interface TravelNotes extends Tidings {
  /** 1: a finished map is shown once more, and the marker has to leave it. */
  transitMap: number;
  /** 1: the marker has left the finished map, and arrives on the one that is shown. */
  transitMapEnd: number;
}

export type Journey =
  /** To the next pin. */
  | { way: 'on'; to: number }
  /** Out of a finished map at its top, and into the next one from below. */
  | { way: 'out' }
  | { way: 'in' }
  /** Down from pin to pin. `from` is 9 when the marker comes from the map above. */
  | { way: 'back'; from: number; to: number };

export type Place = Pick<Progress, 'level' | 'map'>;

/** A level's pin on a map. Outside 1 to 8, the level is on another map or after the last one. */
export const pinOf = (level: number, map: number): number => level - LEVELS_ON_A_MAP * (map - 1);

export const isPin = (pin: number): boolean => pin >= 1 && pin <= LEVELS_ON_A_MAP;

/** The way that the marker has to go. Null when it stands where it belongs, or on a map that isn't shown. */
export function journeyDue({ level, map }: Place, notes: TravelNotes): Journey | null {
  const pin = pinOf(level, map);
  if (notes.transitMap && !isPin(pin)) return { way: 'out' };
  if (!isPin(pin)) return null;
  if (notes.rollbackMap) return { way: 'back', from: LEVELS_ON_A_MAP + 1, to: pin };
  if (notes.rollbackCurrentMap) {
    const from = notes.rollbackCurrentMapPin;
    return isPin(from) && from > pin ? { way: 'back', from, to: pin } : null;
  }
  if (notes.transitMapEnd) return { way: 'in' };
  if (!notes.transitLevel || level === 1) return null;
  return pin === 1 ? { way: 'in' } : { way: 'on', to: pin };
}

/** Clears all notes of a journey, once the marker has arrived. */
export function arrive(notes: TravelNotes): void {
  Object.assign(notes, {
    transitLevel: 0,
    transitMap: 0,
    transitMapEnd: 0,
    rollbackMap: 0,
    rollbackCurrentMap: 0,
    rollbackCurrentMapPin: 0,
  });
}

/** After the last pin of a map, goes back to that map, so that the player sees the marker leave it. */
export function turnBackForTheExit(game: Place, notes: TravelNotes): void {
  if (!notes.transitLevel || game.level === 1 || game.level > LAST_LEVEL) return;
  if (pinOf(game.level, game.map) !== 1) return;
  notes.transitMap = 1;
  game.map -= 1;
}

/** Goes on to the next map, once the marker has left the finished one. */
export function crossOver(game: Place, notes: TravelNotes): void {
  arrive(notes);
  notes.transitMapEnd = 1;
  game.map += 1;
}
