// A list of rows in a window, which a finger pulls up and down, or from side to side.
//
//   const list = new ScrollList(state, { x: 20, y: 120, width: 320, height: 450 }, { gap: 10 });
//   for (const friend of friends) list.add(rowOf(friend), 90);
//   panel.add(list.group);
//
// Things in a row can be tapped as anywhere else. A finger that pulls the list taps nothing.
import Phaser from 'phaser';
import { type Box, Pane } from './Pane.ts';
import { Roll } from './roll.ts';
import type { State } from './state.ts';
import { type Finger, Grip, letGo, spotBeside } from './touch.ts';

export interface ListChoice {
  /** The direction in which the rows follow each other; "down" by default. */
  way?: 'down' | 'across';
  /** Space between two rows. */
  gap?: number;
  /** How far a finger can pull the list beyond its ends before it springs back; 100 by default. */
  overflow?: number;
  /** Called with the list's position whenever it moves. */
  onScroll?: (position: number) => void;
}

type Row = Phaser.GameObjects.Container | Phaser.GameObjects.Image | Phaser.GameObjects.Text;

/** How far a finger has to move to pull the list instead of tapping a row, in the list's own pixels. */
const PULLS = 8;
/** How far a row's picture may reach over its neighbours, in the list's own pixels. */
const OVERLAP = 100;

export class ScrollList {
  readonly group: Pane;
  private readonly strip: Phaser.GameObjects.Container;
  private readonly rows: { row: Row; from: number; to: number }[] = [];
  private readonly roll: Roll;
  private readonly axis: 'x' | 'y';
  private readonly side: 'width' | 'height';
  private isPulled = false;

  /** `window` is where the rows show, in the pixels of the panel that the list lies in. */
  constructor(
    private readonly state: State,
    window: Box,
    private readonly choice: ListChoice = {},
  ) {
    [this.axis, this.side] = choice.way === 'across' ? ['x', 'width'] : ['y', 'height'];
    this.roll = new Roll(choice.overflow ?? 100);
    this.strip = state.add.container(window.x, window.y);
    this.group = new Pane(state, window, [this.strip]);
    // Lets a finger pull the list by the gaps between its rows, too.
    this.group.setInteractive({
      hitArea: this.group,
      hitAreaCallback: (pane: Pane, x: number, y: number) => pane.frames(x, y),
    });
    const { POINTER_DOWN, POINTER_WHEEL } = Phaser.Input.Events;
    const { UPDATE } = Phaser.Scenes.Events;
    state.input.on(POINTER_DOWN, this.touch, this).on(POINTER_WHEEL, this.wheel, this);
    state.events.on(UPDATE, this.step, this);
    this.group.once(Phaser.GameObjects.Events.DESTROY, () => {
      state.input.off(POINTER_DOWN, this.touch, this).off(POINTER_WHEEL, this.wheel, this);
      state.events.off(UPDATE, this.step, this);
    });
  }

  /** Adds a row after the others. It begins at its own upper left corner, and is `length` pixels long. */
  add(row: Row, length: number): void {
    const from = this.rows.length && this.length + (this.choice.gap ?? 0);
    row[this.axis] += from;
    this.strip.add(row);
    this.rows.push({ row, from, to: from + length });
    this.measure();
  }

  /** Gives the list another window, when the screen has changed. */
  fit(window: Box): void {
    this.group.edges = window;
    this.strip.setPosition(window.x, window.y);
    this.measure();
  }

  /** The positions where the list rests at its two ends. They change with each row and each window. */
  get ends(): { first: number; last: number } {
    return this.roll.ends;
  }

  /** How far the list has been pulled: 0 shows its beginning. Code may tween it, also beyond the ends. */
  get position(): number {
    return this.roll.position;
  }

  set position(position: number) {
    this.roll.stop();
    this.roll.position = position;
    this.scrolled();
  }

  private get length(): number {
    return this.rows.at(-1)?.to ?? 0;
  }

  private measure(): void {
    this.roll.ends = { first: 0, last: Math.max(0, this.length - this.group.edges[this.side]) };
    this.show();
  }

  /** Moves the rows to their places, and draws only those that the window shows. */
  private show(): void {
    const { position, group, axis, side } = this;
    this.strip[axis] = group.edges[axis] - position;
    const end = position + group.edges[side];
    for (const { row, from, to } of this.rows)
      row.setVisible(to + OVERLAP > position && from - OVERLAP < end);
  }

  private step(_time: number, passed: number): void {
    if (!this.roll.isFree) return;
    this.roll.step(passed);
    this.scrolled();
  }

  private scrolled(): void {
    this.show();
    this.choice.onScroll?.(this.position);
  }

  private touch(finger: Finger, [touched]: Phaser.GameObjects.GameObject[]): void {
    if (!this.holds(touched) || this.isPulled || Grip.isTaken(finger)) return;
    const { roll, group, strip, axis } = this;
    const wasRolling = roll.isFree;
    // If a thumb rests on the list, the next finger takes over.
    letGo(group);
    this.state.tweens.killTweensOf(this);
    roll.stop();
    const spot = () => spotBeside(strip, finger)[axis];
    let start = spot();
    const grip = new Grip(group, finger, {
      moves: () => {
        const pulled = start - spot();
        if (!this.isPulled && Math.abs(pulled) < PULLS) return;
        if (!this.isPulled) {
          start -= Math.sign(pulled) * PULLS;
          take();
        }
        roll.pull(start - spot(), finger.moveTime);
        this.scrolled();
      },
      ends: (isLifted) => {
        this.isPulled = false;
        roll.letGo(isLifted ? finger.upTime : Number.POSITIVE_INFINITY);
      },
    });
    const take = () => {
      this.isPulled = true;
      grip.take();
    };
    // A touch that stops a rolling list means just that, and taps no row.
    if (wasRolling) take();
  }

  private wheel(
    _mouse: Finger,
    [touched]: Phaser.GameObjects.GameObject[],
    _x: number,
    turned: number,
  ): void {
    if (!this.holds(touched)) return;
    this.position = Phaser.Math.Clamp(this.position + turned, this.ends.first, this.ends.last);
  }

  private holds(thing: Phaser.GameObjects.GameObject | undefined): boolean {
    for (let panel: typeof thing | null = thing; panel; panel = panel.parentContainer)
      if (panel === this.group) return true;
    return false;
  }
}
