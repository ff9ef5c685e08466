// Knows the files that pictures and sounds are made from, and notices when they are written.
//
// A module depends on itself, on all local files that it imports, directly or not, and on those that it reads through
// `new URL('./duck.png', import.meta.url)`.
import { readFileSync, statSync } from 'node:fs';

/** Every file as it was when it was last read. */
const seen = new Map<string, { stamp: string; text: string }>();

/** What these files and those that they depend on say, by their addresses. A missing file counts as empty. */
export function sourcesOf(...starts: URL[]): Map<string, string> {
  const sources = new Map<string, string>();
  const take = (address: string) => {
    if (sources.has(address)) return;
    const { text } = seen.get(address) ?? read(address);
    sources.set(address, text);
    for (const other of needsOf(address, text)) take(other);
  };
  for (const { href } of starts) take(href);
  return sources;
}

/** Whether any of these files has been written since it was read, be it with the same text. */
export const areWritten = (files: Iterable<string>): boolean => [...files].some(isWritten);

/** Reads all files anew that have been written since they were read, and returns their addresses. */
export function readWritten(): string[] {
  const written = [...seen.keys()].filter(isWritten);
  written.forEach(read);
  return written;
}

/** The changed files, and all `sources` that depend on one of them, directly or not. */
export function touchedBy(changed: Iterable<string>, sources: Map<string, string>): Set<string> {
  const users = new Map<string, string[]>();
  for (const [address, text] of sources)
    for (const other of needsOf(address, text)) users.set(other, [...(users.get(other) ?? []), address]);
  const touched = new Set<string>();
  const touch = (address: string) => {
    if (touched.has(address)) return;
    touched.add(address);
    users.get(address)?.forEach(touch);
  };
  for (const address of changed) touch(address);
  return touched;
}

const isWritten = (address: string) => stampOf(address) !== seen.get(address)?.stamp;

/** Changes with every write. Some editors empty a file first, within the same tick of the clock. */
function stampOf(address: string): string {
  const file = statSync(new URL(address), { throwIfNoEntry: false });
  return file ? `${file.ctimeMs} ${file.size}` : '';
}

function read(address: string) {
  const stamp = stampOf(address); // before the text: what is written meanwhile then counts as written
  const file = { stamp, text: textOf(address) };
  seen.set(address, file);
  return file;
}

function textOf(address: string): string {
  try {
    // Not all bytes of a picture are letters: as latin1, each of them counts.
    return readFileSync(new URL(address), isCode(address) ? 'utf8' : 'latin1');
  } catch {
    return '';
  }
}

const isCode = (address: string) => /\.m?[jt]s$/.test(address);

function needsOf(address: string, text: string): string[] {
  if (!isCode(address)) return [];
  const code = text.replace(/^(import|export) type [^;]*;/gm, ''); // types change no picture
  const paths = code.matchAll(/\b(?:from|import|new URL)\s*\(?\s*['"](\.[^'"]*[^'"/])['"]/g);
  return [...paths].map(([, path]) => new URL(path!, address).href);
}
