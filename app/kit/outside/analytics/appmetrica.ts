// AppMetrica through the plugin that its maker's phone kit puts at window.appMetrica.
import { attempt } from '../attempt.ts';
import type { Analytics, AnalyticsParameters } from './analytics.ts';

/** The player's place stays out of all reports. The plugin's editions read one name of this switch or the other. */
const NOWHERE = { locationTracking: false, withLocationTracking: false };

export interface AppMetrica {
  /** The plugin sends nothing before this call. */
  activate(settings: typeof NOWHERE & { apiKey: string; sessionTimeout: number }): void;
  reportEvent(event: string, parameters?: AnalyticsParameters): void;
}

declare global {
  interface Window {
    appMetrica?: AppMetrica;
  }
}

export function startAppMetrica(plugin: AppMetrica, apiKey: string): Analytics {
  if (apiKey) attempt(() => plugin.activate({ apiKey, sessionTimeout: 120, ...NOWHERE }));
  return {
    report(event, parameters) {
      attempt(() => (parameters ? plugin.reportEvent(event, parameters) : plugin.reportEvent(event)));
    },
  };
}
