// Whom the farm is played among, and who else keeps it. A network takes these places before the farm opens.
import type { Details } from '../rules/ports.ts';
import type { SaveEnvelope } from '../rules/record.ts';
import { ALONE, type Company } from '../rules/social/company.ts';

export const among = {
  company: ALONE as Company,
  keep: (_farm: SaveEnvelope): void => {},
  trackEvent: (_name: string, _details?: Details): void => {},
};
