// Countries, their flags, signs, scripts and sights.
import { afloat } from './countries/boats.ts';
import { liftButton, socket } from './countries/fittings.ts';
import { flying } from './countries/flags.ts';
import { hats } from './countries/hats.ts';
import { houses } from './countries/houses.ts';
import { continent, globe, outlined, pinned, worldWithout } from './countries/maps.ts';
import { ready } from './countries/package-things.ts';
import { patterned } from './countries/patterns.ts';
import { animalsAhead, snowedUp } from './countries/road-signs.ts';
import { onScroll } from './countries/scripts.ts';
import { season } from './countries/seasons.ts';
import { sights } from './countries/sights.ts';
import { letterBox } from './countries/street.ts';
import { teaThings } from './countries/tea.ts';
import { towers } from './countries/towers.ts';
import { toys } from './countries/toy.ts';
import { type Level, level } from './level.ts';

export const countries: Record<number, Level> = {
  2: level(flying, 'jp', 'br', 'ca', 'gr'),
  7: level(worldWithout, 'australia', 'africa', 'southAmerica', 'northAmerica'),
  12: level(toys(towers, 'meadow'), 'pisa', 'eiffel', 'clockTower', 'pagoda'),
  17: level(toys(houses, 'meadow', { seed: 2 }), 'igloo', 'yurt', 'izba', 'stiltHouse'),
  22: level(
    toys(hats, 'rays', { tall: 0.86, foot: 0.84, seed: 1 }),
    'sombrero',
    'beret',
    'ushanka',
    'bowler',
  ),
  27: level(animalsAhead, 'kangaroo', 'elephant', 'polar-bear', 'beaver'),
  32: level(ready('table', { seed: 3 }), 'sushi', 'pizza', 'taco', 'hamburger'),
  37: level(afloat, 'gondola', 'longship', 'junk', 'kayak'),
  42: level(continent, 'antarctica', 'africa', 'southAmerica', 'australia'),
  47: level(letterBox, '#e8403a', '#ffc61f', '#2f7fe0', '#3fae4a'),
  52: level(ready('rays', { seed: 4 }), 'nesting-dolls', 'teddy-bear', 'pinata', 'japanese-dolls'),
  57: level(outlined, 'Italy', 'France', 'Sweden', 'Poland'),
  62: level(socket, 'denmark', 'usa', 'britain', 'australia'),
  67: level(season, 'summer', 'winter', 'spring', 'autumn'),
  72: level(toys(sights, 'meadow'), 'eiffel', 'colosseum', 'tajMahal', 'operaHouse'),
  77: level(toys(teaThings, 'table', { seed: 1, foot: 0.9 }), 'holder', 'gourd', 'tulip', 'bowl'),
  82: level(onScroll, 'forest', 'tree', 'river', 'mountain'),
  87: level(continent, 'southAmerica', 'northAmerica', 'australia', 'antarctica'),
  92: level(pinned, [-18.8, 64.9], [-8, 53.2], [9, 61.2], [-4.5, 40.2]),
  97: level(flying, 'dk', 'ch', 'at', 'pl'),
  102: level(ready('table', { seed: 2 }), 'croissant', 'pretzel', 'baguette-bread', 'waffle'),
  107: level(snowedUp, 'octagon', 'triangle', 'square', 'circle'),
  112: level(liftButton, 4, 6, 7, 8),
  117: level(globe, [-160, -5], [-32, 20], [80, -12], [0, 88]),
  122: level(patterned, 'tartan', 'meander', 'knitted', 'tiles'),
};
