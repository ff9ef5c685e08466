// The screen of the wheel of fortune.
import { Module, shell } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';
import { WheelRolls } from './wheel-rolls.ts';

export class Wheel extends Module {
  readonly wheelPatterns = shell(this.game, '', ({ wheel }) => wheel.wheelPatterns);
  readonly wheelRolls = new WheelRolls(this.game);
  private readonly panel = new FarmPanel(this.game, {
    sound: 'wheel',
    above: ['Key'],
    blackout: false,
    hide: () => this.hide(),
  });

  open(): void {
    this.panel.open(() => {
      this.wheelPatterns.show();
      this.wheelRolls.open();
    });
  }

  hide(): void {
    this.wheelPatterns.hide();
    this.wheelRolls.close();
  }
}
