// The nine plots: they lie in three rows to the upper right, three steps to the upper left.
import type { Area } from '../../../kit/screen/area.ts';
import { nine } from '../../rules/plots.ts';

export interface Spot {
  x: number;
  y: number;
}

/** The middle of each plot, from the farm's own origin. */
export const PlotPositionTable: readonly Spot[] = nine((plot) => {
  const [row, step] = [Math.floor(plot / 3), plot % 3];
  return { x: 212 + 115 * row - 64 * step, y: 370 - 65 * row - 96 * step };
});

/** How far back it lies: what stands on it is covered by what stands further in front. */
export const depthOf = (plot: number): number => Math.floor(plot / 3) + (plot % 3);

/** How much of the land each takes. */
export const PLOT = { width: 188, height: 116 };

/** Where it answers to a finger. */
export const PlotArea: Area = [
  [94, 0],
  [188, 58],
  [94, 116],
  [0, 58],
];
