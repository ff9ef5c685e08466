// How coins, gems and other things fly from where they are earned to where they are counted.
import { PlotPositionTable } from '../field/plots/positions.ts';
import type { PlaceName } from '../places.ts';

/** The spot of a thing's middle, counted from the place of a group or from the middle of the screen. */
export type Anchor = readonly [group: PlaceName | 'middle', x: number, y: number];

export interface Flight {
  from: Anchor;
  to: Anchor;
  /** How far to the right of `from`, and below it, a thing may start at random. */
  strewn?: readonly [x: number, y: number];
  /** The thing's scale at first, after a tenth of a second, after another, and in the end. */
  sizes: readonly [number, number, number, number];
  /** How long the last change of scale takes, in milliseconds; by default as long as the flight. */
  settles?: number;
  waits?: number;
  flies?: number;
  /** How many things fly one after another, and the milliseconds before each; by default one at once. */
  shower?: readonly [count: number, after: number];
}

const COINS: Anchor = ['uiIndicators', 21, 21];
const GEMS: Anchor = ['uiIndicators', 21, 120];
const SEEDS: Anchor = ['uiIndicators', 18, 165];
const LADDER: Anchor = ['level', 14, -426];
/** Beyond the upper left corner: the tasks hide the counters that things would fly to. */
const AWAY: Anchor = ['task', -386, -886];

const STREWN = [60, 50] as const;
const PLOT = [100, 50] as const;
const MANY = [21, 100] as const;
const GROWS = [0, 1.5, 1.3, 1] as const;

const plotAnchor = (plot: number, x: number, y: number): Anchor => {
  const spot = PlotPositionTable[plot]!;
  return ['farm', spot.x + x, spot.y + y];
};

/** A spot in the row of a daily task. The uppermost row has slot 0. */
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
  /** The farm girl's thanks to a player who lets her send messages. */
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
