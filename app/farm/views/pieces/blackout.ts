// The dark behind a popup. It takes every tap.
import { tap } from '../../../kit/screen/tap.ts';
import type { Shown } from '../../rules/module.ts';
import type { Screen } from '../screen.ts';
import { shownAs } from './shown-as.ts';
import type { Layer } from './visitor.ts';

export function blackout<Name extends string>(
  screen: Screen,
  layer: Layer,
  name: Name,
  onTap = () => {},
): Shown<Name> {
  const dark = screen.add.container(0, 0, screen.add.rectangle(0, 0, 1, 1, 0, 0.6)).setSize(1, 1);
  layer.add(tap(dark, 'blackout', onTap, { pressed: 1 }));
  screen.place(dark, () => {
    const { realWidth, realHeight } = screen.page.scale;
    dark.setPosition(realWidth / 2, realHeight / 2).setScale(realWidth, realHeight);
  });
  return shownAs(name, {
    show: () => void dark.setVisible(true),
    hide: () => void dark.setVisible(false),
  });
}
