// The pictures that players send along from the farm, as the makers name them in settings.json.
import { settings } from '../../kit/outside/settings.ts';

const FIRST_POST = 2;

/** Where the makers name none for the level, its posts show the same as all others there. */
export function levelPicture(home: 'ok' | 'vk', level: number): string {
  const { farmPictures, ok, vk } = settings;
  const own = farmPictures[home][Math.min(level - FIRST_POST, 6)];
  if (home === 'ok') return own || ok.picture;
  return [own || vk.photo, vk.page].filter(Boolean).join(',');
}
