// Long necks that look over a fence.
import { thing } from '../../../kit/package-art.ts';
import { at, downward, layers, path } from '../../../kit/svg.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

/** How large each has to be for its neck to clear the fence, and where it stands. */
const places: Record<string, readonly [size: number, x: number, y: number]> = {
  giraffe: [220, 34, 4],
  swan: [210, 20, -2],
  flamingo: [190, 30, 8],
  owl: [150, 50, 16],
};

export const overTheFence = wholeCard((name: string) => {
  const [size, x, y] = places[name]!;
  const boards = Array.from(
    { length: 7 },
    (_, i) => `M${-4 + i * 38} 190V118L${13 + i * 38} 106L${30 + i * 38} 118V190Z`,
  );
  return layers(
    farOff('meadow', 2),
    at(x, y, thing(name, size)),
    cardPart(path('M-10 136H260V146H-10Z', '#c98b55'), path(boards.join(''), downward('#ffd9a0', '#d99a5c'))),
  );
});
