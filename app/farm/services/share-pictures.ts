// The pictures that players send along from the farm, as the makers name them in settings.json.
import { settings } from '../../kit/outside/settings.ts';

declare module '../../kit/outside/settings.ts' {
  interface Settings {
    farmPictures: {
      /** Of posts that tell of levels 2 to 7, and the seventh of all later ones: addresses. */
      ok: readonly string[];
      /** The same: photos of the game's community, as "photo-1_2". */
      vk: readonly string[];
      /** Addresses of the invitations' PNG, in Russian and for everybody else. */
      invitation: Record<'ru' | 'en', string>;
    };
  }
}

const FIRST_POST = 2;

/** Where the makers name none for the level, its posts show the same as all others there. */
export function levelPicture(home: 'ok' | 'vk', level: number): string {
  const { farmPictures, ok, vk } = settings;
  const own = farmPictures[home][Math.min(level - FIRST_POST, 6)];
  if (home === 'ok') return own || ok.picture;
  return [own || vk.photo, vk.page].filter(Boolean).join(',');
}
