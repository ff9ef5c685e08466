import { shown } from '../module.ts';

export class UiSocials extends shown('Social', ({ ui }) => ui.uiSocials) {
  readonly state = { active: true, notification: false };

  addCurrentSocials(): void {}
}
