import { shown } from '../module.ts';

export interface Gift {
  diamondsReward: number;
  received: boolean;
  timeoutString: string;
}

export interface FriendGift extends Gift {
  id: string;
}

export class SocialRewards extends shown('SocialReward', ({ social }) => social.socialRewards) {
  readonly state = { ...this.game.saved.social.socialRewards, active: true, timeoutString: '' };

  addSocialRewards(): void {}

  decreaseTimeout(_milliseconds: number): void {}
}
