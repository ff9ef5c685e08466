import { shown } from '../module.ts';

export class UiTasks extends shown('Task', ({ ui }) => ui.uiTasks) {
  readonly state = { active: true, notification: false };

  addCurrentTasks(): void {}

  enableNotification(): void {
    this.state.notification = true;
    this.view.updateData(this.state);
  }
}
