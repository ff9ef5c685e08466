// The menu between rounds: the host, Play, and the panels that open over it.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { pulse } from '../../kit/screen/motions.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { GameData } from '../game-data.ts';
import { REWARDS } from '../rules/daily.ts';
import * as save from '../save.ts';
import { GlobalSettings, type Host, now } from '../session.ts';
import { LangData } from '../texts.ts';
import { openBusinesses } from '../views/BusinessScreen.ts';
import { showBeams } from '../views/beams.ts';
import { Corners } from '../views/Corners.ts';
import { openDailyRewards } from '../views/daily-rewards.ts';
import { changeHost, happyHost } from '../views/happy-host.ts';
import { openHostShop } from '../views/host-shop.ts';
import { PROGRESS } from '../views/lettering.ts';
import { openSettings } from '../views/settings-panel.ts';

const PLAY = { x: 360, y: 342 };
/** How small the buttons get under a finger. */
const PRESSED = { pressed: 0.8 };
/** The Play button pulses twice every three seconds. */
const BECKON = { each: 200, beats: 2, delay: 3000, rest: 2200 };
const BEFORE_THE_ROUND = 1000;

export class MainMenu extends State {
  private menuHost!: Phaser.GameObjects.Sprite;
  private menuPlay!: Phaser.GameObjects.Image;
  private progress!: Phaser.GameObjects.Text;
  private corners!: Corners;
  private openPanels = 0;

  create(): void {
    if (this.page.ads.isReady('rewarded')) GlobalSettings.rewarded = true;
    this.openPanels = 0;
    this.showMenu();
    this.time.addEvent({
      delay: 1000,
      loop: true,
      callback: () => this.corners.showMoney(GameData.money),
    });
    // Today's reward is paid before the business screen opens, which then shows it.
    const day = GlobalSettings.lsEnabled ? save.dayReached(now()) : null;
    if (day) this.reward(day);
    if (GameData.roundInGameAll > 0) this.initInv();
    if (day) this.initQuest(day);
    GameData.invest.start();
  }

  /** While the round's pictures load, a percentage stands in place of the Play button. */
  override showLoading(percent: number): void {
    this.menuPlay.setVisible(false);
    this.progress.setText(`${percent}%`);
  }

  override onLoadFailed(): boolean {
    this.menuPlay.setVisible(true).setInteractive();
    this.progress.setText('');
    return true;
  }

  private showMenu(): void {
    const button = (x: number, y: number, name: string, act: () => void) =>
      tap(this.add.image(x, y, 'gameAssets', `${name}.png`), name, act, PRESSED);
    this.scaleToCover(this.add.image(0, 0, 'menuBg').setOrigin(0));
    this.menuHost = happyHost(this, 735, 295, GlobalSettings.host);
    this.menuPlay = button(PLAY.x, PLAY.y, 'menuPlay', () => this.play());
    this.progress = this.write(PLAY.x, PLAY.y, '', PROGRESS).setOrigin(0.5);
    const menuGroup = this.add.container(0, 0, [
      this.add.image(360, 186, 'gameAssets', 'menuLogo.png'),
      film(this, 360, 186, 'menuBlik', { to: 54 }),
      this.menuHost,
      this.menuPlay,
      this.progress,
      button(300, 452, 'menuShop', () => this.initShop()),
      button(420, 452, 'menuSettings', () => this.initSettings()),
    ]);
    this.scaleToFit(menuGroup);
    pulse(this.menuPlay, BECKON);
    this.corners = new Corners(this, {
      openBusinesses: () => this.initInv(),
      leave: () => this.page.leave(),
    });
    this.corners.showMoney(GameData.money);
    showBeams(this, 'menuLeftBeam', 'menuRightBeam');
  }

  private play(): void {
    this.menuPlay.disableInteractive();
    void this.page.prepare('Game');
    this.time.delayedCall(BEFORE_THE_ROUND, () => this.page.go('Game'));
  }

  private initInv(): void {
    openBusinesses(this, GameData, this.cover());
  }

  private initSettings(): void {
    openSettings(this, () => this.changeLang(), this.cover());
  }

  private initShop(): void {
    const uncover = this.cover();
    openHostShop(this, GlobalSettings.host, (host) => {
      uncover();
      this.chooseHost(host);
    });
  }

  private initQuest(day: number): void {
    const uncover = this.cover();
    openDailyRewards(this, day, () => {
      uncover();
      this.chooseHost(GlobalSettings.host);
    });
  }

  /** Hides the corner controls while a panel lies over the menu. The returned function shows them again. */
  private cover(): () => void {
    this.openPanels += 1;
    this.corners.setVisible(false);
    return () => {
      this.openPanels -= 1;
      this.corners.setVisible(this.openPanels === 0);
    };
  }

  /** Switches to the other of the two languages. What is on the screen already keeps its words. */
  private changeLang(): void {
    if (LangData.lang === 'En') LangData.setRu();
    else LangData.setEn();
  }

  /** Pays the reward of a day: a free level, or a host who presents from now on. */
  private reward(day: number): void {
    const reward = REWARDS[day - 1]!;
    if (reward !== 'host2' && reward !== 'host3') {
      GameData.invest.quest(GameData.inv[reward]);
      return;
    }
    GameData[reward] = true;
    save.keepHostWon(reward);
    this.employ(reward);
  }

  private chooseHost(host: Host): void {
    this.employ(host);
    void this.showHost(this.menuHost, host);
  }

  /** From now on, this host presents the rounds. */
  private employ(host: Host): void {
    GlobalSettings.host = host;
    if (GlobalSettings.lsEnabled) save.keepHost(host);
  }

  /** The old host stays until the new one's pictures are there, however often the connection fails. */
  private async showHost(sprite: Phaser.GameObjects.Sprite, host: Host): Promise<void> {
    const { pictures } = this.page;
    const isAwaited = () => Boolean(sprite.scene) && host === GlobalSettings.host;
    if (!(await pictures.loadWithRetry('MainMenu', [`${host}Happy`], isAwaited))) return;
    const left = sprite.texture.key;
    changeHost(sprite, host);
    if (left !== sprite.texture.key) pictures.free('MainMenu', [left]);
  }
}
