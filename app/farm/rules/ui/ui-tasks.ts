// The icon of the daily tasks, marked while one can be claimed.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';
import type { SoundKey } from '../tables/sounds.ts';

export class UiTasks extends withShowAndHide('Task', ({ ui }) => ui.uiTasks) {
  readonly state = { active: true, notification: false };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'task',
    above: ['Diamond', 'Level'],
    blackout: false,
    rest: 2000,
    hide: () => {
      this.game.task.hideTask();
      this.game.ui.uiLevels.checkLevelUpAfterTaskPopup();
    },
  });

  addCurrentTasks(): void {
    this.checkCompletedAims();
  }

  checkCompletedAims(): void {
    this.notify(this.game.task.taskAims.hasCompleted);
  }

  enableNotification(): void {
    this.notify(true);
  }

  openTaskPopup(sound?: SoundKey): void {
    this.panel.open(() => this.game.task.showTask(), sound);
  }

  actionIconTap(): void {
    const { taskLands } = this.game.task;
    if (taskLands.state.unblock) this.openTaskPopup();
    else taskLands.open();
  }

  private notify(notification: boolean): void {
    this.state.notification = notification;
    this.view.updateData(this.state);
  }
}
