// Finds out whether the device is too slow for mere decoration. Once it is, that holds for the whole visit.

const SLOW = 12;
const ENOUGH = 10;

export class FrameRate {
  private slowSamples = 0;

  /** Call this with the frame rate now and then, in frames a second. */
  updateFPS(frames: number): void {
    if (frames < SLOW) this.slowSamples += 1;
  }

  get animationGameOff(): boolean {
    return this.slowSamples >= ENOUGH;
  }
}
