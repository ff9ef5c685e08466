// Everything that opens over the farm, except the full screens with modules of their own.
import { Module, shell } from '../module.ts';
import { PopupBubbles } from './popup-bubbles.ts';
import { PopupClouds } from './popup-clouds.ts';
import { PopupCollectSeeds } from './popup-collect-seeds.ts';
import { PopupFreeups } from './popup-freeups.ts';
import { PopupGotimes } from './popup-gotimes.ts';
import { PopupKennels } from './popup-kennels.ts';
import { PopupKennelsUps } from './popup-kennels-ups.ts';
import { PopupLevels } from './popup-levels.ts';
import { PopupMarkets } from './popup-markets.ts';
import { PopupMarketsHints } from './popup-markets-hints.ts';
import { PopupMarketsTrips } from './popup-markets-trips.ts';
import { PopupOfflines } from './popup-offlines.ts';
import { PopupPlantings } from './popup-plantings.ts';
import { PopupSeeds } from './popup-seeds.ts';
import { PopupSettings } from './popup-settings.ts';
import { PopupUpgrades } from './popup-upgrades.ts';
import { PopupUpnotifs } from './popup-upnotifs.ts';

export class Popup extends Module {
  /** The dark that lies between the farm and a panel. */
  readonly popupBlackouts = shell(this.game, 'Blackout', ({ popup }) => popup.popupBlackouts);
  readonly popupBubbles = new PopupBubbles(this.game);
  readonly popupClouds = new PopupClouds(this.game);
  readonly popupCollectSeeds = new PopupCollectSeeds(this.game);
  /** The goat that stands beside the upgrades and explains them. */
  readonly popupCreatures = shell(this.game, 'Creature', ({ popup }) => popup.popupCreatures);
  readonly popupFreeups = new PopupFreeups(this.game);
  /** The farm girl, who speaks in `popupBubbles`. */
  readonly popupGirls = shell(this.game, 'Girl', ({ popup }) => popup.popupGirls);
  readonly popupGotimes = new PopupGotimes(this.game);
  /** While this is active, taps on the plots gather the harvest. */
  readonly popupHarvests = shell(this.game, 'Harvest', ({ popup }) => popup.popupHarvests);
  readonly popupKennels = new PopupKennels(this.game);
  readonly popupKennelsUps = new PopupKennelsUps(this.game);
  readonly popupLevels = new PopupLevels(this.game);
  readonly popupMarkets = new PopupMarkets(this.game);
  readonly popupMarketsHints = new PopupMarketsHints(this.game);
  readonly popupMarketsTrips = new PopupMarketsTrips(this.game);
  readonly popupOfflines = new PopupOfflines(this.game);
  readonly popupPlantings = new PopupPlantings(this.game);
  readonly popupSeeds = new PopupSeeds(this.game);
  readonly popupSettings = new PopupSettings(this.game);
  readonly popupUpgrades = new PopupUpgrades(this.game);
  readonly popupUpnotifs = new PopupUpnotifs(this.game);

  /** True while nothing lies over the farm. */
  get isFarmSeen(): boolean {
    return !this.popupBlackouts.state.active && !this.game.ui.uiCloses.state.active;
  }
}
