// Rings on the cells that bombs in the chain will hit.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { TilePos } from '../../rules/field/places.ts';

const SCALE = 0.9;
/** How far a ring turns in a sixtieth of a second, in radians. */
const TURN = 0.015;
const FRAME_MS = 1000 / 60;

export class Aims {
  readonly root: Phaser.GameObjects.Container;
  private readonly rings = new Map<string, Phaser.GameObjects.Image>();

  constructor(
    private readonly state: State,
    private readonly pitch: number,
  ) {
    this.root = state.add.container(0, 0);
  }

  /** Shows a ring on each of these cells. Rings that are already there go on turning. */
  show(cells: readonly TilePos[]): void {
    const wanted = new Map(cells.map((pos) => [`${pos.col}_${pos.row}`, pos]));
    for (const [key, ring] of this.rings) {
      if (wanted.has(key)) continue;
      ring.destroy();
      this.rings.delete(key);
    }
    for (const [key, { col, row }] of wanted) {
      if (this.rings.has(key)) continue;
      const ring = this.state.add.image(col * this.pitch, row * this.pitch, 'tiles01', 'dottedCircle');
      this.root.add(ring.setScale(SCALE));
      this.rings.set(key, ring);
    }
  }

  update(ms: number): void {
    for (const ring of this.rings.values()) ring.rotation += (TURN * ms) / FRAME_MS;
  }
}
