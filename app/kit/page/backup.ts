// Backs up the store, so that no minute of play is lost when the phone kills the app. Chromium puts a store
// that is written every second on the disk only once a minute, so a copy of it goes to IndexedDB whenever the
// page is hidden. The next start restores this backup if the store has fallen behind it.
import { attempt } from '../outside/attempt.ts';
import { withTimeout } from '../outside/timeout.ts';

type Texts = Record<string, string>;

export interface Backup {
  /** Counts the backups. The store holds the latest one's number, or a lower one if it has fallen behind. */
  number: number;
  texts: Texts;
}

/** Key of the latest backup in IndexedDB, and of its number in the store. */
const KEY = 'lastCopy';
/** Longest wait for the backup, in milliseconds: later it would undo what the player has done meanwhile. */
const TIMEOUT = 3000;
/** More backups than are ever made before the store itself reaches the disk. */
const FAR = 1000;

const lastNumber = (store: Texts): number => Number.parseInt(store[KEY] ?? '', 10) || 0;

/** Makes a numbered backup. `known` is the highest number so far, in case the store has been emptied. */
export function backUp(store: Texts, known = 0): Backup {
  const backup = { number: Math.max(known, lastNumber(store)) + 1, texts: { ...store } };
  store[KEY] = String(backup.number);
  return backup;
}

/**
 * Restores the backup if the store has fallen behind it, and returns whether that was so. The number is
 * written last: after a start that is cut short, the next one does it all again.
 */
export function restore(backup: Backup | undefined, store: Texts): boolean {
  if (!backup || backup.number <= lastNumber(store)) return false;
  Object.assign(store, backup.texts);
  store[KEY] = String(backup.number);
  return true;
}

/** Makes the store count as newer than a backup that couldn't be read in time: at the next start it will be. */
export function outdateBackup(store: Texts): void {
  store[KEY] = String(lastNumber(store) + FAR);
}

/**
 * Restores the backup if the store has lost its last minute, and backs it up from then on whenever the page is
 * hidden. What was read from the store before may be out of date.
 */
export async function restoreBackup(): Promise<void> {
  try {
    const latest = inDatabase<Backup | undefined>('readonly', (backups) => backups.get(KEY));
    restore(await withTimeout('IndexedDB', latest, TIMEOUT), localStorage);
  } catch {
    attempt(() => outdateBackup(localStorage));
  } finally {
    attempt(backUpWhenHidden);
  }
}

function backUpWhenHidden(): void {
  let known = lastNumber(localStorage);
  const save = () => {
    const latest = backUp(localStorage, known);
    known = latest.number;
    return inDatabase('readwrite', (backups) => backups.put(latest, KEY));
  };
  document.addEventListener('visibilitychange', () => document.hidden && attempt(save));
}

async function inDatabase<Answer>(
  mode: IDBTransactionMode,
  ask: (backups: IDBObjectStore) => IDBRequest,
): Promise<Answer> {
  const opening = indexedDB.open('pelkora');
  opening.onupgradeneeded = () => opening.result.createObjectStore('copies');
  const database = await answerTo<IDBDatabase>(opening);
  try {
    return await answerTo<Answer>(ask(database.transaction('copies', mode).objectStore('copies')));
  } finally {
    database.close();
  }
}

const answerTo = <Answer>(request: IDBRequest): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
