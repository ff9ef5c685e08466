// Plays scripts: what the screen shows step by step, written in the order in which the player sees it.
// Unlike a clock's coroutines, whose functions call `resume`, a script yields functions that are polled:
//
//   *win() {
//     this.shouts.win();
//     yield 2500;                            // milliseconds
//     yield () => !this.field.isFalling;     // until this is true
//     yield* this.bombs();
//   }

export type Script = Generator<number | (() => boolean), void>;

export class ScriptRunner {
  private script: Script | undefined;
  private wait: number | (() => boolean) = 0;

  get isPlaying(): boolean {
    return this.script !== undefined;
  }

  /** Begins the script at once, in place of the one that is running. */
  play(script: Script): void {
    this.script = script;
    this.wait = 0;
    this.update(0);
  }

  update(ms: number): void {
    let left = ms;
    while (this.script) {
      if (typeof this.wait === 'number') {
        if (this.wait > left) {
          this.wait -= left;
          return;
        }
        left -= this.wait;
      } else if (!this.wait()) return;
      const { script } = this;
      const { done, value } = script.next();
      // The script may have begun another one in its place.
      if (script !== this.script) return;
      if (done) this.script = undefined;
      else this.wait = value;
    }
  }
}
