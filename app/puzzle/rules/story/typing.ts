// The timing of a line that types itself, letter by letter.

const DELAYS: Record<string, number> = { ' ': 120, '.': 250, ',': 250, '!': 250, '?': 250 };
const LETTER = 70;

/** When each letter appears, in milliseconds from the start. */
export function schedule(line: string): number[] {
  let at = LETTER;
  return [...line].map((letter) => {
    const moment = at;
    at += DELAYS[letter] ?? LETTER;
    return moment;
  });
}
