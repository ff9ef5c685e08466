// The pictures and sounds that each screen loads.
import type { Needs } from '../kit/page/page.ts';
import { loadLevel } from './levels/levels.ts';
import { player } from './player.ts';
import { eveningOf } from './rules/story/tasks.ts';
import { languageGame } from './session.ts';
import { COMIC_SHEETS } from './views/island/comic.ts';
import { GROUND } from './views/level/size.ts';

/** Sheets that the island and the levels share. */
const THROUGHOUT = ['settings', 'guide', 'skins'];

export const TITLE = languageGame === 'ru' ? 'title' : 'title_EN';

const notes = Array.from({ length: 14 }, (_, i) => `match${i + 1}`);

/** Sheets with the things that each day of the story brings. Most things stay on later days. */
const CAMP = ['camp1', 'camp2', 'camp3', 'camp4', 'camp5', 'camp6'];

/** Sheets that the island shows now. */
export function islandNow(): string[] {
  const { tasksData } = player.dataBD;
  const evening = eveningOf(tasksData) ? ['evening'] : [];
  return [...THROUGHOUT, 'clearing', 'plates', ...CAMP.slice(0, tasksData.day), ...evening];
}

/** Sheets of the opening comic; none once the first level is won. */
export const comicDue = (): readonly string[] => (player.dataBD.level === 1 ? COMIC_SHEETS : []);

/** Sheets that the next taps on the island may show: loaded while the player looks round. */
export function islandSoon(): string[] {
  const { day } = player.dataBD.tasksData;
  return [
    ...['fittings', 'window', 'hollows', 'levelStart', 'pieces', 'notebook', 'notebookSkins'],
    ...['sketchFrame', 'evening', ...CAMP.slice(day, day + 1)],
  ];
}

/** Sheets of the windows that greet the player after a level, with news of a booster if it has opened one. */
export const GREETINGS = [
  ...['fittings', 'window', 'hollows', 'levelWon', 'starRays', 'levelLost'],
  ...['boosterOffer', 'boosterRays'],
];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['studio'], sounds: ['click'] },
  Island: {
    pays: true,
    get sheets() {
      return islandNow();
    },
    sounds: ['click', 'location-theme2', 'nightjungle2'],
    // Loaded beforehand, so that the button of the next level answers at once.
    data: () => loadLevel(player.dataBD.level),
  },
  Level: {
    sheets: [...THROUGHOUT, GROUND.sheet, 'board', 'goalsPopup', 'pieces', 'obstacles'],
    sounds: [
      'click',
      ...notes,
      'x',
      'selectmatch1',
      'selectmatch2',
      'selectmatch3',
      'converterpick',
      'piecematched',
      'bomb',
      'bigmatch',
      'anchovies',
      'bones',
      'chestdamage',
      'concrete',
      'generator',
      'grass',
      'melt',
      'snowhard',
      'snowhard2',
      'snowsoft',
      'stick',
      'collectmoney',
      'startlevel',
      'win',
      'gameover',
      'nosteps',
      'gametheme3',
    ],
  },
};
