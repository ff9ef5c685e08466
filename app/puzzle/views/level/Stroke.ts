// Follows the finger on the field: its way becomes a chain, tile by tile, with notes, arrows and rings on the
// cells that bombs will hit.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { type Finger, Grip, isHeld, listen, type Spot, spotBeside } from '../../../kit/screen/touch.ts';
import { canBeMatched } from '../../rules/chain/can-be-matched.ts';
import { findWay } from '../../rules/chain/find-way.ts';
import { isInField, isSame, type TilePos } from '../../rules/field/places.ts';
import type { LevelSession } from '../../rules/level/level-session.ts';
import { frameRate, mobileMode, testers } from '../../session.ts';
import { type Field, PITCH } from './Field.ts';

/** The border of each cell, in pixels, where a moving finger doesn't count: so it can pass diagonally. */
const MARGIN = mobileMode ? 5 : 8;
const STEP = 6;
/** Milliseconds for each tile that joins: one frame of a quick device. */
const EACH = 16;
const NOTES = 14;
const SPARKLES: Readonly<Record<number, string>> = {
  7: 'selectmatch1',
  10: 'selectmatch2',
  14: 'selectmatch3',
};

export interface StrokePlan {
  field: Field;
  session: LevelSession;
  /** Whether the field is at rest and the level still goes on. */
  canMatch: () => boolean;
  begins: () => void;
  /** Called when the chain has changed. `length` is how many tiles it would collect. */
  changes: (length: number) => void;
  ends: (matched: boolean, length: number) => void;
  /** Whether tiles that can't join get dark; a lesson darkens the field by its own rule. */
  dims: () => boolean;
}

export class Stroke {
  /** Cells that the finger has reached but the chain hasn't; the last is the one under the finger. */
  private way: TilePos[] = [];
  private spot = { x: 0, y: 0 };
  isSelecting = false;

  constructor(
    private readonly state: State,
    private readonly plan: StrokePlan,
  ) {
    listen(plan.field.ground, 'field', (finger) => this.begin(finger), {});
  }

  /** Tiles join one by one, however fast the finger is, and however slow the device. */
  update(ms: number): void {
    if (!this.isSelecting) return;
    if (!this.plan.canMatch()) {
      this.way = this.way.slice(-1);
      return;
    }
    for (let time = 0; time < ms && this.way[0]; time += EACH) {
      this.offer(this.way[0]);
      if (this.way.length > 1) this.way.shift();
    }
  }

  /** Follows a finger. Where it came down on words over the field, its way begins there: `from`. */
  begin(finger: Finger, from: Spot = finger): void {
    const { field, begins } = this.plan;
    if (isHeld(field.ground)) return;
    this.isSelecting = true;
    this.spot = this.spotOf(from);
    const cell = cellAt(this.spot, 0);
    this.way = cell ? [cell] : [];
    this.follow(this.spotOf(finger));
    begins();
    new Grip(field.ground, finger, {
      moves: () => this.follow(this.spotOf(finger)),
      ends: (isLifted) => this.end(isLifted),
    });
  }

  private spotOf(onScreen: Spot): Spot {
    return spotBeside(this.plan.field.links.root as Phaser.GameObjects.Container, onScreen);
  }

  /** Adds all cells on the way to `to`: a quick finger passes several between two reports. */
  private follow(to: Spot): void {
    const { x, y } = this.spot;
    const steps = Math.ceil(Math.hypot(to.x - x, to.y - y) / STEP);
    for (let i = 1; i <= steps; i += 1) {
      const cell = cellAt({ x: x + ((to.x - x) * i) / steps, y: y + ((to.y - y) * i) / steps }, MARGIN);
      const last = this.way.at(-1);
      if (cell && !(last && isSame(cell, last))) this.way.push(cell);
    }
    this.spot = to;
  }

  /** `isLifted` is false when the phone has taken the touch away: then the chain isn't matched. */
  private end(isLifted: boolean): void {
    const { field, session, canMatch, ends } = this.plan;
    if (canMatch()) for (const cell of this.way) this.offer(cell);
    this.isSelecting = false;
    this.way = [];
    const { length } = session.longMatch.drawn;
    const matched = isLifted && length > 0 && session.release();
    if (!isLifted) session.longMatch.clear(false);
    field.links.show([], 0, false);
    field.aims.show([]);
    if (!matched) this.takeBack(length);
    ends(matched, length);
  }

  /** Shows the field as it was before a chain that wasn't matched. */
  private takeBack(length: number): void {
    const { field } = this.plan;
    field.follow();
    for (const tile of field.shown) tile.choose(false);
    field.dim(() => false);
    for (let note = 1; note <= length; note += 1) this.play(`match${Math.min(note, NOTES)}`, 0.5);
  }

  private offer(cell: TilePos): void {
    const { longMatch, fieldData } = this.plan.session;
    const { length: before, [before - 1]: last } = longMatch.drawn;
    const way = testers.modeSpeedMatch ? findWay(fieldData, longMatch.drawn, cell) : [cell];
    const joined = way.every((step) => longMatch.offer(step));
    const { length } = longMatch.drawn;
    if (!joined && length === before) return;
    // A converter changes which tiles can join: even a lesson shows that.
    this.show((joined ? longMatch.last : last)?.isConverter);
    if (joined) this.sing(length, longMatch.tiles.length);
    else if (!last?.isBomber) this.play(`match${Math.min(before, NOTES)}`);
  }

  /** Plays the note of a tile that has joined. Notes climb with the chain's length. */
  private sing(length: number, all: number): void {
    this.play(`match${Math.min(length, NOTES)}`);
    if (length === 3) this.play('x');
    const sparkle = SPARKLES[all];
    if (sparkle) this.play(sparkle);
    if (this.plan.session.longMatch.last?.isConverter) this.play('converterpick');
  }

  private show(hasRecoloured = false): void {
    const { field, session, changes, dims } = this.plan;
    const { longMatch, fieldData } = session;
    const { drawn, tiles } = longMatch;
    field.follow();
    for (const tile of field.shown) tile.choose(drawn.includes(tile.data));
    const cells = drawn.map(({ pos }) => pos);
    field.links.show(cells, tiles.length, frameRate.animationGameOff);
    field.aims.show(longMatch.aimings.filter((pos) => field.floor.isCell(pos)));
    const colour = longMatch.getCurrentCID();
    if (dims() || hasRecoloured) field.dim(({ data }) => !canBeMatched(fieldData, data, colour));
    frameRate.updateFPS(this.state.game.loop.actualFps);
    changes(tiles.length);
  }

  private play(sound: string, volume = 1): void {
    this.state.page.sounds.play(sound, { volume });
  }
}

function cellAt({ x, y }: Spot, margin: number): TilePos | undefined {
  const pos = { col: Math.round(x / PITCH), row: Math.round(y / PITCH) };
  const reach = PITCH / 2 - margin;
  const isNear = Math.abs(x - pos.col * PITCH) <= reach && Math.abs(y - pos.row * PITCH) <= reach;
  return isNear && isInField(pos) ? pos : undefined;
}
