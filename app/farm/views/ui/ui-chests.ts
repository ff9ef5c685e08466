// The sign that leads to the chests: a chest in a turning light, beside the field.
import { stars } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import { turn } from '../pieces/endless.ts';
import { Group } from '../pieces/Group.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Screen } from '../screen.ts';

export function uiChests(screen: Screen): Stage['ui']['uiChests'] {
  const group = new Group(screen, 'uiChests');
  const { chest, light } = build(group, {
    light: picture(52, 65, 'chestAtlas', 'iconLight', { by: 'middle' }),
    chest: picture(0, 0, 'chestAtlas', 'iconChest'),
  });
  tap(chest, 'uiChests', () => screen.farm.ui.uiChests.actionTap());
  group.lives(
    turn(light, 4000),
    stars(
      group,
      ['chestAtlas', 'iconStar'],
      [
        [21, 48, 15, 0.8, 0.6, 100],
        [84, 78, -20, 0.6, 0.4, 200],
        [24, 92, 35, 0.4, 0.2, 300],
      ],
    ),
  );
  return { ...shownAs('', group), ...group.seen };
}
