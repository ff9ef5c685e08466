// Gifts of gems: from three friends of the farm, and in a network from those who play, too. The first that is taken
// starts the wait until all are there again.
import { countDown, SECOND } from '../countdown.ts';
import { shown } from '../module.ts';
import { HOUR, MINUTE, toDisplayTimeShortHM, toDisplayTimeShortS } from '../time-display.ts';

export interface Gift {
  diamondsReward: number;
  received: boolean;
  timeoutString: string;
}

/** Of a friend who plays, too. */
export interface FriendGift extends Gift {
  id: string;
}

const FROM_A_FRIEND = 10;
const NEXT_GIFTS = 22 * HOUR;

export class SocialRewards extends shown('SocialReward', ({ social }) => social.socialRewards) {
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

  /** If it ended meanwhile, the next second brings the gifts. */
  decreaseTimeout(milliseconds: number): void {
    this.state.timeout = Math.max(this.state.timeout - milliseconds, SECOND);
  }

  actionRewardTap(kind: 'blank' | 'friend', slot: number): void {
    const gifts = kind === 'blank' ? this.state.blanks : this.state.friends;
    const gift = gifts[slot];
    if (gift && !gift.received) this.ask(gift, slot);
    this.game.audio.playSound('socialReward');
  }

  /** Through the network, or by the phone's own sheet; a device without one stays silent. */
  actionInviteTap(): void {
    const { native, ports } = this.game;
    if (ports.social.invites) ports.social.showInvite();
    else native.shareMessage();
    this.game.audio.playSound('socialInvite');
  }

  /** Who still plays keeps his slot as it is; who has left gives no more. */
  private prepareFriends(): void {
    const { friends } = this.game.ports.social;
    if (friends.length === 0) return;
    this.state.friends = friends.map(
      ({ id }) =>
        this.state.friends.find((friend) => friend.id === id) ?? {
          ...{ id, diamondsReward: FROM_A_FRIEND, received: false, timeoutString: '' },
        },
    );
  }

  /** In some networks a friend hears of it first. Each friend who does gives, as the one who was asked. */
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
