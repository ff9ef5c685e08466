// AppMetrica through the plugin that its maker's phone kit puts at window.appMetrica.
import { attempt } from '../attempt.ts';
import type { Analytics, AnalyticsParameters } from './analytics.ts';

export interface AppMetrica {
  /** The plugin sends nothing before this call. */
  activate(settings: { apiKey: string; sessionTimeout: number; withLocationTracking: boolean }): void;
  reportEvent(event: string, parameters?: AnalyticsParameters): void;
}

declare global {
  interface Window {
    appMetrica?: AppMetrica;
  }
}

export function startAppMetrica(plugin: AppMetrica, apiKey: string): Analytics {
  if (apiKey) attempt(() => plugin.activate({ apiKey, sessionTimeout: 120, withLocationTracking: false }));
  return {
    report(event, parameters) {
      attempt(() => (parameters ? plugin.reportEvent(event, parameters) : plugin.reportEvent(event)));
    },
  };
}
