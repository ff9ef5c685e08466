import { shown } from '../module.ts';

export class ChestBlurs extends shown('', ({ chest }) => chest.chestBlurs) {
  readonly state = { active: true };

  actionTap(): void {}
}
