// Where the page runs, read from its address.
import { pageArguments } from '../../kit/rules/page-arguments.ts';

/** "fbiWeb" is "fbi" on a computer. The address is the same for both: only the network tells them apart. */
export type Platform = 'web' | 'mobile' | 'ok' | 'okWeb' | 'fbi' | 'fbiWeb' | 'vkWeb' | 'vkDirect';

export interface SystemInfo {
  platform: Platform;
  /** The phone's system: Android or iOS. "and" also where there is no phone. */
  environment: 'and' | 'ios';
  /** Whether the address names a social network. */
  social: boolean;
}

const PLATFORMS: Record<string, SystemInfo> = {
  okInstant: { platform: 'ok', environment: 'and', social: true },
  okDesktop: { platform: 'okWeb', environment: 'and', social: true },
  android: { platform: 'mobile', environment: 'and', social: false },
  ios: { platform: 'mobile', environment: 'ios', social: false },
  fbInstant: { platform: 'fbi', environment: 'and', social: true },
  vkDesktop: { platform: 'vkWeb', environment: 'and', social: true },
  vkDirect: { platform: 'vkDirect', environment: 'and', social: true },
};
const BROWSER: SystemInfo = { platform: 'web', environment: 'and', social: false };

/** In the phone app the platform is always "mobile". */
export function systemInfo(query: string, isPhoneApp: boolean): SystemInfo {
  const { platform: named = '' } = pageArguments(query);
  const told = Object.keys(PLATFORMS).includes(named) ? PLATFORMS[named]! : BROWSER;
  return isPhoneApp ? { ...told, platform: 'mobile' } : { ...told };
}

/** Whether nobody will shake or turn the screen: on a network's page for computers, and in any browser. */
export const isAtADesk = (platform: Platform): boolean => platform === 'web' || isSocialDesk(platform);

/** Whether this is a social network's page for computers. */
export const isSocialDesk = (platform: Platform): boolean => ['okWeb', 'fbiWeb', 'vkWeb'].includes(platform);

/** Whether the page is played in a social network, which asks for ratings and shares the game itself. */
export const isSocial = (platform: Platform): boolean => !['web', 'mobile'].includes(platform);

/** Whether this is one of Facebook's instant games. */
export const isFacebook = (platform: Platform): boolean => platform === 'fbi' || platform === 'fbiWeb';

export const isVk = (platform: Platform): boolean => platform === 'vkWeb' || platform === 'vkDirect';
