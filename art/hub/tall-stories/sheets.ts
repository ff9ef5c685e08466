// Every tall story by its number, one file each.
import { picture, type Sheet } from '../../kit/sheet.ts';
import { beasts } from './beasts.ts';
import { birds } from './birds.ts';
import { body } from './body.ts';
import { clothes } from './clothes.ts';
import { flags } from './flags.ts';
import { gardens } from './gardens.ts';
import { history } from './history.ts';
import { holidays } from './holidays.ts';
import { home } from './home.ts';
import { kitchen } from './kitchen.ts';
import { landscapes } from './landscapes.ts';
import { machines } from './machines.ts';
import { music } from './music.ts';
import { oddBeasts } from './odd-beasts.ts';
import { pastimes } from './pastimes.ts';
import { plants } from './plants.ts';
import { science } from './science.ts';
import { seaLife } from './sea-life.ts';
import { sights } from './sights.ts';
import { sky } from './sky.ts';
import { smallCreatures } from './small-creatures.ts';
import { sports } from './sports.ts';
import type { Stories } from './story.ts';
import { town } from './town.ts';
import { toys } from './toys.ts';
import { vehicles } from './vehicles.ts';

const all = [
  kitchen,
  vehicles,
  sports,
  clothes,
  home,
  science,
  gardens,
  toys,
  holidays,
  machines,
  town,
  seaLife,
  beasts,
  oddBeasts,
  birds,
  smallCreatures,
  plants,
  landscapes,
  sky,
  sights,
  history,
  flags,
  music,
  body,
  pastimes,
];

export const tallStories = {
  real: Object.assign({}, ...all.map(({ real }) => real)) as Stories['real'],
  fake: Object.assign({}, ...all.map(({ fake }) => fake)) as Stories['fake'],
};

export const tallStoryPictures: Sheet = {
  as: 'files',
  density: 1.5,
  quality: 78,
  pictures: Object.fromEntries(
    Object.entries({ ...tallStories.real, ...tallStories.fake }).map(([number, story]) => [
      `pic/${number}.jpg`,
      picture(380, 268, story),
    ]),
  ),
};
