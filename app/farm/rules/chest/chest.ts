import { Module, shell } from '../module.ts';
import { ChestDesks } from './chest-desks.ts';
import { ChestHints } from './chest-hints.ts';
import { ChestOpens } from './chest-opens.ts';

export class Chest extends Module {
  readonly chestBlurs = shell(this.game, '', ({ chest }) => chest.chestBlurs);
  readonly chestCloses = shell(this.game, '', ({ chest }) => chest.chestCloses);
  readonly chestDesks = new ChestDesks(this.game);
  readonly chestHints = new ChestHints(this.game);
  readonly chestOpens = new ChestOpens(this.game);
  readonly chestPatterns = shell(this.game, '', ({ chest }) => chest.chestPatterns);

  open(): void {}

  hide(): void {
    this.chestBlurs.hide();
    this.chestCloses.hide();
    this.chestDesks.hide();
    this.chestHints.hide();
    this.chestOpens.hide();
    this.chestPatterns.hide();
  }
}
