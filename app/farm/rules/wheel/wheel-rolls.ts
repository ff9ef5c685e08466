import { shown } from '../module.ts';

export type Prize = 'time' | 'key' | 'diamond' | 'coin' | 'moretime';

export class WheelRolls extends shown('', ({ wheel }) => wheel.wheelRolls) {
  readonly state = { ...this.game.saved.wheel.wheelRolls, active: true, currentPrize: null as Prize | null };

  init(): void {}

  timerDecrease(_milliseconds: number): void {}
}
