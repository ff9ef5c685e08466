import { Module, shell } from '../module.ts';
import { WheelRolls } from './wheel-rolls.ts';

export class Wheel extends Module {
  readonly wheelPatterns = shell(this.game, '', ({ wheel }) => wheel.wheelPatterns);
  readonly wheelRolls = new WheelRolls(this.game);

  open(): void {}

  hide(): void {
    this.wheelPatterns.hide();
    this.wheelRolls.hide();
  }
}
