// The farm on the screen.
import { State } from '../../kit/screen/state.ts';
import type { Stage } from '../rules/stage.ts';
import { language, openFarm } from '../session.ts';
import type { Screen } from '../views/screen.ts';
import { setStage } from '../views/stage.ts';

export class Game extends State implements Screen {
  readonly language = language;
  farm!: Screen['farm'];
  stage!: Stage;

  create(): void {
    this.farm = openFarm(this.page);
    this.stage = setStage(this);
    this.farm.actionInitComponents();
    void this.page.pictures.load(this.scene.key, this.comingSoon());
  }

  /** What isn't seen at first, but soon. A newcomer's first levels follow each other closely. */
  private comingSoon(): string[] {
    const { complete } = this.farm.tutorial.tutorialSteps.state;
    const celebrations = ['levelUp', 'levelUpLight', 'ladder', 'ladderLight', 'meadowPattern'];
    return ['portraits', 'planting', ...(complete ? [] : ['improving', ...celebrations])];
  }

  override update(): void {
    this.farm.actionStateUpdate();
  }
}
