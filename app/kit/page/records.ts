// A page's own records in the store, each under its key and in a shape that the page's `save.ts` defines:
//
//   export const echo = recordUnder('echo', { level: 1, coins: 100 });
//
//   const { coins } = echo.load();
//   echo.keep({ level: 2, coins });
//
// All pages share one store, so no other page may have the same key.
//
// A new member needs only its default. To migrate stored records to a new form, put a function in place of a member's
// default, or of the whole shape: it gets what is stored, in the old form or the new one, and returns the new one.
// A number that changes its meaning, but not its form, needs a member of its own: minutes that become seconds would be
// read from old records as seconds, too.
import { recordIn, textOf } from '../rules/record-text.ts';
import { type Shaped, shaped } from '../rules/shape.ts';
import { deviceStore } from './store.ts';

export interface StoredRecord<Value> {
  /** Whether a record is stored. An empty text is none. */
  isKept(): boolean;
  /** Returns the stored record, with missing and damaged members filled in, or a new one. Stores nothing. */
  load(): Value;
  /** Stores a record. Returns false in the same cases as `Store.write`. */
  keep(record: Value): boolean;
  /** Switches to this player's own record. Returns whether it is another one now: then load it again. */
  switchPlayer(player: string): boolean;
}

export function recordUnder<Shape extends object>(
  key: string,
  shape: Shape,
  store = deviceStore,
): StoredRecord<Shaped<Shape>> {
  return {
    isKept: () => Boolean(store.read(key)),
    load: () => shaped(shape, readable(store.read(key))),
    keep: (record) => store.write(key, textOf(record)),
    switchPlayer: (player) => store.switchPlayer(key, [key], player),
  };

  /** Reads a record from its text. A text without one is copied to another key before a write replaces it. */
  function readable(text: string | null): unknown {
    if (!text) return undefined;
    try {
      const record = recordIn(text);
      if (typeof record === 'object' && record) return record;
    } catch {
      // The text is no record: it is copied below.
    }
    store.write(`${key}_unreadable`, text);
    return undefined;
  }
}
