// Grounds for the text levels: the same view on all four cards, calm behind large letters. Were they four
// pictures, or parts of one, the first would always lie behind the right answer.
import { outOfFocus } from '../../kit/finish.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { type Draw, picture, type Sheet } from '../../kit/sheet.ts';
import { at } from '../../kit/svg.ts';
import { PLACES } from '../levels/level.ts';
import { coast, crops, deep, dunes, field, lake, valley, wood } from './landscapes.ts';
import { haze, pattern } from './patterns.ts';
import { northernLights, overTheClouds, planets, rainbow, town } from './skies-and-towns.ts';

const ground =
  <Details extends unknown[]>(draw: Draw<Details>, ...details: Details): Draw<[]> =>
  (width, height) =>
    draw(width, height, ...details);

const brick = ['#e8836a', '#f2b07a', '#d9695a', '#f5cf9a'];
const candy = ['#ff9fc0', '#8fd0ff', '#ffe08a', '#a9e0a0', '#c9a5f5'];
const stone = ['#8fa2c8', '#a9b8d6', '#7688b4', '#c4cfe4'];

const views: Draw<[]>[] = [
  ground(valley, 'spring', 'morning', 1),
  ground(valley, 'spring', 'day', 2),
  ground(valley, 'summer', 'day', 3),
  ground(valley, 'summer', 'evening', 4),
  ground(valley, 'autumn', 'day', 5),
  ground(valley, 'autumn', 'evening', 6),
  ground(valley, 'autumn', 'mist', 7),
  ground(valley, 'winter', 'day', 8),
  ground(valley, 'winter', 'dusk', 9),
  ground(valley, 'winter', 'night', 10),
  ground(coast, 'palms', 'day', 1),
  ground(coast, 'palms', 'evening', 2),
  ground(coast, 'palms', 'night', 3),
  ground(coast, 'dunes', 'day', 4),
  ground(coast, 'dunes', 'morning', 5),
  ground(coast, 'dunes', 'evening', 6),
  ground(coast, 'open', 'morning', 7),
  ground(coast, 'open', 'dusk', 8),
  ground(coast, 'open', 'night', 9),
  ground(coast, 'open', 'mist', 10),
  ground(wood, 'spring', 'day', 1),
  ground(wood, 'spring', 'morning', 2),
  ground(wood, 'summer', 'day', 3),
  ground(wood, 'summer', 'mist', 4),
  ground(wood, 'autumn', 'day', 5),
  ground(wood, 'autumn', 'morning', 6),
  ground(wood, 'winter', 'day', 7),
  ground(wood, 'winter', 'dusk', 8),
  ground(field, crops.lavender, 'day', 1),
  ground(field, crops.lavender, 'evening', 2),
  ground(field, crops.tulips, 'day', 3),
  ground(field, crops.sunflowers, 'day', 4),
  ground(field, crops.wheat, 'evening', 5),
  ground(field, crops.wheat, 'day', 6),
  ground(field, crops.rape, 'morning', 7),
  ground(field, crops.tea, 'mist', 8),
  ground(field, crops.rosePink, 'morning', 9),
  ground(dunes, '#f5c877', 'day', 1),
  ground(dunes, '#f0a860', 'evening', 2),
  ground(dunes, '#e88f5a', 'morning', 3),
  ground(dunes, '#f3d9a8', 'night', 4),
  ground(dunes, '#ffffff', 'dusk', 5),
  ground(lake, 'spring', 'morning', 1),
  ground(lake, 'summer', 'day', 2),
  ground(lake, 'summer', 'evening', 3),
  ground(lake, 'autumn', 'day', 4),
  ground(lake, 'autumn', 'mist', 5),
  ground(lake, 'winter', 'dusk', 6),
  ground(deep, '#1f9fd8', 1),
  ground(deep, '#14b3a8', 2),
  ground(deep, '#2a6fd0', 3),
  ground(deep, '#3a4fb8', 4),
  ground(deep, '#2fa58a', 5),
  ground(overTheClouds, 'day', 1),
  ground(overTheClouds, 'morning', 2),
  ground(overTheClouds, 'evening', 3),
  ground(overTheClouds, 'dusk', 4),
  ground(overTheClouds, 'night', 5),
  ground(northernLights, '#4affb0', 1),
  ground(northernLights, '#6ad0ff', 2),
  ground(northernLights, '#c98aff', 3),
  ground(rainbow, 1),
  ground(rainbow, 2),
  ground(planets, '#ff9a5a', ['#ff4fc0', '#26c6ff'], 1),
  ground(planets, '#f2c879', ['#7a5cff', '#ff7a9a'], 2),
  ground(planets, '#4fb8e8', ['#26c6a0', '#7a5cff'], 3),
  ground(planets, '#c98ae8', ['#ffb04f', '#4f7aff'], 4),
  ground(planets, '#8fd06a', ['#26c6ff', '#c04fff'], 5),
  ground(town, brick, 'day', 1),
  ground(town, brick, 'evening', 2),
  ground(town, candy, 'day', 3),
  ground(town, candy, 'morning', 4),
  ground(town, candy, 'dusk', 5),
  ground(town, stone, 'mist', 6),
  ground(town, stone, 'night', 7),
  ground(town, stone, 'dusk', 8),
  ground(habitat, 'savanna', 1),
  ground(habitat, 'savanna', 4),
  ground(habitat, 'jungle', 2),
  ground(habitat, 'jungle', 5),
];

const patterns: Draw<[]>[] = [
  ground(pattern, 'dots', '#3f9fe8'),
  ground(pattern, 'dots', '#ff8fb0', 34),
  ground(pattern, 'scales', '#18b5a5', 54),
  ground(pattern, 'scales', '#4f7fe0', 46),
  ground(pattern, 'honeycomb', '#f5a92a', 50),
  ground(pattern, 'honeycomb', '#6f8fd8', 44),
  ground(pattern, 'stars', '#5a4fc0', 50),
  ground(pattern, 'stars', '#e8604f', 50),
  ground(pattern, 'waves', '#2a9fd0', 50),
  ground(pattern, 'waves', '#5fb86a', 50),
  ground(pattern, 'triangles', '#f08a4a', 50),
  ground(pattern, 'triangles', '#8a6fe0', 50),
  ground(pattern, 'leaves', '#4fae52', 48),
  ground(pattern, 'leaves', '#d98a3a', 48),
  ground(pattern, 'glints', '#7a4fc8', 56),
  ground(pattern, 'petals', '#ff9ac0', 54),
  ground(pattern, 'petals', '#58b8d8', 54),
  ground(pattern, 'bricks', '#d9785a', 60),
  ground(pattern, 'bricks', '#8f9fc0', 60),
  ground(pattern, 'rings', '#e8b03a', 48),
  ground(pattern, 'rings', '#3fb89a', 48),
  ground(pattern, 'chevrons', '#e86f8a', 48),
  ground(pattern, 'chevrons', '#4a8fe0', 48),
  ground(haze, '#ff9fb8', '#ffcf7a', '#b08aff'),
  ground(haze, '#5fc8f0', '#7af0c8', '#8a9aff'),
  ground(haze, '#8f7af0', '#ff8fc8', '#5ad0ff'),
  ground(haze, '#ffb85a', '#ff7a7a', '#ffe08a'),
  ground(haze, '#5fcf9a', '#c8f07a', '#4ac0e0'),
  ground(haze, '#f08ad0', '#8ab8ff', '#ffd08a'),
  ground(haze, '#4f6fd8', '#4ad0d0', '#a86ff0'),
  ground(haze, '#e8806a', '#f0c86a', '#d06ac0'),
];

/** A view a little out of focus. Drawn at twice the card's size and halved, all in it looks smaller. */
const soft: Draw<[view: Draw<[]>]> = (width, height, view) =>
  at(0, 0, outOfFocus(width * 2, height * 2, view(width * 2, height * 2), 2), { scale: 0.5 });

const [CARD] = PLACES;
const [, , WIDTH, HEIGHT] = CARD;

export const groundPictures: Sheet = {
  as: 'files',
  density: 1.5,
  quality: 80,
  cut: { list: 'source/fon/fon.json', boxes: [CARD, CARD, CARD, CARD] },
  pictures: Object.fromEntries(
    [...views.map((view) => ground(soft, view)), ...patterns].map((draw, i) => [
      `source/fon/${i + 1}.jpg`,
      picture(WIDTH, HEIGHT, draw),
    ]),
  ),
};
