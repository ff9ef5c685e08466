import type { Amount } from '../amount.ts';
import { Module } from '../module.ts';
import type { Rarity, UnitKind } from '../tables/unit-kinds.ts';
import type { CardStatus } from '../unit/unit-lists.ts';

export type ChestType = 'common' | 'gold';

/** What the next chest costs. */
export interface ChestPrices {
  coinsEnable: boolean;
  coinsPrice: Amount;
  diamondsPrice: number;
  keys: number;
}

/** A card is drawn. Its values are those before it was added; a locked kind's are those after. */
export interface CardReveal extends ChestPrices {
  chest: ChestType;
  type: UnitKind;
  rare: Rarity;
  multiplier: number;
  part: string;
  status: CardStatus;
  unblock: boolean;
}

export class ChestOpens extends Module {
  readonly state = { active: true };

  hide(): void {
    this.state.active = false;
    this.game.stage.chest.chestOpens.hide();
  }
}
