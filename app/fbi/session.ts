// What the screens tell each other during one visit; nothing here is saved.
import type { TravelNotes } from './rules/journey.ts';

export const session: TravelNotes & {
  /** 1 for each tip bought in this level, at the places `HINT`, `SOLUTION` and `SKIP`; place 0 is unused. */
  usedTips: [number, number, number, number];
  /** What a tapped push message promises: a hint for the current level, or coins after the lesson. */
  pushed: '' | 'lvltips' | 'traning';
  /** True while a hand points a new player to the first pin. */
  isPointed: boolean;
} = {
  usedTips: [0, 0, 0, 0],
  transitLevel: 0,
  transitMap: 0,
  transitMapEnd: 0,
  friendsInvite: 0,
  rollbackMap: 0,
  rollbackCurrentMap: 0,
  rollbackCurrentMapPin: 0,
  needToReward: 0,
  pushed: '',
  isPointed: false,
};

/** Unix time in whole seconds, as the store keeps it. */
export const now = (): number => Math.round(Date.now() / 1000);
