import { withShowAndHide } from '../module.ts';

/** The ribbon that looks in when something is bought; until then it waits out of sight. */
export class Ribbons extends withShowAndHide('Ribbon', ({ shop }) => shop.ribbons) {
  readonly state = { active: true };

  toggleRibbon(): void {
    this.view.toggleRibbon();
  }
}
