// Whole screens as the game puts them together, to judge the pictures by: they never ship.
import { type Lettering, lettering } from '../kit/lettering.ts';
import { chance } from '../kit/random.ts';
import { type Picture, picture, type Sheet } from '../kit/sheet.ts';
import { at, layers } from '../kit/svg.ts';
import { blast, shield } from './blasts.ts';
import { booster, boosterKinds } from './boosters.ts';
import { crocodile } from './bosses/crocodile.ts';
import { cyclops } from './bosses/cyclops.ts';
import { dragon } from './bosses/dragon.ts';
import { pig } from './bosses/pig.ts';
import { shark } from './bosses/shark.ts';
import { wasp } from './bosses/wasp.ts';
import { departure } from './covers.ts';
import { crystal } from './crystal.ts';
import { fireLamp, type Mood, namePlate, panelPlate, pauseSign, timeRing } from './hud.ts';
import * as icons from './icons.ts';
import { galaxySky, moon, nearRocks, nebula, race, ringedPlanet } from './menu-sky.ts';
import { dock, hangarPanel, loadingPlate, pausePanel, resultPanel, upgradePlate } from './panels.ts';
import { rock, rocks } from './rocks.ts';
import { type ShipColour, ship } from './ships.ts';
import { shots } from './shots.ts';
import * as signs from './signs.ts';
import * as sky from './sky.ts';

type Language = 'ru' | 'en';
const [WIDTH, HEIGHT] = [375, 667];

/** Text as the game writes it: centred on the height `y`. */
const say = (
  text: string,
  x: number,
  y: number,
  size: number,
  colour = '#fff',
  anchor: Lettering['anchor'] = 'middle',
) => lettering(text, x, y + size * 0.35, { font: 'tektur', outline: 0, size, colour, anchor });

const [CYAN, ORANGE] = ['#01C2CA', '#f6810d'];

const shot = (name: string) => {
  const { drawings, frames } = shots as Picture;
  const { width, height, draw } = drawings[frames.find((frame) => frame.name === name)!.drawing]!;
  return at(-width / 2, -height / 2, draw());
};

function flightSky(drift: number): string {
  return layers(
    sky.depths(WIDTH, HEIGHT),
    [drift, drift - 680].map((y) => at(0, y, sky.starField(WIDTH, 680))),
    at(238, 70, sky.farPlanet(150, 150)),
    at(-60, 330, sky.nearPlanet(200, 200)),
    [drift * 3 - 680, drift * 3 - 1360, drift * 3].map((y) => at(0, y, sky.dustStreaks(WIDTH, 680))),
  );
}

function hud(mood: Mood, armour: string, score: string, name: string, ring: number): string {
  const [thousands, rest] = [score.slice(0, -3), score.slice(-3)];
  return layers(
    panelPlate(205, 84, mood),
    ring < 1 && at(4, 0, timeRing(84, 84, ring)),
    say(armour, 48, 44, 14, ORANGE),
    say(thousands, 152, 41, 26, '#fff', 'right'),
    say(rest, 194, 42, 20, '#fff', 'right'),
    at(WIDTH - 64, 0, pauseSign(64, 64, mood)),
    at(WIDTH - 90, HEIGHT - 90, fireLamp(90, 90, true, mood)),
    name && at(WIDTH - 260, 64, namePlate(260, 84, mood) + say(name, 130, 42, 14, ORANGE)),
  );
}

/** A rock of a kind from 1 to 15 about a point. */
function tumbling(kind: number, x: number, y: number, turn: number, damage = 0): string {
  const { width, height, colour } = rocks[kind - 1]!;
  return at(x, y, at(-width / 2, -height / 2, rock(width, height, kind, colour, damage)), { turn });
}

function flight(_width: number, _height: number, language: Language): string {
  const random = chance(5);
  const crowd = Array.from({ length: 16 }, (_, i) =>
    tumbling(
      6 + (i % 10),
      random.between(10, 365),
      random.between(80, 560),
      random.between(0, 360),
      i % 4 === 0 ? 0.5 : 0,
    ),
  );
  const fall = [0, 3, 4, 6, 9, 10, 12, 1, 2].map((kind, i) =>
    at(14 + i * 40, 590 + (i % 2) * 30, booster(40, 40, ...boosterKinds[kind]!)),
  );
  return layers(
    flightSky(120),
    crowd,
    tumbling(1, 70, 200, 20, 0.8),
    tumbling(2, 290, 190, 70, 0),
    tumbling(3, 200, 130, -20, 0.34),
    tumbling(5, 320, 330, 30, 0.6),
    tumbling(4, 30, 330, 30, 1),
    [0, 1, 2].map((i) => at(120 + i * 60, 280 + i * 12, crystal(24, 24), { scale: 1 + i * 0.2 })),
    fall,
    at(80, 400, at(-65, -65, blast(130, 130, 0.3, 'rock')), { scale: 0.6 }),
    at(300, 430, at(-65, -65, blast(130, 130, 0.5, 'rock')), { scale: 0.6 }),
    [0, 1, 2, 3, 4, 5].map((i) => at(188, 430 - i * 66, shot('big_blaster_green'))),
    at(162, 470, ship(52, 66, 'red')),
    at(151, 452, shield(74, 102, 0.2)),
    hud('calm', '260%', '12480', language === 'ru' ? 'БОЛЬШИЕ РАКЕТЫ' : 'LARGE MISSILES', 0.3),
  );
}

const bosses = [crocodile, dragon, wasp, cyclops, pig, shark];
const sizes = [
  [119, 192],
  [125, 153],
  [142, 176],
  [128, 178],
  [157, 189],
  [113, 191],
] as const;
const bossShots = [
  'small_blaster_green',
  'flame',
  'rocket_DSX_red',
  'long_bullet_purple',
  'cluster_bomb_green',
  'rocket_DSX_blue',
];

function bossFight(_width: number, _height: number, boss: number, colour: ShipColour, gun: string): string {
  const [width, height] = sizes[boss]!;
  const twin = gun.startsWith('ray') || gun.startsWith('rocket_BX');
  const lanes = gun.startsWith('ray') ? [-18, 18] : twin ? [-17, 17] : [0];
  const step = gun.startsWith('ray') ? 33 : 80;
  return layers(
    flightSky(300 + boss * 50),
    lanes.flatMap((x) =>
      Array.from({ length: Math.floor(280 / step) }, (_, i) => at(190 + x, 490 - i * step, shot(gun))),
    ),
    [0, 1, 2].map((i) => at(160, 330 + i * 90, shot(bossShots[boss]!), { turn: 180 })),
    at(160 - width / 2, 170 - height / 2, bosses[boss]!(width, height)),
    at(164, 510, ship(52, 66, colour)),
    at(290, 420, booster(40, 40, ...boosterKinds[12]!)),
    hud(boss % 2 ? 'alarm' : 'calm', '100%', '4207', '', 0.6),
  );
}

/** `slid` is the way of the nearest layer, up to 460; the others follow more slowly. */
function menuSky(slid = 0): string {
  const seen = (share: number) => [slid * share, slid * share + WIDTH] as const;
  return layers(
    at(-100 - slid * 0.2, 0, galaxySky(567, 667)),
    at(-slid * 0.4, 0, nebula(560, 667)),
    at(200 - slid * 0.5, 300, ringedPlanet(250, 250)),
    at(400 - slid * 0.6, 500, moon(120, 120)),
    at(-slid * 0.8, 0, race(745, 667, seen(0.8))),
    at(-slid, 0, nearRocks(835, 667, seen(1))),
  );
}

const back = (y: number, language: Language) =>
  at(14, y, signs.roundSign(66, 66, signs.skin.title, 'left')) +
  say(language === 'ru' ? 'НАЗАД' : 'BACK', 86, y + 36, 22, '#fff', 'left');

function menu(_width: number, _height: number, language: Language, slid: number): string {
  const ru = language === 'ru';
  return layers(
    menuSky(slid),
    at(
      WIDTH / 2 - 196,
      HEIGHT - 420,
      layers(
        signs.startButton(392, 106),
        say(ru ? 'НАЧАТЬ ИГРУ' : 'START GAME', 196, 53, 20),
        at(50, 120, signs.armoryButton(340, 92)),
        say(ru ? 'МАГАЗИН' : 'ARMORY', 220, 166, 20),
        back(300, language),
      ),
    ),
  );
}

function armory(_width: number, _height: number, language: Language, colour: ShipColour): string {
  const ru = language === 'ru';
  const ratings = { red: [5, 3, 1], green: [3, 4, 3], blue: [2, 3, 4] }[colour];
  const words = ru ? ['СКОРОСТЬ:', 'ТОПЛИВО:', 'ПРОЧНОСТЬ:'] : ['SPEED:', 'FUEL:', 'ENDURANCE:'];
  return layers(
    menuSky(),
    hangarPanel(),
    say(ru ? 'ВЫБОР КОРАБЛЯ' : 'SPACESHIP SELECT', 180, 72, 20),
    say(ru ? 'МОНЕТЫ:' : 'YOUR COINS:', 30, 140, 22, '#fff', 'left'),
    say('12480', 340, 140, 26, CYAN, 'right'),
    words.map((word, i) => say(word, 30, 270 + i * 40, 22, '#fff', 'left')),
    ratings.map((lit, i) => at(246, 255 + i * 40, signs.ratingBar(100, 26, lit))),
    at(100, 388, signs.plainButton(208, 52, signs.skin.go)),
    say(ru ? 'УЛУЧШЕНИЯ' : 'UPGRADE', 204, 414, 15),
    at(51, 456, dock(275, 135)),
    at(51, 486, signs.sideArrow(38, 70, 'left')),
    at(288, 486, signs.sideArrow(38, 70, 'right')),
    colour === 'blue' ? at(156, 486, ship(64, 90, colour)) : at(150, 486, ship(76, 90, colour)),
    back(598, language),
  );
}

function upgrades(_width: number, _height: number, language: Language): string {
  const ru = language === 'ru';
  const lines = [
    {
      x: 56,
      icon: icons.magnetIcon(62, 62),
      title: ru ? 'СИЛОВОЙ МАГНИТ' : 'POWER-UP MAGNET',
      text: ru ? 'АТАКА НА 20% СИЛЬНЕЕ' : 'ATTACK 20% STRONGER',
    },
    {
      x: 59,
      icon: icons.shieldIcon(62, 62),
      title: ru ? 'СИЛОВЫЕ ЩИТЫ' : 'POWER SHIELD',
      text: ru ? 'ЩИТЫ УВЕЛИЧЕНЫ НА 20%' : 'SHIELD DURATION BY 20%',
    },
    {
      x: 52,
      icon: icons.engineIcon(62, 62),
      title: ru ? 'ДВИГАТЕЛЬ' : 'ENGINE UPGRADE',
      text: ru ? 'ТОПЛИВА БОЛЬШЕ НА 20%' : 'FUEL INCREASED BY 20%',
    },
  ];
  return layers(
    menuSky(),
    hangarPanel(),
    say(ru ? 'УЛУЧШИТЬ КОРАБЛЬ' : 'UPGRADE SPACESHIP', 180, 72, 18),
    say(ru ? 'МОНЕТЫ:' : 'YOUR COINS:', 30, 140, 22, '#fff', 'left'),
    say('340', 340, 140, 26, CYAN, 'right'),
    lines.map(({ x, icon, title, text }, i) => {
      const y = 230 + i * 120;
      return layers(
        at(40, y, upgradePlate(295, 112)),
        at(x, y + 16, icon),
        at(57, y + 82, signs.ratingBar(66, 16, [2, 4, 5][i]!)),
        say(title, 140, y + 26, 15, '#fff', 'left'),
        say(text, 140, y + 44, 12, CYAN, 'left'),
        i === 0 && at(140, y + 54, signs.priceButton(124, 38)) + say('300', 202, y + 73, 16),
        i === 1 && at(146, y + 53, signs.lockedButton(112, 40)),
      );
    }),
    back(598, language),
  );
}

function result(_width: number, _height: number, language: Language): string {
  const ru = language === 'ru';
  const rows: [icon: string, x: number, label: string, value: string][] = [
    [icons.drawn(48, 48, 'star'), 24, ru ? 'ОЧКИ:' : 'POINTS:', '128460'],
    [crystal(48, 48), 21, ru ? 'БОНУСЫ:' : 'BONUSES:', '1204'],
    [icons.brokenRock(48, 48), 24, ru ? 'АСТЕРОЙДОВ\nУНИЧТОЖЕНО:' : 'DESTROYES\nASTEROIDS:', '1052'],
    [icons.drawn(48, 48, 'stopwatch'), 24, ru ? 'ВРЕМЯ:' : 'GAME TIME:', '12:05'],
    [icons.coinIcon(48, 48), 24, ru ? 'МОНЕТЫ:' : 'COINS GAINED:', '2256'],
  ];
  return layers(
    flightSky(200),
    resultPanel(),
    say(ru ? 'РЕЗУЛЬТАТЫ:' : 'RESULTS:', 180, 72, 22),
    rows.map(([icon, x, label, value], i) => {
      const lines = label.split('\n');
      return layers(
        at(x, 140 + i * 70, icon),
        lines.map((line, k) =>
          say(line, 78, 164 + i * 70 + (k - (lines.length - 1) / 2) * 21, 18, '#fff', 'left'),
        ),
        say(value, 348, 164 + i * 70, 26, CYAN, 'right'),
      );
    }),
    at(18, 598, signs.roundSign(66, 66, signs.skin.title, 'house')),
  );
}

function pause(_width: number, _height: number, language: Language): string {
  const ru = language === 'ru';
  const rows = [
    ['play', '#5fce2b', ru ? 'ПРОДОЛЖИТЬ' : 'RESUME GAME'],
    ['house', signs.skin.title, ru ? 'МЕНЮ' : 'MAIN MENU'],
    ['door', '#ff5247', ru ? 'ВЫХОД' : 'EXIT GAME'],
  ] as const;
  return layers(
    flight(WIDTH, HEIGHT, language),
    at(
      (WIDTH - 360) / 2,
      (HEIGHT - 400) / 2,
      layers(
        pausePanel(360, 400),
        say(ru ? 'ПАУЗА' : 'PAUSE', 180, 72, 22),
        rows.map(
          ([sign, colour, label], i) =>
            at(60, 120 + i * 84, signs.roundSign(78, 78, colour, sign)) +
            say(label, 146, 160 + i * 84, 20, '#fff', 'left'),
        ),
      ),
    ),
  );
}

function loading(_width: number, _height: number, language: Language): string {
  return layers(
    departure(WIDTH, HEIGHT),
    at(
      WIDTH / 2 - 150,
      HEIGHT - 200,
      layers(
        loadingPlate(300, 190),
        say('64', 52, 55, 16),
        say(language === 'ru' ? 'ЗАГРУЗКА...' : 'LOADING...', 190, 55, 22),
      ),
    ),
  );
}

const screen = <D extends unknown[]>(
  draw: (width: number, height: number, ...details: D) => string,
  ...details: D
) => picture(WIDTH, HEIGHT, draw, ...details);

export const inUse: Sheet = {
  as: 'look',
  pictures: {
    loading: screen(loading, 'ru'),
    menuRu: screen(menu, 'ru', 0),
    menuEn: screen(menu, 'en', 460),
    flightRu: screen(flight, 'ru'),
    fight1: screen(bossFight, 0, 'red', 'big_blaster_violet'),
    fight2: screen(bossFight, 1, 'green', 'ray_tiled'),
    fight3: screen(bossFight, 2, 'blue', 'rocket_BX_green'),
    fight4: screen(bossFight, 3, 'red', 'rocket_DSX_orange'),
    fight5: screen(bossFight, 4, 'green', 'cluster_bomb_red'),
    fight6: screen(bossFight, 5, 'blue', 'big_blaster_orange'),
    armoryRu: screen(armory, 'ru', 'red'),
    armoryEn: screen(armory, 'en', 'blue'),
    upgradesRu: screen(upgrades, 'ru'),
    upgradesEn: screen(upgrades, 'en'),
    resultRu: screen(result, 'ru'),
    resultEn: screen(result, 'en'),
    pauseRu: screen(pause, 'ru'),
    pauseEn: screen(pause, 'en'),
  },
};
