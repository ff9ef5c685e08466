// The sounds of the farm: what lives there, what grows, and what it earns.
import { tractorArrives, tractorLeaves } from './kit/effects/machines.ts';
import { creak, leaves, metal, seeds, snow, squelch, wood } from './kit/effects/materials.ts';
import { chime, coin, coins, scalePluck, sparkle } from './kit/effects/rewards.ts';
import { building } from './kit/effects/tools.ts';
import { click, cloud, plop, pop, whoosh } from './kit/effects/touch.ts';
import { farAway, rain } from './kit/effects/weather.ts';
import { perform } from './kit/instruments.ts';
import { listed } from './kit/page.ts';
import { notes } from './kit/score.ts';
import type { Song } from './kit/song.ts';
import { duck, flamingo, goose, hen, rooster, songbird } from './kit/voices/birds.ts';
import { cat, cow, dog, donkey, horse, pig, sheep } from './kit/voices/farm-animals.ts';
import { camel, crocodile, elk, frog, giraffe, hare, panda, seal, zebra } from './kit/voices/wild-animals.ts';
import { backwards, blend, type Wave } from './kit/wave.ts';
import { barnDance } from './songs/barn-dance.ts';
import { calmFarm } from './songs/calm-farm.ts';

/** Recipes for `cow1`, `cow2` and `cow3`: the plain call, a smaller animal's and a bigger one's. */
const herd = (name: string, call: (higher: number) => Wave | Promise<Wave>, count = 2) =>
  Object.fromEntries(
    [1, 1.12, 0.9].slice(0, count).map((higher, i) => [`${name}${i + 1}`, () => call(higher)]),
  );

const unicorn = (higher: number) => blend([horse(1.2 * higher)], [sparkle(5, 88), 0.15, 0.45]);
const snowman = (higher: number) =>
  blend([snow(higher * 10)], [chime('glockenspiel', higher > 1 ? 'g6 d6' : 'e6 g6', 0.07, 0.3), 0.15, 0.45]);
/** Two knocks on the shell, and the turtle answers from inside. */
const turtle = (higher: number) =>
  blend([wood(420 * higher)], [wood(400 * higher), 0.8, 0.16], [frog(0.65 * higher), 0.5, 0.3]);

/** The farm's opening tune. A rooster crows first, to wake everybody. */
const morning = (): Song => ({
  ...calmFarm(),
  once: true,
  around: [
    { sound: () => rooster(), level: -6, at: [0], pan: -0.3 },
    { sound: () => songbird(), level: -16, at: [8, 25], pan: 0.5 },
  ],
});

/** A rubber stamp on the shop's counter, for purchases and the daily reward. */
const stamp = () => blend([wood(170)], [click(500), 0.5, 0.004]);

/** Half of a quiet tune. A timer plays the two halves in turn, 2 s apart; each rings on into the next. */
const phrase = (tune: string, bass: string) =>
  perform(
    2.6,
    { instrument: 'guitar', notes: notes(tune, { step: 0.5, ring: 0.95 }), reverb: 0.35 },
    { instrument: 'bass', notes: notes(bass, { step: 1.8, strength: 0.35 }), volume: 0.7 },
  );

const levelUp = () =>
  perform(
    1.9,
    {
      instrument: 'trumpet',
      notes: notes('g4 c5 e5 g5:8', { step: 0.11, strength: 0.9 }),
      volume: 0.9,
      reverb: 0.35,
    },
    { instrument: 'brass', notes: notes('r:3 c4+e4+g4+c5:8', { step: 0.11 }), volume: 0.7, reverb: 0.35 },
    { instrument: 'glockenspiel', notes: notes('r:4 c6 e6 g6 c7:4', { step: 0.11 }), volume: 0.7 },
    { instrument: 'drums', notes: notes('r:3 crash:8', { step: 0.11, strength: 0.7 }), volume: 0.6 },
  );

export const sounds = listed((key) => `assets/audio/${key}.mp3`, {
  tap: {
    test: () => click(900),
    shopSelectTab: () => click(1600),
    collectSeedCollect: () => click(1900),
  },
  small: {
    ...herd('camel', camel),
    ...herd('cow', cow, 3),
    ...herd('crocodile', crocodile),
    ...herd('donkey', donkey, 3),
    ...herd('duck', duck),
    ...herd('elk', elk),
    ...herd('flamingo', flamingo),
    ...herd('giraffe', giraffe),
    ...herd('hare', hare),
    ...herd('hen', hen),
    ...herd('horse', horse),
    ...herd('octopus', (higher) => squelch(higher * 10)),
    ...herd('panda', panda),
    ...herd('pig', pig, 3),
    ...herd('seal', seal),
    ...herd('sheep', sheep, 3),
    ...herd('snowman', snowman),
    ...herd('turtle', turtle),
    ...herd('unicorn', unicorn),
    ...herd('zebra', zebra),
    decorPetCat: () => cat(1.1),
    decorPetDog: () => dog(1.2),

    // Planting, harvesting and building.
    buble1: () => pop(380),
    buble2: () => pop(450),
    buble3: () => pop(530),
    plantingUnit: () => blend([snow(3), 0.3], [plop(420), 1, 0.05]),
    unitsHarvestUnitLast: () => blend([whoosh(0.35)], [leaves(2), 0.35], [pop(500), 0.4, 0.25]),
    harvesterRideIn: tractorArrives,
    harvesterRideOut: tractorLeaves,
    kennelUpUpgrade: () => building(),

    // Money, gems, seeds and stars.
    coins4: () => coins(4, 0.14, 28),
    coins5: () => coins(5, 0.14, 35),
    coins6: () => coin(2),
    pickersDiamondArrive: () => metal(3900, 0.2, 3, { partials: [1, 2.02, 3.01], falloff: 0.5 }),
    pickersLevelArrive: () => chime('glockenspiel', 'c6', 0, 0.25),
    pickersLevelArrive2: () => chime('glockenspiel', 'd6', 0, 0.25),
    pickersLevelArrive3: () => chime('glockenspiel', 'e6', 0, 0.25),
    levelRewardDiamonds: () => sparkle(7),
    levelRewardSeeds: () => seeds(),
    shopBuyCoinOffer: () => blend([stamp()], [coins(9, 0.45), 0.8, 0.08]),
    shopBuySeedOffer: () => blend([stamp()], [seeds(16, 3), 0.8, 0.08]),
    offlineContinue: () => blend([click(), 0.6], [coins(5, 0.25), 0.8, 0.03]),
    dayRewardApply: () => blend([stamp()], [sparkle(5, 79), 0.7, 0.12]),
    upgradesBuy: () => scalePluck(3),
    upgradesBuy1: () => scalePluck(4),
    upgradesBuy2: () => scalePluck(5),
    upgradesBuyMulti: () => scalePluck(8),
    taskCompleteAim: () => chime('glockenspiel', 'g5 c6', 0.1),
    taskClaimReward: () => blend([sparkle(6, 81), 0.8], [coins(6, 0.4), 0.6, 0.15]),
    taskLandsClose: () => blend([click(500), 0.8], [sparkle(6, 79), 0.8, 0.1]),

    // Panels, chests and clouds.
    whoosh: () => whoosh(),
    whooshre: () => backwards(whoosh()),
    whooshCloudOpen2: () => blend([whoosh(0.45)], [plop(500), 0.5, 0.3]),
    cloudShow: cloud,
    cloudHide: () => backwards(cloud()),
    levelOpen: () => pop(500),
    seedOpen: () => sparkle(6, 79),
    chestOpen: () => blend([creak(), 0.4], [wood(210), 0.8, 0.3], [whoosh(0.25), 0.7, 0.4]),
    chestOpenElse: () => blend([click(600), 0.7], [sparkle(4), 0.7, 0.06]),
  },
  answer: {
    chestOpenUp: () =>
      blend([creak(), 0.3], [chime('brass', 'g4 c5 e5 g5 c6', 0.09), 0.8, 0.2], [sparkle(7), 0.5, 0.6]),
    levelNewOpen: levelUp,
    upgradesBuyRange: () => chime('brass', 'c5 e5 g5 c6', 0.08, 0.5),
  },
  ambience: {
    cloudRain1: () => rain(2.15, 1),
    cloudRain2: () => rain(2.15, 5),
    envGametheme1: () => phrase('g4 b4 d5 b4', 'g2'),
    envGametheme2: () => phrase('e4 g4 c5 g4', 'c3'),
    envBird: () => farAway(songbird()),
    envChicken: () => farAway(hen()),
    envCow: () => farAway(cow()),
    envGoose: () => farAway(goose()),
    envHorse: () => farAway(horse()),
  },
  music: {
    gameStart: morning,
    marketHarvestMusic: barnDance,
  },
});
