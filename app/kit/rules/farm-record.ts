// Gifts of other pages to the farm: they are written into its saved record, where nothing else changes.
import type { PetKey } from './pets.ts';
import { recordIn, textOf } from './record-text.ts';
import { isRecord } from './shape.ts';

/** With a dog to watch over it, the farm earns five times as much while the player is away. */
const WATCHED_BY_A_DOG = [5];

/** Returns the record with the pet added, or null if the pet can't live there or the record is damaged. */
export function farmRecordWith(pet: PetKey, stored: string | null): string | null {
  if (pet !== 'cat' && pet !== 'dog') return null;
  return edited(stored, ({ farm, popup }) => {
    const { decors } = farm!;
    if (!isRecord(decors)) return false;
    if (pet === 'cat') {
      decors.decorCat = true;
      return true;
    }
    const { popupOfflines } = popup!;
    if (!isRecord(popupOfflines)) return false;
    decors.decorDog = true;
    popupOfflines.offlineMultipliers = WATCHED_BY_A_DOG;
    return true;
  });
}

/** Returns the record with more diamonds, which the farm calls gems; null if it has no place for them. */
export function farmRecordWithDiamonds(more: number, stored: string | null): string | null {
  return edited(stored, ({ ui }) => {
    const { uiIndicators } = ui!;
    if (!isRecord(uiIndicators) || !('diamonds' in uiIndicators)) return false;
    const diamonds = Number(uiIndicators.diamonds || 0);
    uiIndicators.diamonds = diamonds + more;
    return Number.isFinite(diamonds);
  });
}

/** The farm's modules by their names. */
type Modules = Record<string, Record<string, unknown>>;

function edited(stored: string | null, edit: (game: Modules) => boolean): string | null {
  if (!stored) return null;
  try {
    const record = recordIn(stored) as { game: Modules };
    return edit(record.game) ? textOf(record) : null;
  } catch {
    return null;
  }
}
