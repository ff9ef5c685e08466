// Loads changed modules anew while `npm start` runs. All other modules stay, with everything that they hold.
import { once } from 'node:events';
import { register } from 'node:module';
import { MessageChannel } from 'node:worker_threads';
import { sourcesOf, touchedBy } from './sources.ts';

const { port1: hooks, port2: port } = new MessageChannel();
register('./reload-hooks.js', import.meta.url, { data: { port }, transferList: [port] });
hooks.unref();
let version = 0;

/** Lets the next import load a changed file anew, and with it all modules between `starts` and that file. */
export async function forget(file: URL, starts: readonly URL[]): Promise<void> {
  const addresses = [...touchedBy([file.href], sourcesOf(...starts))];
  hooks.postMessage({ addresses, version: ++version });
  await once(hooks, 'message');
}
