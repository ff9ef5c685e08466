import { shown } from '../module.ts';

export class PopupClouds extends shown('Cloud', ({ popup }) => popup.popupClouds) {
  readonly state = { active: true, displayTime: '', multiplier: 0 };
}
