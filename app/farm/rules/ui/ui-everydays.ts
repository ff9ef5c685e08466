// The icon of the daily rewards, marked while today's reward waits.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';

export class UiEverydays extends withShowAndHide('Everyday', ({ ui }) => ui.uiEverydays) {
  readonly state = { active: true, notification: false };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'day',
    blackout: false,
    rest: 'until lifted',
    hide: () => this.game.day.hideDay(),
  });

  addCurrentEverydays(): void {
    this.state.notification = this.game.day.dayRewards.state.todayAvailable;
    this.view.updateData(this.state);
  }

  actionOpenEverydayPopup(): void {
    this.panel.open(() => this.game.day.showDay());
  }
}
