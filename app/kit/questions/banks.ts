// Loads question banks, each when a screen first asks for it.
import { fetchJson } from '../outside/fetch.ts';

/** The question `vo` with its answers `ot_1` to `ot_4`. `otv` is the number of the right one. */
export interface TriviaQuestion {
  id: number;
  vo: string;
  ot_1: string;
  ot_2: string;
  ot_3: string;
  ot_4: string;
  otv: number;
  /** What the player learns after answering; only questions of levels have it. */
  otvetTrue?: string;
}

/** Whether the picture with this id is real (1) or fake (0). */
export interface Verdict {
  id: number;
  ans: 0 | 1;
}

const ADDRESSES = import.meta.glob<string>('../../db/*.json', {
  import: 'default',
  query: '?url',
  eager: true,
});
const banks = new Map<string, Promise<unknown[]>>();

/** Loads a bank by the name of its file in `db/`. A bank that doesn't exist is empty. */
export async function loadBank<Record>(name: string): Promise<Record[]> {
  const address = ADDRESSES[`../../db/${name}.json`];
  return address ? fetchBank(address) : [];
}

/**
 * Fetches a file of questions once, and tries again after a failure. An `import()` wouldn't do:
 * once it has failed, it is never tried again. A file that is gone holds no questions.
 */
export function fetchBank<Record>(address: string): Promise<Record[]> {
  const bank = banks.get(address) ?? fetchJson<unknown[]>(address).then((list) => list ?? []);
  banks.set(address, bank);
  bank.catch(() => banks.delete(address));
  return bank as Promise<Record[]>;
}
