// What a network changes on the farm: `enter` in `social/` sets these hooks before the farm opens.
import type { Details } from '../rules/ports.ts';
import type { SaveEnvelope } from '../rules/record.ts';
import { ALONE, type Company } from '../rules/social/company.ts';

export const networkHooks = {
  company: ALONE as Company,
  /** Called with the farm at every save. */
  keep: (_farm: SaveEnvelope): void => {},
  trackEvent: (_name: string, _details?: Details): void => {},
};
