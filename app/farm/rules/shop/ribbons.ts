import { shown } from '../module.ts';

/** It waits out of sight until something is bought. */
export class Ribbons extends shown('Ribbon', ({ shop }) => shop.ribbons) {
  readonly state = { active: true };

  toggleRibbon(): void {
    this.view.toggleRibbon();
  }
}
