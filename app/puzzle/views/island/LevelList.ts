// The list of all levels by number, for testers: a tap on a level opens it.
import type Phaser from 'phaser';
import { ScrollList } from '../../../kit/screen/ScrollList.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { lettering } from '../lettering.ts';

/** A list of levels under a title, each given by the number of its record. */
export interface LevelMap {
  title: string;
  levels: readonly number[];
}

type Container = Phaser.GameObjects.Container;

const TOP = 70;
/** Room below the list, for the island's large buttons. */
const FOOT = 90;
const BESIDE = 20;
/** The space between two maps. */
const GAP = 25;
const TITLE = 40;
const CELL = { size: 40, across: 50, down: 60 };
const COLUMNS = 15;
/** Rows of a map. The last one holds all remaining levels, and scrolls to the right. */
const ROWS = 14;

export class LevelList {
  readonly group: Container;
  private readonly list: ScrollList;

  constructor(
    private readonly state: State,
    maps: readonly LevelMap[],
    private readonly start: (levelCID: number) => void,
  ) {
    this.list = new ScrollList(state, this.window);
    this.group = this.list.group;
    let first = 0;
    for (const { title, levels } of maps) {
      this.addMap(title, levels, first);
      first += levels.length;
    }
    state.place(this.group, () => this.list.fit(this.window));
  }

  private get window() {
    const { realWidth, realHeight } = this.state.page.scale;
    return { x: 0, y: TOP, width: realWidth, height: realHeight - TOP - FOOT };
  }

  private addMap(title: string, levels: readonly number[], first: number): void {
    const { state, list } = this;
    const name = state.write(BESIDE, GAP, title, lettering('title', 26)).setOrigin(0, 0.5);
    list.add(state.add.container(0, 0, name), GAP + TITLE - CELL.size / 2);
    const buttons = levels.map((levelCID, i) => this.button(levelCID, first + i + 1));
    for (let row = 0; row < ROWS - 1 && row * COLUMNS < buttons.length; row++) {
      const cells = buttons.slice(row * COLUMNS, (row + 1) * COLUMNS);
      for (const [column, cell] of cells.entries()) cell.setX(2 * BESIDE + column * CELL.across);
      list.add(state.add.container(0, 0, cells), CELL.down);
    }
    const rest = buttons.slice((ROWS - 1) * COLUMNS);
    if (rest.length > 0) list.add(this.longRow(rest), CELL.down);
  }

  private longRow(cells: readonly Container[]): Container {
    const { state } = this;
    const window = () => ({ x: 0, y: 0, width: this.window.width, height: CELL.down });
    const row = new ScrollList(state, window(), { way: 'across' });
    for (const cell of cells) row.add(cell.setX(2 * BESIDE), CELL.across);
    state.place(row.group, () => row.fit(window()));
    return state.add.container(0, 0, row.group);
  }

  /** A level's button, placed by its middle. */
  private button(levelCID: number, number: number): Container {
    const { state } = this;
    const write = (y: number, words: number, size: number) =>
      state.write(0, y, String(words), lettering('title', size, { shadow: {} })).setOrigin(0.5);
    const square = state.add.rectangle(0, 0, CELL.size, CELL.size, 0x2f7eb3).setRounded(6);
    const cell = state.add.container(0, CELL.size / 2, [
      square,
      write(-4, number, number < 100 ? 24 : 20),
      write(11, levelCID, 11),
    ]);
    return tap(cell.setSize(CELL.size, CELL.size), `level${number}`, () => this.start(levelCID));
  }
}
