// Records as texts: JSON, but a whole number too long for a plain one is read as a `bigint`, to the last digit, and
// written as the same digits again.

/** A text in quotes, so that nothing is taken for a number inside it, or a number. */
const PIECE = /"[^"\\]*(?:\\.[^"\\]*)*"|-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?/g;

/** Marks the digits of a long number on their way through the parser. */
const MARK = '\u0000';

/** Throws where the text is no JSON. */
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
