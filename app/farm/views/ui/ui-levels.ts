// The player's level at the upper left, and the way to the next one.
import { Bar } from '../../../kit/screen/bar.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { blinker } from '../pieces/blink.ts';
import { build, picture, words } from '../pieces/build.ts';
import { thumbRoom } from '../pieces/button.ts';
import { turn } from '../pieces/endless.ts';
import { Group } from '../pieces/Group.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Screen } from '../screen.ts';

const FULL = 175;

export function uiLevels(screen: Screen): Stage['ui']['uiLevels'] {
  const group = new Group(screen, 'uiLevels');
  const { badge, bar, gift, light, number, plate } = build(group, {
    plate: picture(40, 15, 'uiAtlas', 'uiLevelBg'),
    bar: picture(40, 15, 'uiAtlas', 'uiLevelBar'),
    frame: picture(40, 14, 'uiAtlas', 'uiLevelBorder'),
    badge: picture(32, 30, 'uiAtlas', 'uiLevelBadge', { by: 'middle' }),
    number: words(32, 32, 24),
    light: picture(203, 31, 'uiAtlas', 'uiLevelUpLight', { by: 'middle' }),
    gift: picture(175, 3, 'uiAtlas', 'uiLevelUpIcon'),
  });
  const way = new Bar(bar, { by: 'stretch' });
  const open = () => screen.farm.ui.uiLevels.actionLevelTap();
  tap(plate, 'uiLevels', open, thumbRoom(plate));
  tap(badge, 'uiLevelsBadge', open);
  const turning = turn(light, 2000);
  const celebrate = (isNew: boolean) => {
    for (const sign of [light, gift]) sign.setVisible(isNew);
    turning[isNew ? 'resume' : 'pause']();
  };
  celebrate(false);
  return {
    ...shownAs('Level', group),
    ...shownAs('LevelUp', { show: () => celebrate(true), hide: () => celebrate(false) }),
    ...group.seen,
    toggleBadge: blinker(badge),
    updateData({ level, progress }) {
      number.setText(String(level));
      way.length = Math.round((FULL * progress) / 100);
    },
  };
}
