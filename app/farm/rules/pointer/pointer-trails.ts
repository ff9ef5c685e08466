import { shown } from '../module.ts';

export class PointerTrails extends shown('Trail', ({ pointer }) => pointer.pointerTrails) {
  readonly state = { active: true };

  /** The line behind the finger moves on by a frame. */
  updateTrail(): void {
    this.view.updateTrail();
  }
}
