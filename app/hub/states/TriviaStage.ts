// What the bonus trivia's two screens share: the studio, the top bar, and a panel in the middle of the screen.
import type Phaser from 'phaser';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { HubState } from './HubState.ts';

export abstract class TriviaStage extends HubState {
  protected readonly firstEnergy = save.ENERGY.inTrivia;
  protected bar!: Phaser.GameObjects.Container;
  protected panel!: Phaser.GameObjects.Container;
  private background!: Phaser.GameObjects.Image;

  protected setStage(): void {
    GlobalSettings.roundCase = 0;
    this.background = this.add.image(0, 0, 'bg_trivia').setOrigin(0);
    this.bar = this.add.container();
    this.showTopBar(this.bar);
    // Levels of the other quizzes don't count here.
    this.topBar.showLevel('1');
    this.panel = this.add.container();
  }

  override gameResized(): void {
    super.gameResized();
    this.background.setScale(this.page.scale.scaleRatioMax);
    this.scaleToFit(this.panel);
    this.hang(this.bar);
  }
}
