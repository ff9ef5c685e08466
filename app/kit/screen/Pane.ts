// A window in a panel: what lies behind it shows, and can be touched, within its edges only.
import Phaser from 'phaser';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export class Pane extends Phaser.GameObjects.CustomContext {
  /** `edges` are in the pixels of the panel that the pane lies in. */
  constructor(
    scene: Phaser.Scene,
    public edges: Box,
    behind: Phaser.GameObjects.GameObject[],
  ) {
    super(scene, 0, 0, behind, (context) => {
      const { left, right, top, bottom } = this.onCanvas;
      context.setScissorBox(left, top, right - left, bottom - top);
    });
    scene.add.existing(this);
  }

  /** Whether a spot lies within its edges. */
  frames(x: number, y: number): boolean {
    const { edges } = this;
    return x >= edges.x && y >= edges.y && x <= edges.x + edges.width && y <= edges.y + edges.height;
  }

  /** The edges on the canvas, in whole pixels, wherever camera and panels have moved them. */
  private get onCanvas(): Record<'left' | 'right' | 'top' | 'bottom', number> {
    const { matrixCombined, scrollX, scrollY } = this.scene.cameras.main;
    const { x, y, width, height } = this.edges;
    const toCanvas = new Phaser.GameObjects.Components.TransformMatrix();
    toCanvas.copyWithScrollFactorFrom(
      matrixCombined,
      scrollX,
      scrollY,
      this.scrollFactorX,
      this.scrollFactorY,
    );
    toCanvas.multiply(this.getWorldTransformMatrix());
    const corner = toCanvas.transformPoint(x, y);
    const opposite = toCanvas.transformPoint(x + width, y + height);
    return {
      left: Math.round(corner.x),
      top: Math.round(corner.y),
      right: Math.round(opposite.x),
      bottom: Math.round(opposite.y),
    };
  }
}
