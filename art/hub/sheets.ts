// All pictures of the hub, by the screens that show them.
import { colours } from '../kit/colour.ts';
import { everybody } from '../kit/people/cast.ts';
import { personPicture } from '../kit/people/person.ts';
import { everyPose } from '../kit/people/poses.ts';
import { atlas, frames, loop, numbered, once, picture, type Sheets, shownAt, skin } from '../kit/sheet.ts';
import { buttonPicture, closeButtonPicture, roundButtonPicture } from '../kit/widgets.ts';
import { backgroundSheets } from './backgrounds.ts';
import { communityButton, gamesBadge, moreGamesButton } from './badges.ts';
import { gameCards } from './cards.ts';
import {
  bolt,
  burst,
  buyButton,
  chestPanel,
  missedChest,
  offerButton,
  petTile,
  prizeChest,
  restlessChest,
  videoChest,
} from './chests.ts';
import { barInUse, energyPanelInUse } from './fittings.ts';
import { groundPictures } from './grounds/sheets.ts';
import { host, hostFrames } from './host.ts';
import { levelPictures } from './levels/sheets.ts';
import { menuScene } from './menu-scene.ts';
import { calf, kitten, littleDonkey, puppy } from './pets.ts';
import { arrowButton, energyPanel, getButton } from './popups.ts';
import { quizSheets } from './quiz/sheets.ts';
import { tallStoryPictures } from './tall-stories/sheets.ts';
import { barCounters, barPlate, endlessSign, gem, soundButton, star, starMoves } from './top-bar.ts';

export const sheets: Sheets = {
  ...backgroundSheets,
  ...quizSheets,
  bar: {
    density: 2.25, // the app shows most of the bar 1.13 times as large
    pictures: {
      up_menu: picture(478, 53, shownAt(1.13, barCounters)),
      endless: picture(34, 22, endlessSign),
      gem: picture(30, 30, gem),
      energy_prize: picture(26, 32, shownAt(1.4, bolt)),
      plus: picture(30, 30, roundButtonPicture, colours.green, 'plus'),
      star: frames(34, 34, star, starMoves()),
      soundBtn: frames(46, 48, shownAt(1.15, soundButton), [
        ['0', true],
        ['1', false],
      ]),
    },
  },
  barPlate: {
    density: 2.25,
    quality: 'lossless',
    pictures: {
      barPlate: skin(40, 53, { left: 12, right: 12, top: 0, bottom: 0 }, shownAt(1.13, barPlate)),
    },
  },
  menu: {
    pictures: {
      bg_menu: picture(540, 960, menuScene),
      socBtn: picture(70, 70, communityButton),
      yndBtn: picture(110, 110, moreGamesButton),
      '10_ru': picture(140, 110, shownAt(0.8, gamesBadge), 'игр в одной'),
      '10_en': picture(140, 110, shownAt(0.8, gamesBadge), 'games in 1'),
    },
  },
  popups: {
    pictures: {
      energyForm: picture(417, 250, shownAt(1.2, energyPanel)),
      getBtn: picture(142, 42, getButton),
      closeBtn: picture(40, 40, closeButtonPicture),
    },
  },
  cards: {
    density: 1.2, // the app shows the cards about half as large
    pictures: { icons: atlas(gameCards) },
  },
  menuChest: {
    density: 0.9, // the app shows the chest less than half as large
    pictures: {
      caseMain: loop(230, 220, numbered('caseMain', 0, 44), 15, shownAt(0.44, videoChest)),
    },
  },
  chests: {
    pictures: {
      sunduk: loop(150, 140, numbered('sunduk', 0, 44), 22, restlessChest),
      win_prize: picture(150, 145, prizeChest, 'PRIZE'),
      win_prize_ru: picture(150, 145, prizeChest, 'ПРИЗ'),
      all_prize: picture(150, 145, missedChest),
      super_win_prize: picture(150, 150, petTile, 'SUPER PRIZE'),
      super_win_prize_ru: picture(150, 150, petTile, 'СУПЕРПРИЗ'),
      btn_chanse: picture(300, 75, offerButton, 'ЕЩЁ 3 СУНДУКА'),
      btn_chanse_en: picture(300, 75, offerButton, '3 MORE CHESTS'),
      buy_pet: picture(340, 95, shownAt(0.69, buyButton), 'КУПИТЬ'),
      buy_pet_en: picture(340, 95, shownAt(0.69, buyButton), 'BUY'),
    },
  },
  wayOn: {
    pictures: {
      wayOn: atlas({
        narrow: picture(236, 56, buttonPicture, colours.green),
        wide: picture(318, 56, buttonPicture, colours.green),
        arrow: picture(296, 56, arrowButton),
      }),
    },
  },
  chestLight: {
    density: 1, // light and shade without fine lines
    pictures: {
      boom: once(200, 200, numbered('boom', 0, 44), 24, burst),
      sunduk_bg: picture(580, 570, chestPanel),
    },
  },
  pets: {
    pictures: {
      cat: loop(110, 130, numbered('cat', 0, 16), 17, kitten),
      dog: loop(110, 130, numbered('dog', 0, 6), 7, puppy),
      cow: picture(115, 120, calf),
      donkey: picture(115, 130, littleDonkey),
    },
  },
  host: {
    density: 1.75,
    pictures: { char: frames(240, 224, host, hostFrames) },
  },
  levels: levelPictures,
  tallStories: tallStoryPictures,
  grounds: groundPictures,
  inUse: {
    as: 'look',
    pictures: {
      barNew: picture(540, 64, barInUse, '1', '1', '40'),
      barFull: picture(540, 64, barInUse, '1820', '12500', '9999'),
      energy: picture(500, 300, energyPanelInUse, 'ru', true),
      energyNoAd: picture(500, 300, energyPanelInUse, 'en', false),
    },
  },
  people: {
    as: 'look',
    density: 1,
    pictures: {
      pose: frames(
        200,
        220,
        personPicture,
        everyPose.map((pose) => [pose, 'max', pose]),
      ),
      person: frames(
        200,
        220,
        personPicture,
        everybody.map((name) => [name, name, 'greet']),
      ),
    },
  },
};
