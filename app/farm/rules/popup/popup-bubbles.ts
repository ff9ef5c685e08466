// The farm girl's speech bubbles. She asks whether the player wants to leave for the hub; in a phone's store
// she also asks for a rating, and in a network for permission to send messages, and tells of the contest.
import { withShowAndHide } from '../module.ts';
import { newsOf } from '../social/contest.ts';
import { FarmPanel } from './farm-panel.ts';

/** Milliseconds until the farm girl speaks: first the player sees where they are. */
const SPEAKS_AFTER = 500;
/** Gems for permission to send messages. */
const THANKS = 10;

type Topic = 'goShowRating' | NonNullable<ReturnType<typeof newsOf>>;

export class PopupBubbles extends withShowAndHide('Bubble', ({ popup }) => popup.popupBubbles) {
  /** `type`: what the farm girl speaks of. */
  readonly state = {
    active: true,
    type: '' as '' | 'goOpenTest' | 'goGetMessages' | Topic,
  };
  private hasToldOfContest = false;
  private readonly panel = new FarmPanel(this.game, {
    sound: 'bubble',
    closeButton: 'none',
    hide: () => {
      this.game.popup.popupGirls.hideGirl();
      this.hideBubble();
    },
  });

  callByEvent(event: 'test' | 'enterFarm' | 'rating' | 'tapClose'): void {
    const { ports, tutorial } = this.game;
    const { complete, step } = tutorial.tutorialSteps.state;
    const isNew = event === 'enterFarm' && step === 1;
    if (event === 'test') {
      this.state.type = 'goOpenTest';
      this.view.goOpenTest();
      this.open();
    } else if (ports.social.sendsMessages && isNew) {
      this.state.type = 'goGetMessages';
      this.view.goGetMessages(ports.social.firstName);
      this.openSoon();
    } else if (ports.isForStores && event === 'rating') {
      this.speakOf('goShowRating');
    } else if (isNew || (event === 'tapClose' && complete)) {
      this.tellOfContest();
    }
  }

  /** Tells of the contest once a visit, and never over another panel. */
  private tellOfContest(): void {
    const { popup, ports } = this.game;
    const { contest } = ports.social;
    const news = contest && newsOf(contest, ports.now());
    if (!news || this.hasToldOfContest || !popup.isFarmSeen) return;
    this.hasToldOfContest = true;
    this.speakOf(news);
  }

  private speakOf(topic: Topic): void {
    this.state.type = topic;
    this.view[topic]();
    this.openSoon();
  }

  private openSoon(): void {
    this.game.block.showOverlapDelay(SPEAKS_AFTER);
    this.game.ports.timers.after(SPEAKS_AFTER, () => this.open());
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
    const { audio, native, ports } = this.game;
    if (!this.state.active) return;
    if (this.state.type === 'goOpenTest') {
      this.panel.close();
      ports.goToTest();
    } else if (this.state.type === 'goGetMessages') {
      ports.social.openMessagesPermission().then(
        () => this.thank(),
        () => {},
      );
    } else {
      this.panel.close();
      if (this.state.type === 'goShowRating') native.rating();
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
