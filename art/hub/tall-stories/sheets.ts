// Every tall story by its number, one file each.
import { picture, type Sheet } from '../../kit/sheet.ts';
import { oddities } from './oddities.ts';

const all = [oddities];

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
