// Picture levels: four pictures, one of them right.
import { settings } from '../../kit/outside/settings.ts';
import type { PetKey } from '../../kit/rules/pets.ts';
import { levelPicture } from '../assets.ts';
import { pictureLevels } from '../rules/modes.ts';
import { GlobalSettings, Settings } from '../session.ts';
import { openNotice } from '../views/notice.ts';
import { CardsState } from './CardsState.ts';

export class Game extends CardsState {
  protected readonly bank = 'db';

  protected mode() {
    return pictureLevels(GlobalSettings.userLang);
  }

  protected pictureOf(level: number) {
    return levelPicture(level);
  }

  /** Asks for a rating before the first question if the player has just won the kitten. */
  protected override begin(): void {
    if (GlobalSettings.rateGame === 1 && !this.quiz.upcoming) this.rateGames();
    else super.begin();
  }

  /** With a dog, the farm button opens the farm. With only a cat, it shows an invitation first. */
  protected farmRoad(owns: (pet: PetKey) => boolean) {
    if (!owns('cat')) return null;
    return () => (owns('dog') ? this.goToFarmPage() : this.goToFarm());
  }

  override newIsland(): void {
    super.newIsland();
    const { shell } = this.page;
    if (Settings.mobOs !== 'and' && this.quiz.currentRound === 2 && shell.canRate) shell.showRating();
  }

  private goToFarm(): void {
    const acts = { go: () => this.goToFarmPage(), close: () => this.uncover() };
    this.cover(openNotice(this, this.texts.visitFarm, acts, { above: 100 }));
  }

  private rateGames(): void {
    const { shell } = this.page;
    GlobalSettings.rateGame = 0;
    if (shell.canRate) shell.showRating();
    const playOn = () => {
      this.uncover();
      void this.loadPic();
    };
    const rate = () => {
      playOn();
      if (shell.canRate) shell.showRating();
      else if (settings.links.store) shell.openSystemBrowser(settings.links.store);
    };
    this.cover(openNotice(this, this.texts.rateKitten, { go: rate, close: playOn }, { above: 400 }));
  }
}
