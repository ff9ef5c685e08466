// The farm's orders to the screen: a view for each module, at the same place in the tree. Views only show and
// move things, and decide nothing. A tap on a view calls an `action...` of its module.
import type { Amount } from './amount.ts';
import type { ChestPrices } from './chest/chest-desks.ts';
import type { CardReveal } from './chest/chest-opens.ts';
import type { Arable } from './field/plots/plot-arables.ts';
import type { PlantedUnit } from './field/plots/plot-units.ts';
import type { Upgrade } from './field/plots/plot-upgrades.ts';
import type { Widget } from './field/plots/plot-widgets.ts';
import type { LevelRow } from './level/level-bars.ts';
import type { Seen, Shown } from './module.ts';
import type { Unplanted } from './plots.ts';
import type { GamePayload } from './record.ts';
import type { SummaryEntry } from './shop/offer-sums.ts';
import type { BoosterOffer } from './shop/offer-ups.ts';
import type { UpgradeOffer } from './shop/upgrade-offers.ts';
import type { FriendGift, Gift } from './social/social-rewards.ts';
import type { ChestType } from './tables/chests.ts';
import type { DayReward } from './tables/day-rewards.ts';
import type { MilestoneBonus } from './tables/milestones.ts';
import type { UnitKind } from './tables/unit-kinds.ts';
import type { Aim } from './task/aim.ts';
import type { CardCounts } from './unit/unit-headers.ts';
import type { UnitCard } from './unit/unit-lists.ts';

/** A view that is drawn from its module's whole `state`. */
interface Drawn<Record> {
  updateData(state: Readonly<Record>): void;
}

type HudIcon<Name extends string = ''> = Shown<Name> & Seen;

/** An icon with a mark that calls for attention. */
type Marked<Name extends string> = HudIcon<Name> & Drawn<{ notification: boolean }>;

/** A button that pops in when `animated`. */
type Popping<Name extends string> = Record<Name, (animated: boolean) => void>;

/** A view with a button for a video. Until the button shows, a text says that the video is loading. */
type Offer<Name extends string> = Popping<Name> & {
  /** The video earned nothing: the loading text is back, and other buttons that the tap locked work again. */
  adEnded(): void;
};

export interface Stage {
  farm: {
    decors: Drawn<GamePayload['farm']['decors']>;
    harvester: Drawn<{
      active: boolean;
      /** True while the cart is loaded. */
      fullness: boolean;
      gold: boolean;
      smoke: boolean;
      type: 'units' | 'seeds';
    }> & {
      /** Drives to its stand, then calls `actionArriveAtStand`. */
      moveIn(): void;
      /** Drives off, then calls `actionArriveAtTo`. */
      moveOut(): void;
      toggleCart(): void;
    };
    kennel: Seen & { empty(): void; fill(): void };
    nests: Seen & { birdIn(): void; birdOut(): void };
    plots: {
      /** Unless `active`, the grounds show no price and take no taps. */
      plotArables: Drawn<{ active: boolean; arables: readonly Arable[] }>;
      plotStars: { blowUp(plot: number): void };
      plotUnits: Shown<'Units'> & {
        plantUnit(unit: PlantedUnit): void;
        cleanUnits(): void;
        emitUnit(plot: number): void;
        toggleUnit(plot: number): void;
        harvestUnit(plot: number): void;
        reuseUnits(): void;
        speedUpCalmTweens(): void;
        speedDownCalmTweens(): void;
      };
      plotUpgrades: Shown<'Upgrades'> &
        Drawn<readonly (Upgrade | Unplanted)[]> & {
          addUpgrade(upgrade: Upgrade): void;
          cleanUpgrades(): void;
          toggleUp(plot: number): void;
        };
      plotWidgets: Shown<'Widgets'> &
        Drawn<readonly (Widget | Unplanted)[]> & {
          addWidget(widget: Widget): void;
          cleanWidgets(): void;
        };
    };
    rainbows: { rainbowOn(): void; rainbowOff(): void };
    rains: { rainOn(): void; rainOff(): void };
  };
  pointer: { pointerTrails: Shown<'Trail'> & { updateTrail(): void } };
  popup: {
    popupBlackouts: Shown<'Blackout'>;
    popupBubbles: Shown<'Bubble'> & {
      goOpenTest(): void;
      goGetMessages(firstName: string): void;
      goShowRating(): void;
      /** Tells of a contest. */
      goYandexLand(): void;
      /** Tells the player that they have won the contest. */
      goYandexWin(): void;
    };
    popupClouds: Shown<'Cloud'> &
      Offer<'showView'> & {
        updateCloud(state: { multiplier: number; displayTime: string }): void;
        setToRain(): void;
      };
    popupCollectSeeds: Shown<'CollectSeed'> & { updateCollectSeed(state: { bonus: Amount }): void };
    popupCreatures: Shown<'Creature'>;
    popupFreeups: Shown & Offer<'showButton'>;
    popupGirls: Shown<'Girl'>;
    popupGotimes: Shown & Offer<'showButton'>;
    popupHarvests: Shown<'Harvest'>;
    popupKennels: Shown<'Kennel'> &
      Offer<'showMultiply'> & { updateKennel(state: { income: Amount }): void; hideButtons(): void };
    popupKennelsUps: Shown<'KennelsUp'> & {
      /**
       * `plus`: minutes that the next level adds. `price`: gems for the next level. `time`: how long the
       * kennel collects now, in milliseconds.
       */
      fillData(plus: number, price: number, time: number): void;
      workIt(): void;
    };
    popupLevels: Shown<'Level'> & {
      changeLevel(level: number): void;
      checkMarkOn(): void;
      checkMarkOff(): void;
      hideCheckGroup(): void;
    };
    popupMarkets: Shown<'Market'> &
      Offer<'showNow'> & {
        updateMarket(state: {
          seeds: Amount;
          /** What `seeds` would add to all profits, in percent. */
          coins: Amount;
          remainingDisplayTime: string;
          /** What the farm would bring if it were sold a day later. */
          seedsTomorrow: Amount;
          seedsHeld: Amount;
          /** True if the harvest is sold, but the farm stays as it is. */
          softSell: boolean;
        }): void;
        showHarvest(): void;
        openByTimer(): void;
      };
    popupMarketsHints: Shown<'MarketsHint'> & { showOk(): void };
    popupMarketsTrips: Shown<'MarketsTrip'> & {
      updateMarketsTrip(state: { seeds: Amount }): void;
      showGo(): void;
    };
    popupOfflines: Shown<'Offline'> &
      Offer<'showMultiply'> &
      Popping<'showContinue'> & {
        updateOffline(state: { amountIncome: Amount }): void;
        hideMultiply(): void;
      };
    popupPlantings: {
      /** `units` has a row for each plot: its kinds, as cards of the collection. */
      fillUnitsGroups(units: readonly (readonly UnitCard[])[]): void;
      clearUnitsGroups(): void;
      showPlanting(plot: number): void;
      hidePlanting(): void;
    };
    popupSeeds: Shown<'Seed'> & { updateSeed(state: { bonus: number; total: Amount }): void };
    popupSettings: Shown<'Setting'> & {
      setSoundMusicVibro(sound: boolean, music: boolean, vibro: boolean): void;
    };
    popupUpgrades: Shown<'Upgrade'>;
    popupUpnotifs: { toggle(kind: UnitKind, bonus: MilestoneBonus): void };
  };
  day: {
    dayBorders: Shown<'DayBorder'>;
    dayPatterns: Shown<'DayPattern'>;
    dayRewards: Shown<'DayReward'> & {
      /** The tile whose `id` is `current` is tomorrow's. */
      fillRewards(rewards: readonly DayReward[], month: number, current: number): void;
      rewardApply(place: number): void;
    };
    dayRibbons: Shown<'DayRibbon'> &
      Drawn<{ type: DayReward['type'] | ''; unit: UnitKind | ''; value: number | '' }> & {
        toggleDayRibbon(): void;
      };
  };
  task: {
    taskAims: Shown<'TaskAim'> & {
      createAims(aims: readonly Aim[]): void;
      setNewAim(aim: Aim, slot: number): void;
      changeAimToComplete(slot: number): void;
      changeAimToWait(slot: number, aim: Aim): void;
      updateAimProgress(aim: Aim, slot: number): void;
      updateAimsTimeouts(aims: readonly Aim[]): void;
    };
    taskBorders: Shown<'TaskBorder'>;
    taskLands: Shown<'TaskLand'>;
    taskMegas: Shown<'TaskMega'> & {
      fillMegas(tasksList: readonly number[]): void;
      completeOneTask(pin: number): void;
      enableRainbowButton(): void;
      activateRainbow(): void;
      /** Tells the player that they take part in the contest's draw. */
      getYandexStation(): void;
      timerUpdate(time: string): void;
    };
    taskPatterns: Shown<'TaskPattern'>;
  };
  level: {
    levelBars: {
      addCurrentBar(rows: readonly LevelRow[], onlyTen: boolean): void;
      updateBar(rows: readonly LevelRow[]): void;
      showLevelBar(level: number, onlyTen: boolean): void;
      hideLevelBar(): void;
      showReward(level: number, effect: boolean): void;
    };
    levelPatterns: Shown<'LevelPattern'>;
  };
  shop: {
    borders: Shown<'Border'> & { selectTab(tab: number): void; thumbUp(): void };
    offers: {
      offerCoins: Shown<'OfferCoin'> & {
        fillOfferCoin(offers: readonly UpgradeOffer[]): void;
        clearOfferCoin(): void;
      };
      offerSeeds: Shown<'OfferSeed'> & {
        fillOfferSeed(offers: readonly UpgradeOffer[]): void;
        clearOfferSeed(): void;
      };
      offerSums: Shown<'OfferSum'> & {
        fillOfferSum(entries: readonly SummaryEntry[]): void;
        clearOfferSum(): void;
      };
      offerUps: Shown<'OfferUp'> & {
        fillOfferUp(offers: readonly BoosterOffer[]): void;
        clearOfferUp(): void;
      };
    };
    patterns: Shown<'Pattern'>;
    ribbons: Shown<'Ribbon'> & { toggleRibbon(): void };
  };
  social: {
    socialPatterns: Shown<'SocialPattern'>;
    socialRewards: Shown<'SocialReward'> & {
      fillRewards(blanks: readonly Gift[], friends: readonly FriendGift[]): void;
      refreshRewards(blanks: readonly Gift[], friends: readonly FriendGift[]): void;
      updateTimeoutString(time: string): void;
    };
  };
  chest: {
    chestBlurs: Shown;
    chestCloses: Shown;
    chestDesks: {
      show(desk: ChestPrices & { timerCommon: number; timerGold: number }, adReady: boolean): void;
      hide(): void;
      updateTime(left: { common: string; gold: string }): void;
    };
    chestHints: { show(type: ChestType): void; hide(): void };
    chestOpens: { show(reveal: CardReveal, fast: boolean): void; hide(): void };
    chestPatterns: Shown;
  };
  bird: {
    birdHouses: Offer<'showButton'> & {
      show(houses: number, timer: number, unit: UnitKind | '', animate: boolean): void;
      hide(): void;
      updateTime(time: string): void;
    };
    birdPatterns: Shown;
  };
  wheel: {
    wheelPatterns: Shown;
    wheelRolls: Shown &
      Offer<'showButton'> & {
        /** Shows the button that spins for gems, grey unless `usable`. */
        showButtonD(usable: boolean): void;
        hideButtons(): void;
        updateAttempts(attempts: number): void;
        updateJackpot(jackpot: number): void;
        updateTime(time: string): void;
        /** Turns until the prize stands under the arrow, then calls `actionSpinIsOver`. */
        spinRoll(prize: string): void;
      };
  };
  unit: {
    unitCloses: Shown;
    unitHeaders: { show(counts: Readonly<CardCounts>): void; hide(): void };
    unitLists: {
      show(units: readonly (readonly UnitCard[])[], ups: readonly (readonly number[])[]): void;
      hide(): void;
    };
    unitPatterns: Shown;
  };
  ui: {
    uiChests: HudIcon;
    uiCloses: HudIcon<'Close'> & { showCloseThin(): void };
    uiClouds: HudIcon<'Cloud'> & Drawn<{ multiplier: number; displayTime: string }>;
    uiEverydays: Marked<'Everyday'>;
    uiGotimes: HudIcon;
    uiIndicators: HudIcon<'Indicator'> &
      Drawn<{ coins: Amount; diamonds: number; profitPerSec: Amount; seeds: Amount }> & {
        toggleCoin(): void;
        toggleDiamond(): void;
        toggleSeed(): void;
      };
    uiLeaders: HudIcon<'Leader'>;
    uiLevels: HudIcon<'Level'> &
      Shown<'LevelUp'> &
      Drawn<{ level: number; progress: number }> & { toggleBadge(): void };
    uiMarkets: HudIcon<'Market'> & Drawn<{ mark: boolean; notification: boolean }>;
    uiSettings: Shown<'Setting'>;
    uiShops: Marked<'Shop'>;
    uiSocials: Marked<'Social'>;
    uiTasks: Marked<'Task'>;
    /** `refuse` tells that the hub can't be opened now. */
    uiTests: HudIcon & { refuse(): void };
    uiUnits: {
      show(badge: boolean): void;
      hide(): void;
      iconShow(badge: boolean): void;
      iconHide(): void;
    };
    uiUpgrades: HudIcon<'Upgrade'>;
    uiWheels: HudIcon;
  };
  tutorial: {
    tutorialSteps: Seen & { showTutorialStep(step: number, kind?: UnitKind): void; hideTutorialStep(): void };
    tutorialTaps: Seen & { showTutorialTap(step: number): void; hideTutorialTap(): void };
    tutorialUps: Seen & { showTutorialUp(step: number): void; hideTutorialUp(): void };
  };
  picker: {
    coinPickers: Shown<'CoinPicker'> & {
      launchCoinPicker(plot: number): void;
      launchCoinPickerForLevelBar(): void;
      launchCoinPickerForKennelWithDelay(): void;
    };
    diamondPickers: Shown<'DiamondPicker'> & {
      launchDiamondPickerForLevelBar(): void;
      launchDiamondPickerForPopupBubble(gems: number): void;
      launchDiamondPickerForSocialReward(slot: number, gems: number): void;
      launchDiamondPickerForTaskAim(slot: number): void;
    };
    keyPickers: Shown & { launch(): void };
    levelPickers: Shown<'LevelPicker'> & {
      launchLevelPicker(plot: number): void;
      launchLevelPickerForTaskAim(slot: number): void;
    };
    seedPickers: Shown<'SeedPicker'> & {
      launchSeedPickerForHarvester(): void;
      launchSeedPickerForLevelBar(): void;
    };
    unitPickers: Shown<'UnitPicker'> & { launchUnitPicker(plot: number, kind: UnitKind): void };
  };
  cloud: { cloudLefts: Shown<'CloudLeft'>; cloudRights: Shown<'CloudRight'> };
  block: Shown<'Overlap'>;
}
