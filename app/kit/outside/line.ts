// The line to where the page came from: on a bus it breaks, and comes back.

/** A tunnel lets nothing through and doesn't say so: after so much silence the line counts as down. */
const SILENCE = 15_000;
/** Who can't go another way asks again after so many milliseconds. */
const NEXT_TRY = 3000;
/** How long another page is asked for before it is opened all the same. */
const ANSWER_WITHIN = 3000;

/**
 * Fetches a file and tells meanwhile how much of it has come, from 0 to 1. Nothing where the server has none.
 * Fails when the line does, or is let go: then the file may come another time.
 */
export async function fetchFile(
  address: string,
  onShare: (share: number) => void = () => {},
  line = new AbortController(),
): Promise<Blob | null> {
  let silence = setTimeout(() => line.abort(), SILENCE);
  try {
    const reply = await fetch(address, { signal: line.signal }).catch(() =>
      // What was shown before on this visit, the browser still has.
      fetch(address, { cache: 'only-if-cached', mode: 'same-origin' }),
    );
    if (reply.status === 404) return null;
    if (!reply.ok || !reply.body) throw new Error(`${address}: ${reply.status}`);
    const length = Number(reply.headers.get('content-length')) || Number.POSITIVE_INFINITY;
    const parts: BlobPart[] = [];
    let come = 0;
    const reader = reply.body.getReader();
    for (let part = await reader.read(); part.value; part = await reader.read()) {
      parts.push(part.value);
      come += part.value.length;
      onShare(Math.min(1, come / length));
      clearTimeout(silence);
      silence = setTimeout(() => line.abort(), SILENCE);
    }
    return new Blob(parts);
  } finally {
    clearTimeout(silence);
  }
}

/** The same for a list. Nothing where it can't be read, either. */
export async function fetchList<List>(address: string): Promise<List | null> {
  const file = await fetchFile(address);
  try {
    return file && (JSON.parse(await file.text()) as List);
  } catch {
    return null;
  }
}

/** Asks until the line holds. */
export async function insist<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  for (;;) {
    try {
      return await ask();
    } catch {
      await nextChance();
    }
  }
}

/** Waits for a moment to ask again: the player taps, the network is back, or some time has passed. */
export function nextChance(): Promise<void> {
  return new Promise((resolve) => {
    const waiting = new AbortController();
    const take = () => {
      waiting.abort();
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(take, NEXT_TRY);
    for (const event of ['online', 'pointerdown']) {
      window.addEventListener(event, take, { signal: waiting.signal });
    }
  });
}

/** Leaves for another page. False when the line is down: the browser would have nothing but a complaint to show. */
export async function replacePage(address: string): Promise<boolean> {
  const late = new Promise<true>((resolve) => setTimeout(resolve, ANSWER_WITHIN, true));
  const answer = fetch(address).then(
    () => true,
    () => false,
  );
  const there = await Promise.race([answer, late]);
  if (there) location.replace(address);
  return there;
}
