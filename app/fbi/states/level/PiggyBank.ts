// A piggy bank that drops into a level when one is due. A player who taps it can shake coins out of it.
import type Phaser from 'phaser';
import { whole } from '../../../kit/rules/chance.ts';
import {
  clockTime,
  coinsWon,
  countPiggy,
  isPiggyDue,
  piggyDelay,
  shortenWait,
  WITHOUT_SHAKING,
} from '../../rules/piggy-bank.ts';
import { isSocialDesk } from '../../rules/platform.ts';
import { canPayByVideo, watchVideo } from '../../services/ads.ts';
import { watchShakes } from '../../services/motion.ts';
import { report, track } from '../../services/reports.ts';
import { system } from '../../services/system.ts';
import { now } from '../../session.ts';
import { UserData } from '../../user-data.ts';
import { BonusRound } from '../../views/BonusRound.ts';
import { Piggy } from '../../views/Piggy.ts';
import type { LevelScreen } from './screen.ts';

/** Least and most milliseconds from the level's start until the piggy bank drops in. */
const SHOWS_AFTER = [5000, 10_000] as const;
/** Shortest time between two shakes that count, in milliseconds. */
const APART = 100;
/** How long the piggy bank hangs over the board before it moves aside, in milliseconds. */
const BEGS_FOR = 6000;
const STAYS_BROKEN = 1000;

export interface PiggyActs {
  mayCome: () => boolean;
  /** Called when the player has tapped the piggy bank, and the coins can be shaken out. */
  begins: () => void;
  /** Called when the coins are counted, and the piggy bank has left. */
  ends: () => void;
}

export class PiggyBank {
  /** True while coins are shaken out: the puzzle below doesn't feel those shakes. */
  isOpen = false;
  private piggy: Piggy | null = null;
  /** True while the piggy bank hangs there and waits for a tap. */
  private isOffered = false;

  /** Keeps the piggy bank at its depth among the level's things. */
  private readonly layer: Phaser.GameObjects.Container;
  private stopShakes = () => {};

  constructor(
    private readonly screen: LevelScreen,
    private readonly acts: PiggyActs,
  ) {
    this.layer = screen.add.container();
    screen.onLeave(() => this.stopShakes());
  }

  checkBonusTime(): void {
    if (shortenWait(UserData.game, now())) UserData.saveData();
    if (!isPiggyDue(UserData.game, now())) return;
    this.screen.later(whole(Math.random, ...SHOWS_AFTER), () => void this.showPiggy());
  }

  async showPiggy(): Promise<void> {
    const { screen } = this;
    const came = await screen.page.pictures.load(this, ['piggyBank', 'bonus', 'bonusLight']);
    if (!came || !this.acts.mayCome()) return;
    this.piggy = new Piggy(screen, screen.texts.bonusPress, () => this.crackPiggy());
    this.layer.add(this.piggy);
    this.isOffered = true;
    screen.play('audioPgShow');
    this.piggy.drop();
    screen.later(BEGS_FOR, () => this.isOffered && this.piggy?.waitAside());
  }

  /** Takes away a piggy bank that nobody has tapped. It stays due: the next level offers it again. */
  pullUp(): void {
    if (!this.isOffered) return;
    this.isOffered = false;
    this.piggy?.pullUp(() => this.drop());
  }

  private crackPiggy(): void {
    // On its way out, the piggy bank can still be touched.
    if (!this.isOffered) return;
    const { screen } = this;
    const { texts, page } = screen;
    this.isOffered = false;
    this.isOpen = true;
    // This hides the tips: they lie where the player taps to take the coins, and a second tap would buy one.
    this.acts.begins();
    screen.play('audioPgTap');
    const byItself = isSocialDesk(system.platform);
    new BonusRound(screen, {
      words: {
        shake: byItself ? texts.bonusD2 : texts.bonusD,
        double: texts.bonusMulti,
        take: texts.bonusGet,
      },
      play: (sound) => screen.play(sound),
      comesByItself: byItself ? WITHOUT_SHAKING + 1 : 0,
      watchShakes: (onShake) => this.watchShakes(onShake),
      coinsWon: (shakes) => coinsWon(shakes, system.platform),
      canDouble: () => canPayByVideo(page),
      double: (coins) => this.double(coins),
      take: (coins, isDoubled) => this.closeBonus(coins, isDoubled),
    });
  }

  private watchShakes(onShake: (() => void) | null): void {
    const { page } = this.screen;
    this.stopShakes();
    this.stopShakes = onShake ? watchShakes(page.shell, onShake, APART) : () => {};
  }

  private async double(coins: number): Promise<boolean> {
    const { screen } = this;
    if (!(await watchVideo(screen.page))) return false;
    if (this.isOpen) {
      // At once: the player may leave while the coins are counted.
      this.pay(2 * coins);
    } else {
      // The player has taken the coins before the video paid: as many follow.
      UserData.addCoins(coins);
      if (screen.isHere) screen.topBar.countCoins(coins, 50);
    }
    report('monetization', { ads: 'piggy' });
    UserData.incrementAnalyticsParam('piggyDouble');
    return true;
  }

  private closeBonus(coins: number, isDoubled: boolean): void {
    const { screen, piggy } = this;
    this.isOpen = false;
    // These shakes were meant for the piggy bank, not for the puzzle.
    screen.motion.shakeDispatch = false;
    if (!isDoubled) this.pay(coins);
    track({ method: 'piggy', gold: coins, double: Number(isDoubled) });
    screen.play('audioUiReplen');
    screen.topBar.countCoins(coins, 50);
    // The wait that began with this piggy bank, which `pay` has counted already.
    piggy?.breakApart(screen.texts.bonusWait, clockTime(piggyDelay(UserData.game.bonusCount - 1)));
    const leave = () => {
      this.drop();
      this.acts.ends();
    };
    screen.later(STAYS_BROKEN, () => piggy?.pullUp(leave));
  }

  /** Counts the piggy bank together with its coins: a player who leaves now can't crack it again. */
  private pay(coins: number): void {
    countPiggy(UserData.game, now());
    UserData.addCoins(coins);
  }

  private drop(): void {
    this.piggy?.destroy();
    this.piggy = null;
    this.screen.page.pictures.free(this);
  }
}
