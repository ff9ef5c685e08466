// The social network or games portal that this build is made for. The shipped build is made for none.
import { settings } from '../kit/outside/settings.ts';

const PLATFORMS = [
  ...(['fbInstant', 'gd', 'okDesktop', 'okInstant'] as const),
  ...(['poki', 'vkDesktop', 'vkDirect', 'yandex'] as const),
];
export type NetworkName = (typeof PLATFORMS)[number];

export const platform = settings.platforms.farm;

/** True for the builds that are made for the phones' stores. */
export const isForStores = platform === 'android' || platform === 'ios';

const name = PLATFORMS.find((known) => known === platform);

export const network = name && (async () => (await import('./social/enter.ts')).enter(name));
