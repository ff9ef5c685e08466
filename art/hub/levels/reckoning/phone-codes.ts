// Square codes for a phone's camera. The good one can be read: it says yes in two languages.
import { chance } from '../../../kit/random.ts';
import { at, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const readable = [
  '#######.##....#######',
  '#.....#...###.#.....#',
  '#.###.#.....#.#.###.#',
  '#.###.#.#.#.#.#.###.#',
  '#.###.#.##.##.#.###.#',
  '#.....#.#.#.#.#.....#',
  '#######.#.#.#.#######',
  '........#.#..........',
  '#...#.#####.######..#',
  '.###...####.#.#.###.#',
  '##.##.##....##..##..#',
  '#..#.#..##.###..#.#..',
  '..##.###...#....#####',
  '........#.######..#.#',
  '#######.#..#.##.##.##',
  '#.....#..#.....####.#',
  '#.###.#.###.##...#.#.',
  '#.###.#...#.###.#.###',
  '#.###.#...#.##.###...',
  '#.....#....##...##...',
  '#######.#..#.##.....#',
];
const size = readable.length;
const [eye, far] = [7, size - 7];
const corners = {
  topLeft: [0, 0],
  topRight: [far, 0],
  bottomLeft: [0, far],
  bottomRight: [far, far],
} as const;
type Corner = keyof typeof corners;

/** A code with its large square eyes in the corners told. Only three in the usual places make sense. */
export function phoneCode(eyes: readonly Corner[]): string {
  const random = chance(eyes.length * 7 + 2);
  const usual = eyes.length === 3 && !eyes.includes('bottomRight');
  const dark = (x: number, y: number): boolean => {
    if (usual) return readable[y]![x] === '#';
    for (const [corner, [left, top]] of Object.entries(corners)) {
      const [dx, dy] = [x - left, y - top];
      if (dx < -1 || dy < -1 || dx > eye || dy > eye) continue;
      if (!eyes.includes(corner as Corner)) break;
      const ring = Math.max(Math.abs(dx - 3), Math.abs(dy - 3));
      return ring === 3 || ring < 2;
    }
    return random() < 0.5;
  };
  const modules = Array.from({ length: size * size }, (_, i) => {
    const [x, y] = [i % size, Math.floor(i / size)];
    return dark(x, y) ? `M${x} ${y}h1v1h-1Z` : '';
  });
  return layers(
    toy(rect([-80, -80, 160, 160], 10, '#fff'), { light: 0, shade: 0.12 }),
    at(-63, -63, path(modules.join(''), '#1d1633'), { scale: 6 }),
  );
}
