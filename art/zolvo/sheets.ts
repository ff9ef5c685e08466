// All pictures of the space shooter, by the screens that show them.
import { colours } from '../kit/colour.ts';
import { frames, loop, numbered, once, picture, type Sheets } from '../kit/sheet.ts';
import { blast, shield, smoke } from './blasts.ts';
import { boosters } from './boosters.ts';
import { crocodile } from './bosses/crocodile.ts';
import { cyclops } from './bosses/cyclops.ts';
import { dragon } from './bosses/dragon.ts';
import { pig } from './bosses/pig.ts';
import { shark } from './bosses/shark.ts';
import { wasp } from './bosses/wasp.ts';
import { departure, surroundings } from './covers.ts';
import { crystal, glint } from './crystal.ts';
import { dormant } from './dormant.ts';
import { fireLamp, namePlate, panelPlate, pauseSign, timeRing } from './hud.ts';
import { brokenRock, coinIcon, drawn, engineIcon, magnetIcon, shieldIcon } from './icons.ts';
import { galaxySky, moon, nearRocks, nebula, race, ringedPlanet } from './menu-sky.ts';
import {
  brightTick,
  dock,
  hangarPanel,
  loadingPlate,
  pausePanel,
  resultPanel,
  upgradePlate,
} from './panels.ts';
import { rock, rocks } from './rocks.ts';
import { ship, thrust } from './ships.ts';
import { shots } from './shots.ts';
import {
  armoryButton,
  lockedButton,
  plainButton,
  priceButton,
  ratingBar,
  roundSign,
  sideArrow,
  skin,
  startButton,
} from './signs.ts';
import { depths, dustStreaks, farPlanet, nearPlanet, starField } from './sky.ts';

/**
 * The place of a name in the list is also the number of lamps that shine, so the names must start
 * at 0 and run without a gap: the first picture is all dark, the sixth has all five lit. When
 * `above` is left out it stays undefined, and `ratingBar` falls back to its own 4. At 100 by 29
 * with 7 above, a lamp is 100 / 5 - 4 = 16 wide and 29 - 7 - 4 = 18 high; at 66 by 16 it is 9.2 by
 * 8.
 */
const rating = (width: number, height: number, above?: number) =>
  frames(
    width,
    height,
    ratingBar,
    numbered('point', 0, 5).map((name, lit) => [name, lit, above]),
  );

/**
 * Built from the table of rocks, so that a rock added there gets its pictures here without another
 * edit. The place in the table decides the key: the first rock becomes `asteroid1`, the second
 * `asteroid2`. Putting a rock in between therefore renames those after it, and whoever asks for
 * them by key gets another rock.
 */
const asteroids = Object.fromEntries(
  rocks.map(({ width, height, frames: count, colour }, i) => {
    // One entry for each frame, in the order of the stages. The last value runs evenly from 0 to
    // exactly 1: five frames give 0, 0.25, 0.5, 0.75 and 1. A rock needs at least two frames,
    // since a single one would divide 0 by 0 and hand NaN to the drawing.
    const stages = Array.from({ length: count }, (_, stage) => {
      // The number here is the stage, counted from 1 and filled up to four digits, as in
      // `asteroid0001.png`; it does not tell which rock it is. Different rocks thus use the same
      // frame names, and only the key around them keeps them apart.
      const name = `asteroid${String(stage + 1).padStart(4, '0')}.png`;
      // After the name come the arguments for `rock`, in its order. `as const` keeps the entry a
      // tuple with a type for each place; without it TypeScript would see an array of mixed
      // strings and numbers, which no longer fits those parameters one by one.
      return [name, i + 1, colour, stage / (count - 1)] as const;
    });
    // Counts from 1, like the number given to `rock` above, so key and drawing speak of the same
    // rock.
    return [`asteroid${i + 1}`, frames(width, height, rock, stages)];
  }),
);

/**
 * Sizes of pictures that belong together must change together. A ship of 52 by 66 is scaled by 52
 * / 104 = 0.5, which also equals 66 / 132, so it fills its picture from the top left corner. Its
 * thrust is scaled by width alone, again 52 / 104, and so the flames meet the engines when both
 * pictures share that corner. In the shop the narrower side decides: red at 76 by 90 gets 90 /
 * 132, about 0.68, while blue at 64 by 90 gets 64 / 104, about 0.62, and stands a little smaller.
 */
export const sheets: Sheets = {
  surroundings: {
    as: 'files',
    density: 1,
    quality: 80,
    pictures: { 'bg.png': picture(1280, 800, surroundings) },
  },
  preloader: {
    quality: 85,
    pictures: {
      preloaderBg: picture(375, 667, departure),
      preloaderLabel: picture(300, 190, loadingPlate),
      preloaderTick: picture(8, 80, brightTick),
    },
  },
  dormant,
  flight: {
    density: 3,
    pictures: {
      red: picture(52, 66, ship, 'red'),
      green: picture(52, 66, ship, 'green'),
      blue: picture(52, 66, ship, 'blue'),
      redThrust: picture(52, 96, thrust, 'red'),
      greenThrust: picture(52, 96, thrust, 'green'),
      blueThrust: picture(52, 96, thrust, 'blue'),
      weapon: shots,
      boosters,
      astPoint: picture(24, 24, crystal),
      glint: picture(16, 16, glint),
      ...asteroids,
    },
  },
  blasts: {
    density: 1.5,
    pictures: {
      bossBoom: once(220, 220, numbered('bossExplode', 1, 10), 10, blast, 'boss'),
      asteroidBoom: once(130, 130, numbered('asteroidBoom', 1, 11), 11, blast, 'rock'),
      explosion: once(150, 150, numbered('explosion', 1, 9), 9, blast, 'ship'),
      smoke: picture(40, 40, smoke),
      shipShield: loop(74, 102, numbered('shipShield', 0, 5), 6, shield),
    },
  },
  bosses: {
    density: 3,
    pictures: {
      boss1: picture(119, 192, crocodile),
      boss2: picture(125, 153, dragon),
      boss3: picture(142, 176, wasp),
      boss4: picture(128, 178, cyclops),
      boss5: picture(157, 189, pig),
      boss6: picture(113, 191, shark),
    },
  },
  hud: {
    density: 2.5,
    pictures: {
      gameGuiPanel: frames(205, 84, panelPlate, [
        ['gameGuiPanel0001.png', 'calm'],
        ['gameGuiPanel0002.png', 'alarm'],
      ]),
      gameGuiPause: frames(64, 64, pauseSign, [
        ['gameGuiPause0001.png', 'calm'],
        ['gameGuiPause0002.png', 'alarm'],
      ]),
      gameGuiAttack: frames(90, 90, fireLamp, [
        ['gameGuiAttack0001.png', false, 'calm'],
        ['gameGuiAttack0002.png', true, 'calm'],
        ['gameGuiAttack0003.png', false, 'alarm'],
        ['gameGuiAttack0004.png', true, 'alarm'],
      ]),
      gameGuiInfo: frames(260, 84, namePlate, [
        ['gameGuiInfo0001.png', 'calm'],
        ['gameGuiInfo0002.png', 'alarm'],
      ]),
      gameGuiIndicator: loop(84, 84, numbered('indicator', 0, 33), 34, timeRing),
    },
  },
  menu: {
    density: 3,
    pictures: {
      menuBtnPlay: picture(392, 106, startButton),
      menuBtnArmory: picture(340, 92, armoryButton),
      shopBack: picture(66, 76, roundSign, skin.title, 'left'),
      buyBack: picture(66, 76, roundSign, skin.title, 'left'),
      upBack: picture(66, 76, roundSign, skin.title, 'left'),
      buyUpgrade: picture(208, 52, plainButton, skin.go),
      buyStroke: picture(275, 135, dock),
      buyLeft: picture(38, 70, sideArrow, 'left'),
      buyRight: picture(38, 70, sideArrow, 'right'),
      buyRed: picture(76, 90, ship, 'red'),
      buyGreen: picture(76, 90, ship, 'green'),
      buyBlue: picture(64, 90, ship, 'blue'),
      buyPoints: rating(100, 29, 7),
      upSection: picture(295, 112, upgradePlate),
      upBtnGrade: picture(124, 38, priceButton),
      upLock: picture(112, 40, lockedButton),
      upMagnet: picture(62, 62, magnetIcon),
      upDeff: picture(62, 62, shieldIcon),
      upEngine: picture(76, 62, engineIcon),
      upPoints: rating(66, 16),
    },
  },
  hangar: {
    pictures: {
      buyFrame: picture(375, 667, hangarPanel),
      upFrame: picture(375, 667, hangarPanel),
    },
  },
  frames: {
    pictures: {
      pauseFrame: picture(360, 400, pausePanel),
      resultFrame: picture(375, 667, resultPanel),
    },
  },
  frameSigns: {
    density: 3,
    pictures: {
      pauseStart: picture(78, 78, roundSign, colours.green, 'play'),
      pauseMenu: picture(78, 78, roundSign, skin.title, 'house'),
      pauseExit: picture(78, 78, roundSign, colours.red, 'door'),
      resultPoints: picture(48, 48, drawn, 'star'),
      resultAcc: picture(48, 48, crystal),
      resultDestroy: picture(48, 48, brokenRock),
      resultTime: picture(48, 48, drawn, 'stopwatch'),
      resultCoins: picture(48, 48, coinIcon),
      resultMenu: picture(66, 66, roundSign, skin.title, 'house'),
    },
  },
  sky: {
    pictures: {
      gameBg1: picture(375, 667, depths),
      gameBg2: picture(375, 680, starField),
      gameBg3: picture(150, 150, farPlanet),
      gameBg4: picture(200, 200, nearPlanet),
      gameBg5: picture(375, 680, dustStreaks),
    },
  },
  menuSky: {
    quality: 85,
    pictures: {
      menuBg1: picture(567, 667, galaxySky),
      menuBg3: picture(250, 250, ringedPlanet),
      menuBg4: picture(120, 120, moon),
    },
  },
  menuRocks: {
    density: 1.5,
    pictures: { menuBg5: picture(745, 667, race) },
  },
  menuMist: {
    density: 1, // out of focus
    pictures: {
      menuBg2: picture(560, 667, nebula),
      menuBg6: picture(835, 667, nearRocks),
    },
  },
};
