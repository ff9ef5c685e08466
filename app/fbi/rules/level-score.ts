// The score that a level is worth: it falls with every second and every wrong answer.

const START = 1000;
const WRONG = 50;
const TIP_HEARD = 100;

export class LevelScore {
  score = START;

  secondPassed(): void {
    this.decreaseScore(1);
  }

  answeredWrong(): void {
    this.decreaseScore(WRONG);
  }

  /** The player gains points for hearing the farmer out, whatever he had to say. */
  tipHeard(): void {
    this.score += TIP_HEARD;
  }

  private decreaseScore(by: number): void {
    this.score = Math.max(0, this.score - by);
  }
}
