// The pictures that players send along from the farm, as the makers name them in settings.json.
import { settings } from '../../kit/outside/settings.ts';

const FIRST_POST = 2;

/** A level without a picture of its own gets the network's usual one. */
export function levelPicture(home: 'ok' | 'vk', level: number): string {
  const { farmPictures, ok, vk } = settings;
  const own = farmPictures[home][Math.min(level - FIRST_POST, 6)];
  if (home === 'ok') return own || ok.picture;
  return [own || vk.photo, vk.page].filter(Boolean).join(',');
}
