// No analytics service: reports are dropped.
import type { Analytics } from './analytics.ts';

export const noAnalytics: Analytics = { report() {} };
