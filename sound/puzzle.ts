// The sounds of the match-3 and its island: chains ring as they grow, each obstacle breaks in its own way.
import { explosion, fireworks, generator } from './kit/effects/machines.ts';
import { bones, hiss, ice, leaves, snow, stick, stone, wood } from './kit/effects/materials.ts';
import { chime, coin, coins, defeat, fanfare, scalePluck, sparkle } from './kit/effects/rewards.ts';
import { applause } from './kit/effects/show.ts';
import { click, pop, whoosh } from './kit/effects/touch.ts';
import { perform } from './kit/instruments.ts';
import { listed } from './kit/page.ts';
import { notes } from './kit/score.ts';
import { laughter } from './kit/voices/people.ts';
import { blend } from './kit/wave.ts';
import { nightJungle, sunnyIsland } from './songs/island.ts';
import { jungleTrail } from './songs/jungle-trail.ts';

/** `match1` to `match14`: the longer the chain, the higher it rings. */
const scale = Object.fromEntries(
  Array.from({ length: 14 }, (_, i) => [`match${i + 1}`, () => scalePluck(i + 1)]),
);

/** Drums and marimba call to the start; the level's music begins when they end. */
const levelStart = () =>
  perform(
    2.6,
    {
      instrument: 'marimba',
      notes: notes('a4 c5 e5 a5 g5 c6 b5 e6:4', { step: 0.16, strength: 0.9 }),
      volume: 0.9,
      reverb: 0.25,
    },
    { instrument: 'panFlute', notes: notes('r:4 e5:3 e6:6', { step: 0.16 }), volume: 0.7, reverb: 0.4 },
    {
      instrument: 'drums',
      notes: notes('lowConga r conga conga lowConga r bongo lowConga+clap', { step: 0.16, strength: 0.9 }),
      volume: 0.8,
    },
  );

export const sounds = listed((key) => `assets/audio/${key}.mp3`, {
  tap: {
    click: () => click(),
    x: () => chime('glockenspiel', 'f6 c7', 0.05, 0.2),
  },
  small: {
    ...scale,
    selectmatch1: () => sparkle(4, 77),
    selectmatch2: () => sparkle(5, 82),
    selectmatch3: () => sparkle(7),
    piecematched: () => pop(480),
    converterpick: () => sparkle(7, 80),
    collectmoney: () => coin(5),
    nosteps: () => blend([whoosh(0.5)], [chime('marimba', 'bb4 a4', 0.14, 0.4), 0.5, 0.4]),

    anchovies: () => blend([wood(160)], [stone(5), 0.5, 0.02], [coins(8, 0.4), 0.5, 0.1]),
    bones,
    chestdamage: () => wood(180, 3),
    concrete: () => stone(),
    generator,
    grass: () => leaves(3),
    melt: () => hiss(),
    snowhard: () => ice(2),
    snowhard2: () => ice(9),
    snowsoft: () => snow(4),
    stick,
  },
  answer: {
    bomb: () => explosion(0.8),
    bigmatch: () => blend([laughter(), 0.8], [applause(1.4, { cheer: true, fade: 0.7 }), 0.7]),
    startlevel: levelStart,
    gameover: defeat,
  },
  big: { win: () => blend([fanfare()], [fireworks(), 0.5, 0.7]) },
  music: {
    gametheme3: jungleTrail,
    'location-theme2': sunnyIsland,
    nightjungle2: nightJungle,
  },
});
