// OneSignal through its maker's plugin. It starts with the first call, not with the page.
import type { OneSignalPlugin } from 'onesignal-cordova-plugin';
import { attempt } from '../attempt.ts';
import type { Push } from './push.ts';

export function startOneSignal(plugin: OneSignalPlugin, appId: string): Push {
  let started = false;
  const call = (what: () => unknown) =>
    attempt(() => {
      if (!started) plugin.initialize(appId);
      started = true;
      return what();
    });

  return {
    register(opened) {
      call(() => {
        plugin.Notifications.addEventListener('click', ({ notification }) => {
          const { data } = (notification.additionalData ?? {}) as { data?: unknown };
          if (typeof data === 'string') opened(data);
        });
        return plugin.Notifications.requestPermission();
      });
    },
    sendTag(name, value) {
      call(() => plugin.User.addTag(name, value));
    },
  };
}
