// Saves the last minute of play when the phone kills the app. Chromium puts a store that is written every
// second on the disk only once a minute, so a copy of the store goes to IndexedDB whenever the page is
// hidden. The next start puts the copy back if the store has fallen behind it.
import { attempt } from '../outside/attempt.ts';
import { withTimeout } from '../outside/timeout.ts';

type Texts = Record<string, string>;

export interface Copy {
  /** Counts the copies. The store holds the latest one's number, or a lower one if it has fallen behind. */
  number: number;
  texts: Texts;
}

/** Key of the latest copy in IndexedDB, and of that copy's number in the store. */
const LAST_COPY = 'lastCopy';
/** Longest wait for the copy, in milliseconds: later it would undo what the player has done meanwhile. */
const TIMEOUT = 3000;
/** More copies than are ever made before the store itself reaches the disk. */
const FAR = 1000;

const lastCopy = (store: Texts): number => Number.parseInt(store[LAST_COPY] ?? '', 10) || 0;

/** Makes a numbered copy. `known` is the highest number so far, in case the store has been emptied. */
export function copyOf(store: Texts, known = 0): Copy {
  const copy = { number: Math.max(known, lastCopy(store)) + 1, texts: { ...store } };
  store[LAST_COPY] = String(copy.number);
  return copy;
}

/**
 * Puts the copy back if the store has fallen behind it, and returns whether that was so. The number is
 * written last: after a start that is cut short, the next one does it all again.
 */
export function putBack(copy: Copy | undefined, store: Texts): boolean {
  if (!copy || copy.number <= lastCopy(store)) return false;
  Object.assign(store, copy.texts);
  store[LAST_COPY] = String(copy.number);
  return true;
}

/** Makes the store count as newer than a copy that couldn't be read in time: at the next start it will be. */
export function leaveBehind(store: Texts): void {
  store[LAST_COPY] = String(lastCopy(store) + FAR);
}

/**
 * Puts a lost minute back into the store, and copies the store from then on whenever the page is hidden. What
 * was read from the store before may be out of date.
 */
export async function findLostMinute(): Promise<void> {
  try {
    const latest = onShelf<Copy | undefined>('readonly', (shelf) => shelf.get(LAST_COPY));
    putBack(await withTimeout('IndexedDB', latest, TIMEOUT), localStorage);
  } catch {
    attempt(() => leaveBehind(localStorage));
  } finally {
    attempt(copyWhenHidden);
  }
}

function copyWhenHidden(): void {
  let known = lastCopy(localStorage);
  const copy = () => {
    const latest = copyOf(localStorage, known);
    known = latest.number;
    return onShelf('readwrite', (shelf) => shelf.put(latest, LAST_COPY));
  };
  document.addEventListener('visibilitychange', () => document.hidden && attempt(copy));
}

async function onShelf<Answer>(
  mode: IDBTransactionMode,
  ask: (shelf: IDBObjectStore) => IDBRequest,
): Promise<Answer> {
  const opening = indexedDB.open('pelkora');
  opening.onupgradeneeded = () => opening.result.createObjectStore('copies');
  const base = await answerTo<IDBDatabase>(opening);
  try {
    return await answerTo<Answer>(ask(base.transaction('copies', mode).objectStore('copies')));
  } finally {
    base.close();
  }
}

const answerTo = <Answer>(request: IDBRequest): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
