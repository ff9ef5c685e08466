// The pictures and sounds that each screen loads. A level loads only those of its own puzzle.
import type { Needs } from '../kit/page/page.ts';
import { whole } from '../kit/rules/chance.ts';
import { puzzleOf } from './levels.ts';
import { UserData } from './user-data.ts';

/** The view behind the next level: one of the three frames of `gmBg`, chosen at random for each level. */
export const scenery = {
  next: whole(Math.random, 0, 2),
  change(): void {
    scenery.next = whole(Math.random, 0, 2);
  },
};

const MENU_SOUNDS = [
  ...['audioGmTap', 'audioTsShow', 'audioTsClose', 'audioMnMenuShow', 'audioMnMenuClose', 'audioBnAward'],
  ...[
    'audioFrNo',
    'audioFrNoFriends',
    'audioFrOvertake',
    'audioFrRequest',
    'audioFrShare',
    'audioFrRollback',
  ],
];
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
  39: ['audioLvl0Pump'],
};

export const levelSheets = (level: number): string[] => [
  ...['level', 'farmer', 'farmerActing', 'answers', 'fireworks'],
  ...[`view${scenery.next}`, `level${puzzleOf(level)}`],
];

/** The pictures that only this map shows, from 1 to 5. */
export const mapSheets = (map: number): string[] => [`map${map}`, ...(map === 2 ? ['saucer'] : [])];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['openCountry', 'loading'] },
  Menu: {
    get sheets() {
      return ['menu', 'mapTop', ...mapSheets(UserData.game.map)];
    },
    sounds: MENU_SOUNDS,
  },
  Sunduk: {
    pays: true,
    sheets: ['openCountry', 'chests', 'prizes'],
    sounds: ['uiReplen', 'winner', 'soundCat2', 'soundDog', 'soundCow', 'soundDonkey'],
  },
  Bank: { sheets: ['level', 'lives', 'view2'], sounds: ['audioGmTap', 'audioUiReplen'] },
  Game: {
    get sheets() {
      return levelSheets(UserData.game.currentLevel);
    },
    get sounds() {
      return [...LEVEL_SOUNDS, ...(PUZZLE_SOUNDS[puzzleOf(UserData.game.currentLevel)] ?? [])];
    },
  },
};
