// The list of levels. Opening it pays the reward of a level that was just reached.
import { Module } from '../module.ts';
import { type LevelReward, LevelRewardTable } from '../tables/levels.ts';

export interface LevelRow extends LevelReward {
  /** In percent. */
  progress: number;
  opened: boolean;
}

/** Levels listed while the tutorial lasts. */
const FIRST_ROWS = 10;

export class LevelBars extends Module {
  readonly state = { active: true, barsList: [] as LevelRow[] };

  private get view() {
    return this.game.stage.level.levelBars;
  }

  private get onlyTen(): boolean {
    return this.state.barsList.length === FIRST_ROWS;
  }

  addCurrentBar(): void {
    const { complete } = this.game.tutorial.tutorialSteps.state;
    const rows = complete ? LevelRewardTable : LevelRewardTable.slice(0, FIRST_ROWS);
    this.state.barsList = rows.map((row) => ({ ...row, progress: 0, opened: false }));
    this.recountBarsList();
    this.view.addCurrentBar(this.state.barsList, this.onlyTen);
  }

  updateLevelBar(): void {
    this.recountBarsList();
    this.view.updateBar(this.state.barsList);
  }

  showLevelBar(): void {
    const { block, isSmooth, ports, ui } = this.game;
    const { level, levelUp } = ui.uiLevels.state;
    if (levelUp) {
      this.view.showReward(level, isSmooth);
      block.hideOverlapWithDelay(4000);
      ports.timers.after(1000, () => this.payLevelUp());
    } else {
      block.hideOverlapWithDelay(300);
    }
    this.state.active = true;
    this.view.showLevelBar(level, this.onlyTen);
  }

  hideLevelBar(): void {
    this.state.active = false;
    this.view.hideLevelBar();
  }

  private recountBarsList(): void {
    const { level, progress } = this.game.ui.uiLevels.state;
    for (const row of this.state.barsList) {
      row.opened = row.level <= level;
      if (row.level === level) row.progress = progress;
      else row.progress = row.opened ? 100 : 0;
    }
  }

  /** Pays the reward of a new level, once: `levelUp` stays in the record until then. */
  payLevelUp(): void {
    const { uiLevels } = this.game.ui;
    if (!uiLevels.state.levelUp) return;
    uiLevels.hideLevelUp();
    this.enrollRewardByLevel(uiLevels.state.level);
  }

  enrollRewardByLevel(level: number): void {
    const { audio, farm, picker, ui } = this.game;
    const { type, reward } = LevelRewardTable[level - 1]!;
    switch (type) {
      case 'coins':
        ui.uiIndicators.multiplyCoinsByFloatFactor(reward);
        picker.coinPickers.launchCoinPickerForLevelBar();
        audio.playSound('levelRewardCoins');
        break;
      case 'seeds':
        ui.uiIndicators.multiplySeedsByFloatFactor(reward);
        picker.seedPickers.launchSeedPickerForLevelBar();
        audio.playSound('levelRewardSeeds');
        break;
      case 'time':
        farm.plots.plotWidgets.rewindTime(reward);
        audio.playSound('levelRewardTime');
        break;
      default:
        ui.uiIndicators.addDiamonds(reward);
        picker.diamondPickers.launchDiamondPickerForLevelBar();
        audio.playSound('levelRewardDiamonds');
        // By this extra level point the tutorial knows that the reward was taken.
        if (type !== 'diamonds' && type !== 'market') ui.uiLevels.addPoints(1);
    }
  }
}
