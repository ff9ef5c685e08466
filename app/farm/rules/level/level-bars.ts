import { Module } from '../module.ts';

export interface LevelRow {
  level: number;
  xp: number;
  type: string;
  reward: number;
  /** In percent. */
  progress: number;
  opened: boolean;
}

export class LevelBars extends Module {
  readonly state = { active: true, barsList: [] as LevelRow[] };

  showLevelBar(): void {}

  hideLevelBar(): void {
    this.state.active = false;
    this.game.stage.level.levelBars.hideLevelBar();
  }
}
