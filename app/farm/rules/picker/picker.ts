// Coins, gems and more that fly to where they are counted. The amounts have changed before anything flies.
import { Module } from '../module.ts';
import { CoinPickers } from './coin-pickers.ts';
import { DiamondPickers } from './diamond-pickers.ts';
import { KeyPickers } from './key-pickers.ts';
import { LevelPickers } from './level-pickers.ts';
import { SeedPickers } from './seed-pickers.ts';
import { UnitPickers } from './unit-pickers.ts';

export class Picker extends Module {
  readonly coinPickers = new CoinPickers(this.game);
  readonly diamondPickers = new DiamondPickers(this.game);
  readonly keyPickers = new KeyPickers(this.game);
  readonly levelPickers = new LevelPickers(this.game);
  readonly seedPickers = new SeedPickers(this.game);
  readonly unitPickers = new UnitPickers(this.game);

  private readonly all = [
    this.coinPickers,
    this.diamondPickers,
    this.keyPickers,
    this.levelPickers,
    this.seedPickers,
    this.unitPickers,
  ];

  showPicker(): void {
    for (const picker of this.all) picker.turn(true);
  }

  hidePicker(): void {
    for (const picker of this.all) picker.turn(false);
  }

  showCoinPickers = () => this.coinPickers.showCoinPicker();
  showDiamondPickers = () => this.diamondPickers.showDiamondPicker();
  showKeyPickers = () => this.keyPickers.show();
  showLevelPickers = () => this.levelPickers.showLevelPicker();
  showSeedPickers = () => this.seedPickers.showSeedPicker();
  showUnitPickers = () => this.unitPickers.showUnitPicker();
}
