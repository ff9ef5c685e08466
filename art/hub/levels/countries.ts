// Countries, their flags, signs, scripts and sights.
import { afloat } from './countries/boats.ts';
import { flying } from './countries/flags.ts';
import { hats } from './countries/hats.ts';
import { houses } from './countries/houses.ts';
import { continent, outlined, worldWithout } from './countries/maps.ts';
import { ready } from './countries/package-things.ts';
import { animalsAhead } from './countries/road-signs.ts';
import { letterBox } from './countries/street.ts';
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
};
