// What a network changes on the farm: `enter` in `social/` sets these hooks before the farm opens.
import type { Details } from '../rules/ports.ts';
import type { SaveEnvelope } from '../rules/record.ts';
import { noSocialFeatures, type SocialFeatures } from '../rules/social/social-features.ts';

export const networkHooks = {
  social: noSocialFeatures as SocialFeatures,
  /** Called with the farm at every save. */
  keep: (_farm: SaveEnvelope): void => {},
  trackEvent: (_name: string, _details?: Details): void => {},
};
