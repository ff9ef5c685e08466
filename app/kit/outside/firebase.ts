// Reports events to Firebase, where the phone app has the plugin for it.
import { attempt } from './attempt.ts';

declare global {
  interface Window {
    FirebasePlugin?: { logEvent(event: string, parameters: object): void };
  }
}

export const reportToFirebase = (event: string, parameters: object = {}): void =>
  attempt(() => window.FirebasePlugin?.logEvent(event, parameters));
