// Food, tools, instruments, vehicles, clothes and games: what people make.
import { type Level, level } from './level.ts';
import { machine } from './things/appliances.ts';
import { closeUp, gameBall } from './things/balls.ts';
import { bicycle, townBicycle } from './things/bicycles.ts';
import { chessmen, gameBoard, whiteSide } from './things/boards.ts';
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
import { hat, worn } from './things/hats.ts';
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
import { overhead } from './things/planes.ts';
import { recording } from './things/recordings.ts';
import { roll } from './things/rolls.ts';
import { onScreen } from './things/screens.ts';
import { screw } from './things/screws.ts';
import { onTheWall } from './things/shadows.ts';
import { afloat } from './things/ships.ts';
import { overTheDoor } from './things/shop-signs.ts';
import { onButton, onDashboard, onLabel, onOven } from './things/signs.ts';
import { skate } from './things/skates.ts';
import { inSnow } from './things/snow-tracks.ts';
import { soundMaker } from './things/sound-makers.ts';
import { inSpoon } from './things/spoon.ts';
import { onPlate, onRays, served, things as shown } from './things/stage.ts';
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
  8: level(served('blue'), 'red-apple', 'tangerine', 'banana', 'lemon'),
  13: level(shown('teal'), 'sponge', 'basket', 'cheese-wedge', 'goal-net'),
  18: level(served('green'), 'grapes', 'cherries', 'blueberries', 'peach'),
  23: level(shown('green'), 'tram-car', 'bus', 'trolleybus', 'taxi'),
  28: level(shown('purple'), 'maracas', 'drum', 'violin', 'flute'),
  33: level(served('red'), 'cheese-wedge', 'honey-pot', 'chocolate-bar', 'cut-of-meat'),
  38: level(onRays('purple', cardboardBox), 'glass', 'umbrella', 'arrows', 'sun'),
  43: level(shown('blue'), 'floppy-disk', 'telephone', 'radio', 'videocassette'),
  48: level(onPlate('red', cutEgg), 'hard', 'medium', 'soft', 'barely'),
  53: level(inSnow, 'skis', 'sledge', 'bicycle', 'car'),
  58: level(onRays('teal', parcel), 'guitar', 'racket', 'pan', 'broom'),
  63: level(onRays('green', stringed), 'balalaika', 'guitar', 'violin', 'banjo'),
  68: level(served('blue'), 'honey-pot', 'glass-of-milk', 'bread', 'cheese-wedge'),
  73: level(
    onRays('green', townBicycle),
    { colour: '#e8503f', chain: false, extra: 'basket' },
    { colour: '#2ea9f7', chain: true, extra: 'lamp' },
    { colour: '#18a999', chain: true, extra: 'rack' },
    { colour: '#9a63f2', chain: true, extra: 'mudguard' },
  ),
  78: level(onPlate('blue', heap), 'sand', 'clay', 'coal', 'salt'),
  83: level(onRays('green', machineNeedle), ['point'], ['shank'], ['middle'], ['shank', 'point']),
  88: level(
    xrayed,
    ['top-hat', 'rabbit', 'dove', 'magic-wand'],
    ['dove', 'ring', 'clinking-glasses', 'red-heart'],
    ['violin', 'top-hat', 'musical-note', 'trumpet'],
    ['dress', 'crown', 'high-heeled-shoe', 'magic-wand'],
  ),
  93: level(onRays('blue', sweet), 'candyfloss', 'lollipop', 'soft-ice-cream', 'doughnut'),
  98: level(
    onPlate('red', filledGlass),
    { drink: '#fffaf0', level: 0.8 },
    { drink: '#8fd0f2', level: 0.8 },
    { drink: '#b8602a', level: 0.8 },
    { drink: '#ffab2e', level: 0.8 },
  ),
  103: level(onRays('purple', overMercury), 'gold', 'lead', 'copper', 'silver'),
  108: level(onPlate('green', heap), 'saffron', 'cinnamon', 'anise', 'pepper'),
  113: level(served('yellow'), 'tomato', 'garlic', 'grapes', 'olive'),
  118: level(onRays('purple', gameBall), 'golf', 'tennis', 'baseball', 'basketball'),
  123: level(onRays('teal', candleUnder), 'small', 'tumbler', 'jar', 'tank'),
  128: level(onRays('blue', overCandle), 'water', 'air', 'confetti', 'feathers'),
  133: level(onRays('pink', inSpoon), 'upsideDown', 'upright', 'sideways', 'headless'),
  138: level(inPocket, 'watch', 'coins', 'key', 'matches'),
  143: level(shown('orange'), 'pencil', 'pen', 'fountain-pen', 'crayon'),
  148: level(onRays('purple', eggWith), 'salt', 'ice', 'oil', 'soap'),
  153: level(shown('blue'), 'kite', 'yo-yo', 'balloon', 'boomerang'),
  158: level(served('green'), 'hot-beverage', 'teacup-without-handle', 'glass-of-milk', 'beverage-box'),
  163: level(onRays('blue', wheel), 'solid', 'spoked', 'stone', 'slice'),
  168: level(onPlate('yellow', cutFruit), 'blackMelon', 'cubeMelon', 'yellowMelon', 'blueMelon'),
  173: level(onRays('green', dinner), 'waiting', 'swapped', 'together', 'apart'),
  178: level(onRays('teal', pasta), 'penne', 'bow', 'elbow', 'spiral'),
  183: level(onRays('orange', screw), 'reversed', 'ordinary', 'ordinary', 'ordinary'),
  188: level(onRays('green', bicycle), 'runner', 'giant', 'tandem', 'chained'),
  193: level(served('red'), 'bagel', 'baguette-bread', 'croissant', 'flatbread'),
  198: level(onRays('pink', recording), 'disc', 'record', 'cassette', 'reel'),
  203: level(onRays('blue', closeUp), 'tennis', 'golf', 'baseball', 'basketball'),
  208: level(onRays('green', cup), 'gourd', 'horn', 'coconut', 'bamboo'),
  213: level(onRays('orange', dinner), 'finished', 'pausing', 'waiting', 'crossed'),
  218: level(
    onRays('blue', keyAndLock),
    { key: [2, 3, 1, 2], lock: [2, 3, 1, 2] },
    { key: [3, 1, 2, 1], lock: [3, 1, 1, 2] },
    { key: [1, 2, 3, 2], lock: [2, 1, 3, 2] },
    { key: [2, 1, 3, 1], lock: [2, 3, 1, 1] },
  ),
  223: level(onRays('green', roll), 'bubbles', 'foil', 'gift', 'tape'),
  228: level(
    onRays('teal', coffee),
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
  233: level(onRays('purple', machine), 'microwave', 'toaster', 'fridge', 'mixer'),
  238: level(woven, 'houndstooth', 'tartan', 'herringbone', 'gingham'),
  243: level(
    onRays('green', jacket),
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
  253: level(onRays('blue', skate), 'toothed', 'long', 'rounded', 'double'),
  258: level(onRays('orange', soundMaker), 'theremin', 'kalimba', 'jawHarp', 'ocarina'),
  263: level(onRays('teal', eyewear), 'slits', 'pinceNez', 'lorgnette', 'riveted'),
  268: level(afloat, 'viking', 'caravel', 'galleon', 'steamboat'),
  273: level(shown('pink'), 'high-heeled-shoe', 'thong-sandal', 'running-shoe', 'ballet-shoes'),
  278: level(served('blue'), 'carrot', 'tomato', 'lemon', 'cucumber'),
  283: level(onRays('pink', onLabel), 'triangle', 'circle', 'square', 'tub'),
  288: level(overTheDoor, 'bicycle', 'mantelpiece-clock', 'sailboat', 'top-hat'),
  293: level(onRays('teal', vending), 'droplet', 'amphora', 'olive', 'bread'),
  298: level(onPlate('green', cutFruit), 'papaya', 'fig', 'kiwi', 'pomegranate'),
  303: level(onRays('blue', hat), 'panama', 'bowler', 'fez', 'beret'),
  308: level(served('green'), 'burrito', 'taco', 'shallow-pan-of-food', 'tamale'),
  313: level(shown('purple'), 'saxophone', 'trumpet', 'trombone', 'postal-horn'),
  318: level(onPlate('yellow', goods), 'cocoa', 'ear-of-corn', 'hot-pepper', 'avocado'),
  323: level(afloat, 'catamaran', 'gondola', 'canoe', 'raft'),
  328: level(onRays('purple', onButton), 'power', 'search', 'microphone', 'refresh'),
  333: level(onRays('orange', onOven), 'fan', 'top', 'bottom', 'grill'),
  338: level(chessmen('blue'), 'chess-queen', 'chess-rook', 'chess-bishop', 'chess-knight'),
  343: level(onRays('teal', gameBoard), 'go', 'chess', 'draughts', 'backgammon'),
  348: level(shown('orange'), 'luggage', 'roller-skate', 'kick-scooter', 'shopping-cart'),
  353: level(fromTheStands, 'badminton', 'tennis', 'volleyball', 'tableTennis'),
  358: level(onPlate('red', heap), 'vanilla', 'cinnamon', 'cloves', 'nutmeg'),
  363: level(onRays('green', withHole), 'penCap', 'button', 'padlock', 'spoon'),
  368: level(onRays('orange', gameBall), 'baseball', 'tennis', 'golf', 'basketball'),
  373: level(onRays('pink', opening), 'chisel', 'scissors', 'opener', 'saw'),
  378: level(onRays('green', worn), 'jeans', 'panama', 'balaclava', 'bikini'),
  383: level(shown('blue'), 'socks', 'scarf', 'gloves', 'umbrella'),
  388: level(onRays('purple', pack), 'gum', 'milk', 'cereal', 'lemonade'),
  393: level(onRays('teal', onScreen), 'coffee', 'fish', 'cars', 'door'),
  398: level(overhead, 'delta', 'glider', 'biplane', 'rotor'),
  403: level(onRays('blue', foodTube), 'chocolate-bar', 'honey-pot', 'strawberry', 'soft-ice-cream'),
  408: level(onRays('purple', medal), 'chess', 'palette', 'rope', 'croquet'),
  413: level(onRays('green', hat), 'bowler', 'topper', 'sombrero', 'fez'),
  418: level(onRays('blue', onDashboard), 'beam', 'oil', 'battery', 'tyre'),
  423: level(fastened, 'hooks', 'zip', 'buttons', 'laces'),
  428: level(onRays('pink', mouse), 'wood', 'metal', 'plastic', 'rubber'),
  433: level(served('yellow'), 'pineapple', 'watermelon', 'birthday-cake', 'grapes'),
  438: level(onRays('purple', invention), 'flute', 'wheel', 'coin', 'key'),
};
