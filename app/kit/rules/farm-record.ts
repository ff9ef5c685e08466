// The cat and the dog that are won here also come to live on the farm, whose saved record they are written into.
import type { PetKey } from './pets.ts';

interface FarmRecord {
  game: {
    farm: { decors: { decorCat: boolean; decorDog: boolean } };
    popup: { popupOfflines: { offlineMultipliers: number[] } };
  };
}

/** With a dog to watch over it, the farm earns five times as much while its player is away. */
const WATCHED_BY_A_DOG = [5];

/** The record with the pet on the farm, or nothing when there is no sound record to write into. */
export function farmRecordWith(pet: PetKey, stored: string | null): string | null {
  if (!stored || (pet !== 'cat' && pet !== 'dog')) return null;
  try {
    const record = JSON.parse(stored) as FarmRecord;
    const { decors } = record.game.farm;
    if (!isRecord(decors)) return null;
    if (pet === 'cat') {
      decors.decorCat = true;
    } else {
      const { popupOfflines } = record.game.popup;
      if (!isRecord(popupOfflines)) return null;
      decors.decorDog = true;
      popupOfflines.offlineMultipliers = WATCHED_BY_A_DOG;
    }
    return JSON.stringify(record);
  } catch {
    return null;
  }
}

function isRecord(value: unknown): boolean {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
