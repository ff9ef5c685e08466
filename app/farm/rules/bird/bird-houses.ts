// Each video builds a bird house and puts the presents off by three hours. Each house brings one more
// present: the fifth is a card of a legendary kind.
import { countDown, leftAfter, timeLeft } from '../countdown.ts';
import { Module } from '../module.ts';
import { RewardedOffer } from '../popup/rewarded-offer.ts';
import { HOUR } from '../time-display.ts';
import { drawKind } from '../unit/draw-kind.ts';

const MOST = 5;
const WAIT_FOR_EACH = 3 * HOUR;

export class BirdHouses extends Module {
  /** `rewards` has an entry for each house; `unit` and `unitIndex` tell the kind of the last present. */
  readonly state = { ...this.game.saved.bird.birdHouses, active: true };
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromBirdHouses',
    sound: 'birdButtonTap',
    showButton: (animated) => this.view.showButton(animated),
    adEnded: () => this.view.adEnded(),
    reward: () => this.build(),
    show: () => {
      this.game.audio.playSound('birdActivate');
      this.refresh(true);
    },
  });

  private get view() {
    return this.game.stage.bird.birdHouses;
  }

  /** Presents that are ready must be taken before a new house can be built. */
  private get canBuild(): boolean {
    const { length } = this.state.rewards;
    return this.state.timer ? length < MOST : !length;
  }

  init(): void {
    countDown(this.game.ports.timers, 'birdHouses', this.state, 'timer', {
      over: () => this.refresh(),
      second: () => this.view.updateTime(timeLeft(this.state.timer)),
    });
  }

  unitSelect(): void {
    if (this.state.unit) return;
    const { slot, type } = drawKind(this.game.ports.random, 'legendary');
    Object.assign(this.state, { unit: type, unitIndex: slot });
  }

  timerDecrease(milliseconds: number): void {
    this.state.timer = leftAfter(this.state.timer, milliseconds);
  }

  /** If `animate` is true, the newest house pops in. */
  show(animate = false): void {
    const { rewards, timer, unit } = this.state;
    if (this.canBuild) this.video.offer();
    this.state.active = true;
    this.view.show(rewards.length, timer, unit, animate);
    this.view.updateTime(timeLeft(timer));
  }

  hide(): void {
    this.video.withdraw();
    this.state.active = false;
    this.view.hide();
  }

  actionTap(): void {
    this.video.tap();
  }

  actionTapGet(): void {
    const { block, ports } = this.game;
    if (this.state.timer || !this.state.rewards.length) return;
    for (const give of this.presents.slice(0, this.state.rewards.length)) give();
    Object.assign(this.state, { rewards: [], unit: '' });
    this.unitSelect();
    block.showOverlapDelay(3000);
    ports.timers.after(3000, () => this.refresh());
  }

  private readonly presents = [
    () => this.game.ui.uiIndicators.addDiamonds(10),
    () => this.game.ui.uiIndicators.multiplySeedsByFloatFactor(1.1),
    () => this.game.chest.chestDesks.keysAdd(3),
    () => this.game.farm.plots.plotWidgets.rewindTime(4 * HOUR),
    () => this.giveCard(),
  ];

  private giveCard(): void {
    const { popup, unit } = this.game;
    if (this.state.unit) unit.unitLists.addCardsByType(this.state.unit, 1);
    popup.popupPlantings.refillUnitsGroups();
  }

  private build(): void {
    this.state.rewards.push(1);
    this.state.timer += WAIT_FOR_EACH;
  }

  private refresh(animate = false): void {
    if (!this.state.active) return;
    this.hide();
    this.show(animate);
  }
}
