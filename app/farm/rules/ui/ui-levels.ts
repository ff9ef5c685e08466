import { shown } from '../module.ts';

export class UiLevels extends shown('Level', ({ ui }) => ui.uiLevels) {
  readonly state = { ...this.game.saved.ui.uiLevels, active: true, level: 0, progress: 0 };

  addCurrentLevels(): void {}

  addPoints(_points: number): void {}

  toggleBadge(): void {
    this.view.toggleBadge();
  }
}
