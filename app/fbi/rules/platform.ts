// Where the page runs, as its address tells.

import { pageArguments } from '../../kit/rules/page-arguments.ts';

/** "fbiWeb" is "fbi" at a desk, which only the network itself tells. */
export type Platform = 'web' | 'mobile' | 'ok' | 'okWeb' | 'fbi' | 'fbiWeb' | 'vkWeb' | 'vkDirect';

export interface SystemInfo {
  platform: Platform;
  /** The phone's system. */
  environment: 'and' | 'ios';
  /** The page is played among friends, on a social platform. */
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
  const told = Object.hasOwn(PLATFORMS, named) ? PLATFORMS[named]! : BROWSER;
  return isPhoneApp ? { ...told, platform: 'mobile' } : { ...told };
}

/** Played at a desk: nobody shakes or turns a screen there. */
export const isAtADesk = (platform: Platform): boolean => platform === 'web' || isSocialDesk(platform);

/** The same, among friends. */
export const isSocialDesk = (platform: Platform): boolean => ['okWeb', 'fbiWeb', 'vkWeb'].includes(platform);

/** Played among friends, where their platform asks for ratings and shares itself. */
export const isSocial = (platform: Platform): boolean => !['web', 'mobile'].includes(platform);

export const isVk = (platform: Platform): boolean => platform === 'vkWeb' || platform === 'vkDirect';
