// The player of this visit: one `Profile` for the whole page.

import { Profile } from './rules/story/profile.ts';
import { dataBD_02 } from './save.ts';
import type { LevelBook } from './screen-data.ts';

/** The time, in seconds since 1970. */
export const now = (): number => Math.floor(Date.now() / 1000);

/** True in the visit in which the device first keeps a record. */
export const isNewcomer = !dataBD_02.isKept();

/** Loads the player's record and starts the clock of lives. A new player's record is saved at once. */
function meet(): Profile {
  const profile = new Profile(dataBD_02.load(), now, dataBD_02.keep);
  if (isNewcomer) profile.save();
  setInterval(() => profile.updateTimeLives(), 1000);
  return profile;
}

export const player = meet() satisfies LevelBook;
