import { shown } from '../module.ts';

export class PopupBubbles extends shown('Bubble', ({ popup }) => popup.popupBubbles) {
  readonly state = { active: true, type: '' };

  callByEvent(_event: 'test'): void {}
}
