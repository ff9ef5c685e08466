// Picture levels about animals, plants and what they leave behind, by their numbers.
import { beakStudy } from './animals/beaks.ts';
import { birdHome } from './animals/bird-homes.ts';
import { birthday } from './animals/birthdays.ts';
import { xRay } from './animals/bones.ts';
import { dogBowl } from './animals/bowls.ts';
import { butterflies } from './animals/butterflies.ts';
import { eyesInTheDark, headDown } from './animals/by-night.ts';
import { catOfBreed } from './animals/cat-breeds.ts';
import { tailSpeech } from './animals/cat-tails.ts';
import { chick } from './animals/chicks.ts';
import { clothForTheBull } from './animals/cloths.ts';
import { earOfGrain } from './animals/ears-of-grain.ts';
import { pupil } from './animals/eyes.ts';
import { featherStudy } from './animals/feathers.ts';
import { felledTree } from './animals/felled-trees.ts';
import { overTheFence } from './animals/fences.ts';
import { inTheDeep, whaleAsleep } from './animals/fishes.ts';
import { inTheGrass } from './animals/flowers.ts';
import { fossil } from './animals/fossils.ts';
import { whereItGrows } from './animals/growing.ts';
import { hatching } from './animals/hatching.ts';
import { amongLeaves } from './animals/hiding.ts';
import { home } from './animals/homes.ts';
import { honeycomb } from './animals/honeycombs.ts';
import { insideTheHump } from './animals/humps.ts';
import { flyingOver } from './animals/in-the-sky.ts';
import { leafStudy } from './animals/leaves.ts';
import { eggOnTheLedge } from './animals/ledges.ts';
import {
  asleepInTheSnow,
  atTheBurrow,
  atThePrivy,
  brooding,
  coiledSnake,
  inFlowers,
  inTallGrass,
  living,
  meeting,
  onABranch,
  onTheWaves,
  swimming,
} from './animals/living.ts';
import { logEnd } from './animals/logs.ts';
import { bottleOfMilk } from './animals/milk.ts';
import { mushroom } from './animals/mushrooms.ts';
import { clutch } from './animals/nests.ts';
import { noseTip } from './animals/noses.ts';
import { nutOnTheTree } from './animals/nuts.ts';
import { ostrichFoot } from './animals/ostrich-feet.ts';
import { portrait } from './animals/portraits.ts';
import { potted } from './animals/potted.ts';
import { beforeThePyramids } from './animals/pyramids.ts';
import { inTheBed } from './animals/roots.ts';
import { seedInTheAir } from './animals/seeds.ts';
import { shellOnTheBeach } from './animals/shells.ts';
import { skinUnderFur } from './animals/skins.ts';
import { skullInTheSand } from './animals/skulls.ts';
import { onAPlate, slice } from './animals/slices.ts';
import { atThePorthole } from './animals/spaceships.ts';
import { sketchedSpider } from './animals/spiders.ts';
import { tadpole } from './animals/tadpoles.ts';
import { behindTheBush } from './animals/tails.ts';
import { forestTale } from './animals/tales.ts';
import { aboveTheWater } from './animals/tanks.ts';
import { snowTrack } from './animals/tracks.ts';
import { onThePlain } from './animals/trees.ts';
import { trunkOf } from './animals/trunks.ts';
import { bloodSample } from './animals/vials.ts';
import { webWork } from './animals/webs.ts';
import { watched } from './company.ts';
import { type Level, level } from './level.ts';

export const animals: Record<number, Level> = {
  1: level(inFlowers, 'snail', 'butterfly', 'chipmunk', 'hedgehog'),
  6: level(hatching, 'dog', 'chick', 'turtle', 'penguin'),
  11: level(behindTheBush, 'horse', 'fox', 'squirrel', 'beaver'),
  16: level(headDown, 'bat', 'owl', 'hedgehog', 'chipmunk'),
  21: level(noseTip, 'elephant', 'pig', 'dog', 'cat'),
  26: level(eyesInTheDark, 'spider', 'mice', 'owl', 'cat'),
  31: level(dogBowl, 'chocolate-bar', 'carrot', 'red-apple', 'banana'),
  36: level(tailSpeech, 'glad', 'scared', 'cross', 'humble'),
  41: level(honeycomb, 'hexagon', 'square', 'triangle', 'circle'),
  46: level(
    meeting,
    { place: 'ice', left: 'polarBear', right: 'penguin' },
    { place: 'savanna', left: 'giraffe', right: 'zebra' },
    { place: 'forest', left: 'fox', right: 'hedgehog' },
    { place: 'meadow', left: 'kangaroo', right: 'koala' },
  ),
  51: level(butterflies, 'peacock', 'brimstone', 'cabbageWhite', 'swallowtail'),
  56: level(seedInTheAir, 'maple', 'dandelion', 'acorn', 'burdock'),
  61: level(watched(snowTrack, ['owl', 'kitten', 'raccoon', 'badger']), 'hare', 'wolf', 'deer', 'crow'),
  66: level(beakStudy, 'flamingo', 'toucan', 'pelican', 'parrot'),
  71: level(insideTheHump, 'fat', 'water', 'grass', 'milk'),
  76: level(asleepInTheSnow, 'hedgehog', 'bear', 'badger', 'beaver'),
  81: level(skinUnderFur, '#2f2a33', '#ffc4b0', '#ffffff', '#e8c08a'),
  86: level(onTheWaves, 'otter', 'seal', 'beaver', 'penguin'),
  91: level(logEnd, 'thin', 'thick', 'hollow', 'mossy'),
  96: level(home, 'wasps', 'beavers', 'ants', 'swallows'),
  101: level(living('jungle'), 'pterosaur', 'triceratops', 'stegosaurus', 'tyrannosaurus'),
  106: level(
    whereItGrows,
    { fruit: 'peanuts', way: 'underground' },
    { fruit: 'peanuts', way: 'tree' },
    { fruit: 'peanuts', way: 'bush' },
    { fruit: 'peanuts', way: 'vine' },
  ),
  111: level(atThePrivy, 'sloth', 'monkey', 'orangutan', 'koala'),
  116: level(atTheBurrow, 'dachshund', 'dalmatian', 'husky', 'corgi'),
  121: level(ostrichFoot, 2, 1, 3, 4),
  126: level(tadpole, 'hind', 'front', 'all', 'left'),
  131: level(catOfBreed, 'siamese', 'persian', 'sphynx', 'ginger'),
  136: level(inTallGrass, 'stag', 'ram', 'goat', 'bull'),
  141: level(leafStudy, 'willow', 'oak', 'maple', 'birch'),
  146: level(featherStudy, 'ostrich', 'peacock', 'goose', 'owl'),
  151: level(mushroom, 'chanterelle', 'cep', 'birchBolete', 'milkcap'),
  156: level(watched(clutch, ['chick', 'hen', 'duck', 'owl']), 'guest', 'own', 'turned', 'other'),
  161: level(living('meadow'), 'mosquito', 'bee', 'butterfly', 'fly'),
  166: level(watched(flyingOver, ['penguin', 'ostrich', 'kiwi', 'hen']), 'swift', 'eagle', 'crane', 'gull'),
  171: level(
    watched(shellOnTheBeach, ['crab', 'seal', 'turtle', 'penguin']),
    'scallop',
    'mussel',
    'whelk',
    'oyster',
  ),
  176: level(felledTree, 'gnawed', 'sawn', 'chopped', 'broken'),
  181: level(potted, 'bamboo', 'cactus', 'sunflower', 'palm'),
  186: level(slice, 'fig', 'passionFruit', 'dragonFruit', 'pomegranate'),
  191: level(forestTale, 'hedgehog', 'beaver', 'chipmunk', 'bee'),
  196: level(pupil, 'slot', 'slit', 'round', 'wave'),
  201: level(chick, 'cygnet', 'duckling', 'gosling', 'flamingo'),
  206: level(amongLeaves, 0, 1, 2, 3),
  211: level(sketchedSpider, 'right', 'halved', 'belly', 'feelers'),
  216: level(
    whereItGrows,
    { fruit: 'pineapple', way: 'rosette' },
    { fruit: 'pineapple', way: 'tree' },
    { fruit: 'pineapple', way: 'underground' },
    { fruit: 'pineapple', way: 'vine' },
  ),
  221: level(watched(trunkOf, ['hare', 'bear', 'koala', 'beaver']), 'corkOak', 'birch', 'pine', 'plane'),
  226: level(coiledSnake, 'grass', 'adder', 'coral', 'rattle'),
  231: level(living('meadow'), 'dalmatian', 'leopard', 'giraffe', 'cow'),
  236: level(living('meadow'), 'cricket', 'butterfly', 'hare', 'frog'),
  241: level(clothForTheBull, '#f03a3a', '#f4f4fa', '#3f3a4a', '#3f86f0'),
  246: level(inTheBed, 'potato', 'carrot', 'root-vegetable', 'sweet-potato'),
  251: level(bloodSample, '#2f6ff0', '#e0303a', '#3fae4a', '#f2c63a'),
  256: level(aboveTheWater, 'peeled', 'unpeeled', 'lemon', 'red-apple'),
  261: level(eggOnTheLedge, 'guillemot', 'gull', 'cormorant', 'puffin'),
  266: level(living('jungle'), 'tyrannosaurus', 'triceratops', 'stegosaurus', 'diplodocus'),
  271: level(onThePlain, 'baobab', 'acacia', 'palm', 'jacaranda'),
  276: level(swimming, 'shark', 'dolphin', 'seaTurtle', 'angelfish'),
  281: level(inTheDeep, 'anglerfish', 'swordfish', 'piranha', 'blowfish'),
  286: level(inTheGrass, 'tulip', 'crocus', 'rose', 'sunflower'),
  291: level(swimming, 'jellyfish', 'octopus', 'lobster', 'crab'),
  296: level(portrait, 'wombat', 'capybara', 'redPanda', 'raccoon'),
  301: level(living('forest'), 'ant', 'bee', 'spider', 'cricket'),
  306: level(living('jungle'), 'crocodile', 'frog', 'snake', 'lizard'),
  311: level(beforeThePyramids, 'scarab', 'kitten', 'crocodile', 'scorpion'),
  316: level(xRay, 'whale', 'human', 'bat', 'horse'),
  321: level(onABranch, 'woodpecker', 'kingfisher', 'bullfinch', 'cuckoo'),
  326: level(onAPlate, 'banana', 'strawberry', 'cherries', 'red-apple'),
  331: level(webWork, 'neat', 'muddled', 'globe', 'spokes'),
  336: level(swimming, 'clownfish', 'tuna', 'angelfish', 'blowfish'),
  341: level(onABranch, 'crow', 'tit', 'sparrow', 'hummingbird'),
  346: level(
    watched(skullInTheSand, ['fox', 'kitten', 'mouse', 'hedgehog']),
    'elephant',
    'horse',
    'bull',
    'ram',
  ),
  351: level(whaleAsleep, 'spermWhale', 'narwhal', 'beluga', 'orca'),
  356: level(earOfGrain, 'barley', 'wheat', 'oats', 'millet'),
  361: level(overTheFence, 'giraffe', 'swan', 'flamingo', 'owl'),
  366: level(living('savanna'), 'cheetah', 'lion', 'tiger', 'leopard'),
  371: level(
    watched(fossil, ['mouse', 'owl', 'beaver', 'raccoon']),
    'ammonite-fossil',
    'trilobite',
    'sea-star',
    'fishbone',
  ),
  376: level(inTheGrass, 'lotus', 'sunflower', 'rose', 'hibiscus'),
  381: level(portrait, 'hyrax', 'warthog', 'capybara', 'wombat'),
  386: level(nutOnTheTree, 'cashew', 'hazelnut', 'chestnut', 'walnut'),
  391: level(birthday, 'shark', 'turtle', 'elephant', 'parrot'),
  396: level(leafStudy, 'ginkgo', 'oak', 'maple', 'tulipTree'),
  401: level(
    watched(birdHome, ['panda', 'raccoon', 'kitten', 'fox']),
    'swift',
    'stork',
    'weaver',
    'ovenbird',
  ),
  406: level(potted, 'flytrap', 'bamboo', 'sunflower', 'cactus'),
  411: level(swimming, 'hippo', 'seal', 'shark', 'penguin'),
  416: level(brooding, 'kiwi', 'ostrich', 'goose', 'flamingo'),
  421: level(bottleOfMilk, 'seal', 'cow', 'goat', 'camel'),
  426: level(inTheGrass, 'camellia', 'rose', 'tulip', 'hibiscus'),
  431: level(living('ice'), 'reindeer', 'owl', 'wolf', 'polarBear'),
  436: level(atThePorthole, 'turtle', 'dog', 'monkey', 'kitten'),
};
