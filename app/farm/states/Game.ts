// The state in which the farm is played: it builds all views and runs the farm frame by frame.
import { State } from '../../kit/screen/state.ts';
import type { Stage } from '../rules/stage.ts';
import { language, openFarm } from '../session.ts';
import { DebugHelper } from '../views/DebugHelper.ts';
import type { Screen } from '../views/screen.ts';
import { setStage } from '../views/stage.ts';

/** Sheets fetched as soon as the farm is open: the portraits of the kinds, and the boards of the plots. */
const SOON = ['portraits', 'planting', 'improving'];
/** Sheets that celebrate a new level. Newcomers get them early, since their first levels come quickly. */
const SOON_CELEBRATED = ['levelUp', 'levelUpLight', 'ladder', 'ladderLight', 'meadowPattern'];

export class Game extends State implements Screen {
  readonly language = language;
  farm!: Screen['farm'];
  stage!: Stage;

  create(): void {
    this.farm = openFarm(this.page);
    this.stage = setStage(this);
    this.farm.actionInitComponents();
    Object.assign(globalThis, { d: new DebugHelper(this), g: { game: this } });
    this.fetchMore();
  }

  /** The button that was tapped has left with the farm girl by now: the house that called her shakes in its place. */
  override onLoadFailed(): boolean {
    this.stage.ui.uiTests.refuse();
    return false;
  }

  private fetchMore(): void {
    const { complete } = this.farm.tutorial.tutorialSteps.state;
    const sheets = complete ? SOON : [...SOON, ...SOON_CELEBRATED];
    void this.page.pictures.loadWithRetry(this.scene.key, sheets);
  }

  override update(): void {
    this.farm.actionStateUpdate();
  }
}
