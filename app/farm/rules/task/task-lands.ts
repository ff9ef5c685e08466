import { shown } from '../module.ts';

export class TaskLands extends shown('TaskLand', ({ task }) => task.taskLands) {
  readonly state = { ...this.game.saved.task.taskLands, active: true };
}
