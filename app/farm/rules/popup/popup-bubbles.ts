// The farm girl speaks: does the player want to leave for the hub? And in a network: may she write to him?
import { shown } from '../module.ts';
import { Panel } from './panel.ts';

/** A newcomer first sees where he is. */
const GREETS_AFTER = 500;
/** Gems for his leave. */
const THANKS = 10;

export class PopupBubbles extends shown('Bubble', ({ popup }) => popup.popupBubbles) {
  /** `type`: what she speaks of. */
  readonly state = { active: true, type: '' as '' | 'goOpenTest' | 'goGetMessages' };
  private readonly panel = new Panel(this.game, {
    sound: 'bubble',
    closeButton: 'none',
    hide: () => {
      this.game.popup.popupGirls.hideGirl();
      this.hideBubble();
    },
  });

  callByEvent(event: 'test' | 'enterFarm'): void {
    const { ports, tutorial } = this.game;
    if (event === 'test') {
      this.state.type = 'goOpenTest';
      this.view.goOpenTest();
      this.open();
    } else if (ports.social.sendsMessages && tutorial.tutorialSteps.state.step === 1) {
      this.state.type = 'goGetMessages';
      this.view.goGetMessages(ports.social.firstName);
      ports.timers.after(GREETS_AFTER, () => this.open());
    }
  }

  private open(): void {
    this.panel.open(() => {
      this.showBubble();
      this.game.popup.popupGirls.showGirl();
    });
  }

  actionTapClose(): void {
    if (this.state.active) this.panel.close();
  }

  actionTapSuper(): void {
    const { audio, ports } = this.game;
    if (!this.state.active) return;
    if (this.state.type === 'goOpenTest') {
      this.panel.close();
      ports.goToTest();
    } else {
      ports.social.openMessagesPermission().then(
        () => this.thank(),
        () => {},
      );
    }
    audio.playSound('bubbleSuper');
  }

  private thank(): void {
    if (!this.state.active) return;
    this.panel.close();
    const { picker, ports, ui } = this.game;
    ports.timers.after(200, () => {
      ui.uiIndicators.addDiamonds(THANKS);
      picker.diamondPickers.launchDiamondPickerForPopupBubble(THANKS);
    });
  }
}
