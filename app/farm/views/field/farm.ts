// The land, and all that stands on it.
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import { Group } from '../pieces/Group.ts';
import { nothing } from '../pieces/nothing.ts';
import type { Screen } from '../screen.ts';
import { plotArables } from './arables.ts';
import { decors } from './decors.ts';
import { harvester } from './harvester.ts';
import { kennel } from './kennel.ts';
import { nests } from './nests.ts';
import { plotStars } from './stars.ts';
import { plotUnits } from './units.ts';
import { plotUpgrades } from './upgrades.ts';
import { rains } from './weather.ts';
import { plotWidgets } from './widgets.ts';

export function farm(screen: Screen): Stage['farm'] {
  const land = new Group(screen, 'farm');
  build(land, {
    far: picture(-910, -605, 'environmentBgBg', 'far'),
    near: picture(-910, -605, 'environmentBgBg', 'near'),
  });
  return {
    decors: decors(screen, land),
    plots: {
      plotArables: plotArables(screen, land),
      plotUnits: plotUnits(screen, land),
      plotUpgrades: plotUpgrades(screen, land),
      plotWidgets: plotWidgets(screen, land),
      plotStars: plotStars(screen, land),
    },
    kennel: kennel(screen, land),
    nests: nests(screen, land),
    harvester: harvester(screen, land),
    rains: rains(screen, land),
    rainbows: nothing(),
  };
}
