// The kit's layout aid under the farm's own names. In the console, `d.debugSprite('uiShops')` makes that icon
// movable, and `d.debugText` tells where it was moved to; `g.game` is the running screen.
import type { State } from '../../kit/screen/state.ts';

export class DebugHelper {
  constructor(private readonly state: State) {}

  get spriteForDebug(): State['debugSpr'] {
    return this.state.debugSpr;
  }

  get debugText(): string {
    return `Debug output:${this.state.debugRes.replace('Debug:', '').trimEnd()}`;
  }

  debugSprite(sprite?: Parameters<State['ds']>[0]): void {
    if (sprite) void this.state.ds(sprite);
  }
}
