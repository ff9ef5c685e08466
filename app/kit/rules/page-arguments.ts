// What a page was opened with: the arguments of its address.

export type PageArguments = Readonly<Record<string, string>>;

/**
 * A second "=" ends the value, and a later argument of the same name wins. A plus is a blank where people write the
 * address; in the keys of a social platform it stays a plus.
 */
export function pageArguments(query: string, plus: ' ' | '+' = ' '): PageArguments {
  const pieces = query
    .replace(/^\?/, '')
    .split('&')
    .map((piece) => piece.split('='))
    .filter((parts) => parts.length > 1);
  return Object.fromEntries(pieces.map(([name, value]) => [name, decoded(value!.replaceAll('+', plus))]));
}

/** What is no sound escape stays as it stands. */
function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
