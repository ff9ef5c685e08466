/** All pictures of the hub, by the screens that show them. */
import { colours } from '../kit/colour.ts';
import { frames, picture, type Sheets, shownAt } from '../kit/sheet.ts';
import { roundButtonPicture } from '../kit/widgets.ts';
import { backgroundSheets } from './backgrounds.ts';
import { barInUse, energyPanelInUse } from './fittings.ts';
import { menuScene } from './menu-scene.ts';
import { energyPanel, getButton } from './popups.ts';
import { soundButton, star, starMoves, topBar } from './top-bar.ts';

export const sheets: Sheets = {
  ...backgroundSheets,
  bar: {
    density: 2.25, // the app shows most of it 1.13 times as large
    pictures: {
      up_menu: picture(478, 53, shownAt(1.13, topBar)),
      plus: picture(30, 30, roundButtonPicture, colours.green, 'plus'),
      star: frames(34, 34, star, starMoves()),
      soundBtn: frames(46, 48, shownAt(1.15, soundButton), [
        ['0', true],
        ['1', false],
      ]),
    },
  },
  menu: {
    pictures: {
      bg_menu: picture(540, 960, menuScene),
      energyForm: picture(417, 250, shownAt(1.2, energyPanel)),
      getBtn: picture(142, 42, getButton),
      closeBtn: picture(40, 40, roundButtonPicture, colours.red, 'cross'),
    },
  },
  inUse: {
    as: 'look',
    pictures: {
      barNew: picture(540, 64, barInUse, '1', '1', '40'),
      barFull: picture(540, 64, barInUse, '1820', '12500', '9999'),
      energy: picture(500, 300, energyPanelInUse, 'ru', true),
      energyNoAd: picture(500, 300, energyPanelInUse, 'en', false),
    },
  },
};
