// What the bonus trivia's two screens share: the studio, the top bar, and a panel in the screen's middle.
import type Phaser from 'phaser';
import { app } from '../app.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { showBackground } from '../views/background.ts';
import { HubState } from './HubState.ts';

export abstract class TriviaStage extends HubState {
  protected readonly firstEnergy = save.ENERGY.inTrivia;
  protected bar!: Phaser.GameObjects.Container;
  protected panel!: Phaser.GameObjects.Container;

  protected setStage(): void {
    GlobalSettings.roundCase = 0;
    showBackground(this, 'bg_trivia');
    this.bar = this.add.container();
    this.hang(this.bar);
    this.showTopBar(this.bar);
    // The trivia has no levels, and those of the other quizzes don't count here.
    this.topBar.showLevel('1');
    this.panel = this.add.container();
    this.scaleToFit(this.panel);
  }

  /** Stores energy at the moment when it is won. The top bar counts it only from `payOut` on. */
  protected win(energy: number): void {
    this.keepEnergy(energy);
    GlobalSettings.winTrivia += energy;
  }

  /** Shows the win in the top bar, on the way out. The next screen's top bar shows it arriving. */
  protected payOut(): void {
    const { winTrivia } = GlobalSettings;
    this.showEnergy();
    Object.assign(GlobalSettings, { winTrivia: 0, freshEnergy: winTrivia });
    app.appMetricaReportEvent('Trivia', { winEnergy: winTrivia });
  }
}
