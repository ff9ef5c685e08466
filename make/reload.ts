// Lets a running workshop see changed modules. All others stay as they are, and so does what was made by them.
import { once } from 'node:events';
import { register } from 'node:module';
import { MessageChannel } from 'node:worker_threads';
import { sourcesOf, touchedBy } from './sources.ts';

const { port1: hooks, port2: port } = new MessageChannel();
register('./reload-hooks.js', import.meta.url, { data: { port }, transferList: [port] });
hooks.unref();
let version = 0;

/** A changed file, and what stands on it below `starts`, is loaded anew when next it is imported. */
export async function forget(file: URL, starts: readonly URL[]): Promise<void> {
  const addresses = [...touchedBy([file.href], sourcesOf(...starts))];
  hooks.postMessage({ addresses, version: ++version });
  await once(hooks, 'message');
}
