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

/** Fetched once, and again after each failure. A bank that isn't there is empty. */
export function loadBank<Record>(name: string): Promise<Record[]> {
  const bank = banks.get(name) ?? fetchBank(ADDRESSES[`../../db/${name}.json`]);
  banks.set(name, bank);
  bank.catch(() => banks.delete(name));
  return bank as Promise<Record[]>;
}

async function fetchBank(address?: string): Promise<unknown[]> {
  if (!address) return [];
  const list = await fetchList<unknown[]>(address);
  if (!list) throw new Error(`No questions at ${address}`);
  return list;
}
