import { Module } from '../module.ts';

export class ChestHints extends Module {
  readonly state = { active: true };

  hide(): void {
    this.state.active = false;
    this.game.stage.chest.chestHints.hide();
  }
}
