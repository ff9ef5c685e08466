// Turns a person from a network into a friend in the race on the map.
import type { Person } from '../../kit/outside/social/network.ts';
import type { Friend } from '../rules/friends.ts';

export const racerOf = (
  { id, first_name, last_name, photo, portrait }: Person,
  level: string | number,
): Friend => ({
  type: 'real',
  name: first_name,
  lastName: last_name,
  imgSmall: photo,
  imgBig: portrait,
  socId: id,
  level: String(level),
});
