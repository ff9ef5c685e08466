// Picture levels about food, tools, instruments, vehicles, clothes and games, by their numbers.
import { seenIn, watched } from './company.ts';
import { type Level, level } from './level.ts';
import { chessman } from './reckoning/chess.ts';
import { machine } from './things/appliances.ts';
import { closeUp, gameBall } from './things/balls.ts';
import { bicycle, townBicycle } from './things/bicycles.ts';
import { gameBoard, whiteSide } from './things/boards.ts';
import { cardboardBox } from './things/boxes.ts';
import { coffee } from './things/coffees.ts';
import { fromTheStands } from './things/courts.ts';
import { cup } from './things/cups.ts';
import { cutFruit } from './things/cut-fruit.ts';
import { cutEgg } from './things/eggs.ts';
import { eyewear } from './things/eyewear.ts';
import { fastened } from './things/fasteners.ts';
import { foodTube } from './things/food-tubes.ts';
import { dinner } from './things/from-above.ts';
import { candleUnder, eggWith, filledGlass } from './things/glassware.ts';
import { tryingOn, worn } from './things/hats.ts';
import { goods, heap } from './things/heaps.ts';
import { withHole } from './things/holes.ts';
import { invention } from './things/inventions.ts';
import { jacket } from './things/jackets.ts';
import { inPocket } from './things/jeans.ts';
import { keyAndLock } from './things/locks.ts';
import { machineNeedle } from './things/machine-needles.ts';
import { medal } from './things/medals.ts';
import { overMercury } from './things/mercury.ts';
import { mouse } from './things/mice.ts';
import { opening } from './things/openers.ts';
import { pack } from './things/packs.ts';
import { parcel } from './things/parcels.ts';
import { overCandle } from './things/party-balloons.ts';
import { pasta } from './things/pasta.ts';
import { plane } from './things/planes.ts';
import { recording } from './things/recordings.ts';
import { roll } from './things/rolls.ts';
import { onScreen } from './things/screens.ts';
import { screw } from './things/screws.ts';
import { onTheWall } from './things/shadows.ts';
import { afloat } from './things/ships.ts';
import { shopSign } from './things/shop-signs.ts';
import { onButton, onDashboard, onLabel, onOven } from './things/signs.ts';
import { skate } from './things/skates.ts';
import { inSnow } from './things/snow-tracks.ts';
import { soundMaker } from './things/sound-makers.ts';
import { inSpoon } from './things/spoon.ts';
import { served, shown } from './things/stage.ts';
import { stringed } from './things/strings.ts';
import { xrayed } from './things/suitcases.ts';
import { sweet } from './things/sweets.ts';
import { vending } from './things/vending-machines.ts';
import { woven } from './things/weaves.ts';
import { wheel } from './things/wheels.ts';

export const things: Record<number, Level> = {
  3: level(
    onTheWall,
    { thing: 'umbrella', shadow: 'mushroom' },
    { thing: 'teapot', shadow: 'teapot' },
    { thing: 'scissors', shadow: 'scissors' },
    { thing: 'trumpet', shadow: 'trumpet' },
  ),
  8: level(served('terrace'), 'red-apple', 'tangerine', 'banana', 'lemon'),
  13: level(shown('garden'), 'sponge', 'basket', 'cheese-wedge', 'goal-net'),
  18: level(served('gardenTable'), 'grapes', 'cherries', 'blueberries', 'peach'),
  23: level(shown('street'), 'tram-car', 'bus', 'trolleybus', 'taxi'),
  28: level(shown('stage'), 'maracas', 'drum', 'violin', 'flute'),
  33: level(served('restaurant'), 'cheese-wedge', 'honey-pot', 'chocolate-bar', 'cut-of-meat'),
  38: level(seenIn('shop', cardboardBox), 'glass', 'umbrella', 'arrows', 'sun'),
  43: level(shown('workshop'), 'floppy-disk', 'telephone', 'radio', 'videocassette'),
  48: level(seenIn('restaurant', cutEgg, { plate: true }), 'hard', 'medium', 'soft', 'barely'),
  53: level(watched(inSnow, ['hare', 'fox', 'penguin', 'polarBear']), 'skis', 'sledge', 'bicycle', 'car'),
  58: level(seenIn('party', parcel), 'guitar', 'racket', 'pan', 'broom'),
  63: level(seenIn('stage', stringed), 'balalaika', 'guitar', 'violin', 'banjo'),
  68: level(served('terrace'), 'honey-pot', 'glass-of-milk', 'bread', 'cheese-wedge'),
  73: level(
    seenIn('garden', townBicycle),
    { colour: '#e8503f', chain: false, extra: 'basket' },
    { colour: '#2ea9f7', chain: true, extra: 'lamp' },
    { colour: '#18a999', chain: true, extra: 'rack' },
    { colour: '#9a63f2', chain: true, extra: 'mudguard' },
  ),
  78: level(seenIn('terrace', heap, { plate: true }), 'sand', 'clay', 'coal', 'salt'),
  83: level(
    seenIn('shop', machineNeedle, { hangs: true, scale: 0.92, box: [-74, -78, 148, 150] }),
    ['point'],
    ['shank'],
    ['middle'],
    ['shank', 'point'],
  ),
  88: level(
    xrayed,
    ['top-hat', 'rabbit', 'dove', 'magic-wand'],
    ['dove', 'ring', 'clinking-glasses', 'red-heart'],
    ['violin', 'top-hat', 'musical-note', 'trumpet'],
    ['dress', 'crown', 'high-heeled-shoe', 'magic-wand'],
  ),
  93: level(seenIn('party', sweet), 'candyfloss', 'lollipop', 'soft-ice-cream', 'doughnut'),
  98: level(
    seenIn('restaurant', filledGlass),
    { drink: '#fffaf0', level: 0.8 },
    { drink: '#8fd0f2', level: 0.8 },
    { drink: '#b8602a', level: 0.8 },
    { drink: '#ffab2e', level: 0.8 },
  ),
  103: level(seenIn('laboratory', overMercury, { guest: 'nobody' }), 'gold', 'lead', 'copper', 'silver'),
  108: level(seenIn('gardenTable', heap, { plate: true }), 'saffron', 'cinnamon', 'anise', 'pepper'),
  113: level(served('familyTable'), 'tomato', 'garlic', 'grapes', 'olive'),
  118: level(seenIn('garden', gameBall), 'golf', 'tennis', 'baseball', 'basketball'),
  123: level(seenIn('night', candleUnder, { scale: 0.9 }), 'small', 'tumbler', 'jar', 'tank'),
  128: level(seenIn('laboratory', overCandle, { guest: 'nobody' }), 'water', 'air', 'confetti', 'feathers'),
  133: level(
    seenIn('kitchen', inSpoon, { hangs: true, scale: 0.95, box: [-57, -71, 114, 142] }),
    'upsideDown',
    'upright',
    'sideways',
    'headless',
  ),
  138: level(
    watched(inPocket, ['mouse', 'hedgehog', 'kitten', 'squirrel']),
    'watch',
    'coins',
    'key',
    'matches',
  ),
  143: level(shown('cabin'), 'pencil', 'pen', 'fountain-pen', 'crayon'),
  148: level(seenIn('kitchen', eggWith, { guest: 'nobody' }), 'salt', 'ice', 'oil', 'soap'),
  153: level(shown('garden', { hangs: true }), 'kite', 'yo-yo', 'balloon', 'boomerang'),
  158: level(served('gardenTable'), 'hot-beverage', 'teacup-without-handle', 'glass-of-milk', 'beverage-box'),
  163: level(seenIn('bog', wheel), 'solid', 'spoked', 'stone', 'slice'),
  168: level(
    seenIn('familyTable', cutFruit, { plate: true }),
    'blackMelon',
    'cubeMelon',
    'yellowMelon',
    'blueMelon',
  ),
  173: level(seenIn('cloth', dinner), 'waiting', 'swapped', 'together', 'apart'),
  178: level(seenIn('kitchen', pasta), 'penne', 'bow', 'elbow', 'spiral'),
  183: level(seenIn('workshop', screw), 'reversed', 'ordinary', 'ordinary', 'ordinary'),
  188: level(seenIn('garden', bicycle), 'runner', 'giant', 'tandem', 'chained'),
  193: level(served('restaurant'), 'bagel', 'baguette-bread', 'croissant', 'flatbread'),
  198: level(seenIn('party', recording), 'disc', 'record', 'cassette', 'reel'),
  203: level(seenIn('hall', closeUp, { hangs: true }), 'tennis', 'golf', 'baseball', 'basketball'),
  208: level(seenIn('gardenTable', cup), 'gourd', 'horn', 'coconut', 'bamboo'),
  213: level(seenIn('cloth', dinner), 'finished', 'pausing', 'waiting', 'crossed'),
  218: level(
    seenIn('workshop', keyAndLock, { hangs: true }),
    { key: [2, 3, 1, 2], lock: [2, 3, 1, 2] },
    { key: [3, 1, 2, 1], lock: [3, 1, 1, 2] },
    { key: [1, 2, 3, 2], lock: [2, 1, 3, 2] },
    { key: [2, 1, 3, 1], lock: [2, 3, 1, 1] },
  ),
  223: level(seenIn('shop', roll), 'bubbles', 'foil', 'gift', 'tape'),
  228: level(
    seenIn('restaurant', coffee),
    [
      ['coffee', 0.33],
      ['milk', 0.33],
      ['foam', 0.34],
    ],
    [['coffee', 0.4]],
    [
      ['coffee', 0.18],
      ['milk', 0.74],
      ['foam', 0.06],
    ],
    [
      ['coffee', 0.42],
      ['foam', 0.1],
    ],
  ),
  233: level(seenIn('kitchen', machine), 'microwave', 'toaster', 'fridge', 'mixer'),
  238: level(
    watched(woven, ['kitten', 'hedgehog', 'hare', 'koala']),
    'houndstooth',
    'tartan',
    'herringbone',
    'gingham',
  ),
  243: level(
    seenIn('yard', jacket, { hangs: true }),
    { colour: '#3f7fd0', womens: true },
    { colour: '#8a5fc9' },
    { colour: '#c9503f' },
    { colour: '#5a6478' },
  ),
  248: level(
    whiteSide,
    { corner: 'pale', queen: 'left' },
    { corner: 'pale', queen: 'right' },
    { corner: 'dark', queen: 'left' },
    { corner: 'dark', queen: 'right' },
  ),
  253: level(seenIn('snow', skate), 'toothed', 'long', 'rounded', 'double'),
  258: level(seenIn('stage', soundMaker, { scale: 0.72 }), 'theremin', 'kalimba', 'jawHarp', 'ocarina'),
  263: level(eyewear, 'slits', 'pinceNez', 'lorgnette', 'riveted'),
  268: level(afloat, 'viking', 'caravel', 'galleon', 'steamboat'),
  273: level(shown('shop'), 'high-heeled-shoe', 'thong-sandal', 'running-shoe', 'ballet-shoes'),
  278: level(served('terrace'), 'carrot', 'tomato', 'lemon', 'cucumber'),
  283: level(seenIn('shirt', onLabel), 'triangle', 'circle', 'square', 'tub'),
  288: level(
    seenIn('oldTown', shopSign, { hangs: true }),
    'bicycle',
    'mantelpiece-clock',
    'sailboat',
    'top-hat',
  ),
  293: level(seenIn('street', vending), 'droplet', 'amphora', 'olive', 'bread'),
  298: level(seenIn('gardenTable', cutFruit, { plate: true }), 'papaya', 'fig', 'kiwi', 'pomegranate'),
  303: level(tryingOn('shop'), 'panama', 'bowler', 'fez', 'beret'),
  308: level(served('gardenTable'), 'burrito', 'taco', 'shallow-pan-of-food', 'tamale'),
  313: level(shown('stage'), 'saxophone', 'trumpet', 'trombone', 'postal-horn'),
  318: level(seenIn('familyTable', goods, { plate: true }), 'cocoa', 'ear-of-corn', 'hot-pepper', 'avocado'),
  323: level(afloat, 'catamaran', 'gondola', 'canoe', 'raft'),
  328: level(seenIn('laboratory', onButton, { hangs: true }), 'power', 'search', 'microphone', 'refresh'),
  333: level(seenIn('kitchen', onOven), 'fan', 'top', 'bottom', 'grill'),
  338: level(seenIn('chessClub', chessman), 'queen', 'rook', 'bishop', 'knight'),
  343: level(seenIn('boards', gameBoard), 'go', 'chess', 'draughts', 'backgammon'),
  348: level(shown('street'), 'luggage', 'roller-skate', 'kick-scooter', 'shopping-cart'),
  353: level(
    watched(fromTheStands, ['kitten', 'hare', 'fox', 'panda']),
    'badminton',
    'tennis',
    'volleyball',
    'tableTennis',
  ),
  358: level(seenIn('restaurant', heap, { plate: true }), 'vanilla', 'cinnamon', 'cloves', 'nutmeg'),
  363: level(seenIn('boards', withHole), 'penCap', 'button', 'padlock', 'spoon'),
  368: level(seenIn('hall', gameBall), 'baseball', 'tennis', 'golf', 'basketball'),
  373: level(seenIn('workshop', opening, { guest: 'nobody' }), 'chisel', 'scissors', 'opener', 'saw'),
  378: level(seenIn('yard', worn, { hangs: true }), 'jeans', 'panama', 'balaclava', 'bikini'),
  383: level(shown('yard', { hangs: true }), 'socks', 'scarf', 'gloves', 'umbrella'),
  388: level(seenIn('shop', pack), 'gum', 'milk', 'cereal', 'lemonade'),
  393: level(seenIn('laboratory', onScreen), 'coffee', 'fish', 'cars', 'door'),
  398: level(seenIn('heights', plane), 'delta', 'glider', 'biplane', 'rotor'),
  403: level(seenIn('cabin', foodTube), 'chocolate-bar', 'honey-pot', 'strawberry', 'soft-ice-cream'),
  408: level(
    seenIn('hall', medal, { hangs: true, scale: 0.98, box: [-55, -80, 110, 156] }),
    'chess',
    'palette',
    'rope',
    'croquet',
  ),
  413: level(tryingOn('garden'), 'bowler', 'topper', 'sombrero', 'fez'),
  418: level(seenIn('car', onDashboard, { hangs: true }), 'beam', 'oil', 'battery', 'tyre'),
  423: level(watched(fastened, ['kitten', 'mouse', 'fox', 'bear']), 'hooks', 'zip', 'buttons', 'laces'),
  428: level(seenIn('classroom', mouse, { guest: 'mouse' }), 'wood', 'metal', 'plastic', 'rubber'),
  433: level(served('familyTable'), 'pineapple', 'watermelon', 'birthday-cake', 'grapes'),
  438: level(seenIn('hall', invention), 'flute', 'wheel', 'coin', 'key'),
};
