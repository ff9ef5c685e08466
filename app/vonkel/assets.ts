// What each screen loads before it opens. The questions' pictures load one by one during the game.
import type { Needs } from '../kit/page/page.ts';
import type { CuttingList } from '../kit/page/picture-index.ts';
import type { LooseFile } from '../kit/page/pictures.ts';
import type { LevelQuestion } from './rules/question.ts';
import { fetchDuels, fetchLevel } from './session.ts';

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['shades', 'loadingRoom', 'loading'] },
  MainMenu: { sheets: ['menuRoom', 'menuShade', 'menu'] },
  LevelSelect: { sheets: ['shades', 'mapRoom', 'map'] },
  Game: {
    sheets: ['shades', 'roundRoom', 'asking', 'round'],
    sounds: ['true', 'false', 'winner'],
    data: fetchLevel,
  },
  Pvp: {
    sheets: ['shades', 'duelRoom', 'asking', 'duel'],
    sounds: ['true', 'false', 'winner', 'fail'],
    data: fetchDuels,
  },
};

/** The list that cuts a file into its four pictures. */
const FOUR_PICTURES = 'img/questions/type2/type2.json';
const ONE_PICTURE: CuttingList = { density: 2, boxes: [[0, 0, 664, 304]] };

export function picturesOf({ type, picid }: LevelQuestion): LooseFile[] {
  const file = `img/questions/type${type}/${picid}.jpg`;
  if (type === '2') return [{ key: `cardTypeTwo${picid}`, file, cutBy: FOUR_PICTURES }];
  if (type === '3') return [{ key: `cardTypeThree${picid}`, file, cutBy: ONE_PICTURE }];
  return [];
}
