// Waits for what may never come.

/** Nobody waits longer than this for a font or a service, in milliseconds. */
const PATIENCE = 3000;

/** Until it is there, or has failed, or takes too long. */
export async function patiently(hoped: Promise<unknown>): Promise<void> {
  const late = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  await Promise.race([hoped.catch(() => {}), late]);
}
