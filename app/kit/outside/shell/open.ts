// Opens the shell that the page runs in: the phone app, or a browser.
import { openBrowserShell } from './browser.ts';
import { openPhoneShell } from './phone.ts';
import type { Shell } from './shell.ts';

export function openShell(): Shell {
  return window.Capacitor?.isNativePlatform() ? openPhoneShell(window.Capacitor) : openBrowserShell();
}
