// Gifts of gems from the farm's three animal friends and, in a network, from the player's friends. Taking the
// first gift starts the wait until all are there again.
import { countDown, SECOND } from '../countdown.ts';
import { withShowAndHide } from '../module.ts';
import { HOUR, MINUTE, toDisplayTimeShortHM, toDisplayTimeShortS } from '../time-display.ts';

export interface Gift {
  diamondsReward: number;
  received: boolean;
  timeoutString: string;
}

/** The gift of a friend in the network. */
export interface FriendGift extends Gift {
  id: string;
}

const FROM_A_FRIEND = 10;
const NEXT_GIFTS = 22 * HOUR;

export class SocialRewards extends withShowAndHide('SocialReward', ({ social }) => social.socialRewards) {
  readonly state = { ...this.game.saved.social.socialRewards, active: true, timeoutString: '' };

  addSocialRewards(): void {
    this.prepareFriends();
    this.view.fillRewards(this.state.blanks, this.state.friends);
    this.refresh();
    this.drawTime();
    countDown(this.game.ports.timers, 'gifts', this.state, 'timeout', {
      over: () => this.clearRewards(),
      second: () => this.drawTime(),
    });
  }

  /** Takes the time away off the wait. If that ends it, the gifts come with the next second. */
  decreaseTimeout(milliseconds: number): void {
    this.state.timeout = Math.max(this.state.timeout - milliseconds, SECOND);
  }

  actionRewardTap(kind: 'blank' | 'friend', slot: number): void {
    const gifts = kind === 'blank' ? this.state.blanks : this.state.friends;
    const gift = gifts[slot];
    if (gift && !gift.received) this.ask(gift, slot);
    this.game.audio.playSound('socialReward');
  }

  /** Invites friends through the network, or by the phone's share sheet if it has one. */
  actionInviteTap(): void {
    const { native, ports } = this.game;
    if (ports.social.invites) ports.social.showInvite();
    else native.shareMessage();
    this.game.audio.playSound('socialInvite');
  }

  /** Takes over the network's friends. Known ones keep their gift as it was, missing ones are dropped. */
  private prepareFriends(): void {
    const { friends } = this.game.ports.social;
    if (friends.length === 0) return;
    this.state.friends = friends.map(
      ({ id }) =>
        this.state.friends.find((friend) => friend.id === id) ?? {
          id,
          diamondsReward: FROM_A_FRIEND,
          received: false,
          timeoutString: '',
        },
    );
  }

  /** Takes a gift. In some networks friends must be told first; then all who were told give theirs, too. */
  private ask(gift: Gift | FriendGift, slot: number): void {
    const { social } = this.game.ports;
    if (!social.tellsOfGifts) {
      this.take(gift, slot);
      return;
    }
    const pay = (told: readonly string[]) => {
      if (!gift.received) this.take(gift, slot);
      this.state.friends.forEach((friend, i) => {
        if (told.includes(friend.id) && !friend.received) this.take(friend, i);
      });
    };
    social.showNotification('id' in gift ? gift.id : '').then(pay, () => {});
  }

  private take(gift: Gift, slot: number): void {
    const { audio, picker, task, ui } = this.game;
    gift.received = true;
    this.refresh();
    ui.uiIndicators.addDiamonds(gift.diamondsReward);
    picker.diamondPickers.launchDiamondPickerForSocialReward(slot, gift.diamondsReward);
    task.taskAims.eventDispatch('sendGift', 1);
    audio.playSound('socialNotif');
    this.state.timeout ||= NEXT_GIFTS;
    this.drawTime();
  }

  private clearRewards(): void {
    for (const gift of [...this.state.blanks, ...this.state.friends]) gift.received = false;
    this.refresh();
  }

  private refresh(): void {
    this.view.refreshRewards(this.state.blanks, this.state.friends);
  }

  private drawTime(): void {
    const { timeout } = this.state;
    this.state.timeoutString =
      timeout < MINUTE ? toDisplayTimeShortS(timeout) : toDisplayTimeShortHM(timeout);
    this.view.updateTimeoutString(this.state.timeoutString);
  }
}
