// Reports events to Firebase, where the phone app has the plugin `@capacitor-firebase/analytics`.
import { attempt } from './attempt.ts';

export interface FirebaseAnalytics {
  logEvent(event: { name: string; params: object }): Promise<void>;
}

/** Firebase takes only names of letters, digits and "_": all else becomes a "_". */
export const reportToFirebase = (event: string, parameters: object = {}): void =>
  attempt(() =>
    window.Capacitor?.Plugins?.FirebaseAnalytics?.logEvent({
      name: event.replace(/\W/g, '_'),
      params: parameters,
    }),
  );
