// Turns records into texts and back. The texts are JSON, but a whole number that is too long for a `number`
// is read as a `bigint` and written with the same digits.

/** A string or a number in JSON. Strings are matched whole: digits inside them don't count as numbers. */
const PIECE = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?/g;

/** Marks the digits of a long number on their way through the parser. */
const MARK = '\u0000';

/** Reads a record from its text. Throws when the text isn't JSON. */
export function recordIn(text: string): unknown {
  const marked = text.replace(PIECE, (piece) =>
    /^-?\d+$/.test(piece) && !Number.isSafeInteger(Number(piece)) ? JSON.stringify(MARK + piece) : piece,
  );
  return JSON.parse(marked, (_, value) =>
    typeof value === 'string' && value.startsWith(MARK) ? BigInt(value.slice(MARK.length)) : value,
  );
}

export function textOf(value: unknown): string {
  if (typeof value === 'bigint') return String(value);
  if (Array.isArray(value)) return `[${value.map(textOf)}]`;
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'null';
  const members = Object.entries(value).filter(([, member]) => member !== undefined);
  return `{${members.map(([key, member]) => `${JSON.stringify(key)}:${textOf(member)}`)}}`;
}
