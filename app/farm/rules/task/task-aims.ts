// Three daily tasks. What the player does anywhere on the farm counts towards them. Half a day after a task
// was claimed or given up, a new one takes its place.
import { leftAfter, runs } from '../countdown.ts';
import { withShowAndHide } from '../module.ts';
import { HOUR, toDisplayTime } from '../time-display.ts';
import { type Aim, advance, concerns, newTask, type TaskEvent } from './aim.ts';

const NEXT_AIM = 12 * HOUR;
/** Until the player first looks at the tasks, the second one leads on from the tutorial. */
const TUTORIAL_SLOT = 1;

export class TaskAims extends withShowAndHide('TaskAim', ({ task }) => task.taskAims) {
  readonly state = { ...this.game.saved.task.taskAims, active: true };

  get hasCompleted(): boolean {
    return this.state.aims.some(({ status }) => status === 'complete');
  }

  /** Call this when the cards and the profit per second are known: new tasks depend on them. */
  prepareAims(): void {
    this.state.aims.forEach((aim, slot) => {
      if (aim.status !== 'wait') return;
      if (aim.timeout) aim.timeoutString = toDisplayTime(aim.timeout);
      else this.setNewAim(slot);
    });
    this.view.createAims(this.state.aims);
    this.game.ports.timers.every('aims', 1000, () => this.countDown());
  }

  decreaseTimeouts(milliseconds: number): void {
    for (const aim of this.state.aims) aim.timeout = leftAfter(aim.timeout, milliseconds);
  }

  eventDispatch(...event: TaskEvent): void {
    this.state.aims.forEach((aim, slot) => {
      const { task } = aim;
      if (!task.type || !concerns(aim, event)) return;
      advance(task, event[1]);
      if (task.progressPercent === 100) this.completeAim(aim, slot);
      this.view.updateAimProgress(aim, slot);
    });
  }

  actionTapClaim(slot: number): void {
    const { audio, block, picker, task, ui } = this.game;
    const { status, task: done } = this.state.aims[slot]!;
    if (status !== 'complete' || !done.type) return;
    block.showOverlapDelay(1500);
    picker.diamondPickers.launchDiamondPickerForTaskAim(slot);
    picker.levelPickers.launchLevelPickerForTaskAim(slot);
    task.taskMegas.completeOneTask();
    ui.uiIndicators.addDiamonds(done.rewardGems);
    ui.uiLevels.addPoints(done.rewardBadges);
    audio.playSound('taskClaimReward');
    this.refreshAim(slot);
    ui.uiTasks.checkCompletedAims();
  }

  /** Gives a task up. */
  actionTapRefresh(slot: number): void {
    if (this.state.aims[slot]!.status === 'active') this.refreshAim(slot);
  }

  private completeAim(aim: Aim, slot: number): void {
    aim.status = 'complete';
    this.view.changeAimToComplete(slot);
    this.game.ui.uiTasks.checkCompletedAims();
    this.game.audio.playSound('taskCompleteAim');
  }

  private refreshAim(slot: number): void {
    const aim: Aim = { status: 'wait', task: {}, timeout: NEXT_AIM, timeoutString: toDisplayTime(NEXT_AIM) };
    this.state.aims[slot] = aim;
    this.view.changeAimToWait(slot, aim);
  }

  private countDown(): void {
    this.state.aims.forEach((aim, slot) => {
      if (aim.status !== 'wait') return;
      aim.timeout -= 1000;
      aim.timeoutString = toDisplayTime(aim.timeout);
      if (!runs(aim.timeout)) this.view.setNewAim(this.setNewAim(slot), slot);
    });
    this.view.updateAimsTimeouts(this.state.aims);
  }

  private setNewAim(slot: number): Aim {
    const { farm, ports, task: tasks, unit } = this.game;
    const others = this.state.aims.filter((_, other) => other !== slot).map(({ task }) => task.type);
    const task = newTask(slot, {
      random: ports.random,
      // Nobody can pet a dog that isn't there.
      barred: farm.decors.state.decorDog ? others : [...others, 'petTheDog'],
      profitPerSec: farm.plots.plotWidgets.state.overallProfitPerSec,
      kinds: unit.unitLists.unlocked,
    });
    const isFirst = slot === TUTORIAL_SLOT && !tasks.taskLands.state.unblock;
    const aim: Aim = {
      status: 'active',
      task: isFirst ? { ...task, type: 'tutorial', value: 1, progress: 0, unit: '' } : task,
      timeout: 0,
      timeoutString: '',
    };
    this.state.aims[slot] = aim;
    return aim;
  }
}
