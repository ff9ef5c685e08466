// Waits for answers of outside services. When they refuse or never come, the promise is rejected.

/** Longest wait for an answer, in milliseconds. */
const PATIENCE = 5000;

/** Longest wait for what a page can open without, in milliseconds. */
const OPENING_PATIENCE = 3000;

/** Returns the answer, or rejects when that takes longer than `patience` milliseconds. */
export function inTime<Answer>(
  service: string,
  answer: Promise<Answer>,
  patience = PATIENCE,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    setTimeout(reject, patience, new Error(`${service} keeps silent`));
    answer.then(resolve, reject);
  });
}

/** Waits until `hoped` has come, failed or taken too long: fonts and shells never keep a page closed. */
export const patiently = (hoped: Promise<unknown>): Promise<unknown> =>
  inTime('The device', hoped, OPENING_PATIENCE).catch(() => {});

/** Returns the answer of a service that takes two callbacks. */
export const replyOf = <Answer>(
  service: string,
  ask: (resolve: (answer: Answer) => void, reject: (reason: unknown) => void) => void,
): Promise<Answer> => inTime(service, new Promise(ask));

interface Asked {
  resolve(answer: unknown): void;
  reject(reason: unknown): void;
}

/**
 * Matches answers, which all come through one callback, to their questions by name. If a question is
 * asked again, only the latest one is answered.
 */
export class Answers {
  private readonly awaited = new Map<string, Asked>();

  /** Asks a question by calling `ask`, and returns the answer that `hear` gets under the same name. */
  to<Answer = unknown>(name: string, ask: () => void): Promise<Answer> {
    this.awaited.get(name)?.reject(new Error(`${name} was asked again`));
    return new Promise<Answer>((resolve, reject) => {
      this.awaited.set(name, { resolve: resolve as Asked['resolve'], reject });
      ask();
    });
  }

  hear(name: string, isGood: boolean, answer?: unknown): void {
    const asked = this.awaited.get(name);
    this.awaited.delete(name);
    if (isGood) asked?.resolve(answer);
    else asked?.reject(answer);
  }
}
