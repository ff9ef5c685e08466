// The signs: the round icons of the HUD, each of which leads to one screen of the farm.
import type Phaser from 'phaser';
import { tap } from '../../../kit/screen/tap.ts';
import type { Seen, Shown } from '../../rules/module.ts';
import { build, picture } from '../pieces/build.ts';
import { hop } from '../pieces/endless.ts';
import { Group } from '../pieces/Group.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { PlaceName } from '../places.ts';
import type { Screen } from '../screen.ts';

interface Sign<Name extends string> {
  /** What follows `show` and `hide` in the farm's calls: `Shop` for `showShop` and `hideShop`. */
  name: Name;
  icon: readonly [key: string, frame?: string];
  /** The mark that hops over the sign to be noticed, and where. */
  notice?: readonly [key: string, frame: string, x: number, y: number];
  /** True if the mark goes when the sign is first tapped. */
  isNoticedOnce?: boolean;
  onTap(): void;
}

export function sign<Name extends string>(
  screen: Screen,
  spot: PlaceName,
  { name, icon: [key, frame], notice, isNoticedOnce, onTap }: Sign<Name>,
): Shown<Name> &
  Seen & {
    group: Group;
    icon: Phaser.GameObjects.Image;
    updateData(state: { notification: boolean }): void;
  } {
  const group = new Group(screen, spot);
  const { icon } = build(group, { icon: picture(0, 0, key, frame) });
  const mark = notice && addNotice(group, notice);
  tap(icon, spot, () => {
    if (isNoticedOnce) mark?.setVisible(false);
    onTap();
  });
  return {
    ...shownAs(name, group),
    ...group.seen,
    group,
    icon,
    updateData: ({ notification }) => void mark?.setVisible(notification),
  };
}

function addNotice(group: Group, [key, frame, x, y]: NonNullable<Sign<string>['notice']>) {
  const { mark } = build(group, { mark: picture(x, y, key, frame, { by: 'middle' }) });
  group.lives(hop(mark));
  return mark;
}
