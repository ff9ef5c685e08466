// The screen with the free gems.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import type { Screen } from '../screen.ts';
import { socialRewards } from './social-rewards.ts';

/**
 * Puts the free gems in front of a meadow. The properties are evaluated in order, so the
 * backdrop's container is added first and lies beneath.
 */
export const social = (screen: Screen): Stage['social'] => ({
  socialPatterns: backdrop(screen, screen.add.container(), 'SocialPattern', 'meadow'),
  socialRewards: socialRewards(screen, screen.add.container()),
});
