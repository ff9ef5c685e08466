// Tells what it takes to open the market.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';

export class PopupMarketsHints extends withShowAndHide(
  'MarketsHint',
  ({ popup }) => popup.popupMarketsHints,
) {
  readonly state = { active: true };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'marketHint',
    closeButton: 'none',
    hide: () => this.hideMarketsHint(),
  });

  open(): void {
    this.panel.open(() => {
      this.view.showOk();
      this.showMarketsHint();
    });
  }

  actionOk(): void {
    if (this.state.active) this.panel.close();
  }
}
