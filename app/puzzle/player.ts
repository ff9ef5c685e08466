// Who plays: his record, his lives and his book, for as long as the visit lasts.
import type { LevelBook } from './play.ts';
import { Profile } from './rules/story/profile.ts';
import { dataBD_02 } from './save.ts';

/** Seconds since 1970. */
export const now = (): number => Math.floor(Date.now() / 1000);

/** A newcomer's record is written at once. */
function meet(): Profile {
  const isNew = !dataBD_02.isKept();
  const profile = new Profile(dataBD_02.load(), now, dataBD_02.keep);
  if (isNew) profile.save();
  setInterval(() => profile.updateTimeLives(), 1000);
  return profile;
}

export const player = meet() satisfies LevelBook;
