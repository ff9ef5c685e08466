// Reads a phone's motion sensor: how the phone is held, and whether it is shaken.

/**
 * Acceleration along the screen's axes, with gravity, in m/s². A phone that lies on its back has 9.8 on z.
 */
export interface Motion {
  x: number;
  y: number;
  z: number;
}

/** Makes readings alike on all phones: an iPhone's have the opposite signs. */
export function motionOn(system: 'and' | 'ios', { x, y, z }: Motion): Motion {
  return system === 'ios' ? { x: 0 - x, y: 0 - y, z: 0 - z } : { x, y, z };
}

export interface ShakeChoice {
  /** How far two of the three axes have to jump from one reading to the next, in m/s²; 5 by default. */
  threshold?: number;
  /** Milliseconds after the start, and after each shake, in which no shake counts; 1000 by default. */
  timeout?: number;
}

export class ShakeDetector {
  private last: Motion | null = null;
  private readonly threshold: number;
  private readonly timeout: number;

  constructor(
    private countedAt: number,
    { threshold = 5, timeout = 1000 }: ShakeChoice = {},
  ) {
    this.threshold = threshold;
    this.timeout = timeout;
  }

  /** Takes the next reading, and returns whether it makes a shake. */
  feel(motion: Motion, now: number): boolean {
    const last = this.last ?? motion;
    this.last = motion;
    const jumps = (['x', 'y', 'z'] as const).filter(
      (axis) => Math.abs(motion[axis] - last[axis]) > this.threshold,
    );
    if (jumps.length < 2 || now - this.countedAt <= this.timeout) return false;
    this.countedAt = now;
    return true;
  }
}
