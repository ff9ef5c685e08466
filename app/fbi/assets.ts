// What each screen shows and plays. A level loads the pictures of its own puzzle only.
import type { Needs } from '../kit/page/page.ts';
import { oneOf } from '../kit/rules/chance.ts';
import { puzzleOf } from './levels.ts';
import { UserData } from './user-data.ts';

const VIEWS = ['view0', 'view1', 'view2'];

/** Which view lies behind the next level: drawn by lot for each visit. */
export const scenery = {
  next: oneOf(Math.random, VIEWS),
  change(): void {
    scenery.next = oneOf(Math.random, VIEWS);
  },
};

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['openCountry', 'loading'] },
  Menu: { sheets: ['menu', 'mapTop'] },
  Sunduk: { sheets: ['menu', 'mapTop'] },
  Game: {
    get sheets() {
      return [
        ...['level', 'farmer', 'farmerActing', 'answers', 'fireworks', scenery.next],
        `level${puzzleOf(UserData.game.currentLevel)}`,
      ];
    },
  },
};
