// The steps of the tutorial: what each one asks for, and what it gives.
import type { Game } from '../game.ts';

export interface Step {
  done(game: Game): boolean;
  /** Level points that are given when the step is reached. */
  gives?: number;
  /** Milliseconds until these points are given; at once by default. */
  after?: number;
  /** Level points from which the step is shown: by then the player has taken the reward of its new level. */
  points?: number;
  /** The sign that shows the way: a hand, or a mark on the ground or the icon that is to be tapped. */
  hint?: 'hand' | 'ground' | 'icon';
  /** The plot to be opened. Its mark shows only while the player can pay for it. */
  plot?: number;
  /** True if the step's text ends with the name of what grows on the first plot. */
  namesUnit?: boolean;
}

const opened =
  (plot: number) =>
  ({ farm }: Game) =>
    Boolean(farm.plots.plotWidgets.state.widgets[plot]!.plotType);

const owns =
  (coins: number) =>
  ({ ui }: Game) =>
    Number(ui.uiIndicators.state.coins.long) >= coins;

/** The level of the first plot that step 3 asks for. */
export const CROPS_ASKED = 5;

/** The steps by their number, from 1 on. */
export const STEPS: readonly (Step | null)[] = [
  null,
  { done: opened(0), hint: 'ground', plot: 0 },
  { done: owns(20), hint: 'hand' },
  {
    gives: 70,
    points: 71,
    hint: 'icon',
    namesUnit: true,
    done({ farm }) {
      const upgrade = farm.plots.plotUpgrades.state.upgrades[0]!;
      return upgrade.plotType !== undefined && upgrade.cropsPlanted >= CROPS_ASKED;
    },
  },
  { done: opened(1), hint: 'ground', plot: 1 },
  { done: owns(200) },
  {
    gives: 89,
    points: 161,
    hint: 'icon',
    namesUnit: true,
    done({ farm }) {
      const widget = farm.plots.plotWidgets.state.widgets[0]!;
      return widget.plotType !== undefined && widget.autoCollect;
    },
  },
  {
    gives: 79,
    after: 1300,
    points: 241,
    hint: 'icon',
    // The rain's panel was opened, and nothing is open any more.
    done: ({ tutorial, ui }) => tutorial.tutorialSteps.state.doSomething === 1 && !ui.uiCloses.state.active,
  },
  { done: opened(3), hint: 'ground', plot: 3 },
  { gives: 79, after: 300, points: 321, done: opened(4), hint: 'ground', plot: 4 },
  { gives: 89, after: 300, points: 411, done: opened(5), hint: 'ground', plot: 5 },
];

/** With this step the tutorial is complete. */
export const LAST_STEP = STEPS.length;
export const LAST_GIFT = { gives: 99, after: 300 };
