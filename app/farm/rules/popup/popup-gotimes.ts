// Offers half an hour of production for a video.
import { withShowAndHide } from '../module.ts';
import { MINUTE } from '../time-display.ts';
import { FarmPanel } from './farm-panel.ts';
import { RewardedOffer } from './rewarded-offer.ts';

export class PopupGotimes extends withShowAndHide('', ({ popup }) => popup.popupGotimes) {
  readonly state = { active: true };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'gotimes',
    above: ['Key'],
    hide: () => {
      this.video.withdraw();
      this.hide();
    },
  });
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromGotimes',
    sound: 'gotimesTap',
    keyAfter: 300,
    showButton: (animated) => this.view.showButton(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => {
      if (this.state.active) this.panel.close();
      this.game.farm.plots.plotWidgets.rewindTime(30 * MINUTE);
    },
  });

  showPopup(): void {
    this.panel.open(() => {
      this.video.offer();
      this.show();
    });
  }

  actionTap(): void {
    this.video.tap();
  }
}
