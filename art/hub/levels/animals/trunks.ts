// Trunks of living trees, for their bark.
import { chance } from '../../../kit/random.ts';
import { across, clipped, d, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

const TRUNK = 'M70 -8C76 60 74 120 62 184H188C176 120 174 60 180 -8Z';

/** Upright cracks of uneven length. */
function cracks(colour: string, count: number, width: number, seed: number): string {
  const random = chance(seed);
  const lines = Array.from({ length: count }, () => {
    const [x, y] = [random.between(66, 184), random.between(-10, 170)];
    return d`M${x} ${y}q${random.between(-6, 6)} ${random.between(8, 14)} ${random.between(-2, 2)} ${random.between(20, 36)}`;
  });
  return path(lines.join(''), { stroke: colour, strokeWidth: width });
}

const barks = {
  corkOak: () =>
    layers(rect([50, -10, 150, 200], 0, '#b3a28c'), cracks('#8a7762', 60, 9, 5), cracks('#5f5145', 60, 4, 3)),
  birch: () => {
    const random = chance(6);
    const dashes = Array.from(
      { length: 22 },
      () => d`M${random.between(66, 176)} ${random.between(0, 176)}h${random.between(10, 30)}`,
    );
    return layers(
      rect([50, -10, 150, 200], 0, '#fbf8f2'),
      path(dashes.join(''), { stroke: '#4a424c', strokeWidth: 4 }),
      path(
        'M120 30L136 44L120 56L108 44ZM88 112L104 126L90 140L76 126ZM160 126L172 136L162 148L150 138Z',
        '#3b3440',
      ),
    );
  },
  pine: () => {
    const random = chance(8);
    const plates = Array.from({ length: 50 }, (_, i) =>
      ellipse(
        72 + (i % 5) * 26 + random.between(-6, 6),
        -4 + Math.floor(i / 5) * 20 + random.between(-4, 4),
        random.between(9, 13),
        random.between(6, 9),
        random.pick(['#e08a4f', '#d0703c', '#f0a568']),
      ),
    );
    return layers(rect([50, -10, 150, 200], 0, '#7d3f26'), plates);
  },
  plane: () => {
    const random = chance(11);
    const patches = Array.from({ length: 40 }, () =>
      ellipse(
        random.between(62, 188),
        random.between(0, 176),
        random.between(8, 18),
        random.between(9, 20),
        random.pick(['#cfd3a0', '#9aa37a', '#f0ecc8', '#b8a98a']),
      ),
    );
    return layers(rect([50, -10, 150, 200], 0, '#b3b88a'), patches);
  },
};

export const trunkOf = wholeCard((tree: keyof typeof barks) =>
  layers(
    farOff('forest', 2),
    cardPart(path(TRUNK, '#a8714a')),
    clipped(
      path(TRUNK, '#000'),
      layers(
        barks[tree](),
        rect(
          [50, -10, 150, 200],
          0,
          across([0, '#fff', 0.25], [0.4, '#fff', 0], [0.6, '#2a1238', 0], [1, '#2a1238', 0.4]),
        ),
      ),
    ),
  ),
);
