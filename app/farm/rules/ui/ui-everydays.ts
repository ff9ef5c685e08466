import { shown } from '../module.ts';

export class UiEverydays extends shown('Everyday', ({ ui }) => ui.uiEverydays) {
  readonly state = { active: true, notification: false };

  addCurrentEverydays(): void {}
}
