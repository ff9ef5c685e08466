// Saves what the store would lose with a killed app. Chromium puts a store that is written every second on the disk only
// once a minute, so a copy of it goes to IndexedDB whenever the page goes out of sight. The next start puts the copy back
// if the store has fallen behind it.
import { attempt } from '../outside/attempt.ts';
import { inTime } from '../outside/replies.ts';

type Texts = Record<string, string>;

export interface Copy {
  /** Copies are numbered, and the store holds the last one's number: a store that has fallen behind has a lower one. */
  number: number;
  texts: Texts;
}

const LAST_COPY = 'lastCopy';
/** Longest time to read the copy, in milliseconds: after that the player is playing, and it would undo what they do. */
const PATIENCE = 3000;
/** More copies than are ever made before the disk has the store. */
const FAR = 1000;

const lastCopy = (store: Texts): number => Number.parseInt(store[LAST_COPY] ?? '', 10) || 0;

/** `known` is the highest number seen: the store may have been emptied since. */
export function copyOf(store: Texts, known = 0): Copy {
  const copy = { number: Math.max(known, lastCopy(store)) + 1, texts: { ...store } };
  store[LAST_COPY] = String(copy.number);
  return copy;
}

/** True when the store had fallen behind. Its number comes last: a start that is cut short begins again. */
export function putBack(copy: Copy | undefined, store: Texts): boolean {
  if (!copy || copy.number <= lastCopy(store)) return false;
  Object.assign(store, copy.texts);
  store[LAST_COPY] = String(copy.number);
  return true;
}

/** What couldn't be read in time is never put back: the next time it would be older than the store. */
export function leaveBehind(store: Texts): void {
  store[LAST_COPY] = String(lastCopy(store) + FAR);
}

/** Puts a lost minute back into the store: what was read before is then out of date. From here on copies are made. */
export async function findLostMinute(): Promise<void> {
  try {
    const latest = onShelf<Copy | undefined>('readonly', (shelf) => shelf.get(LAST_COPY));
    putBack(await inTime('IndexedDB', latest, PATIENCE), localStorage);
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
