// The names of the 45 kinds, in the forms that a language's sentences need.
import type { UnitKind } from '../rules/tables/unit-kinds.ts';

/** What a language has to know of each kind, such as its name for one and for many. */
export type Kinds<Forms> = Readonly<Record<UnitKind, Forms>>;

export type KindNames = Kinds<string>;

/** All names as a sentence needs them: `names(kinds, ([one, many]) => many)`. */
export function names<Forms>(kinds: Kinds<Forms>, say: (forms: Forms) => string): KindNames {
  const named = Object.entries<Forms>(kinds).map(([kind, forms]) => [kind, say(forms)]);
  return Object.fromEntries(named);
}

/** With a capital first letter; the Turkish one of "i" keeps its dot. */
export function capital(text: string, languageCode?: string): string {
  const first = text.charAt(0);
  return (first === 'i' && languageCode === 'tr' ? 'İ' : first.toUpperCase()) + text.slice(1);
}

/** Behind a number of any size, where a language would need a form for each: "22 × krowa". */
export const counted = (name: string): string => `× ${name}`;
