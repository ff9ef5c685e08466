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
    // What flies and lies on cards isn't seen at first.
    void this.page.pictures.load(this.scene.key, ['portraits']);
  }

  override update(): void {
    this.farm.actionStateUpdate();
  }
}
