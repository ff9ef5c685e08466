// What each screen shows and plays. A level loads what belongs to its own puzzle only.
import type { Needs } from '../kit/page/page.ts';
import { whole } from '../kit/rules/chance.ts';
import { puzzleOf } from './levels.ts';
import { UserData } from './user-data.ts';

/** Which of the three views lies behind the next level: a frame of `gmBg`, drawn by lot for each visit. */
export const scenery = {
  next: whole(Math.random, 0, 2),
  change(): void {
    scenery.next = whole(Math.random, 0, 2);
  },
};

const LEVEL_SOUNDS = [
  ...['audioGmTap', 'audioUiBack', 'audioUiHeart', 'audioUiMoney', 'audioUiReplen', 'audioLvlShow'],
  ...['audioRgFarmer', 'audioWrFarmer', 'audioTsShow', 'audioTsClose'],
  ...['audioPgShow', 'audioPgTap', 'audioBnShake', 'audioBnAward'],
];
const PUZZLE_SOUNDS: Record<number, string[]> = {
  0: [
    ...['audioLvl0Pump', 'audioLvl0Balloon', 'audioLvl0Ketchup'],
    ...['audioTsFarmerSpeak', 'audioTsFarmerTip'],
  ],
  5: ['audioLvl5Sheep'],
  17: ['audioLvl17Beep'],
  31: ['audioLvl31Pig'],
};

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['openCountry', 'loading'] },
  Menu: { sheets: ['menu', 'mapTop'], sounds: ['audioGmTap'] },
  Sunduk: { sheets: ['menu', 'mapTop'] },
  Bank: { sheets: ['level', 'lives', 'view2'], sounds: ['audioGmTap', 'audioUiReplen'] },
  Game: {
    get sheets() {
      const puzzle = `level${puzzleOf(UserData.game.currentLevel)}`;
      return ['level', 'farmer', 'farmerActing', 'answers', 'fireworks', `view${scenery.next}`, puzzle];
    },
    get sounds() {
      return [...LEVEL_SOUNDS, ...(PUZZLE_SOUNDS[puzzleOf(UserData.game.currentLevel)] ?? [])];
    },
  },
};
