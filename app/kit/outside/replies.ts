// Questions to services of the outside. They may refuse or never answer: both break the promise.

/** Nobody waits longer for them. */
const PATIENCE = 5000;

/** The answer, if it comes in time. */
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

/** The answer of a service that calls back. */
export const replyOf = <Answer>(
  service: string,
  ask: (resolve: (answer: Answer) => void, reject: (reason: unknown) => void) => void,
): Promise<Answer> => inTime(service, new Promise(ask));

interface Asked {
  resolve(answer: unknown): void;
  reject(reason: unknown): void;
}

/** Answers that all come in by one door, each with the name of what it answers. The latest question of a name counts. */
export class Answers {
  private readonly awaited = new Map<string, Asked>();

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
