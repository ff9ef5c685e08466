// Every tall story by its number, one file each.
import { picture, type Sheet } from '../../kit/sheet.ts';
import { clothes } from './clothes.ts';
import { gardens } from './gardens.ts';
import { holidays } from './holidays.ts';
import { home } from './home.ts';
import { kitchen } from './kitchen.ts';
import { machines } from './machines.ts';
import { oddities } from './oddities.ts';
import { science } from './science.ts';
import { sports } from './sports.ts';
import { town } from './town.ts';
import { toys } from './toys.ts';
import { vehicles } from './vehicles.ts';

const all = [
  oddities,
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
];

export const tallStories = {
  real: Object.assign({}, ...all.map(({ real }) => real)) as (typeof oddities)['real'],
  fake: Object.assign({}, ...all.map(({ fake }) => fake)) as (typeof oddities)['fake'],
};

export const tallStoryPictures: Sheet = {
  as: 'files',
  density: 1.5,
  quality: 82,
  pictures: Object.fromEntries(
    Object.entries({ ...tallStories.real, ...tallStories.fake }).map(([number, story]) => [
      `pic/${number}.jpg`,
      picture(380, 268, story),
    ]),
  ),
};
