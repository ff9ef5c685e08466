// The shooter's home screen, and the frames that open over it.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { STEP } from '../../kit/rules/steps.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { GameData, Settings } from '../session.ts';
import { type Lang, textsOf } from '../texts.ts';
import { Armory } from '../views/Armory.ts';
import { Backdrop } from '../views/Backdrop.ts';
import { openFrame } from '../views/Frame.ts';
import { FriendsFrame } from '../views/FriendsFrame.ts';
import { letters } from '../views/lettering.ts';
import { ScoresFrame } from '../views/ScoresFrame.ts';
import { SettingsFrame } from '../views/SettingsFrame.ts';
import { UpgradeFrame } from '../views/UpgradeFrame.ts';

/**
 * The size of all buttons together; `withFriends` is their height with the buttons for friends.
 * The buttons begin this far `above` the screen's lower edge.
 */
const BLOCK = { width: 392, height: 380, withFriends: 425, above: 420 };
const CAPTION_ROOM = 220;
/** How far the way back moves down to make room for the friends' buttons. */
const MAKES_ROOM = 45;

export class MainMenu extends State {
  private backdrop!: Backdrop;
  private buttons!: Phaser.GameObjects.Container;
  private blockHeight = BLOCK.height;
  private start!: Phaser.GameObjects.Text;
  private wayBack!: (Phaser.GameObjects.Image | Phaser.GameObjects.Text)[];
  private frame: Panel | null = null;

  create(): void {
    this.frame = null;
    this.backdrop = new Backdrop(this);
    this.buttons = this.add.container();
    this.place(this.buttons, () => this.fitButtons());
    this.showButtons();
    void this.page.prepare('Game');
  }

  override update(_time: number, passed: number): void {
    this.backdrop.drift(passed / (STEP * 1000));
  }

  /** Shows on the start button that the flight's pictures are still loading. */
  override showLoading(): void {
    fitLine(this.start.setText(this.texts.preloadLoading), CAPTION_ROOM);
  }

  override onLoadFailed(): boolean {
    fitLine(this.start.setText(this.texts.menuStartGame), CAPTION_ROOM);
    return true;
  }

  private get texts(): Lang {
    return textsOf(Settings.userLang);
  }

  private fitButtons(): void {
    const { realWidth, realHeight, scaleRatio } = this.page.scale;
    const [width, height] = [BLOCK.width * scaleRatio, this.blockHeight * scaleRatio];
    const top = realHeight - Math.max(BLOCK.above, height);
    // In a low window the buttons stand in the middle.
    this.buttons
      .setScale(scaleRatio)
      .setPosition((realWidth - width) / 2, top < 0 ? (realHeight - height) / 2 : top);
  }

  private showButtons(): void {
    const { menuStartGame, menuArmory, shopBack } = this.texts;
    const picture = (x: number, y: number, key: string) => this.add.image(x, y, key).setOrigin(0);
    const caption = (x: number, y: number, text: string) =>
      fitLine(this.write(x, y, text, letters(20)).setOrigin(0.5), CAPTION_ROOM);
    const leave = () => this.page.leave();
    this.start = caption(196, 53, menuStartGame);
    this.wayBack = [
      tap(picture(14, 300, 'shopBack'), 'shopBack', leave),
      tap(caption(86, 336, shopBack).setOrigin(0, 0.5), 'shopBackTxt', leave, { margin: 10 }),
    ];
    this.buttons.add([
      tap(picture(0, 0, 'menuBtnPlay'), 'menuBtnPlay', () => this.page.go('Game')),
      this.start,
      tap(picture(50, 120, 'menuBtnArmory'), 'menuBtnArmory', () => this.initArmoryFrame()),
      caption(220, 166, menuArmory),
      ...this.wayBack,
    ]);
    // Players who come through a social network have friends to invite.
    if (Settings.platform !== 'tlg') void this.showFriendsButtons();
  }

  private async showFriendsButtons(): Promise<void> {
    await this.page.pictures.load('MainMenu', ['dormant']);
    if (!this.buttons.scene) return;
    const picture = (x: number, y: number, key: string) => this.add.image(x, y, key).setOrigin(0);
    const more = [
      picture(20, 230, 'menuBtnFriends'),
      fitLine(this.write(204, 276, this.texts.menuFriends, letters(20)).setOrigin(0.5), CAPTION_ROOM),
      tap(picture(170, 340, 'menuFriendsBtn'), 'menuFriendsBtn', () => this.initFriendsFrame()),
      picture(280, 345, 'menuGameSingleBtn'),
    ];
    this.buttons.add(more);
    for (const part of this.wayBack) part.y += MAKES_ROOM;
    this.blockHeight = BLOCK.withFriends;
    this.fitButtons();
  }

  private open(build: (panel: Panel) => void, sheets = ['hangar']): void {
    // The old frame vanishes at once: two frames in motion would look like one too many.
    this.frame?.root.setVisible(false);
    this.closeFrame();
    this.frame = openFrame(this, { sheets, build, onClose: () => this.buttons.setVisible(true) });
    this.buttons.setVisible(false);
  }

  private closeFrame(): void {
    this.frame?.close();
  }

  private initArmoryFrame(): void {
    const acts = {
      choose: (ship: typeof GameData.currentShip) => {
        GameData.currentShip = ship;
      },
      upgrade: () => this.initUpFrame(),
      back: () => this.closeFrame(),
    };
    this.open((panel) => new Armory(panel, this.texts, GameData.money, GameData.currentShip, acts));
  }

  private initUpFrame(): void {
    const owned = () => ({ money: GameData.money, grades: GameData.ships[GameData.currentShip] });
    const acts = { buy: GameData.upgrade, back: () => this.initArmoryFrame() };
    this.open((panel) => new UpgradeFrame(panel, this.texts, owned, acts));
  }

  initSettingsFrame(): void {
    const close = () => this.closeFrame();
    const social = Settings.platform === 'mobile';
    this.open((panel) => new SettingsFrame(panel, this.texts, Settings.sound, social, close), ['dormant']);
  }

  async initScoresFrame(): Promise<void> {
    const { highScoresInfo } = (await import('../social/instant.ts')).DeviceAPI;
    const back = () => this.closeFrame();
    this.open((panel) => new ScoresFrame(panel, this.texts, highScoresInfo, back), ['dormant']);
  }

  initFriendsFrame(): void {
    const invite = (id: string, message: string) => attempt(() => this.page.network.invite(message, id));
    const acts = { invite, back: () => this.closeFrame() };
    const { inviteFriendsData } = GameData;
    this.open((panel) => new FriendsFrame(panel, this.texts, inviteFriendsData, acts), ['dormant']);
  }
}
