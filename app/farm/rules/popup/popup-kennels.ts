import { type Amount, NOTHING } from '../amount.ts';
import { shown } from '../module.ts';

export class PopupKennels extends shown('Kennel', ({ popup }) => popup.popupKennels) {
  readonly state = { active: true, income: NOTHING as Amount };
}
