// Fetches from the server that the page came from, over a connection that breaks and comes back, as on a bus.
import { builtName, builtNames, reportMissing } from './release.ts';

/** Time without any data after which a connection counts as down, in milliseconds: a tunnel causes no error. */
const DATA_TIMEOUT = 15_000;
/** Longest wait between two tries, in milliseconds. */
const RETRY_DELAY = 3000;
/** Longest wait for another page to answer, in milliseconds. After that, the page is opened all the same. */
const PAGE_TIMEOUT = 3000;

/**
 * Fetches a file. `onProgress` gets how much of it has come, from 0 to 1. Returns null if
 * the server doesn't have the file. Fails when the connection does, or when `controller`
 * aborts: the file can then be fetched again.
 */
export async function fetchFile(
  address: string,
  onProgress: (share: number) => void = () => {},
  controller = new AbortController(),
): Promise<Blob | null> {
  const file = builtName(address);
  let timer = setTimeout(() => controller.abort(), DATA_TIMEOUT);
  try {
    const reply = await fetch(file, { signal: controller.signal }).catch(() =>
      // Without a connection, the browser still has what it showed earlier on this visit.
      fetch(file, { cache: 'only-if-cached', mode: 'same-origin' }),
    );
    if (reply.status === 404) {
      reportMissing(file);
      return null;
    }
    if (!reply.ok || !reply.body) throw new Error(`${address}: ${reply.status}`);
    const length = Number(reply.headers.get('content-length')) || Number.POSITIVE_INFINITY;
    const parts: BlobPart[] = [];
    let come = 0;
    const reader = reply.body.getReader();
    for (let part = await reader.read(); part.value; part = await reader.read()) {
      parts.push(part.value);
      come += part.value.length;
      onProgress(Math.min(1, come / length));
      clearTimeout(timer);
      timer = setTimeout(() => controller.abort(), DATA_TIMEOUT);
    }
    return new Blob(parts);
  } finally {
    clearTimeout(timer);
  }
}

/** Fetches a JSON file, like `fetchFile`. Fails also if something else comes, such as a train's page for its guests. */
export async function fetchJson<Content>(address: string): Promise<Content | null> {
  const text = await (await fetchFile(address))?.text();
  if (text === undefined) return null;
  try {
    return JSON.parse(text) as Content;
  } catch (slip) {
    throw new Error(`${address}: ${slip}`);
  }
}

/** Learns the names of more files from a list that the build has written. Without such a list, names are plain. */
export async function learnNames(list: string): Promise<void> {
  if (!builtNames[list]) return;
  Object.assign(builtNames, await fetchJson(list));
  delete builtNames[list];
}

/** Calls `ask` until it succeeds. */
export async function retry<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (;;) {
    try {
      return await ask();
    } catch (reason) {
      console.warn('Trying again:', reason);
      await waitToRetry();
    }
  }
}

/** Waits for a moment to try again: the player taps, the connection is back, or some time has passed. */
export function waitToRetry(): Promise<void> {
  return new Promise((resolve) => {
    const events = ['online', 'pointerdown'];
    const take = () => {
      for (const event of events) window.removeEventListener(event, take);
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(take, RETRY_DELAY);
    for (const event of events) window.addEventListener(event, take);
  });
}

/**
 * Opens another page in place of this one. Returns false, and stays, when the connection is
 * down: the browser would only show an error.
 */
export async function replacePage(address: string): Promise<boolean> {
  const late = new Promise<true>((resolve) => setTimeout(resolve, PAGE_TIMEOUT, true));
  const answer = fetch(address).then(
    () => true,
    () => false,
  );
  const there = await Promise.race([answer, late]);
  if (there) location.replace(address);
  return there;
}
