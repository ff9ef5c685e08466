// The chests' screen.
import { Module, shell } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';
import { ChestBlurs } from './chest-blurs.ts';
import { ChestCloses } from './chest-closes.ts';
import { ChestDesks } from './chest-desks.ts';
import { ChestHints } from './chest-hints.ts';
import { ChestOpens } from './chest-opens.ts';

export class Chest extends Module {
  readonly chestBlurs = new ChestBlurs(this.game);
  readonly chestCloses = new ChestCloses(this.game);
  readonly chestDesks = new ChestDesks(this.game);
  readonly chestHints = new ChestHints(this.game);
  readonly chestOpens = new ChestOpens(this.game);
  readonly chestPatterns = shell(this.game, '', ({ chest }) => chest.chestPatterns);
  private readonly panel = new FarmPanel(this.game, {
    sound: 'chest',
    blackout: false,
    hide: () => {
      this.game.ui.uiUnits.hide();
      this.hide();
    },
  });

  open(): void {
    this.panel.open(() => {
      this.show();
      this.game.ui.uiUnits.show();
    });
  }

  close(): void {
    this.panel.close();
  }

  show(): void {
    this.chestDesks.show();
    this.chestPatterns.show();
  }

  hide(): void {
    this.chestBlurs.hide();
    this.chestCloses.hide();
    this.chestDesks.hide();
    this.chestHints.hide();
    this.chestOpens.hide();
    this.chestPatterns.hide();
  }
}
