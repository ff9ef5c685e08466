import { Module } from '../module.ts';
import { nine } from '../plots.ts';
import { CARDS_IN_ROW, RARITIES, type Rarity, type UnitKind, UnitKindGrid } from '../tables/unit-kinds.ts';

/** "block": there is no card of it yet. */
export type CardStatus = 'block' | 'green' | 'bronze' | 'silver' | 'gold' | 'platinum';

export interface UnitCard {
  cards: number;
  multiplier: number;
  /** As "4/5": the way to the next status. */
  part: string;
  rare: Rarity;
  status: CardStatus;
  type: UnitKind | undefined;
}

export class UnitLists extends Module {
  readonly state = {
    ...this.game.saved.unit.unitLists,
    active: true,
    units: nine((): UnitCard[] => []),
    ups: nine(() => Array<number>(CARDS_IN_ROW).fill(0)),
  };

  initUnits(): void {
    this.state.units = this.state.progress.map((row, plot) =>
      row.map((cards, slot) => ({
        cards,
        multiplier: cards ? 1 : 0,
        part: cards ? '0/5' : '0/1',
        rare: RARITIES[plot]!,
        status: cards ? 'green' : 'block',
        type: UnitKindGrid[plot]?.[slot],
      })),
    );
    this.game.bird.birdHouses.unitSelect();
    this.game.day.dayRewards.prepareRewards();
    this.game.popup.popupPlantings.fillUnitsGroups();
    this.game.task.taskAims.prepareAims();
  }

  hide(): void {
    this.state.active = false;
    this.game.stage.unit.unitLists.hide();
  }
}
