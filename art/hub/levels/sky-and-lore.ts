// Sky and science, body and music, art, history and tales.
import { type Level, level } from './level.ts';
import { aboard } from './sky-and-lore/balloon.ts';
import { carved } from './sky-and-lore/carved-lanterns.ts';
import { circuit } from './sky-and-lore/circuits.ts';
import { cottages } from './sky-and-lore/cottages.ts';
import { behindTheCurtain } from './sky-and-lore/curtain.ts';
import { fromAbove } from './sky-and-lore/from-above.ts';
import { labyrinth, museum, sketch } from './sky-and-lore/grounds.ts';
import { onLantern } from './sky-and-lore/medallions.ts';
import { twoPaints } from './sky-and-lore/paints.ts';
import { planets } from './sky-and-lore/planets.ts';
import { thingOn, underMagnet } from './sky-and-lore/small-things.ts';
import { starSigns } from './sky-and-lore/star-signs.ts';
import { starOf } from './sky-and-lore/suns.ts';
import { timepiece } from './sky-and-lore/timepieces.ts';
import { inTheStorm, rainbow, snowflake } from './sky-and-lore/weather.ts';

export const skyAndLore: Record<number, Level> = {
  5: level(cottages, 'brick', 'straw', 'sticks', 'cards'),
  10: level(underMagnet, 'paperclip', 'ring', 'eraser', 'crayon'),
  15: level(behindTheCurtain, 'clown', 'ballerina', 'pirate', 'knight'),
  20: level(twoPaints, ['yellow', 'blue'], ['red', 'yellow'], ['blue', 'red'], ['black', 'white']),
  25: level(planets, 'moon', 'mars', 'earth', 'jupiter'),
  30: level(snowflake, 6, 5, 8, 4),
  35: level(inTheStorm, 'automobile', 'deciduous-tree', 'tent', 'umbrella'),
  40: level(thingOn(sketch, 0.66), 'bread', 'cheese-wedge', 'soap', 'carrot'),
  45: level(timepiece, 'sundial', 'hourglass-not-done', 'alarm-clock', 'mantelpiece-clock'),
  50: level(fromAbove, 'pirate', 'king', 'cook', 'cowboy'),
  55: level(thingOn(museum, 0.72, 0.87), 'foot', 'hand-with-fingers-splayed', 'ear', 'nose'),
  60: level(aboard, 'ewe', 'cat', 'pig', 'monkey'),
  65: level(thingOn(labyrinth), 'yarn', 'compass', 'flashlight', 'world-map'),
  70: level(starOf, 'blue', 'white', 'yellow', 'red'),
  75: level(starSigns, 'libra', 'virgo', 'cancer', 'sagittarius'),
  80: level(planets, 'saturn', 'earth', 'mars', 'venus'),
  85: level(carved, 'turnip', 'pumpkin', 'watermelon', 'orange'),
  90: level(onLantern, 'cat', 'rabbit', 'rat', 'rooster'),
  95: level(circuit, 'closed', 'open', 'samePole', 'alone'),
  100: level(rainbow, 'roygbiv', 'vibgyor', 'gbivroy', 'bgyorvi'),
  415: level(planets, 'neptune', 'uranus', 'saturn', 'mercury'),
};
