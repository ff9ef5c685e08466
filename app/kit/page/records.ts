// A page's own records in the store, each under its key and of a shape that the page's `save.ts` tells:
//
//   export const game = recordUnder('game', { level: 1, coins: 100 });
//
//   const { coins } = game.load();
//   game.keep({ level: 2, coins });

import { recordIn, textOf } from '../rules/record-text.ts';
import { type Shaped, shaped } from '../rules/shape.ts';
import { deviceStore } from './store.ts';

export interface StoredRecord<Value> {
  /** False on a fresh device, and for an empty text. */
  isKept(): boolean;
  /** The stored record, whole and sound, or a new one. Nothing is written. */
  load(): Value;
  /** False when the device refuses: the record then lasts as long as the page. */
  keep(record: Value): boolean;
  /**
   * Tells who plays, where a network knows him. On a shared browser each player has a record of his own: the last one's
   * is put aside until he is back. True when it changed hands: then it is to be loaded again.
   */
  handTo(player: string): boolean;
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
    handTo(player) {
      const last = store.read(`${key}_player`);
      if (!player || player === last) return false;
      // What can't be put aside stays where it is.
      if (last && !store.write(`${key}_${last}`, store.read(key) ?? '')) return false;
      store.write(`${key}_player`, player);
      if (last) store.write(key, store.read(`${key}_${player}`) ?? '');
      return Boolean(last);
    },
  };

  /** A text that is no record is kept beside, since the next write takes its place. */
  function readable(text: string | null): unknown {
    if (!text) return undefined;
    try {
      const record = recordIn(text);
      if (typeof record === 'object' && record) return record;
    } catch {
      // Told below.
    }
    store.write(`${key}_unreadable`, text);
    return undefined;
  }
}
