// Where the nine plots lie. Rows follow each other to the upper right, the plots of a row to the upper left.
import type { Area } from '../../../../kit/screen/area.ts';
import { nine } from '../../../rules/plots.ts';

export interface Spot {
  x: number;
  y: number;
}

/** The middle of each plot, from the farm's own origin. */
export const PlotPositionTable: readonly Spot[] = nine((plot) => {
  const [row, step] = [Math.floor(plot / 3), plot % 3];
  return { x: 212 + 115 * row - 64 * step, y: 370 - 65 * row - 96 * step };
});

/** How far back a plot lies. What stands on it is covered by what stands on plots further in front. */
export const depthOf = (plot: number): number => Math.floor(plot / 3) + (plot % 3);

/** The size of the box around each plot's ground. */
export const PLOT = { width: 188, height: 116 };

/** The corners of the area in which a plot takes taps. */
export const PlotArea: Area = [
  [94, 0],
  [188, 58],
  [94, 116],
  [0, 58],
];
