import { shown } from '../module.ts';

export class PopupSettings extends shown('Setting', ({ popup }) => popup.popupSettings) {
  readonly state = { active: true };

  openSettingsPopupWithDelay(_milliseconds: number): void {}
}
