// Opens a chest: draws a card and adds it to the collection.
import { whole } from '../../../kit/rules/chance.ts';
import { Module } from '../module.ts';
import { type CardStatus, recount } from '../tables/cards.ts';
import { ChestOddsTable, type ChestType } from '../tables/chests.ts';
import type { Rarity, UnitKind } from '../tables/unit-kinds.ts';
import { drawKind } from '../unit/draw-kind.ts';
import type { ChestPrices } from './chest-desks.ts';

/**
 * The drawn card. `multiplier`, `part` and `status` are those of its kind before the card was added, or after
 * it if the card unlocks the kind.
 */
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

  private get view() {
    return this.game.stage.chest.chestOpens;
  }

  show(chest: ChestType): void {
    this.state.active = true;
    this.view.show(this.getCard(chest), this.game.isSmooth);
  }

  hide(): void {
    this.state.active = false;
    this.view.hide();
  }

  /** Opens another chest of the same type. */
  actionButtonTap(chest: ChestType): void {
    const { chestDesks } = this.game.chest;
    chestDesks.closeChest();
    chestDesks.openChest(chest);
    this.game.audio.playSound('chestOpenElse');
  }

  /** Called when the card has been shown. */
  actionShowClose(): void {
    this.game.chest.chestCloses.show();
  }

  private getCard(chest: ChestType): CardReveal {
    const { chest: screen, native, ports, unit } = this.game;
    const roll = whole(ports.random, 1, 100);
    const [, rare] = ChestOddsTable[chest].find(([upTo]) => roll <= upTo)!;
    const { row, slot, type } = drawKind(ports.random, rare);
    const card = unit.unitLists.state.units[row]![slot]!;
    const { multiplier, part, status } = card;
    const unblock = status === 'block';
    unit.unitLists.addCard(row, slot);
    this.welcome(card.part.startsWith('0/'));
    native.reportMetricaEvent('chestType', { [chest]: type });
    native.reportMetricaEvent('chestRare', { [chest]: rare });
    const before = unblock ? recount(1) : { multiplier, part, status };
    return { ...screen.chestDesks.prices, chest, type, rare, ...before, unblock };
  }

  /** `isPromotion`: with this card its kind can be planted from now on, or earns more. */
  private welcome(isPromotion: boolean): void {
    if (isPromotion) this.game.popup.popupPlantings.refillUnitsGroups();
    this.game.audio.playSound(isPromotion ? 'chestOpenUp' : 'chestOpenSingle');
  }
}
