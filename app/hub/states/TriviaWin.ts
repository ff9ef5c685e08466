// The bonus trivia's payout: the energy that was won, twice as much for a video, and on to the next game.
import type Phaser from 'phaser';
import { holdInMiddle, pop } from '../../kit/screen/motions.ts';
import { tap } from '../../kit/screen/tap.ts';
import { app } from '../app.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { beckon } from '../views/beckon.ts';
import { energyRain, fireworks, turningLight } from '../views/celebration.ts';
import { Lamps } from '../views/Lamps.ts';
import { CAPTION, WIN } from '../views/lettering.ts';
import { wayOn } from '../views/way-on.ts';
import { TriviaStage } from './TriviaStage.ts';

const PROUD = { from: 0.3, peak: 1.1, up: 250, back: 150 };
/** Without a video to offer, the button to the next game shows after this many milliseconds. */
const WAY_ON_AFTER = 1000;
/** An offered video can be declined after this many milliseconds. */
const REFUSAL_AFTER = 3000;

export class TriviaWin extends TriviaStage {
  private winEnergyCount!: Phaser.GameObjects.Text;
  private lamps!: Lamps;
  private doubling!: Phaser.GameObjects.Image;
  private textClose!: Phaser.GameObjects.Container;
  private textChanse!: Phaser.GameObjects.Text;
  private vipTimer: Phaser.Time.TimerEvent | null = null;

  create(): void {
    const { userLang, rewardedVideoLoaded, winTrivia } = GlobalSettings;
    this.setStage();
    this.topBar.showEnergy(String(save.energy(this.firstEnergy) - winTrivia));
    this.children.bringToTop(this.bar);
    const sky = fireworks(this);
    this.place(sky, () => sky.setScale(this.page.scale.scaleRatio));
    this.doubling = this.add.image(266, 775, this.worded('double_trivia', 'double_trivia_en'));
    const x = userLang === 'ru' ? 150 : 190;
    this.textClose = wayOn(this, { words: this.texts.playAgain, x, y: 848, hangs: true }, 'textClose', () =>
      this.playAgain(),
    );
    this.winEnergyCount = this.write(271, 441, String(winTrivia), WIN).setOrigin(0.5);
    this.textChanse = holdInMiddle(this.write(194, 886, this.texts.noThanks, CAPTION));
    const banner = this.add.image(269, 167, this.worded('you_win_ru', 'you_win_en'));
    const frame = this.add.image(266, 440, 'you_win_count');
    this.panel.add([
      turningLight(this, 276, 499),
      energyRain(this, 270),
      banner,
      frame,
      tap(this.doubling, 'double_trivia', () => this.askForVideo()).setVisible(rewardedVideoLoaded),
      this.winEnergyCount,
      // The refusal reaches behind the button above it, which keeps its taps.
      tap(this.textChanse, 'textChanse', () => this.refuse(), { margin: 12 }).setVisible(false),
      this.textClose.setVisible(false),
    ]);
    this.lamps = new Lamps(this, this.panel, frame.x, frame.y, winTrivia);
    for (const [i, part] of [banner, frame, this.winEnergyCount].entries())
      pop(part, { ...PROUD, up: PROUD.up + i * 100 });
    if (rewardedVideoLoaded) beckon(this.doubling);
    this.vipTimer = rewardedVideoLoaded
      ? this.later(REFUSAL_AFTER, () => pop(this.textChanse.setVisible(true)))
      : this.later(WAY_ON_AFTER, () => this.showWayOn());
  }

  /** A watched video doubles the win. */
  override takeReward(service: string): void {
    this.vipTimer?.remove();
    this.doubling.setVisible(false);
    app.appMetricaReportEvent(service, { rewardvideo: 'RewardTrivia' });
    this.win(GlobalSettings.winTrivia);
    pop(this.winEnergyCount.setText(String(GlobalSettings.winTrivia)), PROUD);
    this.lamps.flash();
    this.textChanse.setVisible(false);
    this.showWayOn();
  }

  private showWayOn(): void {
    if (!this.textClose.visible) beckon(this.textClose);
  }

  private askForVideo(): void {
    this.showWayOn();
    this.doubling.disableInteractive();
    app.appMetricaReportEvent('Trivia', { action: 'VideoAds' });
    void app.showRewardedVideo();
  }

  private playAgain(): void {
    this.payOut();
    app.appMetricaReportEvent('Trivia', { action: 'Close' });
    this.page.go('Trivia');
  }

  private refuse(): void {
    app.appMetricaReportEvent('Trivia', { action: 'No chanse' });
    this.payOut();
    app.showInterstitial();
    this.page.go('Trivia');
  }
}
