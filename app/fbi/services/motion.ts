// Whether the phone was shaken, and how it is held: puzzles look now and then.
import type { Shell } from '../../kit/outside/shell/shell.ts';
import type { Motion } from '../../kit/rules/motion.ts';
import { report } from './reports.ts';

/** Before the first reading nothing is known of `z`. */
export type Pull = Pick<Motion, 'x' | 'y'> & Partial<Motion>;

/** The makers hear of each watch. `timeout`: between two shakes that count, in milliseconds. */
export function watchShakes(shell: Shell, onShake: () => void, timeout: number): () => void {
  report('devicemotion', { enabled: String(shell.feelsMotion) });
  return shell.onShake(onShake, { threshold: 5, timeout });
}

export class MotionHandler {
  /** The phone was shaken. Whoever acts on it clears it. */
  shakeDispatch = false;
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

  /** Nobody looks any more: the next puzzle begins at rest. */
  stop(): void {
    this.stopWatchShake();
    this.stopWatchMotion();
  }

  /** A watch that still runs hears of the next shake, and of how the phone is held then. */
  private forget(): void {
    this.shakeDispatch = false;
    this.acceleration = null;
  }
}
