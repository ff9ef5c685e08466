// Picture levels for a sharp eye, by their numbers: shapes, clocks, codes and patterns.
import { type Setting, seenIn, watched } from './company.ts';
import { type Level, level } from './level.ts';
import { customer } from './onlookers.ts';
import { disc } from './reckoning/afterimages.ts';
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
import { hand, handBox, thrown } from './reckoning/hands.ts';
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
import { filling, inSpace, inView, onGround, onPaving, onQuizStage } from './reckoning/stage.ts';
import { frame } from './reckoning/sticks.ts';
import { swing } from './reckoning/swings.ts';
import { teapot } from './reckoning/teapots.ts';
import { tile } from './reckoning/tiles.ts';
import { trafficLight } from './reckoning/traffic-lights.ts';
import { tram } from './reckoning/trams.ts';
import { shown } from './things/stage.ts';

/** Makes the shoe shelves smaller, to leave room for the `customer`, a spider. */
const besideTheCustomer: Setting = { hangs: true, scale: 0.88, guest: 'nobody', box: [-112, -62, 270, 130] };

export const reckoning: Record<number, Level> = {
  4: level(inView('meadow')(cart), 'round', 'square', 'triangle', 'hexagon'),
  9: level(
    seenIn('street', trafficLight),
    ['red', 'yellow', 'green'],
    ['green', 'yellow', 'red'],
    ['yellow', 'red', 'green'],
    ['red', 'green', 'yellow'],
  ),
  14: level(seenIn('party', birthdayCake), 7, 5, 6, 8),
  19: level(
    seenIn('boards', eatenPizza),
    { topping: 'tomato', eaten: 2 },
    { topping: 'pepperoni', eaten: 4 },
    { topping: 'mushroom', eaten: 1 },
    { topping: 'olive', eaten: 6 },
  ),
  24: level(watched(seenIn('shop', shoes, besideTheCustomer), customer), 8, 6, 4, 10),
  29: level(seenIn('sand', hatFromAbove), 'bicycle', 'boat', 'frying', 'skiing'),
  34: level(
    watched(filling(reflected), ['frog', 'beaver', 'raccoon', 'hippo']),
    { bird: 'flamingo', wrong: true },
    { bird: 'swan' },
    { bird: 'duck' },
    { bird: 'goose' },
  ),
  39: level(bubble, 'round', 'square', 'star', 'heart'),
  44: level(
    seenIn('laboratory', balance, { scale: 0.88, guest: 'nobody' }),
    { wool: 1, iron: 1, heavier: 'iron' },
    { wool: 2, iron: 1, heavier: 'wool' },
    { wool: 1, iron: 2, heavier: 'iron' },
    { wool: 2, iron: 2 },
  ),
  49: level(
    inView('meadow')(maze),
    { runner: 'hamster', hedges: 'M0 2H1V1M2 0V2H3M3 1H4V3' },
    { runner: 'mouse', hedges: 'M0 1H1V2H2M2 0V1H3V3M4 0V2' },
    { runner: 'hare', hedges: 'M0 1H1V2M1 1H3V2H4V1M2 2V3M4 2V3' },
    { runner: 'hedgehog', hedges: 'M0 2H1V1M2 0V2H3V1H4V2M3 2V3' },
  ),
  54: level(seenIn('club', numberedBall), 6, 8, 4, 7),
  59: level(
    seenIn('garden', thrown, { hangs: true, box: handBox }),
    ['raised-fist'],
    ['raised-hand'],
    ['victory-hand'],
    ['raised-fist', 'victory-hand', 'raised-hand'],
  ),
  64: level(filling(treeAt), 'noon', 'morning', 'afternoon', 'sunset'),
  69: level(seenIn('classroom', calendarLeaf, { hangs: true }), 12, 1, 11, 4),
  74: level(
    seenIn('boards', jigsawPiece),
    { colour: '#ff5247', sides: [0, 1, -1, 0], turn: 97 },
    { colour: '#2ea9f7', sides: [0, 1, 1, -1], turn: -12 },
    { colour: '#5fce2b', sides: [1, -1, 1, -1], turn: 8 },
    { colour: '#ffc61f', sides: [-1, 0, 1, 1], turn: 14 },
  ),
  79: level(seenIn('chessClub', chessman), 'bishop', 'knight', 'rook', 'queen'),
  84: level(seenIn('night', socks, { hangs: true, scale: 0.76, box: [-110, -82, 220, 164] }), 3, 2, 4, 6),
  89: level(inView('meadow', 2)(podium), 'second', 'first', 'third', 'last'),
  94: level(
    seenIn('parlour', letterBlock),
    { letter: 'M', colour: '#e8503f' },
    { letter: 'K', colour: '#2f7fd6' },
    { letter: 'P', colour: '#3f9b3a' },
    { letter: 'E', colour: '#c65fd0' },
  ),
  99: level(onPaving(manhole), 'round', 'square', 'triangle', 'hexagon'),
  104: level(seenIn('club', dieFromAbove), 4, 2, 5, 6),
  109: level(seenIn('kitchen', teapot, { guest: 'nobody' }), 0, 42, 26, 60),
  114: level(seenIn('boards', domino), [7, 3], [6, 6], [0, 1], [0, 0]),
  119: level(onGround('#f3e3c8', dart), 0.56, 0, 0.95, 0.76),
  124: level(seenIn('parlour', clock, { hangs: true }), 3, 6, 1, 12),
  129: level(seenIn('boards', page), 37, 24, 50, 86),
  134: level(inView('savanna')(lever), -46, 0, 52, 97),
  139: level(onGround('#2b2a63', inLens), 'kitten', 'dog', 'fox', 'ladybird'),
  144: level(seenIn('parlour', building, { scale: 0.76 }), 'cube', 'tower', 'stairs', 'wall'),
  149: level(seenIn('boards', readable), 'braille', 'music', 'map', 'barcode'),
  154: level(
    seenIn('boards', ropeWith, { scale: 1 }),
    [true, false, true],
    [true, true, true],
    [false, false, true],
    [true, false, false],
  ),
  159: level(seenIn('sand', tile), 5, 4, 3, 6),
  164: level(seenIn('garden', slab), 88, 90, 100, 1000),
  169: level(
    seenIn('restaurant', glass, { scale: 0.82 }),
    { drink: '#ff9326', lean: 24, slope: 24 },
    { drink: '#fff8ee', lean: -22 },
    { drink: '#a8582a', lean: 30 },
    { drink: '#d8314f', lean: -30 },
  ),
  174: level(
    seenIn('boards', pizzaOrder, { scale: 0.96 }),
    { count: 1, width: 45 },
    { count: 2, width: 30 },
    { count: 3, width: 20 },
    { count: 4, width: 15 },
  ),
  179: level(seenIn('workshop', frame), 3, 4, 5, 6),
  184: level(seenIn('workshop', carpentry), 'crate', 'strayCrate', 'triangle', 'fork'),
  189: level(seenIn('classroom', folded, { scale: 0.86 }), 32, 10, 16, 25),
  194: level(
    seenIn('paper', surrounded, { scale: 1 }),
    { sizes: [17.5, 12.5] },
    { sizes: [15, 15] },
    { sizes: [15, 15], mirrored: true },
    { sizes: [13, 13] },
  ),
  199: level(
    seenIn('parlour', unreliableClock, { hangs: true, guest: 'nobody' }),
    { time: 8.33, companion: 'spider-web' },
    { time: 10.15, companion: 'snail' },
    { time: 4.5, companion: 'hare' },
    { time: 0, hands: false },
  ),
  204: level(seenIn('kitchen', melted, { scale: 0.9 }), 'full', 'spilt', 'lower', 'cracked'),
  209: level(seenIn('snow', snowflake, { hangs: true }), 6, 5, 8, 4),
  214: level(
    onGround('#f3e3c8', position),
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
    seenIn('boards', net),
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
  224: level(seenIn('garden', slide, { scale: 0.85 }), 'cycloid', 'straight', 'hill', 'waves'),
  229: level(seenIn('boards', coinOf), 1961, 1916, 1991, 1969),
  234: level(inSpace(start), 'north', 'south', 'equator', 'paris'),
  239: level(seenIn('boards', keypad), '123456789*0#', '789456123.0=', '147258369*0#', '321654987#0*'),
  244: level(
    seenIn('boards', phoneCode),
    ['topLeft', 'topRight', 'bottomLeft'],
    ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'],
    ['topLeft', 'bottomRight'],
    ['topRight'],
  ),
  249: level(seenIn('workshop', gearRow, { hangs: true }), 3, 2, 4, 6),
  254: level(seenIn('club', twoDice), [4, 3], [1, 3], [6, 4], [6, 6]),
  259: level(
    seenIn('boards', shot, { guest: 'nobody' }),
    { ball: '#ff5247', from: [-80, 0], to: [-53, -56] },
    { ball: '#2ea9f7', from: [80, 10], to: [32, -56] },
    { ball: '#ffc61f', from: [-70, 20], to: [-41, 56] },
    { ball: '#5fce2b', from: [84, -20], to: [34, 56] },
  ),
  264: level(
    seenIn('parlour', letterBlock),
    { letter: 'E', colour: '#e8503f' },
    { letter: 'O', colour: '#2f7fd6' },
    { letter: 'K', colour: '#3f9b3a' },
    { letter: 'X', colour: '#c65fd0' },
  ),
  269: level(seenIn('club', tossed), 'both', 'tails', 'heads', 'edge'),
  274: level(shown('classroom'), 'hot-beverage', 'soccer-ball', 'scissors', 'spoon'),
  279: level(seenIn('boards', calculator), 25, 69, 22, 47),
  284: level(seenIn('boards', unfolded), 'middle', 'four', 'corners', 'halves'),
  289: level(seenIn('parlour', inMirror, { hangs: true }), 4, 8, 7, 10),
  294: level(
    watched(onGround('#2b2a63', spotlights), ['kitten', 'owl', 'fox', 'mouse']),
    '#ffe01f',
    '#8a5a2c',
    '#3a7bff',
    '#ffffff',
  ),
  299: level(seenIn('party', balloon, { hangs: true }), 23, 50, 183, 366),
  304: level(seenIn('book', drawnByPen), 'house', 'envelope', 'window', 'cube'),
  309: level(
    inView('meadow', 3)(swing),
    { who: 'elephant', size: 64, rope: 82 },
    { who: 'mouse', size: 46, rope: 132 },
    { who: 'kitten', size: 58, rope: 117 },
    { who: 'monkey', size: 58, rope: 100 },
  ),
  314: level(seenIn('classroom', solid), 'cylinder', 'ball', 'cone', 'cube'),
  319: level(seenIn('street', tram), 59, 57, 51, 91),
  324: level(onQuizStage(choice), 'change', 'stay', 'toss', 'goat'),
  329: level(seenIn('workshop', gearRing, { hangs: true }), 4, 3, 5, 7),
  334: level(inSpace(underHoop), 'kitten', 'ant', 'mouse', 'horse'),
  339: level(
    seenIn('classroom', hand, { hangs: true, box: handBox }),
    'sign-of-the-horns',
    'victory-hand',
    'hand-with-fingers-splayed',
    'love-you-gesture',
  ),
  344: level(seenIn('boards', cheeseSlice), 8, 6, 3, 4),
  349: level(
    seenIn('restaurant', glass, { scale: 0.9 }),
    { drink: '#4fb9ee', level: 44 },
    { drink: '#4fb9ee', level: 14 },
    { drink: '#4fb9ee', level: -18 },
    { drink: '#4fb9ee', level: -50 },
  ),
  354: level(seenIn('shop', watch, { hangs: true, scale: 1 }), 10 + 1 / 6, 12, 6.5, 3.75),
  359: level(seenIn('boards', remaining), 'loop', 'two', 'linked', 'strip'),
  364: level(seenIn('workshop', paintPots), 4, 3, 5, 7),
  369: level(seenIn('classroom', paperBridge), 'pleated', 'flat', 'folded', 'crumpled'),
  374: level(seenIn('sea', hand, { box: handBox }), 'ok-hand', 'thumbs-up', 'raised-fist', 'raised-hand'),
  379: level(seenIn('book', noughtAt), [1, 1], [1, 0], [2, 2], [2, 1]),
  384: level(seenIn('garden', harvest), 'mountain', 'sack', 'ship', 'moon'),
  389: level(seenIn('boards', counter), 22, 24, 12, 23),
  394: level(shown('cloth'), 'peace-symbol', 'yin-yang', 'infinity', 'atom-symbol'),
  399: level(
    watched(onGround('#f3e3c8', disc), ['hare', 'koala', 'hedgehog', 'kitten']),
    '#4fd6cf',
    '#ff3b30',
    '#ffd21f',
    '#2b2140',
  ),
  404: level(
    watched(filling(signalFlag), ['penguin', 'seal', 'polarBear', 'parrot']),
    '#ffcf24',
    '#ffffff',
    '#3b3648',
    '#e8382f',
  ),
  409: level(seenIn('oldTown', housePlate, { hangs: true }), 'five', 'zero', 'seven', 'one'),
  414: level(seenIn('classroom', blackboard, { hangs: true }), 5050, 4950, 5000, 5500),
  419: level(seenIn('oldTown', hieroglyph, { hangs: true }), 'man', 'tadpole', 'finger', 'lotus'),
  424: level(
    seenIn('gardenTable', hand, { hangs: true, box: handBox }),
    'call-me-hand',
    'raised-fist',
    'pinched-fingers',
    'crossed-fingers',
  ),
  429: level(seenIn('book', cooling), 'slide', 'ramp', 'stairs', 'wave'),
  434: level(seenIn('stage', musicSign), 'fermata', 'sharp', 'flat', 'natural'),
  439: level(seenIn('parlour', hotelBed), 'first', 'last', 'roof', 'lobby'),
};
