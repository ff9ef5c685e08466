// What the animals say. Each call takes how much higher than usual it sounds: 1.12 and 0.9 make good neighbours.
import { bandPass, noise, pinkNoise } from './synthesis.ts';
import { sing, type Voice } from './voice.ts';
import { faster, mix, repeat, shape } from './wave.ts';

const MEOW: Voice = {
  seconds: 0.75,
  pitch: '0:520 .12:595 .35:600 .6:560 .75:470',
  level: '0:0 .08:.5 .25:1 .5:.8 .75:0',
  resonances: [
    { hz: '0:550 .15:700 .35:1250 .6:800 .75:550' },
    { hz: '0:2600 .2:2450 .45:1850 .7:1150' },
    { hz: '0:3700 .7:3300', width: 240 },
  ],
  spacing: 1200,
  softAbove: '0:5000 .25:9000 .75:1500',
  press: '0:.7 .3:.5 .6:0',
  breath: 0.03,
  jitter: 0.004,
  rough: '0:.35 .2:.1 .5:0 .75:.2',
  seed: 3,
};
export const cat = (higher = 1) => sing(MEOW, higher);
export const kitten = () => faster(cat(), 1.45);

/** Breathing in and out, a little slower on the way out. */
export const purr = (seconds: number) =>
  shape(bandPass(pinkNoise(seconds, 3), 260, 0.8), (t) => {
    const pulse = (t * (t % 1.1 < 0.55 ? 26 : 23)) % 1;
    return (0.6 + 0.4 * Math.sin((2 * Math.PI * t) / 1.1)) * Math.exp(-5 * pulse);
  });

const BARK: Voice = {
  seconds: 0.24,
  pitch: '0:330 .05:500 .12:480 .24:330',
  level: '0:0 .018:1 .09:.8 .15:.25 .24:0',
  resonances: [
    { hz: '0:500 .05:800 .24:500', width: 220 },
    { hz: '0:1200 .05:1450 .24:1100', width: 230 },
    { hz: 2450, width: 250 },
  ],
  spacing: 1050,
  softAbove: '0:2500 .05:6000 .2:1200',
  press: 0.3,
  breath: '0:.5 .04:.22 .24:.5',
  jitter: 0.03,
  rough: 0.35,
  seed: 4,
};
export const dog = (higher = 1) => repeat(2, 0.34, (turn) => sing(BARK, higher * (1 + 0.05 * turn)));

const MOO: Voice = {
  seconds: 1.15,
  pitch: '0:110 .25:140 .6:172 .9:165 1.15:115',
  level: '0:0 .1:.4 .4:.9 .85:1 1.15:0',
  resonances: [
    { hz: '0:270 .35:330 .6:420 1.1:310', width: 80 },
    { hz: '0:680 .4:740 .6:850 1.1:710', width: 100 },
    { hz: 1250, width: 120 },
    { hz: 1750, width: 150 },
  ],
  spacing: 520,
  softAbove: '0:900 .4:5000 .8:6000 1.15:1000',
  press: '0:0 .4:.45 1.15:.2',
  breath: 0.05,
  jitter: 0.012,
  rough: '0:.3 .4:.3 .7:.15 1.15:.4',
  seed: 5,
};
export const cow = (higher = 1) => sing(MOO, higher);

const BLEAT: Voice = {
  seconds: 0.85,
  pitch: '0:150 .1:166 .85:142',
  level: '0:0 .05:.9 .6:1 .85:0',
  resonances: [
    { hz: '0:420 .1:660 .85:600', width: 110 },
    { hz: '0:1250 .12:1460 .85:1420', width: 130 },
    { hz: 2350, width: 130 },
    { hz: 2850, width: 160 },
    { hz: 3400 },
  ],
  spacing: 800,
  softAbove: 12000,
  press: 0.9,
  breath: 0.04,
  jitter: 0.02,
  shake: { hz: 8.5, level: 0.55, pitch: 0.03 },
  seed: 6,
};
export const sheep = (higher = 1) => sing(BLEAT, higher);

const OINK: Voice = {
  seconds: 0.2,
  pitch: '0:95 .08:130 .2:85',
  level: '0:0 .03:1 .13:.8 .2:0',
  resonances: [{ hz: '0:350 .1:480 .2:350', width: 130 }, { hz: 1150, width: 260 }, { hz: 2050 }],
  spacing: 900,
  softAbove: 4500,
  breath: 0.5,
  jitter: 0.05,
  rough: 0.6,
  growlHz: 47,
  seed: 7,
};
/** One short grunt; 2.6 times as high it is a piglet's squeak. */
export const oink = (higher = 1) => sing(OINK, higher);
export const pig = (higher = 1) => repeat(2, 0.27, (turn) => oink(higher * (1 + 0.08 * turn)));

const QUACK: Voice = {
  seconds: 0.24,
  pitch: '0:250 .05:300 .24:235',
  level: '0:0 .015:1 .14:.85 .24:0',
  resonances: [
    { hz: '0:700 .06:1150 .24:850', width: 260 },
    { hz: '0:1900 .24:1750', width: 280 },
    { hz: 2700, width: 300 },
  ],
  spacing: 1250,
  softAbove: 9000,
  breath: 0.06,
  jitter: 0.02,
  rough: 0.35,
  seed: 8,
};
export const duck = (higher = 1) => repeat(2, 0.29, (turn) => sing(QUACK, higher * (1 - 0.05 * turn)));

const HONK: Voice = {
  seconds: 0.22,
  pitch: '0:330 .05:465 .15:450 .22:360',
  level: '0:0 .02:1 .13:.8 .22:0',
  resonances: [
    { hz: '0:700 .06:930 .22:700', width: 180 },
    { hz: 1600, width: 220 },
    { hz: 2850, width: 260 },
  ],
  spacing: 1000,
  softAbove: 9000,
  press: 0.5,
  breath: 0.18,
  jitter: 0.03,
  rough: 0.5,
  seed: 9,
};
export const goose = (higher = 1) => repeat(2, 0.36, (turn) => sing(HONK, higher * (1 - 0.07 * turn)));

const CLUCK: Voice = {
  seconds: 0.13,
  pitch: '0:420 .05:600 .13:380',
  level: '0:0 .015:1 .07:.8 .13:0',
  resonances: [{ hz: '0:850 .05:1150 .13:900' }, { hz: 2500, width: 350 }],
  spacing: 1900,
  softAbove: 9000,
  press: 0.5,
  breath: 0.4,
  jitter: 0.06,
  rough: 0.5,
  seed: 10,
};
export const hen = (higher = 1) =>
  mix(
    [repeat(3, 0.16, () => sing(CLUCK, higher)), 0.75],
    [sing({ ...CLUCK, seed: 11 }, higher * 1.35), 1, 0.5],
  );

const HEE: Voice = {
  seconds: 0.36,
  pitch: '0:640 .12:780 .22:830 .36:760',
  level: '0:0 .08:.7 .2:1 .36:0',
  resonances: [
    { hz: 800, width: 260 },
    { hz: '0:1900 .2:2400 .36:2200', width: 130 },
    { hz: 3100, width: 300 },
  ],
  spacing: 800,
  softAbove: 9000,
  press: 0.6,
  breath: 0.25,
  jitter: 0.015,
  rough: 0.25,
  seed: 11,
};
const HAW: Voice = {
  seconds: 0.6,
  pitch: '0:262 .08:255 .45:242 .6:200',
  level: '0:0 .03:1 .45:.8 .6:0',
  resonances: [
    { hz: '0:850 .1:740 .6:660', width: 130 },
    { hz: 1230, width: 150 },
    { hz: 1750, width: 220 },
  ],
  spacing: 700,
  softAbove: 8000,
  press: 0.45,
  breath: 0.12,
  jitter: 0.025,
  rough: '0:.6 .15:.3 .6:.4',
  seed: 12,
};
export const donkey = (higher = 1) => mix([sing(HEE, higher), 0.8], [sing(HAW, higher), 1, 0.37]);

const NEIGH: Voice = {
  seconds: 1,
  pitch: '0:500 .12:620 .4:710 .7:600 1:330',
  level: '0:0 .06:.8 .3:1 .75:.7 1:0',
  resonances: [
    { hz: '0:600 .3:800 1:450', width: 260 },
    { hz: '0:1600 .4:1900 1:1300', width: 130 },
    { hz: 2900, width: 260 },
  ],
  spacing: 800,
  softAbove: 9000,
  press: 0.6,
  breath: '0:.1 .6:.2 1:.6',
  jitter: 0.02,
  shake: { hz: 10, level: '0:0 .3:.35 1:.75', pitch: '0:.01 .3:.06 1:.12' },
  seed: 13,
};
export const horse = (higher = 1) => sing(NEIGH, higher);

const ZEBRA: Voice = {
  seconds: 0.22,
  pitch: '0:380 .1:900 .16:820 .22:420',
  level: '0:0 .03:.8 .12:1 .22:0',
  resonances: [
    { hz: 900, width: 260 },
    { hz: 1700, width: 300 },
    { hz: 3000, width: 260 },
  ],
  spacing: 900,
  softAbove: 9000,
  breath: 0.18,
  jitter: 0.03,
  rough: 0.35,
};
export const zebra = (higher = 1) => repeat(3, 0.27, (turn) => sing({ ...ZEBRA, seed: 14 + turn }, higher));

const CAMEL: Voice = {
  seconds: 0.95,
  pitch: '0:88 .3:120 .7:112 .95:80',
  level: '0:0 .12:.9 .7:1 .95:0',
  resonances: [
    { hz: '0:320 .5:430 .95:330', width: 90 },
    { hz: 900, width: 150 },
    { hz: 2150, width: 300 },
  ],
  spacing: 560,
  softAbove: 2500,
  breath: 0.14,
  jitter: 0.03,
  rough: 0.6,
  growlHz: 27,
  seed: 17,
};
export const camel = (higher = 1) => sing(CAMEL, higher);

const SEAL: Voice = {
  seconds: 0.3,
  pitch: '0:420 .06:640 .2:650 .3:480',
  level: '0:0 .03:1 .2:.8 .3:0',
  resonances: [
    { hz: '0:900 .08:1350 .3:1000', width: 180 },
    { hz: 1950, width: 180 },
    { hz: 3050, width: 240 },
  ],
  spacing: 800,
  softAbove: 9000,
  press: 0.5,
  breath: 0.15,
  jitter: 0.03,
  rough: 0.6,
};
export const seal = (higher = 1) => repeat(2, 0.34, (turn) => sing({ ...SEAL, seed: 18 + turn }, higher));

const ELK: Voice = {
  seconds: 1,
  pitch: '0:330 .25:700 .6:1050 .85:1000 1:500',
  level: '0:0 .15:.6 .6:1 .85:.8 1:0',
  resonances: [{ hz: 700 }, { hz: 1500, width: 220 }, { hz: 2400, width: 300 }],
  spacing: 700,
  softAbove: 4000,
  breath: 0.12,
  jitter: 0.01,
  rough: '0:.5 .3:.1 1:.2',
  seed: 20,
};
export const elk = (higher = 1) => sing(ELK, higher);

const HARE: Voice = {
  seconds: 0.3,
  pitch: '0:950 .1:1350 .3:1050',
  level: '0:0 .03:1 .2:.7 .3:0',
  resonances: [
    { hz: 1400, width: 350 },
    { hz: 3100, width: 400 },
  ],
  spacing: 2000,
  softAbove: 5000,
  breath: 0.1,
  jitter: 0.01,
  seed: 21,
};
export const hare = (higher = 1) => sing(HARE, higher);

const CROCODILE: Voice = {
  seconds: 0.6,
  pitch: '0:52 .3:64 .6:42',
  level: '0:0 .1:1 .45:.9 .6:0',
  resonances: [
    { hz: 330, width: 100 },
    { hz: 700, width: 120 },
    { hz: 1200, width: 160 },
  ],
  spacing: 420,
  softAbove: 6000,
  press: 0.6,
  breath: 0.3,
  jitter: 0.06,
  rough: 0.6,
  growlHz: 23,
  seed: 22,
};
/** A growl, and the jaws snap. */
export const crocodile = (higher = 1) =>
  mix([sing(CROCODILE, higher)], [shape(bandPass(noise(0.05, 3), 1500, 1), '0:0 .001:1 .05:0'), 0.5, 0.62]);

const FLAMINGO: Voice = {
  seconds: 0.19,
  pitch: '0:390 .05:560 .19:480',
  level: '0:0 .02:1 .12:.8 .19:0',
  resonances: [
    { hz: 1050, width: 220 },
    { hz: 2100, width: 300 },
    { hz: 3300, width: 400 },
  ],
  spacing: 1300,
  softAbove: 8000,
  breath: 0.08,
  jitter: 0.03,
  rough: 0.5,
};
export const flamingo = (higher = 1) =>
  repeat(2, 0.22, (turn) => sing({ ...FLAMINGO, seed: 23 + turn }, higher));

const GIRAFFE: Voice = {
  seconds: 0.75,
  pitch: '0:78 .35:96 .75:82',
  level: '0:0 .2:1 .5:.9 .75:0',
  resonances: [
    { hz: 340, width: 110 },
    { hz: 680, width: 100 },
    { hz: 1150, width: 150 },
  ],
  spacing: 420,
  softAbove: 4000,
  press: 0.6,
  breath: 0.1,
  jitter: 0.01,
  shake: { hz: 5, level: 0, pitch: 0.03 },
  seed: 25,
};
export const giraffe = (higher = 1) => sing(GIRAFFE, higher);

const PANDA: Voice = {
  seconds: 0.6,
  pitch: '0:420 .15:560 .6:440',
  level: '0:0 .05:1 .4:.8 .6:0',
  resonances: [
    { hz: 750, width: 160 },
    { hz: 1650, width: 220 },
    { hz: 2700, width: 300 },
  ],
  spacing: 1000,
  softAbove: 3500,
  breath: 0.06,
  jitter: 0.01,
  shake: { hz: 14, level: 0.6, pitch: 0.05 },
  seed: 26,
};
export const panda = (higher = 1) => sing(PANDA, higher);

const TURTLE: Voice = {
  seconds: 0.5,
  pitch: '0:300 .3:460 .5:380',
  level: '0:0 .1:.8 .35:1 .5:0',
  resonances: [
    { hz: 650, width: 180 },
    { hz: 1900, width: 300 },
  ],
  spacing: 1500,
  softAbove: 1800,
  breath: 0.3,
  jitter: 0.04,
  rough: 0.4,
  growlHz: 31,
  seed: 27,
};
export const turtle = (higher = 1) => sing(TURTLE, higher);
