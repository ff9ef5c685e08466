// The land, and all that stands on it.
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import { Group } from '../pieces/Group.ts';
import { nothing } from '../pieces/nothing.ts';
import type { Screen } from '../screen.ts';
import { plotArables } from './arables.ts';
import { plotUnits } from './units.ts';
import { plotWidgets } from './widgets.ts';

export function farm(screen: Screen): Stage['farm'] {
  const land = new Group(screen, 'farm');
  build(land, {
    far: picture(-910, -605, 'environmentBgBg', 'far'),
    near: picture(-910, -605, 'environmentBgBg', 'near'),
    mailbox: picture(242, -188, 'decorMailboxMailbox', '0'),
    house: picture(-84, -371, 'decorHouseHouse', '0'),
  });
  return {
    decors: nothing(),
    plots: {
      plotArables: plotArables(screen, land),
      plotUnits: plotUnits(screen, land),
      plotUpgrades: nothing(),
      plotWidgets: plotWidgets(screen, land),
      plotStars: nothing(),
    },
    kennel: nothing(),
    nests: nothing(),
    harvester: nothing(),
    rains: nothing(),
    rainbows: nothing(),
  };
}
