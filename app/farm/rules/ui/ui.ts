// The HUD: icons and counters around the field. When a panel opens, a `HudFamily` of them makes room.
import { Module, type Piece } from '../module.ts';
import { UiChests } from './ui-chests.ts';
import { UiCloses } from './ui-closes.ts';
import { UiClouds } from './ui-clouds.ts';
import { UiEverydays } from './ui-everydays.ts';
import { UiGotimes } from './ui-gotimes.ts';
import { UiIndicators } from './ui-indicators.ts';
import { UiLeaders } from './ui-leaders.ts';
import { UiLevels } from './ui-levels.ts';
import { UiMarkets } from './ui-markets.ts';
import { UiSettings } from './ui-settings.ts';
import { UiShops } from './ui-shops.ts';
import { UiSocials } from './ui-socials.ts';
import { UiTasks } from './ui-tasks.ts';
import { UiTests } from './ui-tests.ts';
import { UiUnits } from './ui-units.ts';
import { UiUpgrades } from './ui-upgrades.ts';
import { UiWheels } from './ui-wheels.ts';

/** "Default" is all that stands around the field while no panel is open. */
export type HudFamily =
  | 'AllDefaultUi'
  | 'AllDefaultUiExceptIndicators'
  | 'AllDefaultUiExceptIndicatorsAndLevels'
  | 'OnlyDefaultUiIncludeIndicatorsAndLevels';

export class Ui extends Module {
  readonly uiChests = new UiChests(this.game);
  readonly uiCloses = new UiCloses(this.game);
  readonly uiClouds = new UiClouds(this.game);
  readonly uiEverydays = new UiEverydays(this.game);
  readonly uiGotimes = new UiGotimes(this.game);
  readonly uiIndicators = new UiIndicators(this.game);
  readonly uiLeaders = new UiLeaders(this.game);
  readonly uiLevels = new UiLevels(this.game);
  readonly uiMarkets = new UiMarkets(this.game);
  readonly uiSettings = new UiSettings(this.game);
  readonly uiShops = new UiShops(this.game);
  readonly uiSocials = new UiSocials(this.game);
  readonly uiTasks = new UiTasks(this.game);
  readonly uiTests = new UiTests(this.game);
  readonly uiUnits = new UiUnits(this.game);
  readonly uiUpgrades = new UiUpgrades(this.game);
  readonly uiWheels = new UiWheels(this.game);

  private readonly counters: readonly Piece[] = [this.uiIndicators, this.uiLevels];
  private readonly default: readonly Piece[] = [
    this.uiChests,
    this.uiClouds,
    this.uiEverydays,
    this.uiGotimes,
    this.uiIndicators,
    this.uiLevels,
    this.uiMarkets,
    this.uiShops,
    this.uiSocials,
    this.uiTasks,
    this.uiTests,
    this.uiUpgrades,
    this.uiWheels,
  ];
  private readonly exceptIndicators = this.default.filter((icon) => icon !== this.uiIndicators);
  private readonly exceptCounters = this.default.filter((icon) => !this.counters.includes(icon));

  showAllDefaultUi = () => slide(this.default, true);
  hideAllDefaultUi = () => slide(this.default, false);
  showAllDefaultUiExceptIndicators = () => slide(this.exceptIndicators, true);
  hideAllDefaultUiExceptIndicators = () => slide(this.exceptIndicators, false);
  showAllDefaultUiExceptIndicatorsAndLevels = () => slide(this.exceptCounters, true);
  hideAllDefaultUiExceptIndicatorsAndLevels = () => slide(this.exceptCounters, false);
  showOnlyDefaultUiIncludeIndicatorsAndLevels = () => slide(this.counters, true);
  hideOnlyDefaultUiIncludeIndicatorsAndLevels = () => slide(this.counters, false);
}

const slide = (icons: readonly Piece[], on: boolean): void => {
  for (const icon of icons) icon.turn(on);
};
