// All popups of the farm, and the dark behind them.
import type { Stage } from '../../rules/stage.ts';
import { blackout } from '../pieces/blackout.ts';
import type { Screen } from '../screen.ts';
import { popupCreatures } from './adviser.ts';
import { popupBubbles, popupGirls } from './farm-girl.ts';
import { popupFreeups, popupGotimes } from './girl-with-card.ts';
import { popupCollectSeeds, popupHarvests } from './harvest.ts';
import { popupKennels } from './kennel-income.ts';
import { popupKennelsUps } from './kennel-storage.ts';
import { popupLevels } from './level-up.ts';
import { popupMarkets } from './market.ts';
import { popupMarketsHints } from './market-locked.ts';
import { popupMarketsTrips } from './market-trip.ts';
import { popupUpnotifs } from './milestones.ts';
import { popupPlantings } from './planting.ts';
import { popupClouds } from './rain.ts';
import { popupSeeds } from './seed-bonus.ts';
import { popupSettings } from './settings.ts';
import { popupUpgrades } from './upgrade-choice.ts';
import { popupOfflines } from './welcome-back.ts';

export function popup(screen: Screen): Stage['popup'] {
  const layer = screen.add.container();
  return {
    popupBlackouts: blackout(screen, layer, 'Blackout'),
    popupBubbles: popupBubbles(screen, layer),
    popupClouds: popupClouds(screen, layer),
    popupCollectSeeds: popupCollectSeeds(screen, layer),
    popupCreatures: popupCreatures(screen, layer),
    popupFreeups: popupFreeups(screen, layer),
    popupGirls: popupGirls(screen, layer),
    popupGotimes: popupGotimes(screen, layer),
    popupHarvests: popupHarvests(screen, layer),
    popupKennels: popupKennels(screen, layer),
    popupKennelsUps: popupKennelsUps(screen, layer),
    popupLevels: popupLevels(screen, layer),
    popupMarkets: popupMarkets(screen, layer),
    popupMarketsHints: popupMarketsHints(screen, layer),
    popupMarketsTrips: popupMarketsTrips(screen, layer),
    popupOfflines: popupOfflines(screen, layer),
    popupPlantings: popupPlantings(screen, layer),
    popupSeeds: popupSeeds(screen, layer),
    popupSettings: popupSettings(screen, layer),
    popupUpgrades: popupUpgrades(screen, layer),
    popupUpnotifs: popupUpnotifs(screen, layer),
  };
}
