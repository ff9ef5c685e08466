// Gives a view's `show` and `hide` the names that the farm calls, such as `showShop` and `hideShop`.
import type { Shown } from '../../rules/module.ts';

export const shownAs = <Name extends string>(
  name: Name,
  thing: { show(): void; hide(): void },
): Shown<Name> =>
  ({ [`show${name}`]: () => thing.show(), [`hide${name}`]: () => thing.hide() }) as Shown<Name>;
