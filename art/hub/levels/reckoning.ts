// Shapes, clocks, numbers, codes and patterns: what a sharp eye works out.
import { type Level, level } from './level.ts';
import { disc } from './reckoning/afterimages.ts';
import { alone } from './reckoning/alone.ts';
import { balance } from './reckoning/balances.ts';
import { balloon } from './reckoning/balloons.ts';
import { numberedBall } from './reckoning/billiard-balls.ts';
import { blackboard } from './reckoning/blackboards.ts';
import { bubble } from './reckoning/bubbles.ts';
import { birthdayCake } from './reckoning/cakes.ts';
import { calculator } from './reckoning/calculators.ts';
import { calendarLeaf } from './reckoning/calendars.ts';
import { carpentry } from './reckoning/carpentry.ts';
import { cart } from './reckoning/carts.ts';
import { cheeseSlice } from './reckoning/cheese.ts';
import { chessman, position } from './reckoning/chess.ts';
import { clock, unreliableClock, watch } from './reckoning/clocks.ts';
import { coinOf, tossed } from './reckoning/coins.ts';
import { cooling } from './reckoning/cooling.ts';
import { counter } from './reckoning/counters.ts';
import { building } from './reckoning/cubes.ts';
import { shot } from './reckoning/cushions.ts';
import { unfolded } from './reckoning/cut-papers.ts';
import { dart } from './reckoning/darts.ts';
import { treeAt } from './reckoning/days.ts';
import { dieFromAbove, twoDice } from './reckoning/dice.ts';
import { domino } from './reckoning/dominoes.ts';
import { choice, hotelBed } from './reckoning/doors.ts';
import { hatFromAbove } from './reckoning/from-above.ts';
import { gearRing, gearRow } from './reckoning/gears.ts';
import { underHoop } from './reckoning/girdles.ts';
import { glass, melted } from './reckoning/glasses.ts';
import { start } from './reckoning/globes.ts';
import { thrown } from './reckoning/hands.ts';
import { harvest } from './reckoning/harvests.ts';
import { hieroglyph } from './reckoning/hieroglyphs.ts';
import { housePlate } from './reckoning/house-plates.ts';
import { jigsawPiece } from './reckoning/jigsaws.ts';
import { keypad } from './reckoning/keypads.ts';
import { ropeWith } from './reckoning/knots.ts';
import { folded } from './reckoning/layers-of-paper.ts';
import { inLens } from './reckoning/lenses.ts';
import { letterBlock } from './reckoning/letter-blocks.ts';
import { lever } from './reckoning/levers.ts';
import { manhole } from './reckoning/manholes.ts';
import { maze } from './reckoning/mazes.ts';
import { inMirror } from './reckoning/mirrors.ts';
import { musicSign } from './reckoning/music-signs.ts';
import { net } from './reckoning/nets.ts';
import { noughtAt } from './reckoning/noughts.ts';
import { page } from './reckoning/pages.ts';
import { paintPots } from './reckoning/paint-pots.ts';
import { paperBridge } from './reckoning/paper-bridges.ts';
import { drawnByPen } from './reckoning/pen-strokes.ts';
import { phoneCode } from './reckoning/phone-codes.ts';
import { eatenPizza, pizzaOrder } from './reckoning/pizzas.ts';
import { podium } from './reckoning/podiums.ts';
import { readable } from './reckoning/readables.ts';
import { reflected } from './reckoning/reflections.ts';
import { remaining } from './reckoning/ribbons.ts';
import { surrounded } from './reckoning/rings-of-circles.ts';
import { shoes } from './reckoning/shoe-shelves.ts';
import { signalFlag } from './reckoning/signal-flags.ts';
import { slab } from './reckoning/slabs.ts';
import { slide } from './reckoning/slides.ts';
import { snowflake } from './reckoning/snowflakes.ts';
import { socks } from './reckoning/socks.ts';
import { solid } from './reckoning/solids.ts';
import { spotlights } from './reckoning/spotlights.ts';
import { inPlace, inView, on } from './reckoning/stage.ts';
import { frame } from './reckoning/sticks.ts';
import { swing } from './reckoning/swings.ts';
import { teapot } from './reckoning/teapots.ts';
import { tile } from './reckoning/tiles.ts';
import { trafficLight } from './reckoning/traffic-lights.ts';
import { tram } from './reckoning/trams.ts';

export const reckoning: Record<number, Level> = {
  4: level(inView('meadow')(cart), 'round', 'square', 'triangle', 'hexagon'),
  9: level(
    on.blue(trafficLight),
    ['red', 'yellow', 'green'],
    ['green', 'yellow', 'red'],
    ['yellow', 'red', 'green'],
    ['red', 'green', 'yellow'],
  ),
  14: level(inPlace('table', 1)(birthdayCake), 7, 5, 6, 8),
  19: level(
    on.boards(eatenPizza),
    { topping: 'tomato', eaten: 2 },
    { topping: 'pepperoni', eaten: 4 },
    { topping: 'mushroom', eaten: 1 },
    { topping: 'olive', eaten: 6 },
  ),
  24: level(on.teal(shoes), 8, 6, 4, 10),
  29: level(on.orange(hatFromAbove), 'bicycle', 'boat', 'frying', 'skiing'),
  34: level(
    on.blue(reflected),
    { bird: 'flamingo', wrong: true },
    { bird: 'swan' },
    { bird: 'duck' },
    { bird: 'goose' },
  ),
  39: level(on.purple(bubble), 'round', 'square', 'star', 'heart'),
  44: level(
    on.teal(balance),
    { wool: 1, iron: 1, heavier: 'iron' },
    { wool: 2, iron: 1, heavier: 'wool' },
    { wool: 1, iron: 2, heavier: 'iron' },
    { wool: 2, iron: 2 },
  ),
  49: level(
    inView('meadow')(maze),
    { runner: 'hamster', hedges: 'M0 2H1V1M2 0V2H3M3 1H4V3' },
    { runner: 'mouse-face', hedges: 'M0 1H1V2H2M2 0V1H3V3M4 0V2' },
    { runner: 'rabbit-face', hedges: 'M0 1H1V2M1 1H3V2H4V1M2 2V3M4 2V3' },
    { runner: 'hedgehog', hedges: 'M0 2H1V1M2 0V2H3V1H4V2M3 2V3' },
  ),
  54: level(on.felt(numberedBall), 6, 8, 4, 7),
  59: level(
    on.pink(thrown),
    ['raised-fist'],
    ['raised-hand'],
    ['victory-hand'],
    ['raised-fist', 'victory-hand', 'raised-hand'],
  ),
  64: level(on.blue(treeAt), 'noon', 'morning', 'afternoon', 'sunset'),
  69: level(on.wall(calendarLeaf), 12, 1, 11, 4),
  74: level(
    on.boards(jigsawPiece),
    { colour: '#ff5247', sides: [0, 1, -1, 0], turn: 97 },
    { colour: '#2ea9f7', sides: [0, 1, 1, -1], turn: -12 },
    { colour: '#5fce2b', sides: [1, -1, 1, -1], turn: 8 },
    { colour: '#ffc61f', sides: [-1, 0, 1, 1], turn: 14 },
  ),
  79: level(on.green(chessman), 'bishop', 'knight', 'rook', 'queen'),
  84: level(on.night(socks), 3, 2, 4, 6),
  89: level(inView('meadow', 2)(podium), 'second', 'first', 'third', 'last'),
  94: level(
    on.purple(letterBlock),
    { letter: 'M', colour: '#e8503f' },
    { letter: 'K', colour: '#2f7fd6' },
    { letter: 'P', colour: '#3f9b3a' },
    { letter: 'E', colour: '#c65fd0' },
  ),
  99: level(on.street(manhole), 'round', 'square', 'triangle', 'hexagon'),
  104: level(on.felt(dieFromAbove), 4, 2, 5, 6),
  109: level(on.pink(teapot), 0, 42, 26, 60),
  114: level(on.boards(domino), [7, 3], [6, 6], [0, 1], [0, 0]),
  119: level(on.wall(dart), 0.56, 0, 0.95, 0.76),
  124: level(on.orange(clock), 3, 6, 1, 12),
  129: level(on.boards(page), 37, 24, 50, 86),
  134: level(inView('savanna')(lever), -46, 0, 52, 97),
  139: level(on.night(inLens), 'cat', 'dog', 'fox', 'beetle'),
  144: level(on.blue(building), 'cube', 'tower', 'stairs', 'wall'),
  149: level(on.night(readable), 'braille', 'music', 'map', 'barcode'),
  154: level(
    on.green(ropeWith),
    [true, false, true],
    [true, true, true],
    [false, false, true],
    [true, false, false],
  ),
  159: level(on.wall(tile), 5, 4, 3, 6),
  164: level(on.orange(slab), 88, 90, 100, 1000),
  169: level(
    on.purple(glass),
    { drink: '#ff9326', lean: 24, slope: 24 },
    { drink: '#fff8ee', lean: -22 },
    { drink: '#a8582a', lean: 30 },
    { drink: '#d8314f', lean: -30 },
  ),
  174: level(
    on.boards(pizzaOrder),
    { count: 1, width: 45 },
    { count: 2, width: 30 },
    { count: 3, width: 20 },
    { count: 4, width: 15 },
  ),
  179: level(on.teal(frame), 3, 4, 5, 6),
  184: level(on.blue(carpentry), 'crate', 'strayCrate', 'triangle', 'fork'),
  189: level(on.pink(folded), 32, 10, 16, 25),
  194: level(
    on.wall(surrounded),
    { sizes: [17.5, 12.5] },
    { sizes: [15, 15] },
    { sizes: [15, 15], mirrored: true },
    { sizes: [13, 13] },
  ),
  199: level(
    on.orange(unreliableClock),
    { time: 8.33, companion: 'spider-web' },
    { time: 10.15, companion: 'snail' },
    { time: 4.5, companion: 'rabbit' },
    { time: 0, hands: false },
  ),
  204: level(on.pink(melted), 'full', 'spilt', 'lower', 'cracked'),
  209: level(on.blue(snowflake), 6, 5, 8, 4),
  214: level(
    on.wall(position),
    [
      ['black', 'king', 3, 0],
      ['white', 'queen', 2, 1],
      ['white', 'king', 2, 2],
    ],
    [
      ['black', 'king', 3, 0],
      ['white', 'queen', 1, 1],
      ['white', 'king', 1, 3],
    ],
    [
      ['black', 'king', 3, 0],
      ['white', 'queen', 2, 1],
      ['white', 'king', 0, 3],
    ],
    [
      ['black', 'king', 3, 0],
      ['white', 'rook', 3, 3],
      ['white', 'king', 1, 2],
    ],
  ),
  219: level(
    on.purple(net),
    [
      [0, 0],
      [1, 0],
      [1, 1],
      [2, 1],
      [2, 2],
      [3, 2],
    ],
    [
      [0, 0],
      [1, 0],
      [2, 0],
      [3, 0],
      [0, 1],
      [2, 1],
    ],
    [
      [0, 0],
      [1, 0],
      [2, 0],
      [3, 0],
      [4, 0],
      [2, 1],
    ],
    [
      [0, 1],
      [1, 1],
      [1, 0],
      [2, 0],
      [2, 1],
      [3, 1],
    ],
  ),
  224: level(on.teal(slide), 'cycloid', 'straight', 'hill', 'waves'),
  229: level(on.boards(coinOf), 1961, 1916, 1991, 1969),
  234: level(on.night(start), 'north', 'south', 'equator', 'paris'),
  239: level(on.orange(keypad), '123456789*0#', '789456123.0=', '147258369*0#', '321654987#0*'),
  244: level(
    on.green(phoneCode),
    ['topLeft', 'topRight', 'bottomLeft'],
    ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'],
    ['topLeft', 'bottomRight'],
    ['topRight'],
  ),
  249: level(on.purple(gearRow), 3, 2, 4, 6),
  254: level(on.felt(twoDice), [4, 3], [1, 3], [6, 4], [6, 6]),
  259: level(
    on.wall(shot),
    { ball: '#ff5247', from: [-80, 0], to: [-53, -56] },
    { ball: '#2ea9f7', from: [80, 10], to: [32, -56] },
    { ball: '#ffc61f', from: [-70, 20], to: [-41, 56] },
    { ball: '#5fce2b', from: [84, -20], to: [34, 56] },
  ),
  264: level(
    on.blue(letterBlock),
    { letter: 'E', colour: '#e8503f' },
    { letter: 'O', colour: '#2f7fd6' },
    { letter: 'K', colour: '#3f9b3a' },
    { letter: 'X', colour: '#c65fd0' },
  ),
  269: level(on.felt(tossed), 'both', 'tails', 'heads', 'edge'),
  274: level(on.pink(alone), 'hot-beverage', 'soccer-ball', 'scissors', 'spoon'),
  279: level(on.boards(calculator), 25, 69, 22, 47),
  284: level(on.boards(unfolded), 'middle', 'four', 'corners', 'halves'),
  289: level(on.wall(inMirror), 4, 8, 7, 10),
  294: level(on.night(spotlights), '#ffe01f', '#8a5a2c', '#3a7bff', '#ffffff'),
  299: level(on.blue(balloon), 23, 50, 183, 366),
  304: level(on.squares(drawnByPen), 'house', 'envelope', 'window', 'cube'),
  309: level(
    inView('meadow', 3)(swing),
    { who: 'elephant', size: 72, rope: 74 },
    { who: 'mouse', size: 46, rope: 132 },
    { who: 'cat', size: 60, rope: 114 },
    { who: 'monkey', size: 60, rope: 96 },
  ),
  314: level(on.wall(solid), 'cylinder', 'ball', 'cone', 'cube'),
  319: level(on.teal(tram), 59, 57, 51, 91),
  324: level(on.purple(choice), 'change', 'stay', 'toss', 'goat'),
  329: level(on.wall(gearRing), 4, 3, 5, 7),
  334: level(on.night(underHoop), 'cat', 'ant', 'mouse', 'horse'),
  339: level(
    on.teal(alone),
    'sign-of-the-horns',
    'victory-hand',
    'hand-with-fingers-splayed',
    'love-you-gesture',
  ),
  344: level(on.boards(cheeseSlice), 8, 6, 3, 4),
  349: level(
    on.orange(glass),
    { drink: '#4fb9ee', level: 44 },
    { drink: '#4fb9ee', level: 14 },
    { drink: '#4fb9ee', level: -18 },
    { drink: '#4fb9ee', level: -50 },
  ),
  354: level(on.pink(watch), 10 + 1 / 6, 12, 6.5, 3.75),
  359: level(on.green(remaining), 'loop', 'two', 'linked', 'strip'),
  364: level(on.boards(paintPots), 4, 3, 5, 7),
  369: level(on.blue(paperBridge), 'pleated', 'flat', 'folded', 'crumpled'),
  374: level(on.blue(alone), 'ok-hand', 'thumbs-up', 'raised-fist', 'raised-hand'),
  379: level(on.squares(noughtAt), [1, 1], [1, 0], [2, 2], [2, 1]),
  384: level(on.teal(harvest), 'mountain', 'sack', 'ship', 'moon'),
  389: level(on.orange(counter), 22, 24, 12, 23),
  394: level(on.wall(alone), 'peace-symbol', 'yin-yang', 'infinity', 'atom-symbol'),
  399: level(on.wall(disc), '#4fd6cf', '#ff3b30', '#ffd21f', '#2b2140'),
  404: level(on.blue(signalFlag), '#ffcf24', '#ffffff', '#3b3648', '#e8382f'),
  409: level(on.wall(housePlate), 'five', 'zero', 'seven', 'one'),
  414: level(on.wall(blackboard), 5050, 4950, 5000, 5500),
  419: level(on.orange(hieroglyph), 'man', 'tadpole', 'finger', 'lotus'),
  424: level(on.purple(alone), 'call-me-hand', 'raised-fist', 'pinched-fingers', 'crossed-fingers'),
  429: level(on.squares(cooling), 'slide', 'ramp', 'stairs', 'wave'),
  434: level(on.green(musicSign), 'fermata', 'sharp', 'flat', 'natural'),
  439: level(on.purple(hotelBed), 'first', 'last', 'roof', 'lobby'),
};
