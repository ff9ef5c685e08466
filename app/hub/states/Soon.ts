// A game that isn't built yet: its card, a promise, and the way back.
import type Phaser from 'phaser';
import { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import type { GameCard } from '../catalogue.ts';
import { GlobalSettings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { showCard } from '../views/Catalogue.ts';
import { CAPTION, OR } from '../views/lettering.ts';

/** Large enough to look forward to. */
const PLACE = { x: 270, y: 420, scale: 0.7 };

export class Soon extends State {
  private background!: Phaser.GameObjects.Image;
  private panel!: Phaser.GameObjects.Container;

  create({ card }: { card?: GameCard }): void {
    const texts = textsOf(GlobalSettings.userLang);
    this.background = this.add.image(0, 0, 'bg_menu').setOrigin(0);
    this.panel = this.add.container();
    if (card) this.panel.add(showCard(this, { ...card, ...PLACE }, GlobalSettings.userLang, texts));
    this.panel.add(this.write(270, 590, texts.soon, OR).setOrigin(0.5));
    const back = this.add.image(270, 680, 'getBtn').setScale(1.4);
    this.panel.add([
      tap(back, 'back', () => this.page.go('MainMenu')),
      this.write(270, 680, texts.backToMenu, CAPTION).setOrigin(0.5),
    ]);
    this.gameResized();
  }

  override gameResized(): void {
    super.gameResized();
    const { x, y, scale } = this.page.scale.scaleToFit();
    this.background.setScale(this.page.scale.scaleRatioMax);
    this.panel.setScale(scale).setPosition(x, y);
  }
}
