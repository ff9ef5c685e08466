// The land, and all that stands on it.
import type { Stage } from '../../rules/stage.ts';
import { restUnderCover } from '../pieces/cover.ts';
import { Group } from '../pieces/Group.ts';
import type { Screen } from '../screen.ts';
import { decors } from './decors.ts';
import { harvester } from './harvester.ts';
import { kennel } from './kennel.ts';
import { land } from './land.ts';
import { nests } from './nests.ts';
import { plots } from './plots/plots.ts';
import { rainbows } from './rainbows.ts';
import { rains } from './rains.ts';

export function farm(screen: Screen): Stage['farm'] {
  const farm = new Group(screen, 'farm');
  restUnderCover(screen, farm.seen);
  land(screen, farm);
  return {
    decors: decors(screen, farm),
    plots: plots(screen, farm),
    kennel: kennel(screen, farm),
    nests: nests(screen, farm),
    harvester: harvester(screen, farm),
    rains: rains(screen, farm),
    rainbows: rainbows(screen, farm),
  };
}
