// Waits for answers of outside services and the device, with a timeout, and matches answers to their questions.

/** Longest wait for an answer, in milliseconds. */
const TIMEOUT = 5000;

/** Longest wait for what a page can open without, in milliseconds. */
const OPENING_TIMEOUT = 3000;

/** Returns the answer, or rejects when that takes longer than `timeout` milliseconds. */
export function withTimeout<Answer>(
  service: string,
  answer: Promise<Answer>,
  timeout = TIMEOUT,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    setTimeout(reject, timeout, new Error(`${service} didn't answer in time`));
    answer.then(resolve, reject);
  });
}

/** Waits until a promise is settled or takes too long, and never rejects: no font or shell keeps a page closed. */
export const settleWithTimeout = (promise: Promise<unknown>): Promise<unknown> =>
  withTimeout('The device', promise, OPENING_TIMEOUT).catch(() => {});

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
