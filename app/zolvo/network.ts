// The social network that this build is for. The shipped one is for none.
import { Settings } from './session.ts';

export const network =
  Settings.platform === 'vk' ? async () => (await import('./platforms/vk.ts')).enterVk() : undefined;
