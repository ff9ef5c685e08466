// Somebody very old, and the cake.
import { thing } from '../../../kit/package-art.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { at, circle, clipped, downward, layers, path } from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

/** Where the party hat sits on each head. */
const hats: Record<string, readonly [x: number, y: number, turn: number]> = {
  shark: [58, 52, -18],
  turtle: [38, 82, -12],
  elephant: [62, 40, -8],
  parrot: [72, 39, -4],
};

const cone = 'M-15 0L0 -36L15 0Q0 6 -15 0Z';

export const birthday = wholeCard((name: string) => {
  const [x, y, turn] = hats[name]!;
  const hat = layers(
    path(cone, downward('#ff6fae', '#d93a86')),
    clipped(path(cone, '#000'), path('M-20 -8L12 -20M-16 4L18 -10', { stroke: '#ffe04a', strokeWidth: 5 })),
    circle(0, -36, 5, '#ffe04a'),
  );
  return layers(
    backdrop(250, 176, 'rays', 5),
    contactShadow(100, 160, 120, 0.3),
    at(9, 14, layers(at(14, 28, thing(name, 132)), cardPart(at(x, y, hat, { turn }))), { scale: 0.92 }),
    at(148, 72, thing('birthday-cake', 96)),
  );
});
