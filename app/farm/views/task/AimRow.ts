// The desk of one daily task. Once the task is claimed, the desk shows the wait for a new one.
import Phaser from 'phaser';
import { pop, popOut } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Aim } from '../../rules/task/aim.ts';
import { build, picture } from '../pieces/build.ts';
import { thumbRoom } from '../pieces/button.ts';
import type { Screen } from '../screen.ts';
import { drawGoal, drawRest, type Face, type Goal, type Rest } from './faces.ts';

/**
 * Draws one row of the daily tasks and takes it from active to complete to waiting. The
 * constructor draws the row in whatever state the task has, without motion; `reveal` lets it
 * unfold, and `complete` and `waitFor` play later changes on the same row. The desk, the refresh
 * button and the two faces move separately, and delays fit their motions together.
 */
const HEIGHT = 120;
const DESKS = { active: '0', complete: '1', wait: '2' } as const;
const FADE = 300;

export class AimRow extends Phaser.GameObjects.Container {
  private readonly desk: Phaser.GameObjects.Image;
  private readonly refresh: Phaser.GameObjects.Image;
  /**
   * Null when the row was drawn for a task without a type, hence the `?.` in the calls.
   */
  private readonly goal: Goal | null;
  /**
   * Null until the row waits. `tellTime` may still be called in any state: without a rest it does
   * nothing.
   */
  private rest: Rest | null;

  constructor(
    private readonly screen: Screen,
    aim: Aim,
    slot: number,
  ) {
    // Slots count from 0 down the board: slot 2 stands at -698 + 240 = -458.
    super(screen, -246, -698 + HEIGHT * slot);
    const { status, task } = aim;
    this.desk = picture(0, 58, 'taskAimDesk', DESKS[status], { by: 'left' })(screen);
    this.goal = task.type ? drawGoal(screen, task, slot) : null;
    this.rest = status === 'wait' ? drawRest(screen, aim) : null;
    // The faces come after the desk, so that they lie over it. `flatMap` with `?? []` skips a face
    // that is null.
    this.add([this.desk, ...[this.goal, this.rest].flatMap((face) => face?.group ?? [])]);
    if (status === 'complete') this.goal?.complete();
    const { refresh } = build(this, {
      refresh: picture(12, 12, 'taskAtlas', 'taskAimRefresh', {
        by: 'middle',
        isHidden: status !== 'active',
      }),
    });
    const renew = () => screen.farm.task.taskAims.actionTapRefresh(slot);
    this.refresh = tap(refresh, `refresh${slot}`, renew, thumbRoom(refresh));
  }

  /** The desk unfolds, and what lies on it comes piece by piece. */
  reveal(delay: number): void {
    this.desk.scaleY = 0;
    this.unfold(500, delay);
    const face = this.rest ?? this.goal;
    // The pieces start once the desk has taken its 500 to unfold: with a delay of 150, the first
    // comes at 650 and the next at 750.
    if (face) this.come(face, delay + 500, 100);
    if (this.refresh.visible) pop(this.refresh, { delay: delay + 1000 });
  }

  advance(task: Aim['task']): void {
    if (task.type) this.goal?.advance(task);
  }

  complete(): void {
    this.dropRefresh();
    this.desk.setFrame(DESKS.complete);
    this.goal?.complete();
  }

  /** Takes the task away, turns the desk over, and shows the wait for a new task. */
  waitFor(aim: Aim): void {
    this.dropRefresh();
    if (this.goal) this.leave(this.goal);
    // The goal's words have faded by 200 + 300 = 500. Then the desk folds for 200 and unfolds with
    // its new frame for another 200, which ends at 900, just when the first piece of the new face
    // comes.
    this.screen.tweens.add({
      targets: this.desk,
      scaleY: 0,
      delay: 500,
      duration: 200,
      onComplete: () => {
        // The row is gone if the tasks were closed meanwhile.
        if (this.isDestroyed) return;
        this.desk.setFrame(DESKS.wait);
        this.unfold(200);
      },
    });
    this.rest = drawRest(this.screen, aim);
    this.add(this.rest.group);
    this.come(this.rest, 900, 50);
  }

  tellTime(left: string): void {
    this.rest?.tellTime(left);
  }

  private unfold(duration: number, delay = 0): void {
    this.screen.tweens.add({ targets: this.desk, scaleY: 1, duration, delay });
  }

  private come({ lines, pictures }: Face, from: number, each: number): void {
    for (const [i, thing] of pictures.entries()) pop(thing, { delay: from + each * i });
    for (const [i, line] of lines.entries()) {
      line.setAlpha(0);
      // Lines queue up behind the pictures: with 5 pictures and steps of 100, the first line
      // starts 500 after `from`.
      this.fade(line, 1, from + each * (pictures.length + i));
    }
  }

  private leave({ lines, pictures }: Face): void {
    for (const [i, thing] of pictures.entries()) popOut(thing, { peak: 1.2, delay: 50 * i });
    for (const line of lines) this.fade(line, 0, 200);
  }

  private fade(line: Phaser.GameObjects.Text, alpha: number, delay: number): void {
    this.screen.tweens.add({ targets: line, alpha, delay, duration: FADE });
  }

  private dropRefresh(): void {
    // A row that wasn't active when drawn has its button hidden, and a hidden button must not be
    // set in motion.
    if (this.refresh.visible) popOut(this.refresh, { peak: 1.2 });
  }
}
