// The screen with the list of levels.
import { Module, shell } from '../module.ts';
import { LevelBars } from './level-bars.ts';

export class Level extends Module {
  readonly levelBars = new LevelBars(this.game);
  readonly levelPatterns = shell(this.game, 'LevelPattern', ({ level }) => level.levelPatterns);

  showLevel(): void {
    this.levelBars.showLevelBar();
    this.levelPatterns.showLevelPattern();
  }

  hideLevel(): void {
    this.levelBars.hideLevelBar();
    this.levelPatterns.hideLevelPattern();
  }
}
