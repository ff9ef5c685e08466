import { type Amount, NOTHING } from '../amount.ts';
import { shown } from '../module.ts';

export class PopupCollectSeeds extends shown('CollectSeed', ({ popup }) => popup.popupCollectSeeds) {
  readonly state = { active: true, bonus: NOTHING as Amount };
}
