// Giants of old, as toys.
import { thing } from '../../../kit/package-art.ts';
import { clipped, downward, ellipse, layers, mirrored, path } from '../../../kit/svg.ts';
import { before, eye, moulded, part } from './specimen.ts';

const dinosaurs = {
  tRex: () => thing('t-rex', 100),
  sauropod: () => thing('sauropod', 100),
  pterosaur: () => {
    const wing =
      'M50 46C58 30 70 16 84 6L112 2C108 14 108 22 112 34C100 30 92 36 90 46C80 42 72 48 68 60C62 62 56 64 50 70Z';
    const finger = 'M52 46C60 32 72 18 86 8L110 4M86 9L88 44M84 9L68 58';
    const right = layers(
      moulded(path(wing, downward('#ffa45e', '#dd6c3c'))),
      path(finger, { stroke: '#9c4426', strokeWidth: 2, strokeOpacity: 0.6 }),
    );
    const legs = 'M45 70L40 90M55 70L60 90';
    return layers(
      right,
      mirrored(100, right),
      moulded(
        path(legs, { stroke: '#c95f34', strokeWidth: 5 }),
        ellipse(50, 58, 11, 19, downward('#ffab6a', '#e0703e')),
      ),
      part(
        path('M44 42C46 30 52 14 66 6C64 18 62 30 58 38Z', '#f04f45'),
        path(
          'M58 36C60 46 54 52 46 52C36 56 22 66 10 78C16 62 28 46 40 38C46 32 56 30 58 36Z',
          downward('#ffc58a', '#f08a4c'),
        ),
      ),
      path('M42 50Q28 58 16 70', { stroke: '#9c4426', strokeWidth: 1.8 }),
      eye(48, 42, 3.5),
    );
  },
  triceratops: () => {
    const body =
      'M40 44C58 30 86 36 92 58C96 66 100 70 102 74C96 76 92 74 90 72L90 94H78L77 80H56L55 94H43L40 74C34 66 34 52 40 44Z';
    const frill = 'M40 18C52 22 58 36 56 50C54 62 46 70 38 70C28 64 24 52 26 40C28 30 32 20 40 18Z';
    const face = 'M44 42C46 56 38 66 26 72C18 78 8 80 2 76C4 66 8 54 18 46C26 38 38 36 44 42Z';
    return layers(
      moulded(path(body, downward('#6fc08a', '#3f9270'))),
      clipped(path(body, '#000'), ellipse(68, 82, 26, 10, { fill: '#d6f0b8', fillOpacity: 0.7 })),
      part(path(frill, downward('#ff9a6a', '#e06a4a'))),
      part(
        path(
          'M30 44C24 30 14 22 4 18C6 30 14 42 24 48ZM38 42C36 28 30 16 22 8C20 22 24 36 32 44Z',
          downward('#fff6e2', '#dcc9a8'),
        ),
      ),
      part(path(face, downward('#7fd09a', '#4ea57c'))),
      part(path('M12 56C10 50 6 46 2 44C2 52 4 58 9 62Z', '#fff6e2')),
      path('M6 74Q14 74 22 68', { stroke: '#2a5a48', strokeWidth: 1.8 }),
      eye(28, 54, 3.5),
    );
  },
  stegosaurus: () => {
    const body =
      'M-2 78C8 72 14 62 24 52C38 38 62 38 74 54C82 64 92 70 102 68C96 78 86 80 76 76L76 96H65L63 80H42L41 96H30L28 78C20 80 10 84 2 84Z';
    const plates = [
      [14, 56, 9],
      [26, 44, 13],
      [42, 34, 16],
      [58, 34, 16],
      [72, 46, 12],
      [84, 60, 8],
    ].map(
      ([x, y, r]) =>
        `M${x! - r! * 0.8} ${y! + 8}L${x! - r! * 0.5} ${y! - r! * 0.7}L${x} ${y! - r! * 1.4}L${x! + r! * 0.6} ${y! - r! * 0.7}L${x! + r! * 0.8} ${y! + 8}Z`,
    );
    return layers(
      moulded(path(plates.join(''), downward('#ffb14a', '#f07a3a'))),
      moulded(
        path('M92 66L98 54L99 68ZM96 69L108 60L103 71Z', '#fff6e2'),
        path(body, downward('#8a9ae0', '#5c66b8')),
      ),
      path('M2 81Q8 82 13 78', { stroke: '#333a78', strokeWidth: 1.6 }),
      eye(9, 74, 3.5),
    );
  },
};

export const dinosaur = before('jungle', (name: keyof typeof dinosaurs) => dinosaurs[name]());
