// Shows the level's goals for about two seconds before it begins.
import type Phaser from 'phaser';
import { fitLine } from '../../../kit/screen/fit-line.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { texts } from '../../session.ts';
import { type GoalLeft, goalIcons } from '../GoalsPanel.ts';
import { lettering } from '../lettering.ts';
import { levelSize } from './size.ts';

const PLATE = { width: 288, height: 225, scale: 0.67 };
const ROW_SCALE = 0.75;
/** The alpha that the popup starts with: with 0 it would take no taps. */
const UNSEEN = 0.01;
/** The greatest width of a row's words. */
const ROOM = 114;
const ARRIVES = { after: 400, ms: 250 };
const LEAVES = { after: 1500, ms: 250, by: 100 };

/** Shows the goals. Calls `onEnd` once when they have gone, by themselves or after a tap. */
export function showGoals(state: State, goals: readonly GoalLeft[], onEnd: () => void): void {
  const { add, page, tweens } = state;
  const veil = add.rectangle(0, 0, 1, 1, 0, 0).setOrigin(0).setInteractive();
  const popup = add.container(0, 0, [plate(state), title(state), ...goals.map(row(state, goals))]);
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    tweens.killTweensOf(popup);
    popup.destroy();
    veil.destroy();
    onEnd();
  };
  state.place(popup, () => {
    const { realWidth, realHeight } = page.scale;
    veil.setScale(realWidth, realHeight);
    popup.setPosition(realWidth / 2, realHeight / 2).setScale(Math.max(1, levelSize(page.scale)));
  });
  tap(popup.setSize(PLATE.width, PLATE.height), 'goalsBeforeStart', end, { on: 'press' });
  const { scale, x } = popup;
  popup.setAlpha(UNSEEN).setScale((1.5 * page.scale.realWidth) / PLATE.width, scale);
  const quick = { targets: popup, ease: 'Quad.easeOut' };
  tweens.chain({
    tweens: [
      { ...quick, delay: ARRIVES.after, scaleX: scale, alpha: 1, duration: ARRIVES.ms },
      { ...quick, delay: LEAVES.after, x: x - LEAVES.by, alpha: 0, duration: LEAVES.ms },
    ],
    onComplete: end,
  });
}

const plate = (state: State): Phaser.GameObjects.Image =>
  state.add.image(0, 0, 'ui01', 'goalsBeforeStartBg').setScale(PLATE.scale);

const title = (state: State): Phaser.GameObjects.Text =>
  state
    .write(0, -70, texts.goals, lettering('title', 32, { stroke: '#4a2411', strokeThickness: 6 }))
    .setOrigin(0.5);

const row =
  (state: State, goals: readonly GoalLeft[]) =>
  (goal: GoalLeft, i: number): Phaser.GameObjects.Container => {
    const spacing = goals.length < 3 ? 47 : 42;
    const frame = state.add.image(0, 0, 'ui01', 'buyUnitUIBg').setScale(ROW_SCALE);
    const icons = goalIcons(state, goal, { x: -58, y: 0, size: 40, most: 0.45 });
    const style = lettering('title', 24, { stroke: '#4a2411', strokeThickness: 5 });
    const words = state.write(-28, 0, texts.collect + goal.count, style).setOrigin(0, 0.5);
    fitLine(words, ROOM);
    return state.add.container(0, 10 + (i - (goals.length - 1) / 2) * spacing, [frame, ...icons, words]);
  };
