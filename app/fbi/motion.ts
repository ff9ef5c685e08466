// The phone's motion sensor: whether it was shaken, and where it is pulled to.

/** Acceleration with gravity, in m/s², as an Android phone reports it. */
export interface Pull {
  x: number;
  y: number;
  /** Unknown until the first report. */
  z?: number;
}

/** An iPhone reports the same pull with the opposite sign. */
const SIGN = /iPhone|iPad|iPod|Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 0 ? -1 : 1;

/** A shake is so much change on two axes at once. */
const THRESHOLD = 5;
const TIMEOUT = 1000;

export class MotionHandler {
  /** The phone was shaken. Whoever acts on it clears it. */
  shakeDispatch = false;
  acceleration: Pull | null = null;
  private stopShakes = () => {};

  startWatchShake(threshold = THRESHOLD, timeout = TIMEOUT): void {
    this.stopWatchShake();
    let last: Pull | null = null;
    let since = performance.now();
    const feel = (event: DeviceMotionEvent) => {
      const pull = pullIn(event);
      const jumps = last
        ? (['x', 'y', 'z'] as const).filter((axis) => differs(pull, last!, axis, threshold))
        : [];
      last = pull;
      if (jumps.length < 2 || performance.now() - since <= timeout) return;
      since = performance.now();
      this.shakeDispatch = true;
    };
    window.addEventListener('devicemotion', feel);
    this.stopShakes = () => window.removeEventListener('devicemotion', feel);
  }

  stopWatchShake(): void {
    this.stopShakes();
    this.resetHandler();
  }

  startWatchMotion(): void {
    this.acceleration = { x: 0, y: 0 };
    window.addEventListener('devicemotion', this.handleMotion);
  }

  stopWatchMotion(): void {
    window.removeEventListener('devicemotion', this.handleMotion);
    this.resetHandler();
  }

  private readonly handleMotion = (event: DeviceMotionEvent): void => {
    this.acceleration = pullIn(event);
  };

  private resetHandler(): void {
    this.shakeDispatch = false;
    this.acceleration = null;
  }
}

function pullIn({ accelerationIncludingGravity: pull }: DeviceMotionEvent): Pull {
  return { x: SIGN * (pull?.x ?? 0), y: SIGN * (pull?.y ?? 0), z: SIGN * (pull?.z ?? 0) };
}

const differs = (one: Pull, other: Pull, axis: keyof Pull, by: number): boolean =>
  Math.abs((one[axis] ?? 0) - (other[axis] ?? 0)) > by;
