// The screen of the free gems.
import { Module, shell } from '../module.ts';
import { SocialRewards } from './social-rewards.ts';

export class Social extends Module {
  readonly socialPatterns = shell(this.game, 'SocialPattern', ({ social }) => social.socialPatterns);
  readonly socialRewards = new SocialRewards(this.game);

  showSocial(): void {
    this.socialPatterns.showSocialPattern();
    this.socialRewards.showSocialReward();
  }

  hideSocial(): void {
    this.socialPatterns.hideSocialPattern();
    this.socialRewards.hideSocialReward();
  }
}
