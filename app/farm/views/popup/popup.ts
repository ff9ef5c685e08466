// All popups of the farm, and the dark behind them.
import type { Stage } from '../../rules/stage.ts';
import { blackout } from '../pieces/blackout.ts';
import type { Screen } from '../screen.ts';
import { popupBubbles } from './popup-bubbles.ts';
import { popupClouds } from './popup-clouds.ts';
import { popupCollectSeeds } from './popup-collect-seeds.ts';
import { popupCreatures } from './popup-creatures.ts';
import { popupFreeups } from './popup-freeups.ts';
import { popupGirls } from './popup-girls.ts';
import { popupGotimes } from './popup-gotimes.ts';
import { popupHarvests } from './popup-harvests.ts';
import { popupKennels } from './popup-kennels.ts';
import { popupKennelsUps } from './popup-kennels-ups.ts';
import { popupLevels } from './popup-levels.ts';
import { popupMarkets } from './popup-markets.ts';
import { popupMarketsHints } from './popup-markets-hints.ts';
import { popupMarketsTrips } from './popup-markets-trips.ts';
import { popupOfflines } from './popup-offlines.ts';
import { popupPlantings } from './popup-plantings.ts';
import { popupSeeds } from './popup-seeds.ts';
import { popupSettings } from './popup-settings.ts';
import { popupUpgrades } from './popup-upgrades.ts';
import { popupUpnotifs } from './popup-upnotifs.ts';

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
