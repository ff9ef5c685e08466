import { shown } from '../module.ts';

export class PopupMarketsHints extends shown('MarketsHint', ({ popup }) => popup.popupMarketsHints) {
  readonly state = { active: true };
}
