// Keeps finished work in `.cache/art/`, under the SHA-1 of everything that it was made from.
// The folder can be deleted at any time.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { threadId } from 'node:worker_threads';
import { sourcesOf } from '../../make/sources.ts';

export const cacheFolder = new URL('../../.cache/art/', import.meta.url);

export function sha1(...parts: (string | Uint8Array)[]): string {
  const hash = createHash('sha1');
  for (const part of parts) hash.update(part);
  return hash.digest('hex');
}

const versionOf = (name: string): string =>
  JSON.parse(readFileSync(new URL(`../../node_modules/${name}/package.json`, import.meta.url), 'utf8'))
    .version;
/** The modules that turn drawings into files. */
const makers = [new URL('./render.ts', import.meta.url), new URL('./pack.ts', import.meta.url)];
const tools = sha1(versionOf('@resvg/resvg-js'), versionOf('sharp'), ...sourcesOf(...makers).values());

/**
 * The name under which the cache keeps what is made from these parts.
 * Other versions of the tools give another name.
 */
export const nameFor = (...parts: (string | Uint8Array)[]): string => sha1(tools, ...parts);

export const fileOf = (name: string) => new URL(name, cacheFolder);

export const isKept = (name: string): boolean => existsSync(fileOf(name));
export const kept = (name: string): Buffer => readFileSync(fileOf(name));

export function keep(name: string, bytes: Uint8Array): void {
  mkdirSync(cacheFolder, { recursive: true });
  // A file gets its name only when it is whole: the build may be stopped, or another may make the same file.
  const draft = fileOf(`${name}.${process.pid}-${threadId}`);
  writeFileSync(draft, bytes);
  renameSync(draft, fileOf(name));
}

/** The kept result for `parts`, or what `make` returns, kept from now on. */
export async function remembered(
  parts: (string | Uint8Array)[],
  make: () => Uint8Array | Promise<Uint8Array>,
): Promise<Buffer> {
  const name = nameFor(...parts);
  if (!isKept(name)) keep(name, await make());
  return kept(name);
}
