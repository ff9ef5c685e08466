// Sky and science, body and music, art, history and tales.
import { type Level, level } from './level.ts';
import { aboard } from './sky-and-lore/balloon.ts';
import { carved } from './sky-and-lore/carved-lanterns.ts';
import { circuit } from './sky-and-lore/circuits.ts';
import { cloudKind } from './sky-and-lore/clouds.ts';
import { columnHead } from './sky-and-lore/columns.ts';
import { cottages } from './sky-and-lore/cottages.ts';
import { behindTheCurtain } from './sky-and-lore/curtain.ts';
import { eye } from './sky-and-lore/eyes.ts';
import { fromAbove } from './sky-and-lore/from-above.ts';
import { gems } from './sky-and-lore/gems.ts';
import {
  bedside,
  labyrinth,
  museum,
  parchment,
  raysOn,
  sketch,
  soundStudio,
  temple,
  tournament,
} from './sky-and-lore/grounds.ts';
import { helmets } from './sky-and-lore/helmets.ts';
import { masks } from './sky-and-lore/masks.ts';
import { onLantern } from './sky-and-lore/medallions.ts';

import { ballOnTheMoon } from './sky-and-lore/moon-balls.ts';
import { twoPaints } from './sky-and-lore/paints.ts';
import { pirateFlag } from './sky-and-lore/pirate-flags.ts';
import { planets } from './sky-and-lore/planets.ts';
import { season } from './sky-and-lore/seasons.ts';
import { shopSign } from './sky-and-lore/shop-signs.ts';
import { clayOn, thingOn, underMagnet } from './sky-and-lore/small-things.ts';
import { starSigns } from './sky-and-lore/star-signs.ts';
import { starOf } from './sky-and-lore/suns.ts';
import { marsSunset } from './sky-and-lore/sunsets.ts';
import { tale } from './sky-and-lore/tales.ts';
import { timepiece } from './sky-and-lore/timepieces.ts';
import { inTheStorm, rainbow, snowflake } from './sky-and-lore/weather.ts';
import { weightlessCandle } from './sky-and-lore/weightless-candle.ts';

export const skyAndLore: Record<number, Level> = {
  5: level(cottages, 'brick', 'straw', 'sticks', 'cards'),
  10: level(underMagnet, 'paperclip', 'ring', 'eraser', 'crayon'),
  15: level(behindTheCurtain, 'clown', 'ballerina', 'pirate', 'knight'),
  20: level(twoPaints, ['yellow', 'blue'], ['red', 'yellow'], ['blue', 'red'], ['black', 'white']),
  25: level(planets, 'moon', 'mars', 'earth', 'jupiter'),
  30: level(snowflake, 6, 5, 8, 4),
  35: level(inTheStorm, 'automobile', 'deciduous-tree', 'tent', 'umbrella'),
  40: level(thingOn(sketch, { size: 0.66 }), 'bread', 'cheese-wedge', 'soap', 'carrot'),
  45: level(timepiece, 'sundial', 'hourglass-not-done', 'alarm-clock', 'mantelpiece-clock'),
  50: level(fromAbove, 'pirate', 'king', 'cook', 'cowboy'),
  55: level(thingOn(museum, { foot: 0.87 }), 'foot', 'hand-with-fingers-splayed', 'ear', 'nose'),
  60: level(aboard, 'ewe', 'cat', 'pig', 'monkey'),
  65: level(thingOn(labyrinth), 'yarn', 'compass', 'flashlight', 'world-map'),
  70: level(starOf, 'blue', 'white', 'yellow', 'red'),
  75: level(starSigns, 'libra', 'virgo', 'cancer', 'sagittarius'),
  80: level(planets, 'saturn', 'earth', 'mars', 'venus'),
  85: level(carved, 'turnip', 'pumpkin', 'watermelon', 'orange'),
  90: level(onLantern, 'cat', 'rabbit', 'rat', 'rooster'),
  95: level(circuit, 'closed', 'open', 'samePole', 'alone'),
  100: level(rainbow, 'roygbiv', 'vibgyor', 'gbivroy', 'bgyorvi'),
  105: level(clayOn(tournament, '#a9b6cc'), 'gauntlet', 'visored-helm', 'templar-shield', 'broadsword'),
  110: level(helmets, 'plain', 'horns', 'wings', 'crest'),
  115: level(thingOn(soundStudio, { size: 0.66 }), 'coconut', 'bell', 'balloon', 'sponge'),
  120: level(thingOn(raysOn('#4a78d8')), 'ear', 'nose', 'hand-with-fingers-splayed', 'foot'),
  125: level(season, 'summer', 'autumn', 'winter', 'spring'),
  130: level(thingOn(museum, { foot: 0.87 }), 'fax-machine', 'radio', 'television', 'mobile-phone'),
  135: level(shopSign, 'barber-pole', 'womans-boot', 'pretzel', 'scissors'),
  140: level(marsSunset, 'blue', 'red', 'green', 'yellow'),
  145: level(ballOnTheMoon, 'golf', 'soccer-ball', 'basketball', 'volleyball'),
  150: level(cloudKind, 'cirrus', 'cumulus', 'stratus', 'fog'),
  155: level(thingOn(bedside, { size: 0.66, foot: 0.86, middle: 0.45 }), 'mouse', 'fairy', 'cat', 'owl'),
  160: level(thingOn(temple), 'shield', 'sunglasses', 'crystal-ball', 'magnifying-glass-tilted-left'),
  165: level(columnHead, 'ionic', 'doric', 'corinthian', 'egyptian'),
  170: level(masks, 'beak', 'cat', 'smile', 'sun'),
  175: level(eye, { pupil: 0.8 }, { pupil: 0.52 }, { pupil: 0.32 }, { pupil: 0.18 }),
  180: level(pirateFlag, '#d8263c', '#f4f1f6', '#ffc61f', '#3fae4a'),
  185: level(tale, 'aladdin', 'cinderella', 'redRidingHood', 'pussInBoots'),
  190: level(gems, 'pearl', 'diamond', 'ruby', 'emerald'),
  195: level(thingOn(parchment), 'goose', 'peacock', 'eagle', 'rooster'),
  200: level(weightlessCandle, 'ball', 'upright', 'sideways', 'drooping'),
  415: level(planets, 'neptune', 'uranus', 'saturn', 'mercury'),
};
