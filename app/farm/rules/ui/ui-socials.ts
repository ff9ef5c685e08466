// The icon of the free gems, marked until it is first tapped.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';

export class UiSocials extends withShowAndHide('Social', ({ ui }) => ui.uiSocials) {
  readonly state = { active: true, notification: false };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'social',
    hud: 'AllDefaultUiExceptIndicators',
    above: ['Diamond'],
    blackout: false,
    closeButton: 'thin',
    hide: () => {
      this.game.ui.uiLeaders.hideLeader();
      this.game.social.hideSocial();
    },
  });

  addCurrentSocials(): void {
    this.notify(true);
  }

  actionIconTap(): void {
    this.notify(false);
    this.panel.open(() => {
      this.game.social.showSocial();
      this.game.ui.uiLeaders.showLeader();
    });
  }

  private notify(notification: boolean): void {
    this.state.notification = notification;
    this.view.updateData(this.state);
  }
}
