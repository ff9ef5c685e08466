// Picture levels about sky and science, body and music, art, history and tales, by their numbers.

import { watched } from './company.ts';
import { boats } from './countries/boats.ts';
import { onWater } from './countries/water.ts';
import { type Level, level } from './level.ts';
import {
  afraid,
  astronaut,
  bringing,
  expert,
  flutterer,
  freezing,
  howling,
  parrot,
  puzzled,
  raven,
  resident,
  ringmaster,
  singer,
  sleeper,
  sunbather,
  tourist,
  weightless,
} from './onlookers.ts';
import { indoors } from './places/rooms.ts';
import { metalSign } from './sky-and-lore/alchemy.ts';
import { ancientMirror } from './sky-and-lore/ancient-mirrors.ts';
import { armour } from './sky-and-lore/armour.ts';
import { coatOfArms } from './sky-and-lore/arms.ts';
import { aurora } from './sky-and-lore/auroras.ts';
import { aboard } from './sky-and-lore/balloon.ts';
import { bead } from './sky-and-lore/beads.ts';
import { bloodBag } from './sky-and-lore/blood-bags.ts';
import { bootLeftIn } from './sky-and-lore/boots.ts';
import { busts } from './sky-and-lore/busts.ts';
import { traveller } from './sky-and-lore/capsule-window.ts';
import { carved } from './sky-and-lore/carved-lanterns.ts';
import { catPortrait } from './sky-and-lore/cat-portraits.ts';
import { caveLamp } from './sky-and-lore/cave-lamps.ts';
import { cell } from './sky-and-lore/cells.ts';
import { besideCherry } from './sky-and-lore/cherry-scale.ts';
import { circuit } from './sky-and-lore/circuits.ts';
import { dyedCloth } from './sky-and-lore/cloth.ts';
import { cloudKind } from './sky-and-lore/clouds.ts';
import { columnHead } from './sky-and-lore/columns.ts';
import { comet } from './sky-and-lore/comets.ts';
import { constellation } from './sky-and-lore/constellations.ts';
import { costume } from './sky-and-lore/costumes.ts';
import { bigBadWolf, cottages } from './sky-and-lore/cottages.ts';
import { behindTheCurtain } from './sky-and-lore/curtain.ts';
import { dragonPaw } from './sky-and-lore/dragon-paws.ts';
import { eye } from './sky-and-lore/eyes.ts';
import { propBottle } from './sky-and-lore/film-blood.ts';
import { burst } from './sky-and-lore/fireworks.ts';
import { flask } from './sky-and-lore/flasks.ts';
import { fromAbove } from './sky-and-lore/from-above.ts';
import { gasTube } from './sky-and-lore/gas-tubes.ts';
import { glassInTheSun, prism } from './sky-and-lore/glass.ts';
import {
  bedside,
  circusRing,
  eggHunt,
  museum,
  oldStreet,
  place,
  sketch,
  soundStudio,
} from './sky-and-lore/grounds.ts';
import { helmets } from './sky-and-lore/helmets.ts';
import { iceberg } from './sky-and-lore/icebergs.ts';
import { innerEarth } from './sky-and-lore/inner-earth.ts';
import { masks } from './sky-and-lore/masks.ts';
import { onLantern } from './sky-and-lore/medallions.ts';
import { mendedCup } from './sky-and-lore/mended-cups.ts';
import { metalInHand } from './sky-and-lore/metals.ts';
import { ballOnTheMoon } from './sky-and-lore/moon-balls.ts';
import { moonPhase } from './sky-and-lore/moon-phases.ts';
import { mourner } from './sky-and-lore/mourners.ts';
import { atTheDoor } from './sky-and-lore/new-year-gifts.ts';
import { nightLight } from './sky-and-lore/night-lights.ts';
import { nightSky } from './sky-and-lore/night-skies.ts';
import { noteValue } from './sky-and-lore/notes.ts';
import { oldLetter } from './sky-and-lore/old-letters.ts';
import { organ } from './sky-and-lore/organs.ts';
import { mummy, paintTube } from './sky-and-lore/paint-tubes.ts';
import { twoPaints } from './sky-and-lore/paints.ts';
import { leftAjar } from './sky-and-lore/pandora.ts';
import { pirateFlag } from './sky-and-lore/pirate-flags.ts';
import { planets } from './sky-and-lore/planets.ts';
import { ransom } from './sky-and-lore/ransom.ts';
import { season } from './sky-and-lore/seasons.ts';
import { shopSign } from './sky-and-lore/shop-signs.ts';
import { handfulOn, limbOf, thingOn, underMagnet } from './sky-and-lore/small-things.ts';
import { marble, skin } from './sky-and-lore/somebody.ts';
import { heartAgainst } from './sky-and-lore/soul-scales.ts';
import { stageFace } from './sky-and-lore/stage-faces.ts';
import { starSigns } from './sky-and-lore/star-signs.ts';
import { starOf } from './sky-and-lore/suns.ts';
import { marsSunset } from './sky-and-lore/sunsets.ts';
import { pathfinder } from './sky-and-lore/sunstone.ts';
import { tale } from './sky-and-lore/tales.ts';
import { timepiece } from './sky-and-lore/timepieces.ts';
import { wayOut } from './sky-and-lore/ways-out.ts';
import { inTheStorm, rainbow } from './sky-and-lore/weather.ts';
import { weightlessCandle } from './sky-and-lore/weightless-candle.ts';
import { witchesHut } from './sky-and-lore/witches-hut.ts';

export const skyAndLore: Record<number, Level> = {
  5: level(watched(cottages, bigBadWolf), 'brick', 'straw', 'sticks', 'cards'),
  10: level(underMagnet, 'paperclip', 'ring', 'eraser', 'crayon'),
  15: level(behindTheCurtain, 'clown', 'ballerina', 'pirate', 'knight'),
  20: level(twoPaints, ['yellow', 'blue'], ['red', 'yellow'], ['blue', 'red'], ['black', 'white']),
  25: level(planets, 'moon', 'mars', 'earth', 'jupiter'),
  30: level(witchesHut, 'henLegs', 'wheels', 'spring', 'skis'),
  35: level(inTheStorm, 'automobile', 'deciduous-tree', 'tent', 'umbrella'),
  40: level(
    watched(thingOn(sketch, { size: 0.66 }), bringing('pencil')),
    'bread',
    'cheese-wedge',
    'soap',
    'carrot',
  ),
  45: level(watched(timepiece, puzzled), 'sundial', 'hourglass-not-done', 'alarm-clock', 'mantelpiece-clock'),
  50: level(fromAbove, 'pirate', 'king', 'cook', 'cowboy'),
  55: level(
    watched(limbOf(marble, museum, { foot: 0.87 }), tourist, 1),
    'foot',
    'hand-with-fingers-splayed',
    'ear',
    'nose',
  ),
  60: level(aboard, 'sheep', 'kitten', 'pig', 'monkey'),
  65: level(watched(wayOut, puzzled, 1), 'yarn', 'diya-lamp', 'pebbles', 'scroll'),
  70: level(starOf, 'blue', 'white', 'yellow', 'red'),
  75: level(watched(starSigns, bringing('telescope'), 1), 'libra', 'virgo', 'cancer', 'sagittarius'),
  80: level(planets, 'saturn', 'earth', 'mars', 'jupiter'),
  85: level(watched(carved, flutterer), 'turnip', 'pumpkin', 'watermelon', 'orange'),
  90: level(onLantern, 'kitten', 'hare', 'mouse', 'rooster'),
  95: level(circuit, 'closed', 'open', 'samePole', 'alone'),
  100: level(watched(rainbow, tourist, 2), 'roygbiv', 'vroygbi', 'gbivroy', 'bgyorvi'),
  105: level(watched(armour, resident, 2), 'gauntlet', 'helmet', 'shield', 'sword'),
  110: level(helmets, 'plain', 'horns', 'wings', 'crest'),
  115: level(
    watched(thingOn(soundStudio, { size: 0.66 }), expert),
    'coconut',
    'drum',
    'hammer',
    'hiking-boot',
  ),
  120: level(
    watched(limbOf(skin, indoors('laboratory', 2)), bringing('stethoscope'), 2),
    'ear',
    'nose',
    'hand-with-fingers-splayed',
    'foot',
  ),
  125: level(watched(glassInTheSun, sunbather, 1), 'bulging', 'hollow', 'flat', 'threeSided'),
  130: level(
    watched(thingOn(museum, { foot: 0.87 }), tourist),
    'fax-machine',
    'radio',
    'television',
    'mobile-phone',
  ),
  135: level(watched(shopSign, puzzled, 2), 'barber-pole', 'womans-boot', 'pretzel', 'scissors'),
  140: level(marsSunset, 'blue', 'red', 'green', 'yellow'),
  145: level(watched(ballOnTheMoon, astronaut), 'golfBall', 'soccer-ball', 'basketball', 'volleyball'),
  150: level(watched(cloudKind, puzzled), 'cirrus', 'cumulus', 'stratus', 'fog'),
  155: level(thingOn(bedside, { size: 0.74, foot: 0.88, middle: 0.45 }), 'mouse', 'fairy', 'kitten', 'owl'),
  160: level(ancientMirror, 'shield', 'hand', 'blade', 'water'),
  165: level(watched(columnHead, tourist, 1), 'ionic', 'doric', 'corinthian', 'egyptian'),
  170: level(masks, 'velvet', 'cat', 'beak', 'sun'),
  175: level(eye, { pupil: 0.8 }, { pupil: 0.52 }, { pupil: 0.32 }, { pupil: 0.18 }),
  180: level(watched(pirateFlag, parrot), '#d8263c', '#f4f1f6', '#ffc61f', '#3fae4a'),
  185: level(tale, 'aladdin', 'sinbad', 'aliBaba', 'mowgli'),
  190: level(watched(bead, bringing('magnifying-glass-tilted-left')), 'pearl', 'moonstone', 'amber', 'jade'),
  195: level(
    watched(handfulOn(oldStreet, { size: 0.7, middle: 0.3 }), sleeper, 1),
    'pea-pod',
    'rock',
    'chestnut',
    'peanuts',
  ),
  200: level(watched(weightlessCandle, weightless, 1), 'ball', 'upright', 'sideways', 'drooping'),
  205: level(prism, 'violet', 'red', 'green', 'yellow'),
  210: level(thingOn(eggHunt, { size: 0.76, foot: 0.9 }), 'bell', 'goose', 'fairy', 'dragon'),
  215: level(watched(catPortrait, tourist, 2), 'cubist', 'dots', 'ink', 'popArt'),
  220: level(comet, -37, 143, 53, -127),
  225: level(watched(noteValue, singer), 'whole', 'half', 'quarter', 'sixteenth'),
  230: level(watched(innerEarth, astronaut, 1), 'iron', 'lava', 'nothing', 'diamond'),
  235: level(mourner, { brows: false }, { wig: false }, { beard: true }, { moustache: true }),
  240: level(watched(thingOn(place('forest', 2)), raven), 'eye', 'ear', 'tongue', 'anatomical-heart'),
  245: level(watched(busts, tourist, 1), 'painted', 'white', 'black', 'golden'),
  250: level(watched(moonPhase, howling), 0.2, -0.2, -0.5, 1),
  255: level(
    watched(nightSky, howling),
    { horns: 0, star: [0.25, 0] },
    { horns: 0, star: [1.6, -0.5] },
    { horns: -90, star: [-1.5, -0.6] },
    { star: [1.7, 0.2] },
  ),
  260: level(traveller, 'fly', 'dog', 'monkey', 'kitten'),
  265: level(watched(costume, puzzled), 'hula', 'cancan', 'flamenco', 'ballet'),
  270: level(iceberg, 0.22, 0.5, 0.75, 0.97),
  275: level(watched(nightLight, afraid, 1), 'lighter', 'light-bulb', 'flashlight', 'vertical-traffic-light'),
  280: level(watched(organ, bringing('stethoscope'), 1), 'liver', 'heart-organ', 'kidneys', 'stomach'),
  285: level(watched(oldLetter, tourist), 'birchBark', 'papyrus', 'clay', 'bamboo'),
  290: level(watched(paintTube, mummy), 'brown', 'white', 'yellow', 'black'),
  295: level(coatOfArms, 'griffin-symbol', 'unicorn', 'spiked-dragon-head', 'pegasus'),
  300: level(season, 'winter', 'summer', 'spring', 'autumn'),
  305: level(heartAgainst, 'plume', 'coin', 'rock', 'bread'),
  310: level(watched(thingOn(circusRing), ringmaster, 1), 'horse', 'elephant', 'tiger', 'dog'),
  315: level(watched(metalInHand, puzzled, 2), 'gallium', 'tin', 'lead', 'bismuth'),
  320: level(watched(aurora, tourist, 1), 'red', 'green', 'violet', 'blue'),
  325: level(watched(leftAjar, puzzled, 1), 'jar', 'chest', 'sack', 'casket'),
  330: level(planets, 'venus', 'earth', 'mars', 'jupiter'),
  335: level(watched(propBottle, bringing('clapper-board'), 2), 'syrup', 'tomato', 'cherry', 'ink'),
  340: level(caveLamp, 'fat', 'wax', 'resin', 'oil'),
  345: level(watched(ransom, parrot), 'medicine', 'gold', 'rum', 'bombs'),
  350: level(watched(atTheDoor, afraid, 2), 'plate', 'egg', 'tomato', 'snowball'),
  355: level(dragonPaw, 5, 4, 3, 6),
  360: level(watched(mendedCup, tourist, 2), 'staples', 'paper', 'gold', 'tin'),
  365: level(watched(bloodBag, bringing('stethoscope')), 'O−', 'A+', 'B+', 'AB+'),
  370: level(
    watched(constellation, bringing('telescope'), 1),
    'orion',
    'bigDipper',
    'cassiopeia',
    'southernCross',
  ),
  375: level(watched(metalSign, puzzled, 1), 'mars', 'venus', 'saturn', 'moon'),
  380: level(watched(shopSign, puzzled, 2), 'top-hat', 'womans-boot', 'pretzel', 'thread'),
  385: level(watched(stageFace, puzzled, 2), '#2f5fd8', '#d8202e', '#2f9a4a', '#f58ab4'),
  390: level(watched(burst, tourist), '#3f7fff', '#ff3a3a', '#3fe05a', '#ffc62e'),
  395: level(watched(dyedCloth, bringing('paintbrush'), 2), '#f2c02e', '#8a1f78', '#3f9a4a', '#d8343a'),
  400: level(gasTube, 'helium', 'neon', 'argon', 'xenon'),
  405: level(cell, 'red', 'neuron', 'white', 'liver'),
  410: level(watched(flask, puzzled), '#ffd83a', '#fbfaf5', '#a8203f', '#2b3f9a'),
  415: level(planets, 'neptune', 'uranus', 'saturn', 'mercury'),
  420: level(besideCherry, 'door', 'kitten', 'watermelon', 'castle'),
  425: level(watched(moonPhase, howling), 0, 1, 0.5, 0.18),
  430: level(onWater(boats), 'trireme', 'caravel', 'longship', 'schooner'),
  435: level(watched(pathfinder, freezing), 'crystal', 'compass', 'crow', 'mirror'),
  440: level(bootLeftIn, 'moon', 'museum', 'sea', 'space'),
};
