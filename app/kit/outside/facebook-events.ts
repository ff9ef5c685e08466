// Reports events to Facebook, where the phone app has the plugin `cordova-plugin-facebook-connect`.
import { attempt } from './attempt.ts';

type Listener = (reply: unknown) => void;

declare global {
  interface Window {
    facebookConnectPlugin?: {
      logEvent(
        event: string,
        parameters: object | null,
        value: number | null,
        ok: Listener,
        failed: Listener,
      ): void;
    };
  }
}

/** Facebook sums up the values of an event. The plugin drops events whose value is a text, so those go without it. */
export function reportToFacebook(
  event: string,
  parameters: object | null = null,
  value: number | string | null = null,
): void {
  const sum = typeof value === 'number' ? value : null;
  attempt(() => window.facebookConnectPlugin?.logEvent(event, parameters, sum, console.log, console.log));
}
