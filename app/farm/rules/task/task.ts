// The screen of the daily tasks.
import { Module, shell } from '../module.ts';
import { TaskAims } from './task-aims.ts';
import { TaskLands } from './task-lands.ts';
import { TaskMegas } from './task-megas.ts';

export class Task extends Module {
  readonly taskAims = new TaskAims(this.game);
  readonly taskBorders = shell(this.game, 'TaskBorder', ({ task }) => task.taskBorders);
  readonly taskLands = new TaskLands(this.game);
  readonly taskMegas = new TaskMegas(this.game);
  readonly taskPatterns = shell(this.game, 'TaskPattern', ({ task }) => task.taskPatterns);

  showTask(): void {
    this.taskAims.showTaskAim();
    this.taskBorders.showTaskBorder();
    this.taskMegas.showTaskMega();
    this.taskPatterns.showTaskPattern();
  }

  hideTask(): void {
    this.taskAims.hideTaskAim();
    this.taskBorders.hideTaskBorder();
    this.taskLands.hideTaskLand();
    this.taskMegas.hideTaskMega();
    this.taskPatterns.hideTaskPattern();
  }
}
