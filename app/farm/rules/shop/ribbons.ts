import { shown } from '../module.ts';

/** The ribbon that looks in when something is bought; until then it waits out of sight. */
export class Ribbons extends shown('Ribbon', ({ shop }) => shop.ribbons) {
  readonly state = { active: true };

  toggleRibbon(): void {
    this.view.toggleRibbon();
  }
}
