import { shown } from '../module.ts';

export class PopupGotimes extends shown('', ({ popup }) => popup.popupGotimes) {
  readonly state = { active: true };

  showPopup(): void {}
}
