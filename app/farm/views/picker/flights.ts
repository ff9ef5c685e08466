// How each thing flies from where it was earned to where it is counted. It stands on its middle.
import { PlotPositionTable } from '../field/plots.ts';
import type { PlaceName } from '../places.ts';

/** A spot of a group of the screen, or of the screen's own middle. */
export type Anchor = readonly [group: PlaceName | 'middle', x: number, y: number];

export interface Flight {
  from: Anchor;
  to: Anchor;
  /** They don't all start at one spot, but up to so far to the right and below. */
  strewn?: readonly [x: number, y: number];
  /** Its size at first, after a tenth of a second, after another, and at last. */
  sizes: readonly [number, number, number, number];
  /** How long the last change of size takes; as long as the flight unless told. */
  settles?: number;
  waits?: number;
  flies?: number;
  /** So many follow each other, each after so many milliseconds; one flies at once unless told. */
  shower?: readonly [count: number, after: number];
}

const COINS: Anchor = ['uiIndicators', 21, 21];
const GEMS: Anchor = ['uiIndicators', 21, 120];
const SEEDS: Anchor = ['uiIndicators', 18, 165];
const LADDER: Anchor = ['level', 14, -426];
/** Beyond the upper left corner: while the tasks are open no counter is there. */
const AWAY: Anchor = ['task', -386, -886];

const STREWN = [60, 50] as const;
const PLOT = [100, 50] as const;
const MANY = [21, 100] as const;
const GROWS = [0, 1.5, 1.3, 1] as const;

const plotAnchor = (plot: number, x: number, y: number): Anchor => {
  const spot = PlotPositionTable[plot]!;
  return ['farm', spot.x + x, spot.y + y];
};

/** The rows of the tasks, from the uppermost on. */
const aimAnchor = (slot: number, x: number): Anchor => ['task', x, -636 + 120 * slot];

export const FLIGHTS = {
  coinOfPlot: (plot: number): Flight => ({
    from: plotAnchor(plot, -50, -25),
    to: COINS,
    strewn: PLOT,
    sizes: [1, 1.5, 1.3, 1],
    waits: 50,
    flies: 500,
  }),
  coinsOfLadder: { from: LADDER, to: COINS, strewn: STREWN, sizes: GROWS, shower: MANY },
  coinsOfKennel: {
    from: ['farm', 414, 414],
    to: COINS,
    strewn: STREWN,
    sizes: GROWS,
    shower: MANY,
  },
  gemsOfLadder: {
    from: LADDER,
    to: GEMS,
    strewn: STREWN,
    sizes: [0, 1.5, 1.4, 1.3],
    shower: MANY,
  },
  /** Of the farm girl, who is allowed to write. */
  gemsOfThanks: (gems: number): Flight => ({
    from: ['popupGirls', 200, 0],
    to: GEMS,
    sizes: GROWS,
    settles: 1000,
    shower: [gems + 1, 100],
  }),
  gemsOfGift: (slot: number, gems: number): Flight => ({
    from: ['social', -130 + 132 * slot, -480],
    to: GEMS,
    sizes: GROWS,
    settles: 1000,
    shower: [gems + 1, 100],
  }),
  gemsOfTask: (slot: number): Flight => ({
    from: aimAnchor(slot, 21),
    to: AWAY,
    sizes: GROWS,
    settles: 1000,
    shower: [11, 100],
  }),
  key: {
    from: ['middle', 0, 0],
    to: ['uiChests', 54, 64],
    sizes: [0, 2, 1.3, 1],
    flies: 500,
  },
  badgesOfPlot: (plot: number): Flight => ({
    from: plotAnchor(plot, -50, -25),
    to: ['uiLevels', 33, 32],
    strewn: PLOT,
    sizes: [1, 1.5, 1.3, 1.1],
    waits: 50,
    flies: 500,
    shower: [6, 50],
  }),
  badgesOfTask: (slot: number): Flight => ({
    from: aimAnchor(slot, 79),
    to: ['task', -386, -926],
    sizes: GROWS,
    settles: 1000,
    waits: 50,
    shower: [11, 100],
  }),
  seedsOfHarvest: {
    from: ['farm', 328, 435],
    to: SEEDS,
    strewn: [40, 10],
    sizes: [0, 1.5, 1, 0.7],
    shower: MANY,
  },
  seedsOfLadder: {
    from: ['level', 18, -405],
    to: SEEDS,
    strewn: STREWN,
    sizes: [0, 1.2, 1, 0.7],
    shower: MANY,
  },
  unitOfPlot: (plot: number): Flight => ({
    from: plotAnchor(plot, -34, -19),
    to: ['farm', 354, 490],
    strewn: [60, 10],
    sizes: [0, 2, 1, 0.7],
    flies: 500,
  }),
} satisfies Record<string, Flight | ((...told: never[]) => Flight)>;
