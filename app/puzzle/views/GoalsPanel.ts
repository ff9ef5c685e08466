// The panel with a level's goals: what is to be collected, and how much of it is left.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { type Goal, isFor } from '../rules/level/record.ts';
import { lettering } from './lettering.ts';
import { goalFrame } from './looks.ts';

export interface GoalLeft extends Goal {
  cid: number;
  count: number;
}

/** Where the panel hangs: in a row over the field, in a column beside it, or in a row in a window. */
export type GoalsLayout = 'top' | 'side' | 'window';

type Place = readonly [x: number, y: number];

/** The middles of the icons and of the lines between them, for one, two and three goals. */
const PLACES: Record<GoalsLayout, readonly { icons: readonly Place[]; lines: readonly Place[] }[]> = {
  top: [
    { icons: [[95, 17]], lines: [] },
    { icons: [[20, 17], [140, 17]], lines: [[100, 17]] }, // biome-ignore format: a table
    { icons: [[-10, 17], [80, 17], [173, 17]], lines: [[56, 17], [147, 17]] }, // biome-ignore format: a table
  ],
  side: [
    { icons: [[0, 75]], lines: [] },
    { icons: [[0, 10], [0, 130]], lines: [[0, 86]] }, // biome-ignore format: a table
    { icons: [[0, -20], [0, 65], [0, 153]], lines: [[0, 39], [0, 126]] }, // biome-ignore format: a table
  ],
  window: [
    { icons: [[100, 25]], lines: [] },
    { icons: [[25, 25], [155, 25]], lines: [[111, 21]] }, // biome-ignore format: a table
    { icons: [[-5, 25], [95, 25], [198, 25]], lines: [[67, 21], [169, 21]] }, // biome-ignore format: a table
  ],
};

const ICON = { top: 40, side: 40, window: 50 };
const NUMBER = { top: [43, 1], side: [0, 35], window: [50, 2] } as const;
/** The font size of a number, and its greatest width. */
const FONT = { top: [27, 42], side: [24, 56], window: [33, 42] } as const;
const INK = { stroke: '#4a2411', strokeThickness: 6 };

interface Entry {
  icon: Phaser.GameObjects.Image;
  number: Phaser.GameObjects.Text;
  tick: Phaser.GameObjects.Image | undefined;
  left: number;
}

export class GoalsPanel {
  readonly root: Phaser.GameObjects.Container;
  private readonly entries = new Map<number, Entry>();

  constructor(
    private readonly state: State,
    private readonly goals: readonly GoalLeft[],
    private readonly layout: GoalsLayout,
  ) {
    this.root = state.add.container(0, 0);
    const { icons, lines } = PLACES[layout][Math.min(goals.length, 3) - 1]!;
    for (const [x, y] of lines) {
      const line = state.add.image(x, y, 'ui01', layout === 'side' ? 'lineSepar2' : 'lineSepar');
      this.root.add(line);
    }
    for (const [i, goal] of goals.entries()) this.add(goal, icons[i]!);
  }

  /** The goals that a thing counts towards. */
  goalsFor(thing: number): number[] {
    return this.goals.filter((goal) => isFor(goal, thing)).map(({ cid }) => cid);
  }

  leftOf(cid: number): number {
    return this.entries.get(cid)?.left ?? 0;
  }

  /** Shows how much of a goal is left; once nothing is, a tick. */
  show(cid: number, left: number): void {
    const entry = this.entries.get(cid);
    if (!entry || entry.left === left) return;
    entry.left = left;
    fitLine(entry.number.setText(String(left)), FONT[this.layout][1]).setVisible(left > 0);
    if (left > 0) {
      entry.tick?.destroy();
      entry.tick = undefined;
      return;
    }
    if (entry.tick) return;
    const { x, y } = entry.number;
    const [dx, dy] = this.layout === 'side' ? [0, -2] : [10, -5];
    entry.tick = this.state.add.image(x + dx, y + dy, 'goals', 'goalMark');
    this.root.add(entry.tick);
    pop(entry.tick);
  }

  iconOf(cid: number): Phaser.GameObjects.Image | undefined {
    return this.entries.get(cid)?.icon;
  }

  private add(goal: GoalLeft, [x, y]: Place): void {
    const { state, layout } = this;
    const { cid, count } = goal;
    const icons = goalIcons(state, goal, { x, y, size: ICON[layout] });
    const [dx, dy] = NUMBER[layout];
    const style = lettering('title', FONT[layout][0], { ...INK });
    const number = state.write(x + dx, y + dy, String(count), style).setOrigin(0.5);
    fitLine(number, FONT[layout][1]);
    this.root.add([...icons, number]);
    this.entries.set(cid, { icon: icons[0]!, number, tick: undefined, left: count });
    if (count === 0) {
      this.entries.get(cid)!.left = -1;
      this.show(cid, 0);
    }
  }
}

/** How much smaller things are that add up to one goal: they share its square, each a little lower. */
const SHARE = 0.6;

/** The pictures of a goal in a square around (x, y). `most`: their greatest scale. */
export function goalIcons(
  state: State,
  { cid, goalCIDs = [cid] }: GoalLeft,
  { x, y, size, most = 1 }: { x: number; y: number; size: number; most?: number },
): Phaser.GameObjects.Image[] {
  const last = goalCIDs.length - 1;
  const side = last > 0 ? SHARE * size : size;
  return goalCIDs.map((thing, i) => {
    const aside = last > 0 ? (size - side) * (i / last - 0.5) : 0;
    const icon = state.add.image(x + aside, y + aside, 'tiles01', goalFrame(thing));
    return icon.setScale(Math.min(most, side / Math.max(icon.width, icon.height)));
  });
}
