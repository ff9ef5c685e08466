// Hooks into Node's search for modules: gives changed modules a new address, so that they are loaded anew.
import type { MessagePort } from 'node:worker_threads';

interface Found {
  url: string;
}

/** How often each module has changed, by its address. */
const changes = new Map<string, number>();

export function renew(addresses: readonly string[]): void {
  for (const address of addresses) changes.set(address, (changes.get(address) ?? 0) + 1);
}

/** Called for each import. `next` is Node's own search, which only Node 20 answers with a promise. */
export function resolve(
  specifier: string,
  context: object,
  next: (specifier: string, context: object) => Found | Promise<Found>,
): Found | Promise<Found> {
  const found = next(specifier, context);
  return found instanceof Promise ? found.then(newest) : newest(found);
}

function newest(found: Found): Found {
  const change = changes.get(found.url);
  return change ? { ...found, url: `${found.url}?${change}` } : found;
}

/** Node 20 runs hooks in a thread of their own. The changed modules come through a port. */
export function initialize(port: MessagePort): void {
  port.on('message', (addresses: string[]) => {
    renew(addresses);
    port.postMessage('done');
  });
}
