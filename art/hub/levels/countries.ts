// Countries, their flags, signs, scripts and sights.
import { badges } from './countries/badges.ts';
import { boats } from './countries/boats.ts';
import { bridges } from './countries/bridges.ts';
import { arms, moulded } from './countries/carved.ts';
import { castles } from './countries/castles.ts';
import { coin } from './countries/coins.ts';
import { continent, turnedAustralia, worldWithout } from './countries/continents.ts';
import { desert } from './countries/deserts.ts';
import { dumplings } from './countries/dumplings.ts';
import { carSticker, clock, key, letterBlock, liftButton, socket } from './countries/fittings.ts';
import { flying, scrap, signalled } from './countries/flags.ts';
import { giftBringer } from './countries/gift-bringers.ts';
import { belted, globe } from './countries/globes.ts';
import { hats } from './countries/hats.ts';
import { houses } from './countries/houses.ts';
import { lake } from './countries/lakes.ts';
import { mountains } from './countries/mountains.ts';
import { oddMoney } from './countries/odd-money.ts';
import { filledOutline, outlined } from './countries/outlines.ts';
import { ready } from './countries/package-things.ts';
import { patterned } from './countries/patterns.ts';
import { pyramidFromAbove } from './countries/pyramids.ts';
import { australianCity, canal, flight, pinned, seaBetween } from './countries/regions.ts';
import { river } from './countries/rivers.ts';
import { animalsAhead, snowedUp } from './countries/road-signs.ts';
import { roundabout } from './countries/roundabout.ts';
import { onScroll, page, teaSign } from './countries/scripts.ts';
import { season } from './countries/seasons.ts';
import { shoes } from './countries/shoes.ts';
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
  27: level(animalsAhead, 'dromedary', 'elephant', 'tapir', 'bison'),
  32: level(ready('table', { seed: 3 }), 'sushi', 'pizza', 'taco', 'hamburger'),
  37: level(onWater(boats), 'gondola', 'longship', 'junk', 'kayak'),
  42: level(continent, 'antarctica', 'africa', 'southAmerica', 'australia'),
  47: level(letterBox, '#3fae4a', '#ffc61f', '#2f7fe0', '#e8403a'),
  52: level(ready('rays', { seed: 4 }), 'pinata', 'nesting-dolls', 'teddy-bear', 'japanese-dolls'),
  57: level(outlined, 'Italy', 'France', 'Sweden', 'Poland'),
  62: level(socket, 'britain', 'usa', 'australia', 'denmark'),
  67: level(season, 'summer', 'winter', 'spring', 'autumn'),
  72: level(toys(sights, 'meadow'), 'eiffel', 'colosseum', 'tajMahal', 'operaHouse'),
  77: level(toys(teaThings, 'table', { seed: 1, foot: 0.9 }), 'bowl', 'gourd', 'tulip', 'holder'),
  82: level(onScroll, 'forest', 'tree', 'river', 'mountain'),
  87: level(continent, 'southAmerica', 'northAmerica', 'australia', 'antarctica'),
  92: level(pinned, [-18.8, 64.9], [-8, 53.2], [9, 61.2], [-4.5, 40.2]),
  97: level(flying, 'dk', 'ch', 'at', 'pl'),
  102: level(ready('table', { seed: 2 }), 'croissant', 'pretzel', 'bagel', 'waffle'),
  107: level(snowedUp, 'octagon', 'triangle', 'square', 'circle'),
  112: level(liftButton, 4, 6, 7, 8),
  117: level(globe, [-160, -5], [-32, 20], [80, -12], [0, 88]),
  122: level(patterned, 'tartan', 'meander', 'knitted', 'tiles'),
  127: level(toys(oddMoney, 'meadow', { seed: 2 }), 'stone', 'cowries', 'cocoa', 'teaBrick'),
  132: level(toys(chopsticks, 'table', { seed: 0, foot: 0.9 }), 'upright', 'onRest', 'inSleeve', 'across'),
  137: level(filledOutline, 'South Africa', 'Brazil', 'Egypt', 'Spain'),
  142: level(toys(sights, 'meadow', { seed: 2 }), 'colosseum', 'stBasil', 'parthenon', 'tajMahal'),
  147: level(toys(shoes, 'rays', { seed: 2, tall: 0.8, foot: 0.88 }), 'clog', 'valenok', 'geta', 'moccasin'),
  152: level(toys(mountains, 'meadow', { seed: 4, foot: 0.96 }), 'table', 'fuji', 'matterhorn', 'uluru'),
  157: level(pyramidFromAbove, 'mayan', 'egyptian', 'ziggurat', 'glass'),
  162: level(onWater(bridges), 'towerBridge', 'goldenGate', 'rialto', 'stoneBridge'),
  167: level(flying, 'id', 'pl', 'at', 'lv'),
  172: level(
    toys(dumplings, 'table', { seed: 2, foot: 0.88, tall: 0.8 }),
    'khinkali',
    'ravioli',
    'pelmeni',
    'gyoza',
  ),
  177: level(scrap, 'ca', 'jp', 'ch', 'tr'),
  182: level(turnedAustralia, 'right', 'mirrored', 'upsideDown', 'flipped'),
  187: level(ready('table', { seed: 1 }), 'grapes', 'olive', 'cherries', 'tangerine'),
  192: level(ready('ice', { size: 0.76 }), 'curling-stone', 'ice-hockey', 'ice-skate', 'skis'),
  197: level(ready('rays', { seed: 5 }), 'suspension-railway', 'aerial-tramway', 'tram', 'bus'),
  202: level(flying, 'no', 'tr', 'br', 'gr'),
  207: level(belted, 'equator', 'north', 'farNorth', 'overThePoles'),
  212: level(flight, 'shortest', 'straight', 'south', 'wavy'),
  217: level(roundabout, 'english', 'continental', 'muddled', 'straightOn'),
  222: level(outlined, 'Algeria', 'Greenland', 'Mexico', 'Mongolia'),
  227: level(teaSign, 'tbilisi', 'delhi', 'bangkok', 'beijing'),
  232: level(seaBetween, 'caspian', 'black', 'baltic', 'red'),
  237: level(outlined, 'Cuba', 'Iceland', 'Madagascar', 'Sri Lanka'),
  242: level(lake, 'baikal', 'superior', 'victoria', 'ladoga'),
  247: level(signalled, 'manOverboard', 'diverBelow', 'allHealthy', 'aboutToSail'),
  252: level(ready('rays', { seed: 2 }), 'nazar-amulet', 'four-leaf-clover', 'red-envelope', 'wind-chime'),
  257: level(onWater(boats), 'doubleCanoe', 'reedBoat', 'longship', 'junk'),
  262: level(toys(sights, 'meadow', { seed: 3 }), 'pyramid', 'colosseum', 'parthenon', 'tajMahal'),
  267: level(toys(houses, 'meadow', { seed: 3 }), 'trullo', 'turfHouse', 'prayingHands', 'stiltHouse'),
  272: level(flying, 'li', 'ad', 'sm', 'mc'),
  277: level(coin, 'lira', 'euro', 'rupee', 'yen'),
  282: level(soup, 'gazpacho', 'borscht', 'tomYum', 'miso'),
  287: level(outlined, 'New Zealand', 'Australia', 'Chile', 'Madagascar'),
  292: level(letterBlock, 'ß', 'ñ', 'ø', 'ç'),
  297: level(taxi, 'london', 'newYork', 'berlin', 'bangkok'),
  302: level(moulded('meadow', '#b9b2c4', 2), 'moai', 'egyptian-sphinx', 'totem', 'discobolus'),
  307: level(toys(castles, 'meadow', { seed: 2 }), 'neuschwanstein', 'himeji', 'whiteTower', 'alhambra'),
  312: level(river, 'amazon', 'mississippi', 'danube', 'nile'),
  317: level(australianCity, [149.1, -35.3], [151.2, -33.9], [145, -37.8], [115.9, -32]),
  322: level(flying, 'py', 'nl', 'lu', 'hr'),
  327: level(
    toys(mountains, 'meadow', { seed: 5, foot: 0.96 }),
    'chimborazo',
    'everest',
    'kilimanjaro',
    'fuji',
  ),
  332: level(arms, 'unicorn', 'lion', 'dragon-head', 'eagle-head'),
  337: level(ready('rays', { seed: 1 }), 'sari', 'kimono', 'dress', 'coat'),
  342: level(outlined, 'Madagascar', 'Sri Lanka', 'New Zealand', 'Iceland'),
  347: level(onWater(bridges), 'grassBridge', 'rootBridge', 'stoneBridge', 'woodenBridge'),
  352: level(canal, 'panama', 'suez', 'corinth', 'kiel'),
  357: level(clock, 5.75, 5, 5.5, 6),
  362: level(flying, 'ki', 'nz', 'au', 'jp'),
  367: level(carSticker, 'HR', 'CH', 'CZ', 'C'),
  372: level(key, ';', '?', '!', ':'),
  377: level(desert, 'antarctica', 'sahara', 'gobi', 'sonora'),
  382: level(toys(badges, 'rays', { seed: 4 }), 'leek', 'rose', 'shamrock', 'maple-leaf'),
  387: level(toys(towers, 'meadow', { seed: 3 }), 'pagoda', 'pisa', 'clockTower', 'eiffel'),
  392: level(ready('table', { seed: 3 }), 'fortune-cookie', 'moon-cake', 'dumpling', 'steaming-bowl'),
  397: level(flying, 'nr', 'mt', 'fj', 'ws'),
  402: level(giftBringer, 'witch', 'santa', 'goat', 'camel'),
  407: level(onWater(bridges), 'londonBridge', 'towerBridge', 'stoneBridge', 'rialto'),
  412: level(sightOf, 'liberty', 'colosseum', 'eiffel', 'clockTower'),
  417: level(stamp, 'clockTower', 'eiffel', 'colosseum', 'pyramid'),
  422: level(page, 'korean', 'hindi', 'arabic', 'chinese'),
  427: level(flying, 'fr', 'us', 'ca', 'au'),
  432: level(outlined, 'Brazil', 'Spain', 'Suriname', 'Germany'),
  437: level(continent, 'africa', 'southAmerica', 'northAmerica', 'australia'),
};
