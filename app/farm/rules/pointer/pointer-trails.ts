import { shown } from '../module.ts';

export class PointerTrails extends shown('Trail', ({ pointer }) => pointer.pointerTrails) {
  readonly state = { active: true };

  /** Moves the line behind the finger on by a frame. */
  updateTrail(): void {
    this.view.updateTrail();
  }
}
