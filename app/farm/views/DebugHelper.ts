// The layout aid of every screen, by the farm's own names: `gc.debug.debugSprite(thing)` in the console, and
// `gc.debug.debugText` tells where it is.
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
