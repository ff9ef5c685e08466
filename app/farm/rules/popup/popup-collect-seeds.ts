// Opens when the harvester brings seeds from the market, and counts up what they add to all profits.
import { type Amount, NOTHING } from '../amount.ts';
import { withShowAndHide } from '../module.ts';
import { countUp } from './count-up.ts';

export class PopupCollectSeeds extends withShowAndHide(
  'CollectSeed',
  ({ popup }) => popup.popupCollectSeeds,
) {
  /** `bonus`: in percent. */
  readonly state = { active: true, bonus: NOTHING as Amount };

  collect(): void {
    const { timers } = this.game.ports;
    timers.after(500, () => this.open());
    timers.after(1500, () => this.unload());
  }

  private open(): void {
    this.show(NOTHING);
    this.showCollectSeed();
    this.game.audio.playSound('collectSeedOpen');
  }

  private unload(): void {
    const { audio, farm, picker, popup, ports } = this.game;
    countUp(ports.timers, 'seedsBonus', {
      from: NOTHING,
      to: popup.popupMarkets.state.coins,
      steps: 20,
      every: 100,
      show: (bonus) => {
        this.show(bonus);
        audio.playSound('collectSeedCollect');
      },
      end: () => {
        farm.harvester.cleanUpHarvester();
        ports.timers.after(1000, () => {
          this.close();
          const { short: seeds } = popup.popupMarkets.state.seeds;
          if (ports.social.sharesHarvests) ports.social.sharePost({ kind: 'market', seeds });
        });
      },
    });
    picker.seedPickers.launchSeedPickerForHarvester();
    ports.social.happyTime(1);
  }

  private close(): void {
    const { audio, block, farm, picker, popup, ports, ui } = this.game;
    this.hideCollectSeed();
    farm.harvester.rideOut();
    ui.showAllDefaultUiExceptIndicatorsAndLevels();
    picker.showPicker();
    block.hideOverlapWithDelay(500);
    ports.timers.after(2000, () => popup.popupMarkets.callHarvester());
    audio.playSound('collectSeedClose');
  }

  private show(bonus: Amount): void {
    this.state.bonus = bonus;
    this.view.updateCollectSeed(this.state);
  }
}
