// Gives ten levels of a plot for a video when the player can't pay for the levels on offer.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';
import { RewardedOffer } from './rewarded-offer.ts';

const LEVELS = 10;
const BOUNCES = 10;

export class PopupFreeups extends withShowAndHide('', ({ popup }) => popup.popupFreeups) {
  readonly state = { active: true, forPlot: null as number | null };
  /** The plot of the running video. It stays the same when the player closes the panel meanwhile. */
  private rewardedPlot = 0;
  private readonly panel = new FarmPanel(this.game, {
    sound: 'freeups',
    hud: 'OnlyDefaultUiIncludeIndicatorsAndLevels',
    above: ['Key'],
    hide: () => this.leave(),
  });
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromFreeup',
    sound: 'freeupsTap',
    showButton: (animated) => this.view.showButton(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => this.deliver(this.rewardedPlot),
    show: () => this.celebrate(this.rewardedPlot),
  });

  /** Opens over the upgrades, which make room. */
  showPopup(plotNumber: number): void {
    const { popup, ui } = this.game;
    this.panel.open(() => {
      ui.uiCloses.hideClose();
      popup.popupUpgrades.hideUpgrade();
      popup.popupCreatures.hideCreature();
      this.state.forPlot = plotNumber;
      this.video.offer();
      this.show();
    });
  }

  actionTap(): void {
    if (this.state.forPlot === null) return;
    this.rewardedPlot = this.state.forPlot;
    this.video.tap();
  }

  private deliver(plotNumber: number): void {
    if (this.state.active) this.panel.close();
    this.game.farm.plots.plotUpgrades.addDeliverBox(plotNumber, LEVELS);
  }

  private celebrate(plotNumber: number): void {
    const { farm, ports } = this.game;
    let bounces = 0;
    ports.timers.every('freeLevels', 100, () => {
      farm.plots.plotUpgrades.toggleUp(plotNumber);
      if (++bounces === BOUNCES) ports.timers.stop('freeLevels');
    });
  }

  private leave(): void {
    const { popup, ports, ui } = this.game;
    this.video.withdraw();
    this.state.forPlot = null;
    this.hide();
    popup.popupCreatures.showCreature();
    popup.popupUpgrades.showUpgrade();
    // Must wait until the close button has forgotten this panel.
    ports.timers.after(0, () => ui.uiCloses.showClose(() => ui.uiUpgrades.actionHideUpgrades()));
  }
}
