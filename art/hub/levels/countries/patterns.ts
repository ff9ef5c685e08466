// Cloth, knitting and tiles from close by: the pattern fills the picture.
import { finished } from '../../../kit/finish.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { type Box, d, define, layers, outward, path, rect } from '../../../kit/svg.ts';
import { type CardDraw, peeking } from '../neighbours.ts';

interface Pattern {
  /** The piece that repeats, in pixels. */
  size: number;
  piece: () => string;
}

const stripe = (at: number, width: number, fill: string, fillOpacity = 0.5) => [
  rect([at, 0, width, 80], 0, { fill, fillOpacity }),
  rect([0, at, 80, width], 0, { fill, fillOpacity }),
];

/** Whether a stitch belongs to a star of eight petals about the origin. */
function inStar(x: number, y: number): boolean {
  const near = Math.min(Math.abs(x), Math.abs(y));
  const lead = Math.max(Math.abs(x), Math.abs(y)) - near;
  return near >= 1 && near <= 3 && lead >= 1 && lead <= 4;
}

const patterns = {
  tartan: {
    size: 80,
    piece: () =>
      layers(
        rect([0, 0, 80, 80], 0, '#d8362f'),
        stripe(6, 22, '#1f4f3a', 0.62),
        stripe(50, 22, '#1f3f7a', 0.6),
        stripe(36, 3, '#ffd23b', 0.95),
        stripe(15, 3, '#ffffff', 0.75),
        stripe(59.5, 3, '#ffffff', 0.6),
      ),
  },
  meander: {
    size: 60,
    piece: () =>
      layers(
        rect([0, 0, 60, 60], 0, '#fff6e2'),
        path('M0 50H50V14H18V36H34V26', { stroke: '#1f6fc4', strokeWidth: 7 }),
        path('M50 50H60', { stroke: '#1f6fc4', strokeWidth: 7 }),
        path('M0 2H60', { stroke: '#1f6fc4', strokeWidth: 4 }),
      ),
  },
  knitted: {
    size: 136,
    piece: () => {
      const stitches = Array.from({ length: 17 * 17 }, (_, i) => {
        const [x, y] = [i % 17, Math.floor(i / 17)];
        const white = inStar(x - 8, y - 8) || (x % 16 === 0 && y % 16 === 0);
        const line = d`M${x * 8 + 0.6} ${y * 8}l3.4 5.2l3.4 -5.2`;
        return path(line, { stroke: white ? '#fff6ea' : '#d8433f', strokeWidth: 4 });
      });
      return layers(rect([0, 0, 136, 136], 0, '#a82a2f'), stitches);
    },
  },
  tiles: {
    size: 88,
    piece: () =>
      layers(
        rect([0, 0, 88, 88], 0, '#f7fbff'),
        path('M44 6C56 24 64 32 82 44C64 56 56 64 44 82C32 64 24 56 6 44C24 32 32 24 44 6Z', '#2f6fd0'),
        path('M44 24C50 34 54 38 64 44C54 50 50 54 44 64C38 54 34 50 24 44C34 38 38 34 44 24Z', '#ffd23b'),
        path(
          'M0 0H26C24 14 14 24 0 26ZM88 0H62C64 14 74 24 88 26ZM0 88H26C24 74 14 64 0 62ZM88 88H62C64 74 74 64 88 62Z',
          '#5fa8ee',
        ),
        path('M0 0H88V88H0Z', { stroke: '#c3cfe0', strokeWidth: 2.4 }),
      ),
  },
} satisfies Record<string, Pattern>;

/** A patterned cloth hung up in the sun; an animal looks over its upper edge. */
export const patterned: CardDraw<keyof typeof patterns> = (width, height, name, seat) => {
  const { size, piece } = patterns[name];
  const weave = define('pattern', `width="${size}" height="${size}" patternUnits="userSpaceOnUse"`, piece());
  const top = height * 0.26;
  const cloth: Box = [-4, top, width + 8, height];
  return layers(
    farHabitat(width, height, 'meadow', 3),
    finished(rect(cloth, 0, weave), { size: 110, box: cloth, outline: 2.2, light: 0.2, shade: 0 }),
    rect(
      cloth,
      0,
      outward({ x: 0.35, y: 0.1, radius: 0.95 }, [0, '#fff', 0.2], [0.5, '#fff', 0], [1, '#0a1238', 0.3]),
    ),
    peeking(seat, width * 0.5, top, height * 0.27, { mood: 'glad', change: { look: [0, 0.8], mouth: 0.3 } }),
  );
};
