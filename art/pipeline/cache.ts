// Work done once: results kept by the SHA-1 of all that they were made from. Safe to delete at any time.
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { threadId } from 'node:worker_threads';

export const cacheFolder = new URL('../../.cache/art/', import.meta.url);

const versionOf = (name: string) =>
  JSON.parse(readFileSync(new URL(`../../node_modules/${name}/package.json`, import.meta.url), 'utf8'))
    .version;
const tools = `${versionOf('@resvg/resvg-js')} ${versionOf('sharp')}`;

export function sha1(...parts: (string | Uint8Array)[]): string {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part);
  return hash.digest('hex');
}

/** The kept result for `parts`, or what `make` returns, kept from now on. */
export async function remembered(
  parts: (string | Uint8Array)[],
  make: () => Uint8Array | Promise<Uint8Array>,
): Promise<Buffer> {
  const file = new URL(sha1(tools, ...parts), cacheFolder);
  try {
    return readFileSync(file);
  } catch {
    const made = await make();
    mkdirSync(cacheFolder, { recursive: true });
    // Under its name only when whole: a build may be stopped, and workers may make the same at once.
    const draft = new URL(`${file.href}.${process.pid}-${threadId}`);
    writeFileSync(draft, made);
    renameSync(draft, file);
    return Buffer.from(made);
  }
}
