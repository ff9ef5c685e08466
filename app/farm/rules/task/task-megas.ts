import { shown } from '../module.ts';

export class TaskMegas extends shown('TaskMega', ({ task }) => task.taskMegas) {
  readonly state = {
    ...this.game.saved.task.taskMegas,
    active: true,
    buttonEnable: false,
    isRainbow: false,
    multiplier: 3,
  };

  prepareMegas(): void {}

  decreaseTime(_milliseconds: number): void {}
}
