import { shown } from '../module.ts';

export class PopupKennelsUps extends shown('KennelsUp', ({ popup }) => popup.popupKennelsUps) {
  readonly state = { active: true };
}
