// An Egyptian with shaved brows, a shaved head, a beard or a moustache.
import { finished } from '../../../kit/finish.ts';
import type { Person } from '../../../kit/people/cast.ts';
import { person } from '../../../kit/people/person.ts';
import type { PoseChange } from '../../../kit/people/poses.ts';
import { at, downward, layers, path } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { before } from './modelled.ts';

interface Hair {
  wig?: boolean;
  brows?: boolean;
  beard?: boolean;
  moustache?: boolean;
}

const [skin, black] = ['#cf8a58', '#33293f'];
const linen = '#fffaf0';

const egyptian = ({ wig = true, brows = true, beard, moustache }: Hair): Person => ({
  skin,
  eyes: '#6a3d1c',
  hair: black,
  hairStyle: wig ? 'wig' : 'bald',
  brows: brows ? black : skin,
  outfit: 'hoodie',
  jacket: linen,
  trim: linen,
  shirt: linen,
  accent: linen,
  ...(beard && { beard }),
  ...(moustache && { moustache }),
});

const jewels = (wig: boolean) =>
  layers(
    finished(
      path(
        'M84 222C100 282 200 282 216 222C206 204 186 196 170 192Q150 214 130 192C114 196 94 204 84 222Z',
        downward('#3fb0e0', '#2480b8'),
      ),
      { size: 110, box: [80, 188, 140, 90], outline: 2.8, shadow: false },
    ),
    path('M96 224C112 266 188 266 204 224M112 214C126 244 174 244 188 214', {
      stroke: '#ffc93a',
      strokeWidth: 6,
    }),
    wig && path('M90 78Q150 54 210 78', { stroke: '#ffc93a', strokeWidth: 8 }),
    path('M120 146q-7 13 0 18q8 -4 0 -18Z', { fill: '#8fdcff', stroke: '#4aa8d8', strokeWidth: 2 }),
  );

const grief: PoseChange = {
  bob: 0,
  tilt: 0,
  brows: [0.3, 0.3],
  slant: [-1, -1],
  eyes: [0.85, 0.85],
  gaze: [0, 0.5],
  mouth: 13,
  smile: -6,
  blush: 0.3,
};

export const mourner = before<Hair>(
  place('desert', 2),
  (size, hair) =>
    at(-size * 0.2, 0, person(egyptian(hair), grief) + jewels(hair.wig !== false), { scale: size / 214 }),
  { size: 0.94, foot: 0.95 },
);
