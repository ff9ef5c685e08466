// Helps a language to name the 45 kinds in the forms that its sentences need.
import type { UnitKind } from '../rules/tables/unit-kinds.ts';

/** The forms that a language needs of each kind's name, such as one for a single thing and one for many. */
export type Kinds<Forms> = Readonly<Record<UnitKind, Forms>>;

export type KindNames = Kinds<string>;

/** Returns all names in the form that a sentence needs: `names(kinds, ([one, many]) => many)`. */
export function names<Forms>(kinds: Kinds<Forms>, say: (forms: Forms) => string): KindNames {
  const named = Object.entries<Forms>(kinds).map(([kind, forms]) => [kind, say(forms)]);
  return Object.fromEntries(named);
}

/** Gives a text a capital first letter. The Turkish "i" keeps its dot. */
export function capital(text: string, languageCode?: string): string {
  const first = text.charAt(0);
  return (first === 'i' && languageCode === 'tr' ? 'İ' : first.toUpperCase()) + text.slice(1);
}

/** Makes a name fit behind any number, for languages whose names change with the number: "22 × krowa". */
export const counted = (name: string): string => `× ${name}`;
