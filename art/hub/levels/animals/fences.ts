// Long necks and short ones behind a fence.
import { animal } from '../../../kit/animals/herd.ts';
import { giraffe } from '../../../kit/animals/hoofed.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, d, downward, layers, path } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const curious = { tail: -1, brows: 0.8, mouth: 0.5, smile: 1, look: [0.3, 0.2] } as const;

/** Each animal stands behind the fence; only the owl sits on it. */
const neighbours = {
  giraffe: () => at(142, 166, giraffe(posed('calm', curious), { neck: 114 }), { scale: 0.58 }),
  swan: () => at(128, 138, animal('swan', 'calm', curious), { scale: 0.74 }),
  flamingo: () => at(136, 142, animal('flamingo', 'calm', curious), { scale: 0.78 }),
  owl: () => at(126, 118, animal('owl', 'calm', curious), { scale: 0.66 }),
};

export const overTheFence: Draw<[name: keyof typeof neighbours]> = (width, height, name) => {
  const top = height * 0.7;
  const boards = Array.from({ length: 8 }, (_, i) => {
    const x = -10 + i * 36;
    return d`M${x} ${height + 8}V${top + 10}L${x + 15} ${top}L${x + 30} ${top + 10}V${height + 8}Z`;
  });
  return layers(
    farHabitat(width, height, 'meadow', name.length),
    neighbours[name](),
    cardPart(
      path(d`M-10 ${top + 20}H${width + 10}V${top + 30}H-10Z`, '#c98b55'),
      path(boards.join(''), downward('#ffd9a0', '#d99a5c')),
    ),
  );
};
