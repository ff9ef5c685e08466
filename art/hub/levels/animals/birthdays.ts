// A very old animal and its birthday cake.
import { type AnimalName, animal } from '../../../kit/animals/herd.ts';
import { thing } from '../../../kit/package-art.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { partyRoom } from '../places/rooms.ts';
import { cardPart } from './specimen.ts';

/** Where the party hat sits, seen from the point on which the animal stands. */
const hats = {
  shark: [-44, -96, -16],
  turtle: [-36, -116, -10],
  elephant: [-24, -150, -10],
  parrot: [-2, -146, -8],
} satisfies Partial<Record<AnimalName, readonly [x: number, y: number, turn: number]>>;

const cone = 'M-15 0L0 -36L15 0Q0 6 -15 0Z';

export const birthday: Draw<[name: keyof typeof hats]> = (width, height, name) => {
  const [x, y, turn] = hats[name];
  const [middle, foot, scale] = [width * 0.38, height * 0.97, name === 'elephant' ? 0.66 : 0.74];
  const hat = layers(
    path(cone, downward('#ff6fae', '#d93a86')),
    clipped(path(cone, '#000'), path('M-20 -8L12 -20M-16 4L18 -10', { stroke: '#ffe04a', strokeWidth: 5 })),
    circle(0, -36, 5, '#ffe04a'),
  );
  return layers(
    partyRoom(width, height),
    rect([0, height * 0.8, width, height * 0.2], 0, downward('#d98a5c', '#b5683f')),
    contactShadow(middle, foot, 130, 0.35),
    at(middle, foot, animal(name, 'calm', { brows: 0.9, mouth: 0.9, smile: 1, look: [0.9, 0.3] }), { scale }),
    cardPart(at(middle + x * scale, foot + y * scale, hat, { turn })),
    at(width * 0.63, height * 0.97 - 88, thing('birthday-cake', 88)),
  );
};
