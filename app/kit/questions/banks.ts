// The question banks: each is loaded when a screen first asks for it.
import { fetchList } from '../outside/line.ts';

/** A question with four answers; `otv` is the right one's number, from 1 to 4. */
export interface TriviaQuestion {
  id: number;
  vo: string;
  ot_1: string;
  ot_2: string;
  ot_3: string;
  ot_4: string;
  otv: number;
  /** What the player learns after the answer; only levels have it. */
  otvetTrue?: string;
}

/** A picture that is real (1) or fake (0). */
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

/** A bank that isn't there is empty. */
export async function loadBank<Record>(name: string): Promise<Record[]> {
  const address = ADDRESSES[`../../db/${name}.json`];
  return address ? fetchBank(address) : [];
}

/** Fetches a file of questions once, and again after each failure: an `import()` that failed would never be tried again. */
export function fetchBank<Record>(address: string): Promise<Record[]> {
  const bank =
    banks.get(address) ??
    fetchList<unknown[]>(address).then((list) => {
      if (!list) throw new Error(`No questions at ${address}`);
      return list;
    });
  banks.set(address, bank);
  bank.catch(() => banks.delete(address));
  return bank as Promise<Record[]>;
}
