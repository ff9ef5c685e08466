// Remembers whether the phone was shaken and how it is held, for puzzles that look from time to time.
import type { Shell } from '../../kit/outside/shell/shell.ts';
import type { Motion } from '../../kit/rules/motion.ts';
import { report } from './reports.ts';

/** How the phone is held. `z` is missing until the first reading. */
export type Pull = Pick<Motion, 'x' | 'y'> & Partial<Motion>;

/**
 * Calls `onShake` at each shake. The returned function ends the watch.
 * `timeout`: shortest time between two shakes that count, in milliseconds.
 */
export function watchShakes(shell: Shell, onShake: () => void, timeout: number): () => void {
  report('devicemotion', { enabled: String(shell.feelsMotion) });
  return shell.onShake(onShake, { threshold: 5, timeout });
}

export class MotionHandler {
  /** True once the phone was shaken. The code that reacts to it sets it back to false. */
  shakeDispatch = false;
  /** How the phone is held; null while nothing watches it. */
  acceleration: Pull | null = null;
  private stopShakes = () => {};
  private stopMotion = () => {};

  constructor(private readonly shell: Shell) {}

  startWatchShake(timeout = 1000): void {
    this.stopShakes();
    this.shakeDispatch = false;
    const onShake = () => {
      this.shakeDispatch = true;
    };
    this.stopShakes = watchShakes(this.shell, onShake, timeout);
  }

  stopWatchShake(): void {
    this.stopShakes();
    this.forget();
  }

  startWatchMotion(): void {
    this.stopMotion();
    this.acceleration = { x: 0, y: 0 };
    this.stopMotion = this.shell.onMotion((motion) => {
      this.acceleration = motion;
    });
  }

  stopWatchMotion(): void {
    this.stopMotion();
    this.forget();
  }

  stop(): void {
    this.stopWatchShake();
    this.stopWatchMotion();
  }

  /** Forgets what both watches have noticed. One that still runs notices the next shake or reading. */
  private forget(): void {
    this.shakeDispatch = false;
    this.acceleration = null;
  }
}
