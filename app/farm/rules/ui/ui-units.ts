import { Module } from '../module.ts';

export class UiUnits extends Module {
  readonly state = { active: true };

  hide(): void {
    this.state.active = false;
    this.game.stage.ui.uiUnits.hide();
  }
}
