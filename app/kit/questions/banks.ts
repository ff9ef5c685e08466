// The question banks: each is loaded when a screen first asks for it.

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

const files = import.meta.glob('../../db/*.json', { import: 'default' });

/** A bank that isn't there is empty. */
export async function loadBank<Record>(name: string): Promise<Record[]> {
  const load = files[`../../db/${name}.json`];
  return load ? ((await load()) as Record[]) : [];
}
