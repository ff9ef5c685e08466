// Gives the animals of the Noto package our own eyes in place of their dots.
// Places are those on the package's canvas, which is 128 wide.
import { at, define, ellipse, layers } from '../svg.ts';
import { singleBrow, singleEye } from './face.ts';
import { type Pose, posed } from './pose.ts';

/** `radius` is half the eye's height. The eye has to cover the dot below it. */
type EyeAt = readonly [x: number, y: number, radius: number];

const [brown, amber, green, blue, red, violet] = [
  '#8a5a2c',
  '#e0a02a',
  '#4f9a4a',
  '#3b78c9',
  '#c9402a',
  '#8a6ad0',
];

/**
 * The colours of the fur round the eyes and of the irises, then the place of each eye:
 * left, right, and so on. An animal with a single eye looks to the left.
 */
const faces: Record<string, readonly [fur: string, iris: string, ...eyes: EyeAt[]]> = {
  ant: ['#5d6265', amber, [8.7, 47.8, 5.4], [24.6, 52.6, 7.6]],
  'baby-chick': ['#ffb903', brown, [35.3, 38.6, 7.6]],
  badger: ['#575a5b', amber, [21.4, 73.5, 5]],
  bat: ['#885b50', amber, [58.1, 53.5, 4.2], [71.2, 54.2, 4.2]],
  bear: ['#855b52', brown, [41.8, 59.8, 11], [86.3, 59.6, 11]],
  beaver: ['#b38a6d', brown, [13.7, 16.3, 4.4], [36.3, 17.7, 5]],
  beetle: ['#728037', amber, [31.7, 32.1, 4.4], [39.1, 25, 4.4]],
  bird: ['#36b4e1', brown, [32.2, 43.6, 6.6]],
  bison: ['#6a463e', brown, [20.9, 54.2, 4.9], [40.5, 54.2, 5.2]],
  'black-bird': ['#4d4d4d', amber, [32.2, 43.6, 6.6]],
  'black-cat': ['#5d6265', green, [41.9, 38.7, 7.2]],
  blowfish: ['#f3a25c', amber, [33.6, 45.3, 7.4]],
  boar: ['#865b52', brown, [61.8, 56.8, 8.4]],
  bug: ['#b7d019', brown, [31.1, 26.9, 5.4]],
  butterfly: ['#676f74', amber, [58.7, 45.6, 4.6], [70.8, 43.5, 4.6]],
  camel: ['#f6b03e', brown, [35.5, 28.8, 6.2]],
  cat: ['#ffb800', green, [41.7, 39.5, 7.4]],
  'carousel-horse': ['#dfdfdf', violet, [14.6, 29.6, 4.6]],
  'cat-face': ['#ffc022', green, [39.1, 66.8, 10.6], [88.7, 66, 10.6]],
  chicken: ['#ff615e', brown, [50.7, 53, 8]],
  chipmunk: ['#ffeac6', brown, [26.5, 55, 6.8]],
  cow: ['#dfdfdf', brown, [27.8, 39.3, 5.8]],
  'cow-face': ['#dfdfdf', brown, [49.5, 57.3, 9.6], [83.6, 57.7, 9.6]],
  crab: ['#ff9003', amber, [53.8, 52.4, 6], [73.5, 52.4, 6]],
  cricket: ['#b99680', amber, [15.1, 73, 5.6], [29.4, 74.8, 7.2]],
  crocodile: ['#70853c', amber, [58.3, 95.3, 6.6]],
  deer: ['#d17856', brown, [44.3, 40.6, 5]],
  dodo: ['#e0e0e0', amber, [37, 13.7, 4.2]],
  dog: ['#d27856', brown, [35.5, 40.7, 7.4], [64.9, 39.1, 7.4]],
  'dog-face': ['#d27856', brown, [42.1, 71, 9.8], [85.7, 71, 9.8]],
  dolphin: ['#36b4e1', blue, [37.1, 33.3, 6.8]],
  donkey: ['#c8beb3', brown, [32.1, 87.1, 4.6]],
  dove: ['#e0e0e0', brown, [32.2, 62.1, 5]],
  dragon: ['#02ab47', amber, [41.6, 26.2, 4.4]],
  'dragon-face': ['#06aa46', amber, [45.2, 55, 10], [81.5, 55, 10]],
  duck: ['#01ab46', brown, [46.9, 19.9, 5.2]],
  eagle: ['#ffeac8', amber, [31.4, 60.3, 4.6]],
  elephant: ['#bebebe', brown, [40.4, 50.2, 5.8]],
  ewe: ['#b1b1b1', brown, [26.2, 43.5, 5.8], [49.6, 47.2, 5.8]],
  fish: ['#57bae2', amber, [31.8, 69, 6.2]],
  flamingo: ['#f77eae', amber, [47.8, 11.6, 4.1]],
  fly: ['#5e6366', red, [30.4, 67.7, 10], [53.4, 74.2, 10]],
  fox: ['#ff6011', amber, [48, 72, 8.8], [80.6, 72, 8.8]],
  frog: ['#b7d019', amber, [34.1, 42.2, 11.6], [95, 42.2, 11.6]],
  'front-facing-baby-chick': ['#ffb903', brown, [46.4, 37.1, 7.6], [82, 36.9, 7.6]],
  giraffe: ['#ffb305', brown, [36.8, 21, 5.2]],
  goat: ['#6d4938', amber, [51.6, 47.3, 5.8]],
  goose: ['#f1f6f7', brown, [39.8, 12.7, 4.6]],
  gorilla: ['#aeaeaf', amber, [27.8, 28.7, 3.4], [38.3, 28.7, 3.4]],
  hamster: ['#f2a159', brown, [43.7, 70.3, 8.8], [84.2, 70.4, 8.8]],
  'hatching-chick': ['#ffb903', brown, [52.8, 31.5, 7.2], [87.1, 38.3, 7.2]],
  hedgehog: ['#fed3b4', brown, [34, 75.2, 6.8]],
  hippopotamus: ['#b89379', brown, [19, 61.3, 5.2], [40.7, 66.5, 5.4]],
  honeybee: ['#febb00', brown, [9.9, 53.5, 8], [35.2, 59.3, 10.6]],
  horse: ['#feaf5f', brown, [20.6, 36.4, 4.8]],
  'horse-face': ['#feaf5f', brown, [53.6, 54.1, 7.6]],
  kangaroo: ['#d27856', brown, [19.5, 39.7, 4.6]],
  koala: ['#b0b0b0', brown, [38.3, 60.2, 10], [90, 60.2, 10]],
  'lady-beetle': ['#696e72', amber, [41.2, 32.3, 4.8], [59.9, 26.1, 4.8]],
  leopard: ['#ffba06', green, [20.2, 45.2, 5.6]],
  lion: ['#fec000', amber, [48.8, 49, 7.2], [79.1, 49.5, 7.2]],
  lizard: ['#02ab47', amber, [28.6, 25, 5.4], [43.5, 23, 5.4]],
  lobster: ['#fb1b1d', amber, [59.8, 53.7, 4], [69.1, 54.1, 4]],
  'monarch-butterfly': ['#41484a', amber, [62, 50.7, 4.4], [70.6, 48.8, 4.4]],
  monkey: ['#ffcf8c', brown, [33.9, 47.9, 7.4], [53.2, 44.2, 7.4]],
  'monkey-face': ['#ffcd88', brown, [49, 60.4, 9.2], [78, 60.4, 9.2]],
  moose: ['#875e51', brown, [48.5, 66.3, 7.8], [78.7, 66.5, 7.8]],
  mosquito: ['#5e6467', red, [43.9, 73.5, 5.4]],
  mouse: ['#dfdfdf', brown, [43, 57.8, 5.6]],
  'mouse-face': ['#b0b0b0', brown, [42.1, 77.5, 9.2], [85.7, 77.5, 9.2]],
  octopus: ['#ff615e', amber, [77.4, 57.7, 8]],
  orangutan: ['#8d5f55', brown, [67.5, 35.2, 3.7], [75.1, 35.2, 3.7]],
  orca: ['#464c4f', blue, [28.3, 33.3, 5.2]],
  otter: ['#e2e2e4', brown, [19.2, 50, 4.8], [38.5, 41.1, 4.8]],
  owl: ['#d0805f', amber, [49.2, 41, 10], [79.4, 41.8, 10]],
  ox: ['#865b52', brown, [25.8, 36.5, 5]],
  panda: ['#4d4d4d', brown, [42.3, 64.4, 10], [87.1, 64.4, 10]],
  parrot: ['#fbd3b3', amber, [39.8, 24.6, 5.8]],
  peacock: ['#004daf', brown, [60.5, 43.7, 4]],
  penguin: ['#4d4d4d', amber, [60.2, 21.6, 5.8]],
  pig: ['#ffd2b1', blue, [22.8, 60.2, 6.8], [52.6, 66.2, 7]],
  'pig-face': ['#ffd3b0', blue, [36.5, 69.5, 9.6], [89.7, 69.5, 9.6]],
  'polar-bear': ['#ffffff', brown, [37.1, 46.5, 8.2], [91.6, 46.5, 8.2]],
  poodle: ['#9a9a9b', brown, [38, 32.6, 5]],
  rabbit: ['#dfdfdf', brown, [56.8, 58.8, 7]],
  'rabbit-face': ['#b5c2c8', brown, [48.2, 75.8, 8.4], [80, 76.6, 8.4]],
  raccoon: ['#c8c8c8', brown, [16.9, 78, 4.6]],
  ram: ['#979899', amber, [28.3, 49.5, 5.4], [47.4, 51.5, 5.6]],
  rat: ['#b5c2c8', brown, [35.1, 53.5, 5.4]],
  rhinoceros: ['#6da3af', brown, [43.7, 69.6, 5.8]],
  rooster: ['#ff6157', amber, [36.8, 35, 5.6]],
  sauropod: ['#02ab47', amber, [32.6, 18, 4.6]],
  scorpion: ['#f2a159', amber, [58, 73.1, 4.8], [71, 76.8, 4.8]],
  seal: ['#cad8dd', brown, [28.8, 22.7, 5.8], [50.1, 27.5, 5.8]],
  shark: ['#9a9a9a', blue, [35.1, 35.8, 6.2]],
  shrimp: ['#fe6117', brown, [34.5, 50.2, 6]],
  skunk: ['#4d4d4d', amber, [16.9, 83.9, 4.6], [30.6, 89.9, 4.8]],
  sloth: ['#feeac7', brown, [21.2, 49.6, 5], [41.9, 50.4, 5]],
  snail: ['#e9bb91', brown, [25, 16, 7.2], [43.1, 16, 7.2]],
  snake: ['#bed04a', amber, [40.5, 12.8, 5.8], [52.6, 23.7, 5.8]],
  spider: ['#616569', amber, [46.8, 71.9, 3.9], [73.7, 75.3, 3.9], [53.5, 75.6, 5.4], [66.3, 77.2, 5.4]],
  'spouting-whale': ['#6ba4ae', blue, [73.1, 83.9, 5.4]],
  squid: ['#a363af', amber, [45.6, 69.1, 6.4], [60.1, 83.2, 6.4]],
  swan: ['#dcedf5', brown, [22, 25, 4.8]],
  't-rex': ['#96a820', amber, [32.7, 24.9, 4.9]],
  tiger: ['#ff9613', amber, [19.9, 54.5, 5.8]],
  'tiger-face': ['#ff8e01', amber, [41.1, 41.9, 8.6], [88.7, 41.9, 8.6]],
  'tropical-fish': ['#ffd61c', blue, [28.8, 64.3, 7.2]],
  turkey: ['#b27f91', brown, [29.4, 19.2, 5.2]],
  turtle: ['#bdcf47', brown, [18.3, 66.1, 6.8], [36.5, 66.5, 6.8]],
  'two-hump-camel': ['#f6b03e', brown, [35.2, 28.8, 6]],
  unicorn: ['#dfdfdf', violet, [49.6, 58.7, 7.6]],
  'water-buffalo': ['#adadb7', brown, [25.5, 50.3, 5.4], [45.9, 53.3, 5.8]],
  whale: ['#6ba4ae', blue, [73.1, 82.6, 5.4]],
  wolf: ['#b0b0b0', amber, [44.8, 60.2, 8.8], [83.9, 60.2, 8.8]],
  worm: ['#fea8a7', brown, [9.9, 65.7, 3.6], [18.7, 65.7, 3.6]],
  zebra: ['#2f2f2f', brown, [29.2, 28, 4.8]],
};

/** The eyes for a drawing of the package. Animals without eyes, such as the jellyfish, get none. */
export function packageEyes(name: string, pose: Pose = posed()): string {
  const [lid, iris, ...places] = faces[name] ?? [];
  if (!lid || !iris) return '';
  const look = { lid, iris };
  const drawn = places.map(([x, y, radius], i) => {
    const side = i % 2 || places.length === 1 ? 1 : -1;
    const eye = layers(
      pose.shut && ellipse(0, 0, 14.4, 16.6, lid),
      singleEye(look, pose, side),
      singleBrow(look, pose, side),
    );
    return at(x, y, eye, { scale: radius / 16.4, turn: lean(places) });
  });
  // The eyes go into the definitions, where `recoloured` doesn't reach them.
  return `<use href="${define('g', '', drawn.join('')).slice(4, -1)}"/>`;
}

/** How far the head is tilted, in degrees, by the line through its eyes. */
function lean([left, right]: readonly EyeAt[]): number {
  if (!left || !right) return 0;
  return (Math.atan2(right[1] - left[1], right[0] - left[0]) * 180) / Math.PI;
}
