// What the bonus trivia's two screens share: the studio, the top bar, and a panel in the screen's middle.
import type Phaser from 'phaser';
import { app } from '../app.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { showGround } from '../views/ground.ts';
import { HubState } from './HubState.ts';

export abstract class TriviaStage extends HubState {
  protected readonly firstEnergy = save.ENERGY.inTrivia;
  protected bar!: Phaser.GameObjects.Container;
  protected panel!: Phaser.GameObjects.Container;

  protected setStage(): void {
    GlobalSettings.roundCase = 0;
    showGround(this, 'bg_trivia');
    this.bar = this.add.container();
    this.hang(this.bar);
    this.showTopBar(this.bar);
    // The trivia has no levels, and those of the other quizzes don't count here.
    this.topBar.showLevel('1');
    this.panel = this.add.container();
    this.scaleToFit(this.panel);
  }

  /** Pays energy on the way out. The next screen's top bar shows it arriving. */
  protected payOut(won: number): void {
    this.keepEnergy(won);
    Object.assign(GlobalSettings, { winTrivia: 0, freshEnergy: won });
    app.appMetricaReportEvent('Trivia', { winEnergy: won });
  }
}
