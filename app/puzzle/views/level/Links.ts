// The arrows that run from tile to tile of a chain. The longer the chain, the hotter they look.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { TilePos } from '../../rules/field/places.ts';

/** The arrows' look from each chain length on. `speed` is in pixels in a sixtieth of a second. */
const HEATS = [
  { from: 14, frame: 'mainLink4', speed: 2.8 },
  { from: 10, frame: 'mainLink3', speed: 2.1 },
  { from: 7, frame: 'mainLink2', speed: 1.6 },
  { from: 0, frame: 'mainLink', speed: 1 },
] as const;
const WIDTH = 24;
const LENGTH = 54;
const ASLANT = 1.2;
const FRAME_MS = 1000 / 60;

export class Links {
  readonly root: Phaser.GameObjects.Container;
  private readonly strips: Phaser.GameObjects.TileSprite[] = [];
  private heat: (typeof HEATS)[number] = HEATS[3];
  private shown = 0;

  constructor(
    private readonly state: State,
    private readonly pitch: number,
  ) {
    this.root = state.add.container(0, 0);
  }

  /** `length` also counts the tiles that bombs of the chain hit. */
  show(cells: readonly TilePos[], length: number, keepsHeat: boolean): void {
    if (!keepsHeat || this.shown === 0) this.heat = HEATS.find(({ from }) => length >= from)!;
    this.shown = Math.max(0, cells.length - 1);
    for (let i = 0; i < Math.max(this.shown, this.strips.length); i += 1) {
      this.strips[i]?.setVisible(i < this.shown);
      if (i < this.shown) this.lay(this.strip(i), cells[i]!, cells[i + 1]!);
    }
  }

  update(ms: number): void {
    const passed = (this.heat.speed * ms) / FRAME_MS;
    for (let i = 0; i < this.shown; i += 1) this.strips[i]!.tilePositionY += passed;
  }

  private strip(i: number): Phaser.GameObjects.TileSprite {
    const known = this.strips[i];
    if (known) return known;
    const strip = this.state.add
      .tileSprite(0, 0, WIDTH, LENGTH, 'tiles01', this.heat.frame)
      .setOrigin(0.5, 1);
    this.root.add(strip);
    this.strips[i] = strip;
    return strip;
  }

  private lay(strip: Phaser.GameObjects.TileSprite, from: TilePos, to: TilePos): void {
    const [across, down] = [to.col - from.col, to.row - from.row];
    strip
      .setFrame(this.heat.frame)
      .setPosition(from.col * this.pitch, from.row * this.pitch)
      .setAngle((Math.atan2(across, -down) * 180) / Math.PI);
    strip.height = (across !== 0 && down !== 0 ? ASLANT : 1) * LENGTH;
    strip.setOrigin(0.5, 1);
  }
}
