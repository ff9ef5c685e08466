// Questions to services of the outside. They may refuse or never answer: both break the promise.

/** Nobody waits longer for them. */
const PATIENCE = 5000;

/** The answer of a service that calls back. */
export function replyOf<Answer>(
  service: string,
  ask: (resolve: (answer: Answer) => void, reject: (reason: unknown) => void) => void,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    setTimeout(reject, PATIENCE, new Error(`${service} keeps silent`));
    ask(resolve, reject);
  });
}

/** The answer of a score server, as its JSON tells it. */
export async function askServer<Reply>(
  address: string,
  query: Record<string, string | number>,
): Promise<Reply> {
  const asked = new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]));
  const reply = await fetch(`${address}?${asked}`, { signal: AbortSignal.timeout(PATIENCE) });
  if (!reply.ok) throw new Error(`The score server answers ${reply.status}`);
  return (await reply.json()) as Reply;
}
