import { shown } from '../module.ts';

export class PopupLevels extends shown('Level', ({ popup }) => popup.popupLevels) {
  readonly state = { active: true, check: true };

  preparePopupLevels(): void {}
}
