// The farm calls each view's coming and going by a name of its own.
import type { Shown } from '../../rules/module.ts';

export const shownAs = <Name extends string>(
  name: Name,
  { show, hide }: { show(): void; hide(): void },
): Shown<Name> => ({ [`show${name}`]: show, [`hide${name}`]: hide }) as Shown<Name>;
