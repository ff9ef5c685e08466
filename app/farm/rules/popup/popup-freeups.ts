import { shown } from '../module.ts';

export class PopupFreeups extends shown('', ({ popup }) => popup.popupFreeups) {
  readonly state = { active: true, forPlot: null as number | null };

  showPopup(_plotNumber: number): void {}
}
