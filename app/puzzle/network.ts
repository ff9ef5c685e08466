// Opens the social network or games portal that `platform` names: "YA" is Yandex Games, "FB" Facebook's
// instant games, "OK" and "VK" are those networks, "AM" is GameDistribution. Any other name tries out the
// game server without a network. The shipped edition has none.
import { platform } from './editions.ts';

const isApp = ['SP', 'MOB'].includes(platform);

export const network = isApp ? undefined : async () => (await import('./social/enter.ts')).enter();
