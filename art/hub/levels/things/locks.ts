// A lock cut open, and a key on its way in.
import { circle, d, downward, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

export interface Fit {
  /** How far each tooth of the key reaches up, and how deep the lock is cut for it. */
  key: readonly number[];
  lock: readonly number[];
}

const [LEFT, STEP, DEPTH] = [-28, 22, 11];

/** The toothed edge from left to right; a height of nothing lies at `base`. */
const edge = (heights: readonly number[], base: number): string =>
  heights
    .map((height, i) => d`L${LEFT + i * STEP + 3} ${base - height * DEPTH}H${LEFT + (i + 1) * STEP - 3}`)
    .join('');

export function keyAndLock({ key, lock }: Fit): string {
  const right = LEFT + key.length * STEP;
  const [cut, back] = [4, 48];
  const body = d`V-52Q${right + 16} -60 ${right + 8} -60H${LEFT - 8}Q${LEFT - 16} -60 ${LEFT - 16} -52V${cut}Z`;
  return layers(
    glossy(
      layers(
        path('M-10 -58A26 20 0 0 1 42 -58', { stroke: '#a9b4c8', strokeWidth: 11 }),
        path(
          d`M${LEFT} ${cut}${edge(lock, cut)}L${right} ${cut}H${right + 16}${body}`,
          downward('#ffe27a', '#e0962a'),
        ),
      ),
    ),
    glossy(
      layers(
        circle(-76, 57, 17, { stroke: '#98a3b8', strokeWidth: 11 }),
        path(
          d`M${LEFT - 32} 68V${back}H${LEFT}${edge(key, back)}L${right} ${back}H${right + 8}L${right + 16} 58L${right + 8} 68Z`,
          downward('#e8edf5', '#98a3b8'),
        ),
      ),
    ),
  );
}
