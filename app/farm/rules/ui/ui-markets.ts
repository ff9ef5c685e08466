import { shown } from '../module.ts';

export class UiMarkets extends shown('Market', ({ ui }) => ui.uiMarkets) {
  readonly state = {
    active: true,
    /** Locked. */
    mark: false,
    notification: false,
  };

  addCurrentMarkets(): void {}
}
