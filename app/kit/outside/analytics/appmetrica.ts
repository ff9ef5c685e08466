// AppMetrica through the plugin that its maker's phone kit puts at window.appMetrica.
import { attempt } from '../attempt.ts';
import type { Analytics, AnalyticsParameters } from './analytics.ts';

/** Keeps the player's location out of all reports. Some plugins read the first name, some the second. */
const NO_LOCATION = { locationTracking: false, withLocationTracking: false };

export interface AppMetrica {
  /** The plugin sends nothing before this call. */
  activate(settings: typeof NO_LOCATION & { apiKey: string; sessionTimeout: number }): void;
  reportEvent(event: string, parameters?: AnalyticsParameters): void;
}

declare global {
  interface Window {
    appMetrica?: AppMetrica;
  }
}

export function startAppMetrica(plugin: AppMetrica, apiKey: string): Analytics {
  if (apiKey) attempt(() => plugin.activate({ apiKey, sessionTimeout: 120, ...NO_LOCATION }));
  return {
    report(event, parameters) {
      attempt(() => (parameters ? plugin.reportEvent(event, parameters) : plugin.reportEvent(event)));
    },
  };
}
