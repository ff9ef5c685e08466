// The card collection: how many cards the player has of each kind. None is lost when the farm is sold.
import { Module } from '../module.ts';
import { nine } from '../plots.ts';
import { type CardStatus, recount } from '../tables/cards.ts';
import { CARDS_IN_ROW, RARITIES, type Rarity, type UnitKind, UnitKindGrid } from '../tables/unit-kinds.ts';

export interface UnitCard {
  cards: number;
  /** What a plot's income is multiplied by once the kind is planted there. */
  multiplier: number;
  /** The way to the next status, such as "4/5". */
  part: string;
  rare: Rarity;
  status: CardStatus;
  type: UnitKind | undefined;
}

const noMarks = () => nine(() => Array<number>(CARDS_IN_ROW).fill(0));

export class UnitLists extends Module {
  readonly state = {
    ...this.game.saved.unit.unitLists,
    active: true,
    units: nine((): UnitCard[] => []),
    /** 1 where a card is new since the collection was last looked at. */
    ups: noMarks(),
  };

  private get view() {
    return this.game.stage.unit.unitLists;
  }

  get hasNews(): boolean {
    return this.state.ups.flat().includes(1);
  }

  /** The kinds of which there are cards. */
  get unlocked(): UnitKind[] {
    return this.state.units.flat().flatMap(({ status, type }) => (type && status !== 'block' ? type : []));
  }

  initUnits(): void {
    const { bird, day, popup, task } = this.game;
    this.state.units = this.state.progress.map((row, plot) =>
      row.map((cards, slot) => ({
        cards,
        ...recount(cards),
        rare: RARITIES[plot]!,
        type: UnitKindGrid[plot]?.[slot],
      })),
    );
    bird.birdHouses.unitSelect();
    day.dayRewards.prepareRewards();
    popup.popupPlantings.fillUnitsGroups();
    task.taskAims.prepareAims();
  }

  addCard(row: number, slot: number, cards = 1): void {
    const card = this.state.units[row]![slot]!;
    card.cards += cards;
    Object.assign(card, recount(card.cards));
    this.state.progress[row]![slot] = card.cards;
    this.state.ups[row]![slot] = 1;
  }

  addCardsByType(kind: UnitKind, cards: number): void {
    const row = UnitKindGrid.findIndex((kinds: readonly UnitKind[]) => kinds.includes(kind));
    this.addCard(
      row,
      this.state.units[row]!.findIndex(({ type }) => type === kind),
      cards,
    );
  }

  show(): void {
    this.state.active = true;
    this.watchOrientation();
    this.draw();
  }

  hide(): void {
    this.state.active = false;
    this.state.ups = noMarks();
    this.game.ports.timers.stop('collection');
    this.view.hide();
  }

  /** Redraws the list when the phone is turned: it is built for the shape of the screen. */
  private watchOrientation(): void {
    const { ports } = this.game;
    let orientation = ports.orientation();
    ports.timers.every('collection', 100, () => {
      if (ports.orientation() === orientation) return;
      orientation = ports.orientation();
      this.view.hide();
      this.draw();
    });
  }

  private draw(): void {
    this.view.show(this.state.units, this.state.ups);
  }
}
