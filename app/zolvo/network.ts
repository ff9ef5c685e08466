// Opens the social network that this build is made for. The shipped build is made for none.
import { Settings } from './session.ts';

export const network =
  Settings.platform === 'vk' ? async () => (await import('./social/vk.ts')).enterVk() : undefined;
