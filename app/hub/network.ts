// Opens the social network that this build is made for. The shipped build is made for none.
import { GlobalSettings } from './session.ts';

export const network =
  GlobalSettings.platform === 'vk'
    ? async () => (await import('../kit/outside/social/vk.ts')).openVk({ version: '5.64' })
    : undefined;
