// What the shop sells: three pairs of sneakers and three trampolines, and what each does for the cat.
import type { Words } from '../texts.ts';

export type ItemNumber = 1 | 2 | 3 | 4 | 5 | 6;
/** Which sneakers (`obuv`) are worn, or which trampoline (`batut`) is carried; 0 is none. */
export type Slot = 0 | 1 | 2 | 3;
export type Kind = 'obuv' | 'batut';
/** -1: not owned, 0: bought, 1 to 5: steps of upgrading. */
export type Levels = Record<ItemNumber, number>;

export const ITEM_NUMBERS: readonly ItemNumber[] = [1, 2, 3, 4, 5, 6];
export const TOP_LEVEL = 5;

interface Item {
  price: number;
  /** Price of each step of upgrading. */
  upgrades: readonly number[];
  name: Words;
  gives: Words;
  upgradeGives: Words;
}

export const ITEMS: Record<ItemNumber, Item> = {
  1: {
    price: 300,
    upgrades: [50, 100, 150, 200, 300],
    name: 'SHOES_SP_LABEL',
    gives: 'SHOES_SP_D_LABEL',
    upgradeGives: 'SHOES_SP_D_UPGR_LABEL',
  },
  2: {
    price: 500,
    upgrades: [100, 200, 300, 400, 500],
    name: 'SHOES_HSP_LABEL',
    gives: 'SHOES_HSP_D_LABEL',
    upgradeGives: 'SHOES_HSP_D_UPGR_LABEL',
  },
  3: {
    price: 1000,
    upgrades: [150, 250, 350, 500, 700],
    name: 'SHOES_SSP_LABEL',
    gives: 'SHOES_SSP_D_LABEL',
    upgradeGives: 'SHOES_SP_D_UPGR_LABEL',
  },
  4: {
    price: 400,
    upgrades: [50, 100, 150, 200, 300],
    name: 'TRAMP_SP_LABEL',
    gives: 'TRAMP_SP_D_LABEL',
    upgradeGives: 'TRAMP_SP_D_UPGR_LABEL',
  },
  5: {
    price: 1000,
    upgrades: [300, 500, 750, 1000, 2000],
    name: 'TRAMP_HSP_LABEL',
    gives: 'TRAMP_HSP_D_LABEL',
    upgradeGives: 'TRAMP_HSP_D_UPGR_LABEL',
  },
  6: {
    price: 1500,
    upgrades: [500, 1000, 1500, 2000, 3000],
    name: 'TRAMP_SSP_LABEL',
    gives: 'TRAMP_SSP_D_LABEL',
    upgradeGives: 'TRAMP_SSP_D_UPGR_LABEL',
  },
};

export const itemIn = (kind: Kind, slot: Slot): ItemNumber | null =>
  slot === 0 ? null : ((kind === 'obuv' ? slot : slot + 3) as ItemNumber);

export const placeOf = (item: ItemNumber): { kind: Kind; slot: Slot } =>
  item <= 3 ? { kind: 'obuv', slot: item as Slot } : { kind: 'batut', slot: (item - 3) as Slot };

/** Price of the next upgrade, or null at the top level. For an item not owned yet, it's the first upgrade. */
export const upgradePrice = (item: ItemNumber, level: number): number | null =>
  ITEMS[item].upgrades[Math.max(0, level)] ?? null;

/** The cat's own items, and those lent by the chest (`bonus…`). They may change while a round is paused. */
export interface Gear {
  readonly itemsArr: Readonly<Levels>;
  readonly obuv: Slot;
  readonly batut: Slot;
  readonly bonusObuv: Slot;
  readonly bonusBatut: Slot;
}

const RUN = 300;
/** Pixels a second that an item adds, by its level. */
const FASTER: Partial<Record<ItemNumber, readonly number[]>> = {
  1: [10, 20, 30, 40, 50, 60],
  2: [30, 50, 80, 120, 160, 200],
  3: [50, 100, 150, 200, 250, 300],
  4: [10, 20, 30, 40, 50, 60],
};
const [SPEED, RESCUER, MAGNET] = [1, 2, 3] as const;
const KICK_EVERY = [10_000, 9000, 8000, 7000, 6000, 5000];
const CLOTH = 80;
const MAGNET_CLOTH = [100, 120, 130, 140, 150, 160];

const faster = (item: ItemNumber | null, level: number): number => (item && FASTER[item]?.[level]) || 0;

/** The cat's speed, in pixels a second. Lent items count without upgrades, on top of the cat's own. */
export function runSpeed({ itemsArr, obuv, batut, bonusObuv, bonusBatut }: Gear): number {
  const [shoes, trampoline] = [itemIn('obuv', obuv), itemIn('batut', batut === SPEED ? SPEED : 0)];
  return (
    RUN +
    (shoes ? faster(shoes, itemsArr[shoes]) : 0) +
    (trampoline ? faster(trampoline, itemsArr[trampoline]) : 0) +
    faster(itemIn('obuv', bonusObuv), 0) +
    (bonusBatut === SPEED ? faster(4, 0) : 0)
  );
}

/** Milliseconds between two kicks of the rescuer trampoline; null without that trampoline. */
export const kickEvery = ({ itemsArr, batut, bonusBatut }: Gear): number | null =>
  batut === RESCUER || bonusBatut === RESCUER ? KICK_EVERY[Math.max(0, itemsArr[5])]! : null;

export const hasMagnet = ({ batut, bonusBatut }: Gear): boolean => batut === MAGNET || bonusBatut === MAGNET;

export const clothWidth = ({ itemsArr }: Gear, magnet: boolean): number =>
  magnet ? MAGNET_CLOTH[Math.max(0, itemsArr[6])]! : CLOTH;
