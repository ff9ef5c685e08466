// Finds the files that a module depends on: itself, and all local files that it imports, directly or not.
import { readFileSync } from 'node:fs';

/** The texts of these files, by their addresses. A file that is missing just now counts as empty. */
export function sourcesOf(...starts: URL[]): Map<string, string> {
  const sources = new Map<string, string>();
  const read = (address: string) => {
    if (sources.has(address)) return;
    const text = textOf(address);
    sources.set(address, text);
    for (const other of importsOf(address, text)) read(other);
  };
  for (const { href } of starts) read(href);
  return sources;
}

/** The changed files, and all `sources` that import one of them, directly or not. */
export function touchedBy(changed: readonly string[], sources: Map<string, string>): Set<string> {
  const importers = new Map<string, string[]>();
  for (const [address, text] of sources)
    for (const other of importsOf(address, text))
      importers.set(other, [...(importers.get(other) ?? []), address]);
  const touched = new Set<string>();
  const touch = (address: string) => {
    if (touched.has(address)) return;
    touched.add(address);
    importers.get(address)?.forEach(touch);
  };
  changed.forEach(touch);
  return touched;
}

function importsOf(address: string, text: string): string[] {
  const code = text.replace(/^(import|export) type [^;]*;/gm, ''); // types change no picture
  const paths = code.matchAll(/(?:\bfrom|\bimport)\s*\(?\s*['"](\.[^'"]+)['"]/g);
  return [...paths].map(([, path]) => new URL(path!, address).href);
}

function textOf(address: string): string {
  try {
    return readFileSync(new URL(address), 'utf8');
  } catch {
    return '';
  }
}
