// The farm calls each view's coming and going by a name of its own.
import type { Shown } from '../../rules/module.ts';

export const shownAs = <Name extends string>(
  name: Name,
  thing: { show(): void; hide(): void },
): Shown<Name> =>
  ({ [`show${name}`]: () => thing.show(), [`hide${name}`]: () => thing.hide() }) as Shown<Name>;
