// Counts the kinds that have reached each card status.
import { Module } from '../module.ts';
import { CARD_STATUSES, type CardStatus } from '../tables/cards.ts';

export type CardCounts = Record<Exclude<CardStatus, 'block'>, number>;

export class UnitHeaders extends Module {
  readonly state = { active: true };

  private get view() {
    return this.game.stage.unit.unitHeaders;
  }

  /** A kind counts for its present status and for all before that. */
  show(): void {
    const cards = this.game.unit.unitLists.state.units.flat();
    const reached = (least: CardStatus) => {
      const place = CARD_STATUSES.indexOf(least);
      return cards.filter(({ status }) => CARD_STATUSES.indexOf(status) >= place).length;
    };
    const [, ...counted] = CARD_STATUSES;
    this.state.active = true;
    this.view.show(Object.fromEntries(counted.map((status) => [status, reached(status)])) as CardCounts);
  }

  hide(): void {
    this.state.active = false;
    this.view.hide();
  }
}
