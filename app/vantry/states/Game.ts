// A round of the quiz.
import { State } from '../../kit/state.ts';

export class Game extends State {
  create(): void {
    this.time.delayedCall(1000, () => this.page.go('MainMenu'));
  }
}
