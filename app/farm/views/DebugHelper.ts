// For whoever places things: `gc.debug.debugSprite(thing)` in the console lets a finger drag it and the arrow keys push
// it, pixel by pixel. `gc.debug.debugText` tells where it is.
import type Phaser from 'phaser';
import { drag } from '../../kit/screen/drag.ts';
import type { State } from '../../kit/screen/state.ts';

type Sprite = Phaser.GameObjects.Image;

const PUSHES = { LEFT: [-1, 0], RIGHT: [1, 0], UP: [0, -1], DOWN: [0, 1] } as const;

export class DebugHelper {
  /** The one that was named or dragged last. */
  spriteForDebug: Sprite | null = null;
  debugText = 'Debug output:';
  private debugEnabled = false;

  constructor(private readonly state: State) {}

  debugSprite(sprite?: Sprite): void {
    if (!sprite) return;
    this.spriteForDebug = sprite;
    const tell = () => this.tell();
    const begins = () => {
      this.spriteForDebug = sprite;
      tell();
    };
    drag(sprite, sprite.name, { begins, moves: tell, ends: tell });
    if (!this.debugEnabled) this.listenToArrows();
  }

  private listenToArrows(): void {
    this.debugEnabled = true;
    for (const [key, [x, y]] of Object.entries(PUSHES)) {
      this.state.input.keyboard?.on(`keydown-${key}`, () => {
        this.spriteForDebug?.setPosition(this.spriteForDebug.x + x, this.spriteForDebug.y + y);
        this.tell();
      });
    }
  }

  private tell(): void {
    const { x = 0, y = 0 } = this.spriteForDebug ?? {};
    this.debugText = `Debug output: x: ${Math.round(x)} y: ${Math.round(y)}`;
  }
}
