// A game that isn't built yet: its card, a promise, and the way back.
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { GameCard } from '../catalogue.ts';
import { GlobalSettings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { showCard } from '../views/Catalogue.ts';
import { showGround } from '../views/ground.ts';
import { CAPTION, OR } from '../views/lettering.ts';

/** Large enough to look forward to. */
const PLACE = { x: 270, y: 420, scale: 0.7 };
/** How far below the card its promise and the way back stand. */
const BELOW = { promise: 53, back: 143 };

export class Soon extends State {
  create({ card }: { card: GameCard }): void {
    const texts = textsOf(GlobalSettings.userLang);
    showGround(this, 'bg_menu');
    const shown = showCard(this, { ...card, ...PLACE }, GlobalSettings.userLang);
    const foot = PLACE.y + shown.height / 2;
    const back = this.add.image(270, foot + BELOW.back, 'getBtn').setScale(1.4);
    const panel = this.add.container(0, 0, [
      shown,
      this.write(270, foot + BELOW.promise, texts.soon, OR).setOrigin(0.5),
      tap(back, 'back', () => this.goBack()),
      this.write(270, foot + BELOW.back, texts.backToMenu, CAPTION).setOrigin(0.5),
    ]);
    this.scaleToFit(panel);
    // As on the game's own page, the phone's back button leads to the menu.
    this.events.once(
      'shutdown',
      this.page.shell.onBack(() => this.goBack()),
    );
  }

  private goBack(): void {
    this.page.go('MainMenu');
  }
}
