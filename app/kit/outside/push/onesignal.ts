// OneSignal through its maker's plugin. Only `register` starts it.
import type { OneSignalPlugin } from 'onesignal-cordova-plugin';
import { attempt } from '../attempt.ts';
import type { Push } from './push.ts';

export function startOneSignal(plugin: OneSignalPlugin, appId: string): Push {
  return {
    register(opened) {
      attempt(() => {
        plugin.initialize(appId);
        plugin.Notifications.addEventListener('click', ({ notification }) => {
          const { data } = (notification.additionalData ?? {}) as { data?: unknown };
          if (typeof data === 'string') opened(data);
        });
        return plugin.Notifications.requestPermission();
      });
    },
    sendTag(name, value) {
      attempt(() => plugin.User.addTag(name, value));
    },
  };
}
