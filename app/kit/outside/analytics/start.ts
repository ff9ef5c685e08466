// Starts the analytics service, once the shell is ready.
import { settings } from '../settings.ts';
import type { Analytics } from './analytics.ts';
import { startAppMetrica } from './appmetrica.ts';
import { noAnalytics } from './none.ts';

export function startAnalytics(): Analytics {
  const { apiKey } = settings.analytics.appMetrica;
  return window.appMetrica ? startAppMetrica(window.appMetrica, apiKey) : noAnalytics;
}
