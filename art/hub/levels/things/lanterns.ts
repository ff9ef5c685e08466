// Carved faces with a candle inside.
import { clipped, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

interface Carved {
  body: string;
  skin: () => string;
  /** What the skin looks like before the face is cut. */
  marks: () => string;
  top: () => string;
}

const round = 'M0 -46C46 -46 74 -24 74 12C74 48 44 66 0 66S-74 48 -74 12C-74 -24 -46 -46 0 -46Z';

const lanterns: Record<'turnip' | 'pumpkin' | 'watermelon' | 'melon', Carved> = {
  turnip: {
    body: 'M0 -44C44 -46 66 -26 64 4C62 36 30 50 10 62C4 66 4 76 0 78C-4 76 -4 66 -10 62C-30 50 -62 36 -64 4C-66 -26 -44 -46 0 -44Z',
    skin: () => downward('#b04f9a', [0.42, '#e0a0cc'], [0.62, '#fff6e6'], '#efe0c4'),
    marks: () => path('M-40 34Q-30 38 -24 36M26 42Q34 38 40 32', { stroke: '#cdb994', strokeWidth: 3 }),
    top: () =>
      path(
        'M-6 -40C-14 -62 -34 -66 -40 -58C-34 -52 -22 -48 -10 -38ZM0 -40C-6 -66 6 -80 14 -78C16 -66 8 -50 6 -40ZM6 -40C14 -58 34 -64 42 -56C34 -48 22 -46 10 -38Z',
        '#5fae2b',
      ),
  },
  pumpkin: {
    body: round,
    skin: () => downward('#ff9a2e', '#e0641a'),
    marks: () =>
      path('M-20 -44C-46 -20 -46 40 -20 66M20 -44C46 -20 46 40 20 66M0 -46V66', {
        stroke: '#c04f14',
        strokeWidth: 4,
      }),
    top: () => path('M-9 -42L-4 -68H12L9 -42Z', '#6e8a2a'),
  },
  watermelon: {
    body: round,
    skin: () => downward('#5fc24a', '#2f8a36'),
    marks: () =>
      path(
        'M-44 -40C-62 -10 -62 30 -44 60M-14 -48C-24 -10 -24 30 -14 68M14 -48C24 -10 24 30 14 68M44 -40C62 -10 62 30 44 60',
        { stroke: '#1f6a2c', strokeWidth: 8 },
      ),
    top: () => path('M0 -44C-6 -58 8 -62 4 -72', { stroke: '#8a7a3a', strokeWidth: 6 }),
  },
  melon: {
    body: round,
    skin: () => downward('#ffe27a', '#e8b43a'),
    marks: () =>
      path(
        'M-60 -20L-30 -44M-72 6L0 -46M-72 30L40 -42M-56 50L66 -22M-30 62L74 6M10 66L70 34M60 -24L30 -44M72 4L0 -46M72 30L-40 -42M56 50L-66 -22M30 62L-74 6M-10 66L-70 34',
        { stroke: '#fff3c0', strokeWidth: 2.6 },
      ),
    top: () => path('M0 -44C4 -56 -6 -60 0 -70', { stroke: '#8a9a4a', strokeWidth: 7 }),
  },
};

const face =
  'M-38 2L-26 -20L-12 2ZM38 2L26 -20L12 2ZM-6 14L0 4L6 14ZM-44 20C-30 30 30 30 44 20C38 48 20 54 14 52V44H4V54H-6V46H-14V52C-26 50 -40 42 -44 20Z';

export function lantern(name: keyof typeof lanterns): string {
  const { body, skin, marks, top } = lanterns[name];
  return layers(
    ellipse(0, 14, 104, 84, outward({}, [0.3, '#ffe27a', 0.55], [1, '#ffe27a', 0])),
    glossy(
      layers(
        top(),
        path(body, skin()),
        clipped(path(body, '#000'), marks()),
        path(face, {
          fill: outward({ y: 0.7, radius: 0.7 }, '#fffbd0', '#ffb01f'),
          stroke: '#7a3a14',
          strokeWidth: 3,
        }),
      ),
    ),
  );
}
