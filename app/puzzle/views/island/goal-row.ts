// A row with a level's goals, in a hollow of a window.
import type { State } from '../../../kit/screen/state.ts';
import { type GoalLeft, GoalsPanel } from '../GoalsPanel.ts';

const WIDTH = 430;
const SCALE = 1.15;
/** Where the goals begin, seen from the window's middle, for one, two and three goals. */
const ASIDE = [-126, -118, -122];
const PIECES = 5;

/** The sheets with the pictures of these goals. */
export const sheetsOf = (goals: readonly GoalLeft[]): string[] =>
  goals.some(({ cid }) => cid > PIECES) ? ['pieces', 'obstacles'] : ['pieces'];

export const goalRow = (state: State, goals: readonly GoalLeft[], y: number, height: number) => [
  state.add.nineslice(0, y, 'ui02', 'panelSteps2', WIDTH, height),
  new GoalsPanel(state, goals, 'window').root
    .setScale(SCALE)
    .setPosition(ASIDE[goals.length - 1]! * SCALE, y - 25 * SCALE),
];
