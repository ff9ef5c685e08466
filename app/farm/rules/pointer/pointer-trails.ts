// The line that follows the finger.
import { withShowAndHide } from '../module.ts';

export class PointerTrails extends withShowAndHide('Trail', ({ pointer }) => pointer.pointerTrails) {
  readonly state = { active: true };

  /** Called at each frame. */
  updateTrail(): void {
    this.view.updateTrail();
  }
}
