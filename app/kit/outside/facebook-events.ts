// Reports events to Facebook, where the phone app has the plugin for it.
import { attempt } from './attempt.ts';

type Listener = (reply: unknown) => void;

declare global {
  interface Window {
    facebookConnectPlugin?: {
      logEvent(
        event: string,
        parameters: object | null,
        value: number | string | null,
        ok: Listener,
        failed: Listener,
      ): void;
    };
  }
}

export function reportToFacebook(
  event: string,
  parameters: object | null = null,
  value: number | string | null = null,
): void {
  attempt(() => window.facebookConnectPlugin?.logEvent(event, parameters, value, console.log, console.log));
}
