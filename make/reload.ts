// Loads changed modules anew while `npm start` runs. All other modules stay, with everything that they hold.
import { once } from 'node:events';
import * as nodeModule from 'node:module';
import { MessageChannel } from 'node:worker_threads';
import { renew, resolve } from './reload-hooks.ts';
import { sourcesOf, touchedBy } from './sources.ts';

/** Node 20 has only `register`; Node 26 warns of it. */
const { registerHooks } = nodeModule as { registerHooks?: (hooks: object) => void };
registerHooks?.({ resolve });
const tellHooks = registerHooks ? renew : hookFromAfar();

/** Lets the next import load a changed file anew, and with it all modules between `starts` and that file. */
export async function forget(file: URL, starts: readonly URL[]): Promise<void> {
  await tellHooks([...touchedBy([file.href], sourcesOf(...starts))]);
}

function hookFromAfar() {
  const { port1: hooks, port2: port } = new MessageChannel();
  nodeModule.register('./reload-hooks.ts', import.meta.url, { data: port, transferList: [port] });
  hooks.unref();
  return async (addresses: readonly string[]) => {
    hooks.postMessage(addresses);
    await once(hooks, 'message');
  };
}
