// Offers rain for a video, or more of it while it rains.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';
import { RewardedOffer } from './rewarded-offer.ts';

export class PopupClouds extends withShowAndHide('Cloud', ({ popup }) => popup.popupClouds) {
  readonly state = { active: true, displayTime: '', multiplier: 0 };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'cloud',
    above: ['Key'],
    hide: () => this.leave(),
  });
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromCloud',
    sound: 'cloudGoRain',
    keyAfter: 300,
    showButton: (animated) => this.view.showView(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => this.goRain(),
  });

  open(): void {
    this.panel.open(() => {
      this.update();
      this.game.ports.timers.every('rainLeft', 1000, () => this.update());
      this.video.offer();
      if (this.game.ui.uiClouds.state.isRaining) this.view.setToRain();
      this.showCloud();
    });
  }

  actionView(): void {
    this.video.tap();
  }

  private goRain(): void {
    this.game.ui.uiClouds.increaseTime();
    if (this.state.active) this.panel.close();
    this.game.task.taskAims.eventDispatch('makeItRain', 1);
  }

  private update(): void {
    const { displayTime, multiplier } = this.game.ui.uiClouds.state;
    Object.assign(this.state, { displayTime, multiplier });
    this.view.updateCloud(this.state);
  }

  private leave(): void {
    this.game.ports.timers.stop('rainLeft');
    this.video.withdraw();
    this.hideCloud();
  }
}
