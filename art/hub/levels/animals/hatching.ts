// Somebody looks out of an egg that has just cracked.
import { thing } from '../../../kit/package-art.ts';
import { at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { before, moulded, part } from './specimen.ts';

const bowl = 'M16 64L26 56L34 65L42 57L50 66L58 57L66 65L74 56L84 64C84 85 70 98 50 98C30 98 16 85 16 64Z';
const cap = 'M-20 7C-19 -10 -10 -19 0 -19C10 -19 19 -10 20 7L13 1L6 9L0 1L-6 9L-13 1Z';

/** Where the cap of the shell sits on each head. */
const caps: Record<string, readonly [x: number, y: number, turn: number]> = {
  'dog-face': [50, 10, -6],
  'front-facing-baby-chick': [50, 12, -6],
  turtle: [30, 30, -14],
  snake: [37, 12, -8],
  penguin: [44, 12, -8],
};

export const hatching = before('meadow', (name: string) => {
  const [x, y, turn] = caps[name]!;
  const shell = downward('#fffdf3', [0.6, '#f8ead0'], '#e0c39a');
  return layers(
    part(ellipse(50, 63, 33, 9, '#b98f66')),
    at(16, 6, thing(name, 68, { shadow: false })),
    moulded(path(bowl, shell)),
    at(x, y, at(-50, -50, part(at(50, 50, path(cap, shell)))), { turn }),
  );
});
