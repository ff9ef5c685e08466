// The social network that this build is for. The shipped one is for none.
import { GlobalSettings } from './session.ts';

export const network =
  GlobalSettings.platform === 'vk'
    ? async () => (await import('../kit/outside/social/vk.ts')).openVk({ version: '5.64' })
    : undefined;
