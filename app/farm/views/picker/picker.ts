// Coins, gems, keys, badges, seeds and crops that fly over everything to where they are counted.
import type { Stage } from '../../rules/stage.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Screen } from '../screen.ts';
import { FLIGHTS } from './flights.ts';
import { Pickers } from './Pickers.ts';

const COIN = ['pickerAtlas', 'coinPickerCoin'] as const;
const GEM = ['pickerAtlas', 'diamondPickerDiamond'] as const;
const KEY = ['birdAtlas', 'key'] as const;
const BADGE = ['pickerAtlas', 'levelPickerBadge'] as const;
const SEED = ['pickerAtlas', 'seedPickerSeed'] as const;

export function picker(screen: Screen): Stage['picker'] {
  const { picker } = screen.farm;
  const pickersOf = (kind: { actionArrive(): void }) => new Pickers(screen, () => kind.actionArrive());
  const coins = pickersOf(picker.coinPickers);
  const gems = pickersOf(picker.diamondPickers);
  const keys = pickersOf(picker.keyPickers);
  const badges = pickersOf(picker.levelPickers);
  const seeds = pickersOf(picker.seedPickers);
  const units = pickersOf(picker.unitPickers);
  return {
    coinPickers: {
      ...shownAs('CoinPicker', coins),
      launchCoinPicker: (plot) => coins.launch(FLIGHTS.coinOfPlot(plot), COIN),
      launchCoinPickerForLevelBar: () => coins.launch(FLIGHTS.coinsOfLadder, COIN),
      launchCoinPickerForKennelWithDelay: () =>
        void screen.time.delayedCall(300, () => coins.launch(FLIGHTS.coinsOfKennel, COIN)),
    },
    diamondPickers: {
      ...shownAs('DiamondPicker', gems),
      launchDiamondPickerForLevelBar: () => gems.launch(FLIGHTS.gemsOfLadder, GEM),
      launchDiamondPickerForPopupBubble: (count) => gems.launch(FLIGHTS.gemsOfThanks(count), GEM),
      launchDiamondPickerForSocialReward: (slot, count) => gems.launch(FLIGHTS.gemsOfGift(slot, count), GEM),
      launchDiamondPickerForTaskAim: (slot) => gems.launch(FLIGHTS.gemsOfTask(slot), GEM),
    },
    keyPickers: { ...shownAs('', keys), launch: () => keys.launch(FLIGHTS.key, KEY) },
    levelPickers: {
      ...shownAs('LevelPicker', badges),
      launchLevelPicker: (plot) => badges.launch(FLIGHTS.badgesOfPlot(plot), BADGE),
      launchLevelPickerForTaskAim: (slot) => badges.launch(FLIGHTS.badgesOfTask(slot), BADGE),
    },
    seedPickers: {
      ...shownAs('SeedPicker', seeds),
      launchSeedPickerForHarvester: () =>
        seeds.launch(FLIGHTS.seedsOfHarvest, SEED, () => picker.seedPickers.actionDepart()),
      launchSeedPickerForLevelBar: () => seeds.launch(FLIGHTS.seedsOfLadder, SEED),
    },
    unitPickers: {
      ...shownAs('UnitPicker', units),
      launchUnitPicker: (plot, kind) => units.launch(FLIGHTS.unitOfPlot(plot), ['unitsAtlas', kind]),
    },
  };
}
