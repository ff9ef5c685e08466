// The farm's sounds: each event has one or more, of which one is picked at random.
import { type UnitKind, UnitKindGrid } from './unit-kinds.ts';

const BUBBLES = ['buble1', 'buble2', 'buble3'] as const;

/** Most panels open and close with the same two sounds. */
const PANELS = [
  'planting',
  'shop',
  'offline',
  'seed',
  'day',
  'level',
  'marketHint',
  'market',
  'marketTrip',
  'task',
  'kennelUp',
  'kennel',
  'setting',
  'social',
  'bubble',
  'chest',
  'freeups',
  'gotimes',
  'bird',
  'wheel',
] as const;

/** Kinds with voices of their own, and how many they have. All others play one of `BUBBLES`. */
const VOICES: Partial<Record<UnitKind, number>> = {
  flamingo: 2,
  zebra: 2,
  snowman: 2,
  seal: 2,
  unicorn: 2,
  crocodile: 2,
  duck: 2,
  elk: 2,
  panda: 2,
  horse: 2,
  camel: 2,
  turtle: 2,
  octopus: 2,
  giraffe: 2,
  hare: 2,
  hen: 2,
  pig: 3,
  cow: 3,
  donkey: 3,
  sheep: 3,
};

const OWN_NAME = [
  'gameStart',
  'plantingUnit',
  'shopSelectTab',
  'shopBuyCoinOffer',
  'shopBuySeedOffer',
  'unitsHarvestUnitLast',
  'pickersDiamondArrive',
  'upgradesBuyMulti',
  'upgradesBuyRange',
  'offlineContinue',
  'dayRewardApply',
  'levelRewardDiamonds',
  'marketHarvestMusic',
  'cloudShow',
  'cloudHide',
  'harvesterRideIn',
  'harvesterRideOut',
  'collectSeedCollect',
  'taskCompleteAim',
  'taskClaimReward',
  'kennelUpUpgrade',
  'decorPetCat',
  'decorPetDog',
  'envBird',
  'envChicken',
  'envCow',
  'envGoose',
  'envHorse',
  'chestOpenUp',
  'chestOpenElse',
] as const;

const OTHERS = {
  upgradesOpen: ['test'],
  upgradesClose: ['whooshre'],
  cloudOpen: ['whooshCloudOpen2'],
  cloudClose: ['whooshre'],
  levelNewOpen: ['levelNewOpen'],
  levelNewClose: ['whooshre'],
  collectSeedOpen: ['seedOpen'],
  collectSeedClose: ['test'],
  taskLandsOpen: ['whoosh'],
  taskLandsClose: ['taskLandsClose'],
  unitOpen: ['test'],
  unitClose: ['test'],

  shopSpendCoins: ['coins4', 'coins5'],
  shopSpendSeeds: ['coins4', 'coins5'],
  unitsCollectLevel: ['test'],
  unitsHarvestUnit: BUBBLES,
  pickersUnitArrive: BUBBLES,
  pickersCoinArrive: ['coins4', 'coins5', 'coins6'],
  pickersLevelArrive: ['pickersLevelArrive', 'pickersLevelArrive2', 'pickersLevelArrive3'],
  pickersSeedArrive: ['levelRewardSeeds'],
  upgradesBuy: ['upgradesBuy', 'upgradesBuy1', 'upgradesBuy2'],
  levelRewardCoins: ['levelRewardDiamonds'],
  levelRewardSeeds: ['levelRewardDiamonds'],
  levelRewardTime: ['levelRewardDiamonds'],
  cloudRainOne: ['cloudRain1'],
  cloudRainTwo: ['cloudRain2'],
  envGamethemeOne: ['envGametheme1'],
  envGamethemeTwo: ['envGametheme2'],
  marketNow: ['whoosh'],
  socialInvite: ['levelOpen'],
  socialNotif: ['taskCompleteAim'],
  chestOpenSingle: ['chestOpen'],

  pickersKeyArrive: ['plantingUnit'],
  cloudGoRain: ['plantingUnit'],
  offlineMultiply: ['plantingUnit'],
  marketHarvest: ['plantingUnit'],
  freeupsTap: ['plantingUnit'],
  gotimesTap: ['plantingUnit'],
  birdActivate: ['plantingUnit'],
  wheelPrize: ['plantingUnit'],

  upgradesChangeTarget: ['test'],
  socialReward: ['test'],
  bubbleSuper: ['test'],
  leaderTap: ['test'],
  chestTap: ['test'],
  birdButtonTap: ['test'],
  wheelButtonTap: ['test'],
} as const;

type PlainPanel = (typeof PANELS)[number];
type ProfitKey = `units${Capitalize<UnitKind>}Profit`;

export type SoundKey =
  `${PlainPanel}${'Open' | 'Close'}` | ProfitKey | (typeof OWN_NAME)[number] | keyof typeof OTHERS;

/** Panels whose sounds are their name with "Open" and "Close". */
export type PanelSound =
  PlainPanel | 'upgrades' | 'cloud' | 'levelNew' | 'collectSeed' | 'taskLands' | 'unit';

export const profitSound = (kind: UnitKind): ProfitKey =>
  `units${kind.charAt(0).toUpperCase()}${kind.slice(1)}Profit` as ProfitKey;

const voicesOf = (kind: UnitKind): readonly string[] => {
  const voices = VOICES[kind];
  return voices ? Array.from({ length: voices }, (_, voice) => `${kind}${voice + 1}`) : BUBBLES;
};

const table: [SoundKey, readonly string[]][] = [
  ...PANELS.flatMap((panel): [SoundKey, readonly string[]][] => [
    [`${panel}Open`, ['whoosh']],
    [`${panel}Close`, ['whooshre']],
  ]),
  ...UnitKindGrid.flat().map((kind): [SoundKey, readonly string[]] => [profitSound(kind), voicesOf(kind)]),
  ...OWN_NAME.map((name): [SoundKey, readonly string[]] => [name, [name]]),
  ...(Object.entries(OTHERS) as [SoundKey, readonly string[]][]),
];

export const SoundTable = Object.fromEntries(table) as Readonly<Record<SoundKey, readonly string[]>>;
