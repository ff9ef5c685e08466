// What the hub's screens share: the top bar, what a watched video pays, and the ways to the games.
import type Phaser from 'phaser';
import { topInset } from '../../kit/page/insets.ts';
import { shake } from '../../kit/screen/motions.ts';
import { State } from '../../kit/screen/state.ts';
import { app } from '../app.ts';
import type { GameCard } from '../catalogue.ts';
import { startLevelState } from '../rules/levels.ts';
import { energyPaid } from '../rules/reward.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { type HubTexts, textsOf } from '../texts.ts';
import { TopBar } from '../views/TopBar.ts';

export abstract class HubState extends State {
  /** What this screen gives a player who has no energy stored yet. */
  protected abstract readonly firstEnergy: number;
  /** Which level the top bar shows. */
  protected readonly levelKey: 'currentRound' | 'currentRound_true' = 'currentRound';
  protected topBar!: TopBar;

  protected get texts(): HubTexts {
    return textsOf(GlobalSettings.userLang);
  }

  /** A picture's key in the player's language. */
  protected worded(russian: string, english: string): string {
    return GlobalSettings.userLang === 'ru' ? russian : english;
  }

  protected showTopBar(panel: Phaser.GameObjects.Container, plus?: () => void): void {
    const figures = {
      level: save.shown(this.levelKey),
      crystals: save.shown('kristal'),
      energy: save.shownEnergy(this.firstEnergy),
    };
    this.topBar = new TopBar(this, panel, figures, save.soundIsOn(), {
      plus,
      turnSound: () => {
        save.keep('soundSet', save.soundIsOn() ? 1 : 0);
        return save.soundIsOn();
      },
    });
    this.topBar.welcomeEnergy(GlobalSettings.freshEnergy);
    GlobalSettings.freshEnergy = 0;
  }

  /** Places a panel at the top of the screen, below the notch. */
  protected hang(panel: Phaser.GameObjects.Container): void {
    const { scale } = this.page;
    this.place(panel, () => {
      const fit = scale.scaleToFit();
      panel.setScale(fit.scale).setPosition(fit.x, topInset(scale.devicePixelRatio));
    });
  }

  /** Plays a sound, unless the player has switched the sound off. */
  protected playEffect(key: string): void {
    if (save.soundIsOn()) this.page.sounds.play(key);
  }

  /** Shows a video; if none comes, the button that promised it shakes. */
  protected async watchVideo(button: Phaser.GameObjects.Image | Phaser.GameObjects.Sprite): Promise<void> {
    if (!(await app.showRewardedVideo()) && button.scene) shake(button);
  }

  /** Shows a video if one is loaded. Returns false if there is none. */
  protected showVideo(): boolean {
    if (!GlobalSettings.rewardedVideoLoaded) return false;
    void app.showRewardedVideo();
    return true;
  }

  /** Called when a video was watched to its end. Pays energy; some screens pay something better. */
  takeReward(service: string, amount?: number): void {
    app.appMetricaReportEvent(service, { rewardvideo: 'RewardReceived' });
    this.addEnergy(energyPaid(amount));
  }

  /** The stored energy. A text that is no number gives NaN, which is neither too little nor enough. */
  protected get energy(): number {
    return Number.parseInt(save.shownEnergy(this.firstEnergy), 10);
  }

  protected addEnergy(won: number): void {
    this.keepEnergy(won);
    this.showEnergy();
    this.topBar.welcomeEnergy(won);
  }

  protected keepEnergy(won: number): void {
    save.keep('energy', save.energy(this.firstEnergy) + won);
  }

  protected showEnergy(): void {
    this.topBar.showEnergy(save.shownEnergy(this.firstEnergy));
  }

  /** Opens a game: a screen of this page, or another page. */
  protected open(card: GameCard): void {
    const { opens } = card;
    if ('state' in opens) {
      this.page.go(opens.state === 'quiz' ? startLevelState(save.count('currentRound')) : opens.state);
    } else {
      if (opens.landscape) this.page.shell.lockOrientation('landscape');
      void this.page.leave(opens.page);
    }
  }
}
