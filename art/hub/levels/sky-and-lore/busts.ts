// A Greek bust, fresh from the workshop or not.
import { finished } from '../../../kit/finish.ts';
import type { Person } from '../../../kit/people/cast.ts';
import { person } from '../../../kit/people/person.ts';
import { castIn } from '../../../kit/silhouette.ts';
import { at, type Box, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { temple } from './grounds.ts';
import { before } from './modelled.ts';

const youth: Person = {
  skin: '#f6bd94',
  eyes: '#3f8a4c',
  hair: '#b5562a',
  hairStyle: 'afro',
  lips: '#e0485a',
  outfit: 'hoodie',
  jacket: '#f6bd94',
  trim: '#f6bd94',
  shirt: '#f6bd94',
  accent: '#f6bd94',
};

/** What a bust is made of, from shade to light. The painted one has its colours still. */
const materials: Record<string, readonly [shade: string, light: string] | undefined> = {
  painted: undefined,
  white: ['#8d8290', '#ffffff'],
  black: ['#1f1a28', '#8f889c'],
  golden: ['#a8600f', '#ffe06a'],
};

const canvas: Box = [40, -10, 220, 330];

const gown = () =>
  layers(
    finished(
      path(
        'M84 300C78 262 82 234 98 216C112 246 164 250 206 212C222 232 222 266 216 300Z',
        downward('#4f9ff0', '#2f6fd0'),
      ),
      { size: 110, box: [76, 206, 150, 98], outline: 2.8, shadow: false },
    ),
    path('M98 218C114 248 164 250 206 214', { stroke: '#ffc93a', strokeWidth: 8 }),
    path('M112 250L120 298M146 262L148 298M182 252L178 298', { stroke: '#2458a8', strokeWidth: 5 }),
  );

function bust(name: string): string {
  const shoulders = path('M0 -20H300V236C246 246 216 262 204 278H96C84 262 54 246 0 236Z', '#000');
  const figure = clipped(shoulders, person(youth, { turn: 0.15 }) + gown());
  const material = materials[name];
  return finished(material ? castIn(material, figure, canvas) : figure, {
    size: 160,
    box: canvas,
    outline: 3.4,
    light: 0.2,
    shade: 0.2,
  });
}

export const busts = before<string>(
  temple,
  (size, name) =>
    at(0, 0, layers(rect([112, 274, 76, 26], 4, downward('#f3e9e0', '#c3b2aa')), bust(name)), {
      scale: size / 300,
    }),
  { size: 0.94, foot: 0.98 },
);
