// Keeps one view for each plot. Views on nearer plots lie over those further back.
import type Phaser from 'phaser';
import { depthOf } from '../field/plots/positions.ts';

export class PlotSlots<View extends Phaser.GameObjects.Container> {
  private readonly views = new Map<number, View>();

  constructor(private readonly group: Phaser.GameObjects.Container) {}

  get all(): View[] {
    return [...this.views.values()];
  }

  get(plot: number): View | undefined {
    return this.views.get(plot);
  }

  put(plot: number, view: View): void {
    const behind = [...this.views.keys()].filter((other) => depthOf(other) > depthOf(plot)).length;
    this.views.get(plot)?.destroy();
    this.views.set(plot, view);
    this.group.addAt(view, behind);
  }

  clear(): void {
    for (const view of this.all) view.destroy();
    this.views.clear();
  }
}
