// A game that isn't built yet: its card, a promise, and the way back.
import type Phaser from 'phaser';
import { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import type { GameCard } from '../catalogue.ts';
import { GlobalSettings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { showCard } from '../views/Catalogue.ts';
import { CAPTION, OR } from '../views/lettering.ts';

export class Soon extends State {
  private background!: Phaser.GameObjects.Image;
  private panel!: Phaser.GameObjects.Container;

  create({ card }: { card?: GameCard }): void {
    const texts = textsOf(GlobalSettings.userLang);
    this.background = this.add.image(0, 0, 'bg_menu').setOrigin(0);
    this.panel = this.add.container();
    if (card) this.panel.add(showCard(this, { ...card, x: 270, y: 400 }, GlobalSettings.userLang, texts));
    this.panel.add(this.write(270, 620, texts.soon, OR).setOrigin(0.5));
    const back = this.add.image(270, 720, 'getBtn').setScale(1.4);
    this.panel.add([
      tap(back, 'back', () => this.page.go('MainMenu')),
      this.write(270, 720, texts.backToMenu, CAPTION).setOrigin(0.5),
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
