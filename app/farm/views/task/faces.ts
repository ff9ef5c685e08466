// The two faces of a daily task: the task with its rewards, and the wait for a new task.
import type Phaser from 'phaser';
import { Bar } from '../../../kit/screen/bar.ts';
import { pulse, stars } from '../../../kit/screen/motions.ts';
import type { Amount } from '../../rules/amount.ts';
import { isCoinKind } from '../../rules/tables/tasks.ts';
import type { Aim, TaskTarget } from '../../rules/task/aim.ts';
import { capital } from '../../texts/kind-names.ts';
import { countdown, taskTitle } from '../../texts/sentences.ts';
import { build, picture, say, together, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { float, turn } from '../pieces/endless.ts';
import { INK } from '../pieces/paper.ts';
import type { Screen } from '../screen.ts';

/** The parts appear in this order: first the pictures, then the words. */
export interface Face {
  group: Phaser.GameObjects.Container;
  /**
   * Each entry moves as one piece, so a part made of several images is given as one container.
   */
  pictures: (Phaser.GameObjects.Image | Phaser.GameObjects.Container)[];
  lines: Phaser.GameObjects.Text[];
}

const ATLAS = 'taskAtlas';
const BAR = 98;
const ON_GREY = '#4E4E4E';
const ON_GREEN = '#778A00';
/**
 * Without `as const`, TypeScript would widen `by` to a plain string.
 */
const grey = (room: number, text: string) => ({ text, colour: '#333333', by: 'left', room }) as const;

// ---- a task

export interface Goal extends Face {
  /**
   * Sets the bar and the text from the whole task, not by a step, so repeated or skipped calls do
   * no harm.
   */
  advance(task: TaskTarget): void;
  /** Puts the rewards into a light, and shows that they can be claimed. */
  complete(): void;
}

/**
 * Builds in two layers: first the containers at their places on the desk, then their contents,
 * placed relative to each container. That is what lets the bar, or a reward with its light, pop as
 * one piece. The claim button reports its tap in any state of the task; `complete` changes just
 * its look.
 */
export function drawGoal(screen: Screen, task: TaskTarget, slot: number): Goal {
  const { language } = screen;
  const group = screen.add.container();
  const claim = () => screen.farm.task.taskAims.actionTapClaim(slot);
  const parts = build(group, {
    icon: task.unit
      ? picture(56, 52, 'unitsAtlas', task.unit, { by: 'middle', scale: 0.8 })
      : picture(56, 52, ATLAS, `taskAimIcon${capital(task.type)}`, { by: 'middle' }),
    way: together(152, 62),
    gem: together(267, 62),
    star: together(324, 62),
    claim: button(428, 52, ['taskAimTaskButton', '0'], `claim${slot}`, claim),
    title: words(100, 32, 18, grey(272, taskTitle(language, task))),
    progress: words(208, 64, 16, grey(44, '')),
    gems: words(284, 64, 15, grey(24, `x${task.rewardGems}`)),
    points: words(341, 64, 15, grey(34, `x${task.rewardBadges}`)),
  });
  float(parts.icon, -4, 400);
  const { fill } = build(parts.way, {
    ground: picture(-50, -6, ATLAS, 'taskAimTaskBarB'),
    fill: picture(-49, -5, ATLAS, 'taskAimTaskBarP'),
    frame: picture(-51, -7, ATLAS, 'taskAimTaskBarS'),
  });
  const bar = new Bar(fill, { by: 'stretch' });
  // The lights are built before the gem and the star, so they lie beneath them. They are set
  // turning while still hidden, and `complete` has only to show them.
  const lights = [parts.gem, parts.star].map((reward) => {
    const { light } = build(reward, {
      light: picture(1, 0, ATLAS, 'taskAimTaskLight', { by: 'middle', isHidden: true }),
    });
    turn(light, 2500);
    return light;
  });
  build(parts.gem, { gem: picture(-14, -13, ATLAS, 'taskAimTaskDiamond') });
  build(parts.star, { star: picture(-13, -14, ATLAS, 'taskAimTaskStar') });
  // The button's first child is taken for its plate. If something were put below it, `complete`
  // would change the frame of the wrong part.
  const plate = parts.claim.first as Phaser.GameObjects.Image;
  const { label } = build(parts.claim, {
    label: words(1, -2, 18, { text: language.texts.game.task.taskAims.button, edge: [ON_GREY, 4], room: 82 }),
  });
  const goal: Goal = {
    group,
    pictures: [parts.icon, parts.way, parts.gem, parts.star, parts.claim],
    lines: [parts.title, parts.progress, parts.gems, parts.points],
    advance(now) {
      // Rounding down keeps whole lengths, and the bar is full only at 100 percent: 45 percent
      // gives 44 of 98, and 99 percent gives 97.
      bar.length = Math.floor((BAR * now.progressPercent) / 100);
      say(parts.progress, progressOf(now));
    },
    complete() {
      // These calls set fixed values, so completing a goal twice changes nothing more.
      for (const light of lights) light.setVisible(true);
      plate.setFrame('1');
      label.setStroke(ON_GREEN, 4);
    },
  };
  // Gives the bar and the progress text, which was built without words, their first values in the
  // same way as later changes.
  goal.advance(task);
  return goal;
}

/**
 * Coin tasks show just the target in its short form; others read like 3/10. The cast relies on
 * `isCoinKind` being true only for tasks whose value is an `Amount`.
 */
const progressOf = (task: TaskTarget): string =>
  isCoinKind(task.type) ? (task.value as Amount).short : `${task.progress}/${task.value}`;

// ---- the wait for a new task

export interface Rest extends Face {
  tellTime(left: string): void;
}

/**
 * Of the aim, just the time left is used, so this face doesn't depend on what its task holds.
 */
export function drawRest(screen: Screen, { timeoutString }: Aim): Rest {
  const { language } = screen;
  const group = screen.add.container();
  const { chick, clock, question, time, title } = build(group, {
    question: together(60, 50),
    chick: together(300, 50),
    clock: together(418, 42),
    title: words(104, 50, 22, {
      text: language.texts.game.task.taskAims.waitTitle,
      colour: INK,
      by: 'left',
      room: 132,
    }),
    time: words(418, 78, 16, { text: countdown(language, timeoutString), colour: INK, room: 130 }),
  });
  const { what } = build(question, {
    desk: picture(-29, -29, ATLAS, 'taskAimWaitDesk'),
    what: picture(1, -1, ATLAS, 'taskAimWaitWhat', { by: 'middle' }),
  });
  pulse(what, { ease: 'Linear' });
  build(chick, { chick: picture(-33, -30, ATLAS, 'taskAimWaitChick') });
  stars(
    chick,
    [ATLAS, 'taskAimWaitStar'],
    [
      [-33, -30, -30, 0.4, 0.2, 0],
      [-45, 18, -15, 0.7, 0.5, 200],
      [23, -10, -5, 0.5, 0.3, 400],
    ],
  );
  const { long, short } = build(clock, {
    face: picture(-23, -24, ATLAS, 'taskAimWaitClock'),
    long: picture(0, -1, ATLAS, 'taskAimWaitLong'),
    short: picture(0, -1, ATLAS, 'taskAimWaitShort'),
  });
  // A picture turns around its origin. The long hand gets it at 0.9 of its height and the short
  // one at 0.2 of its width, so both swing about a point near one end. They must share the same
  // place on the clock for this to look like one axle.
  turn(long.setOrigin(0.5, 0.9), 4000);
  turn(short.setOrigin(0.2, 0.5), 8000);
  return {
    group,
    pictures: [question, chick, clock],
    lines: [title, time],
    tellTime: (left) => void say(time, countdown(language, left)),
  };
}
