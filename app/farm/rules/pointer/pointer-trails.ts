// The line that follows the finger.
import { shown } from '../module.ts';

export class PointerTrails extends shown('Trail', ({ pointer }) => pointer.pointerTrails) {
  readonly state = { active: true };

  /** Called at each frame. */
  updateTrail(): void {
    this.view.updateTrail();
  }
}
