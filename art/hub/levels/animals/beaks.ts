// Birds' heads from the side, for their beaks.
import { colours } from '../../../kit/colour.ts';
import { circle, clipped, downward, layers, path } from '../../../kit/svg.ts';
import { before, eye, moulded, part } from './specimen.ts';

const heads = {
  flamingo: () => {
    const neck =
      'M14 100C10 70 40 62 34 40C30 22 44 10 58 16C70 20 72 34 66 42C60 50 50 44 48 52C46 72 36 80 38 100Z';
    const beak = 'M64 22C78 24 90 36 88 52C87 62 82 70 78 72C74 66 76 58 72 52C68 48 62 46 60 42Z';
    return layers(
      moulded(path(neck, downward('#ff9fb4', '#f5708f'))),
      part(path(beak, downward('#ffe3d6', '#f7c4b4'))),
      clipped(path(beak, '#000'), path('M60 58L96 44V80H60Z', '#33262f')),
      path('M66 40Q78 42 80 58', { stroke: colours.ink, strokeWidth: 1.8 }),
      eye(56, 26, 5.7, '#f2c73c'),
    );
  },
  toucan: () => {
    const head = 'M8 100C2 70 8 36 30 28C46 24 56 34 56 48C56 64 50 76 50 100Z';
    const beak = 'M44 30C62 16 92 24 98 52C99 60 96 66 92 66C88 56 72 58 52 58C46 52 42 40 44 30Z';
    return layers(
      moulded(path(head, downward('#3d3a58', '#1e1c34'))),
      clipped(path(head, '#000'), path('M34 46C56 44 62 70 46 88C34 92 26 76 28 60Z', '#fff6e2')),
      part(path(beak, downward('#ffb02e', '#ff7a1a'))),
      clipped(path(beak, '#000'), path('M84 40L104 40V72H80Z', '#2b2338')),
      path('M48 47Q70 40 92 54', { stroke: '#a8480e', strokeWidth: 2 }),
      circle(35, 40, 7.6, '#5fb4f0'),
      eye(35, 40, 6.0),
    );
  },
  pelican: () => {
    const head =
      'M4 100C0 84 18 74 16 52C14 30 26 16 40 18C52 20 56 32 50 42C42 54 34 60 36 76C36 88 32 92 32 100Z';
    const pouch = 'M44 36C60 40 80 40 98 44C92 66 76 84 58 78C46 74 42 56 44 36Z';
    return layers(
      moulded(path(head, downward('#ffffff', '#dfe6f2'))),
      part(path(pouch, downward('#ffc83a', '#f59a22'))),
      part(
        path(
          'M42 28C60 32 82 36 99 41C101 44 100 48 97 47C80 44 60 44 44 40Z',
          downward('#ffdf8a', '#f2ae4a'),
        ),
      ),
      path('M56 50Q60 66 70 72M68 50Q72 62 80 66', {
        stroke: '#c9701a',
        strokeWidth: 1.8,
        strokeOpacity: 0.7,
      }),
      eye(39, 29, 5.7, '#8a5a2c'),
    );
  },
  parrot: () => {
    const head = 'M10 100C6 66 8 22 40 14C62 10 74 26 70 44C68 66 62 76 64 100Z';
    const beak = 'M62 24C82 20 94 34 90 54C88 62 84 68 80 70C80 60 76 54 66 52C60 44 58 32 62 24Z';
    return layers(
      moulded(path(head, downward('#ff5f4a', '#e0302f'))),
      path('M12 84C20 74 34 76 40 88L42 100H10Z', '#ffc61f'),
      part(path('M64 50C74 52 78 60 74 68C66 68 60 60 62 50Z', '#4a4152')),
      part(path(beak, downward('#fff3da', '#e2c9a0'))),
      path('M40 24C56 18 64 30 62 44C54 54 42 48 38 38Z', '#fff6ea'),
      eye(51, 33, 6.3, '#f2d24a'),
    );
  },
};

export const beakStudy = before('jungle', (name: keyof typeof heads) => heads[name](), {
  size: 0.92,
  foot: 1.02,
});
