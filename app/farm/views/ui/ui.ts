// The signs round the field.
import type { Stage } from '../../rules/stage.ts';
import { nothing } from '../pieces/nothing.ts';
import type { Screen } from '../screen.ts';
import { uiIndicators } from './counters.ts';

export const ui = (screen: Screen): Stage['ui'] => ({
  uiChests: nothing(),
  uiCloses: nothing(),
  uiClouds: nothing(),
  uiEverydays: nothing(),
  uiGotimes: nothing(),
  uiIndicators: uiIndicators(screen),
  uiLeaders: nothing(),
  uiLevels: nothing(),
  uiMarkets: nothing(),
  uiSettings: nothing(),
  uiShops: nothing(),
  uiSocials: nothing(),
  uiTasks: nothing(),
  uiTests: nothing(),
  uiUnits: nothing(),
  uiUpgrades: nothing(),
  uiWheels: nothing(),
});
