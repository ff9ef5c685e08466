// The kit's layout aid under the farm's own names. In the console, `gc.debug.debugSprite(thing)` makes a
// thing movable, and `gc.debug.debugText` tells where it was moved to.
import type { State } from '../../kit/screen/state.ts';

type Sprite = State['debugSpr'];

export class DebugHelper {
  constructor(private readonly state: State) {}

  get spriteForDebug(): Sprite {
    return this.state.debugSpr;
  }

  get debugText(): string {
    return `Debug output:${this.state.debugRes.replace('Debug:', '').trimEnd()}`;
  }

  debugSprite(sprite?: Sprite): void {
    if (sprite) void this.state.ds(sprite);
  }
}
