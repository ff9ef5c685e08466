// Reads the arguments in a page's address.

export type PageArguments = Readonly<Record<string, string>>;

/**
 * Reads the part of an address after "?". A second "=" ends a value, and the last argument
 * of a name wins. `plus` tells what "+" stands for: a blank where people write the
 * address, itself in the keys of social platforms.
 */
export function pageArguments(query: string, plus: ' ' | '+' = ' '): PageArguments {
  const pieces = query
    .replace(/^\?/, '')
    .split('&')
    .map((piece) => piece.split('='))
    .filter((parts) => parts.length > 1);
  return Object.fromEntries(pieces.map(([name, value]) => [name, decoded(value!.replace(/\+/g, plus))]));
}

/** Decodes a value; one with a broken escape stays as it stands. */
function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
