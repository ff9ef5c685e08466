// The card collection's screen. It opens from the chests, and leads back there.
import { Module, shell } from '../module.ts';
import { UnitCloses } from './unit-closes.ts';
import { UnitHeaders } from './unit-headers.ts';
import { UnitLists } from './unit-lists.ts';

export class Unit extends Module {
  readonly unitCloses = new UnitCloses(this.game);
  readonly unitHeaders = new UnitHeaders(this.game);
  readonly unitLists = new UnitLists(this.game);
  readonly unitPatterns = shell(this.game, '', ({ unit }) => unit.unitPatterns);

  openFromChest(): void {
    const { audio, block, chest, ui } = this.game;
    block.showOverlapDelay();
    ui.uiCloses.clearDispatcher();
    ui.uiCloses.hideClose();
    ui.uiUnits.hide();
    chest.hide();
    this.show();
    audio.playSound('unitOpen');
  }

  closeFromChest(): void {
    const { audio, block, chest, ui } = this.game;
    block.showOverlapDelay();
    this.hide();
    chest.show();
    ui.uiUnits.show();
    ui.uiCloses.showClose(() => chest.close());
    audio.playSound('chestOpen');
  }

  show(): void {
    this.unitCloses.show();
    this.unitHeaders.show();
    this.unitLists.show();
    this.unitPatterns.show();
  }

  hide(): void {
    this.unitCloses.hide();
    this.unitHeaders.hide();
    this.unitLists.hide();
    this.unitPatterns.hide();
  }
}
