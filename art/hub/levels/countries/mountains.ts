// Mountains that are known by their shape, up to 100 high and 150 wide.
import { lit } from '../../../kit/colour.ts';
import { clipped, downward, layers, path } from '../../../kit/svg.ts';

interface Shape {
  outline: string;
  rock: string;
  /** Faces that lie in the shade. */
  shade: string;
  snow?: string;
  /** Ledges and gullies. */
  lines?: string;
}

const shapes = {
  table: {
    outline: 'M-76 0L-62 -20L-50 -26L-44 -56L34 -58L42 -30L52 -36L60 -24L76 0Z',
    rock: '#9a8aa0',
    shade: 'M34 -58L42 -30L30 -24L36 0H76L60 -24L52 -36L42 -30Z',
    lines:
      'M-38 -56Q-36 -42 -40 -30M-26 -56L-27 -44M-14 -57Q-12 -42 -15 -30M0 -57L0 -46M12 -57Q14 -42 11 -28M25 -58L26 -42M-50 -26L-30 -22L-12 -28L8 -22L30 -24',
  },
  fuji: {
    outline: 'M-76 0C-46 -10 -26 -46 -13 -78L-5 -76L2 -79L12 -77C24 -46 46 -10 76 0Z',
    rock: '#6f86c4',
    shade: 'M12 -77C24 -46 46 -10 76 0H26C20 -30 12 -56 6 -78Z',
    snow: 'M-13 -78L-5 -76L2 -79L12 -77C16 -66 22 -54 27 -45L18 -50L12 -40L4 -50L-4 -38L-11 -50L-19 -42L-26 -48C-21 -58 -17 -68 -13 -78Z',
  },
  matterhorn: {
    outline: 'M-72 0L-50 -22L-34 -36L-20 -62L-6 -90L4 -98L12 -92L16 -66L30 -40L48 -24L72 0Z',
    rock: '#8f86a8',
    shade: 'M4 -98L12 -92L16 -66L30 -40L48 -24L72 0H10L2 -34L8 -64Z',
    snow: 'M4 -98L-6 -90L-20 -62L-12 -66L-8 -54L0 -70L6 -58L10 -74L8 -90ZM-50 -22L-34 -36L-28 -28L-36 -18L-44 -8L-56 -10ZM30 -40L48 -24L40 -16L30 -24Z',
    lines: 'M-8 -48L-18 -20M8 -40L20 -14',
  },
  uluru: {
    outline: 'M-76 0C-74 -22 -66 -36 -50 -40C-20 -46 24 -46 48 -40C64 -36 74 -20 76 0Z',
    rock: '#e0683a',
    shade: 'M48 -40C64 -36 74 -20 76 0H36C44 -14 46 -28 40 -42Z',
    lines:
      'M-50 -36Q-56 -18 -54 -2M-34 -40Q-40 -20 -36 -2M-16 -42Q-20 -22 -16 -2M2 -43Q0 -22 4 -2M20 -42Q22 -22 22 -2',
  },
  everest: {
    outline: 'M-76 0L-56 -30L-42 -42L-26 -60L-12 -66L2 -88L14 -74L30 -60L40 -42L54 -32L76 0Z',
    rock: '#7f86b0',
    shade: 'M2 -88L14 -74L30 -60L40 -42L54 -32L76 0H6L14 -30L4 -56Z',
    snow: 'M2 -88L-12 -66L-26 -60L-42 -42L-30 -46L-22 -34L-10 -50L-2 -38L4 -56L16 -44L22 -54L30 -60L14 -74ZM-56 -30L-42 -42L-44 -26L-56 -14ZM40 -42L54 -32L52 -20L42 -30Z',
  },
  kilimanjaro: {
    outline: 'M-78 0C-56 -8 -40 -28 -28 -46L-14 -52H14L28 -46C40 -28 56 -8 78 0Z',
    rock: '#8a7f86',
    shade: 'M14 -52L28 -46C40 -28 56 -8 78 0H22C26 -20 20 -40 10 -52Z',
    snow: 'M-28 -46L-14 -52H14L28 -46L31 -41L20 -43L12 -34L4 -42L-6 -36L-14 -42L-22 -36L-32 -40Z',
  },
  chimborazo: {
    outline: 'M-78 0C-60 -8 -44 -26 -34 -44L-24 -60L-10 -70L2 -66L14 -72L26 -58L38 -38C48 -22 62 -8 78 0Z',
    rock: '#a87f6a',
    shade: 'M14 -72L26 -58L38 -38C48 -22 62 -8 78 0H24C28 -24 20 -50 14 -72Z',
    snow: 'M-34 -44L-24 -60L-10 -70L2 -66L14 -72L26 -58L38 -38L44 -28L32 -32L24 -20L14 -32L4 -22L-6 -34L-16 -24L-26 -34L-40 -30Z',
  },
} satisfies Record<string, Shape>;
export type Mountain = keyof typeof shapes;

function rising({ outline, rock, shade, snow, lines }: Shape): string {
  return layers(
    path(outline, downward(lit(rock, 0.08), rock, lit(rock, -0.05))),
    snow && path(snow, downward('#ffffff', '#e6f2fc')),
    clipped(path(outline, '#000'), path(shade, { fill: '#2a1a5a', fillOpacity: 0.24 })),
    lines && path(lines, { stroke: lit(rock, -0.14), strokeWidth: 2 }),
  );
}

export const mountains = Object.fromEntries(
  Object.entries(shapes).map(([name, shape]) => [name, () => rising(shape)]),
) as Record<Mountain, () => string>;
