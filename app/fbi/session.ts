// What the screens hand to one another while the page lives; nothing here is kept.
import type { TravelNotes } from './rules/journey.ts';

export const session: TravelNotes & {
  bankFromLives: boolean;
  bankFromLevel: boolean;
  /** Tips bought in this level: the hint, the solution and the skip stand at 1 to 3. */
  usedTips: [number, number, number, number];
  /** 1 once the chests have been opened. */
  statusCase: number;
  /** What the message that the player came by promises: a hint at his level, or coins after the lesson. */
  pushed: '' | 'lvltips' | 'traning';
  /** A hand shows a new player the first pin. */
  isPointed: boolean;
} = {
  bankFromLives: false,
  bankFromLevel: false,
  usedTips: [0, 0, 0, 0],
  transitLevel: 0,
  transitMap: 0,
  transitMapEnd: 0,
  friendsInvite: 0,
  rollbackMap: 0,
  rollbackCurrentMap: 0,
  rollbackCurrentMapPin: 0,
  needToReward: 0,
  statusCase: 0,
  pushed: '',
  isPointed: false,
};

/** Unix time in whole seconds, as the store keeps it. */
export const now = (): number => Math.round(Date.now() / 1000);
