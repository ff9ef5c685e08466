import { shown } from '../module.ts';

export class ChestCloses extends shown('', ({ chest }) => chest.chestCloses) {
  readonly state = { active: true };

  actionTap(): void {}
}
