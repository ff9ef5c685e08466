// Finds the push service, once the shell is ready.
import { settings } from '../settings.ts';
import { noPush } from './none.ts';
import { startOneSignal } from './onesignal.ts';
import type { Push } from './push.ts';

export function startPush(): Push {
  const plugin = window.plugins?.OneSignal;
  const { appId } = settings.push.oneSignal;
  return plugin && appId ? startOneSignal(plugin, appId) : noPush;
}
