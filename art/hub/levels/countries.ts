// Picture levels about countries, their flags, signs, scripts and sights, by their numbers.

import { watched } from './company.ts';
import { pinnedOn } from './countries/badges.ts';
import { boats } from './countries/boats.ts';
import { bridges } from './countries/bridges.ts';
import { statue } from './countries/carved.ts';
import { castles } from './countries/castles.ts';
import { coin } from './countries/coins.ts';
import { continent, turnedAustralia, worldWithout } from './countries/continents.ts';
import { desert } from './countries/deserts.ts';
import { dumplings } from './countries/dumplings.ts';
import { carSticker, clock, key, letterBlock, liftButton, socket } from './countries/fittings.ts';
import { bearer, flying, scrap, signalled } from './countries/flags.ts';
import { giftBringer } from './countries/gift-bringers.ts';
import { belted, globe } from './countries/globes.ts';
import { triedOn } from './countries/hats.ts';
import { houses } from './countries/houses.ts';
import { lake } from './countries/lakes.ts';
import { mountains } from './countries/mountains.ts';
import { oddMoney } from './countries/odd-money.ts';
import { filledOutline, outlined } from './countries/outlines.ts';
import { onRail, ready, readyAt } from './countries/package-things.ts';
import { partyToys } from './countries/party-toys.ts';
import { patterned } from './countries/patterns.ts';
import { pyramidFromAbove } from './countries/pyramids.ts';
import { australianCity, canal, flight, pinned, seaBetween } from './countries/regions.ts';
import { river } from './countries/rivers.ts';
import { animalsAhead, snowedUp } from './countries/road-signs.ts';
import { roundabout } from './countries/roundabout.ts';
import { onScroll, page, teaSign } from './countries/scripts.ts';
import { pairOfShoes } from './countries/shoes.ts';
import { sightOf, sights } from './countries/sights.ts';
import { soup } from './countries/soups.ts';
import { stamp } from './countries/stamps.ts';
import { letterBox, taxi } from './countries/street.ts';
import { chopsticks } from './countries/table-manners.ts';
import { teaThings } from './countries/tea.ts';
import { towers } from './countries/towers.ts';
import { toys } from './countries/toy.ts';
import { onWater } from './countries/water.ts';
import { type Level, level } from './level.ts';
import {
  admirer,
  astronaut,
  bather,
  bringing,
  culprit,
  freezing,
  hungry,
  puzzled,
  resident,
  runaway,
  tourist,
} from './onlookers.ts';
import { outside, seaside, street, winterStadium } from './places/outdoors.ts';
import { partyRoom } from './places/rooms.ts';
import { coatOfArms } from './sky-and-lore/arms.ts';
import { place } from './sky-and-lore/grounds.ts';
import { season } from './sky-and-lore/seasons.ts';

/**
 * Maps each level number to its picture and the four values the picture is drawn with. The first
 * argument of every level is the drawing, built from the inside out: a helper such as toys, flying
 * or onWater sets a family of things in a place, and watched, where used, wraps the result with an
 * onlooker and sometimes a number. The four values must be ones the drawing accepts, so level 37
 * may only name keys of boats. Families like sights, boats and bridges serve several levels, so
 * renaming a key means changing each of them. Numbers run from 2 to 437 in steps of 5.
 */
export const countries: Record<number, Level> = {
  2: level(watched(flying(outside('meadow', 2)), bearer), 'jp', 'br', 'ca', 'gr'),
  7: level(worldWithout, 'australia', 'africa', 'southAmerica', 'northAmerica'),
  12: level(watched(toys(towers, 'meadow'), tourist), 'pisa', 'eiffel', 'clockTower', 'pagoda'),
  17: level(watched(toys(houses, 'meadow', { seed: 2 }), resident, 2), 'igloo', 'yurt', 'izba', 'stiltHouse'),
  22: level(triedOn, 'sombrero', 'beret', 'ushanka', 'bowler'),
  27: level(watched(animalsAhead, puzzled, 1), 'dromedary', 'elephant', 'tapir', 'bison'),
  32: level(watched(ready('table', { seed: 3 }), hungry, 1), 'sushi', 'pizza', 'taco', 'hamburger'),
  37: level(onWater(boats), 'gondola', 'longship', 'junk', 'kayak'),
  42: level(continent, 'antarctica', 'africa', 'southAmerica', 'australia'),
  47: level(watched(letterBox, bringing('envelope'), 2), '#3fae4a', '#ffc61f', '#2f7fe0', '#e8403a'),
  52: level(toys(partyToys, partyRoom, { tall: 0.8 }), 'pinata', 'nestingDoll', 'teddy', 'woodenPair'),
  57: level(outlined, 'Italy', 'France', 'Sweden', 'Poland'),
  62: level(watched(socket, bringing('electric-plug')), 'britain', 'usa', 'australia', 'denmark'),
  67: level(season, 'summer', 'winter', 'spring', 'autumn'),
  72: level(watched(toys(sights, street), tourist, 1), 'eiffel', 'colosseum', 'tajMahal', 'operaHouse'),
  77: level(
    watched(toys(teaThings, 'table', { seed: 1, foot: 0.9 }), hungry, 2),
    'bowl',
    'gourd',
    'tulip',
    'holder',
  ),
  82: level(watched(onScroll, bringing('paintbrush'), 1), 'forest', 'tree', 'river', 'mountain'),
  87: level(continent, 'southAmerica', 'northAmerica', 'australia', 'antarctica'),
  92: level(pinned, [-18.8, 64.9], [-8, 53.2], [9, 61.2], [-4.5, 40.2]),
  97: level(watched(flying(seaside), bearer, 1), 'dk', 'ch', 'at', 'pl'),
  102: level(watched(ready('table', { seed: 2 }), hungry), 'croissant', 'pretzel', 'bagel', 'waffle'),
  107: level(watched(snowedUp, freezing, 1), 'octagon', 'triangle', 'square', 'circle'),
  112: level(watched(liftButton, puzzled, 2), 4, 6, 7, 8),
  117: level(watched(globe, astronaut), [-160, -5], [-32, 20], [80, -12], [0, 88]),
  122: level(patterned, 'tartan', 'meander', 'knitted', 'tiles'),
  127: level(
    watched(toys(oddMoney, 'meadow', { seed: 2 }), bringing('money-bag'), 2),
    'stone',
    'cowries',
    'cocoa',
    'teaBrick',
  ),
  132: level(
    watched(toys(chopsticks, 'table', { seed: 0, foot: 0.9 }), hungry, 1),
    'upright',
    'onRest',
    'inSleeve',
    'across',
  ),
  137: level(filledOutline, 'South Africa', 'Brazil', 'Egypt', 'Spain'),
  142: level(watched(toys(sights, seaside), tourist, 2), 'colosseum', 'stBasil', 'parthenon', 'tajMahal'),
  147: level(pairOfShoes, 'clog', 'valenok', 'geta', 'moccasin'),
  152: level(
    watched(toys(mountains, 'meadow', { seed: 4, foot: 0.96 }), tourist),
    'table',
    'fuji',
    'matterhorn',
    'uluru',
  ),
  157: level(pyramidFromAbove, 'mayan', 'egyptian', 'ziggurat', 'glass'),
  162: level(watched(onWater(bridges), bather), 'towerBridge', 'goldenGate', 'rialto', 'stoneBridge'),
  167: level(watched(flying(outside('forest', 3)), bearer, 2), 'id', 'pl', 'at', 'lv'),
  172: level(
    watched(toys(dumplings, 'table', { seed: 2, foot: 0.88, tall: 0.74 }), hungry, 2),
    'khinkali',
    'ravioli',
    'pelmeni',
    'gyoza',
  ),
  177: level(watched(scrap, culprit), 'ca', 'jp', 'ch', 'tr'),
  182: level(turnedAustralia, 'right', 'mirrored', 'upsideDown', 'flipped'),
  187: level(watched(ready('table', { seed: 1 }), hungry), 'grapes', 'olive', 'cherries', 'tangerine'),
  192: level(
    watched(readyAt(winterStadium, { size: 0.76 }), freezing, 2),
    'curling-stone',
    'ice-hockey',
    'ice-skate',
    'skis',
  ),
  197: level(
    watched(readyAt(street, { middle: 0.42 }), runaway),
    'suspension-railway',
    'aerial-tramway',
    'tram',
    'bus',
  ),
  202: level(watched(flying(street), bearer), 'no', 'tr', 'br', 'gr'),
  207: level(watched(belted, astronaut, 1), 'equator', 'north', 'farNorth', 'overThePoles'),
  212: level(flight, 'shortest', 'straight', 'south', 'wavy'),
  217: level(roundabout, 'english', 'continental', 'muddled', 'straightOn'),
  222: level(outlined, 'Algeria', 'Greenland', 'Mexico', 'Mongolia'),
  227: level(watched(teaSign, bringing('teacup-without-handle')), 'tbilisi', 'delhi', 'bangkok', 'beijing'),
  232: level(seaBetween, 'caspian', 'black', 'baltic', 'red'),
  237: level(outlined, 'Cuba', 'Iceland', 'Madagascar', 'Sri Lanka'),
  242: level(watched(lake, bringing('fishing-pole'), 1), 'baikal', 'superior', 'victoria', 'ladoga'),
  247: level(watched(signalled, bearer, 1), 'manOverboard', 'diverBelow', 'allHealthy', 'aboutToSail'),
  252: level(
    watched(readyAt(place('meadow', 4), { size: 0.72, middle: 0.66 }), admirer),
    'nazar-amulet',
    'four-leaf-clover',
    'red-envelope',
    'wind-chime',
  ),
  257: level(onWater(boats), 'doubleCanoe', 'reedBoat', 'longship', 'junk'),
  262: level(
    watched(toys(sights, 'meadow', { seed: 3 }), tourist, 1),
    'pyramid',
    'colosseum',
    'parthenon',
    'tajMahal',
  ),
  267: level(
    watched(toys(houses, 'forest', { seed: 4 }), resident),
    'trullo',
    'turfHouse',
    'prayingHands',
    'stiltHouse',
  ),
  272: level(watched(flying(outside('savanna', 2)), bearer, 2), 'li', 'ad', 'sm', 'mc'),
  277: level(watched(coin, bringing('money-bag'), 2), 'lira', 'euro', 'rupee', 'yen'),
  282: level(soup, 'gazpacho', 'borscht', 'tomYum', 'miso'),
  287: level(outlined, 'New Zealand', 'Australia', 'Chile', 'Madagascar'),
  292: level(watched(letterBlock, bringing('pencil')), 'ß', 'ñ', 'ø', 'ç'),
  297: level(taxi, 'london', 'newYork', 'berlin', 'bangkok'),
  302: level(watched(statue, tourist, 1), 'moai', 'egyptian-sphinx', 'totem', 'discobolus'),
  307: level(
    watched(toys(castles, 'forest', { seed: 2 }), tourist),
    'neuschwanstein',
    'himeji',
    'whiteTower',
    'alhambra',
  ),
  312: level(river, 'amazon', 'mississippi', 'danube', 'nile'),
  317: level(australianCity, [149.1, -35.3], [151.2, -33.9], [145, -37.8], [115.9, -32]),
  322: level(watched(flying(outside('ice', 1)), bearer), 'py', 'nl', 'lu', 'hr'),
  327: level(
    watched(toys(mountains, 'meadow', { seed: 5, foot: 0.96 }), tourist, 1),
    'chimborazo',
    'everest',
    'kilimanjaro',
    'fuji',
  ),
  332: level(coatOfArms, 'unicorn', 'lion', 'dragon-head', 'eagle-head'),
  337: level(watched(onRail, puzzled), 'sari', 'kimono', 'dress', 'coat'),
  342: level(outlined, 'Madagascar', 'Sri Lanka', 'New Zealand', 'Iceland'),
  347: level(watched(onWater(bridges), bather), 'grassBridge', 'rootBridge', 'stoneBridge', 'woodenBridge'),
  352: level(canal, 'panama', 'suez', 'corinth', 'kiel'),
  357: level(watched(clock, bringing('hot-beverage'), 1), 5.75, 5, 5.5, 6),
  362: level(watched(flying(outside('meadow', 4)), bearer, 1), 'ki', 'nz', 'au', 'jp'),
  367: level(carSticker, 'HR', 'CH', 'CZ', 'C'),
  372: level(watched(key, puzzled, 1), ';', '?', '!', ':'),
  377: level(desert, 'antarctica', 'sahara', 'gobi', 'sonora'),
  382: level(pinnedOn, 'leek', 'rose', 'shamrock', 'maple-leaf'),
  387: level(watched(toys(towers, street), tourist, 2), 'pagoda', 'pisa', 'clockTower', 'eiffel'),
  392: level(
    watched(ready('table', { seed: 3 }), hungry, 1),
    'fortune-cookie',
    'moon-cake',
    'dumpling',
    'steaming-bowl',
  ),
  397: level(watched(flying(seaside), bearer, 2), 'nr', 'mt', 'fj', 'ws'),
  402: level(giftBringer, 'witch', 'santa', 'goat', 'camel'),
  407: level(watched(onWater(bridges), bather), 'londonBridge', 'towerBridge', 'stoneBridge', 'rialto'),
  412: level(watched(sightOf, tourist), 'liberty', 'colosseum', 'eiffel', 'clockTower'),
  417: level(
    watched(stamp, bringing('magnifying-glass-tilted-left'), 2),
    'clockTower',
    'eiffel',
    'colosseum',
    'pyramid',
  ),
  422: level(watched(page, puzzled, 2), 'korean', 'hindi', 'arabic', 'chinese'),
  427: level(watched(flying(outside('forest', 4)), bearer), 'fr', 'us', 'ca', 'au'),
  432: level(outlined, 'Brazil', 'Spain', 'Suriname', 'Germany'),
  437: level(continent, 'africa', 'southAmerica', 'northAmerica', 'australia'),
};
