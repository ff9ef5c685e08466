// Nests seen from above, with their eggs.
import { chance } from '../../../kit/random.ts';
import { at, clipped, d, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { cardPart, farOff, part, wholeCard } from './specimen.ts';

/** A nest of twigs, 150 wide, its hollow about (125, 92). */
function nest(): string {
  const random = chance(12);
  const twigs = Array.from({ length: 90 }, (_, i) => {
    const angle = random() * 2 * Math.PI;
    const [rx, ry] = [random.between(58, 84), random.between(46, 66)];
    const [x, y] = [125 + rx * Math.cos(angle), 92 + ry * Math.sin(angle)];
    const turn = angle + Math.PI / 2 + random.between(-0.4, 0.4);
    return path(
      d`M${x - 15 * Math.cos(turn)} ${y - 12 * Math.sin(turn)}L${x + 15 * Math.cos(turn)} ${y + 12 * Math.sin(turn)}`,
      {
        stroke: ['#8a5a3c', '#b5814f', '#6d4330', '#d1a066'][i % 4],
        strokeWidth: 4,
      },
    );
  });
  return layers(
    cardPart(ellipse(125, 92, 78, 62, '#7d5136'), ...twigs),
    ellipse(125, 92, 54, 42, outward({}, '#5a3a2a', [1, '#7a5038'])),
  );
}

/** Outline of an egg about (50, 50). */
const EGG = 'M50 31C61 31 66 46 66 54C66 64 59 70 50 70C41 70 34 64 34 54C34 46 39 31 50 31Z';

function egg(x: number, y: number, turn: number, seed: number, grown = 1): string {
  const random = chance(seed);
  const specks = Array.from({ length: 12 }, () =>
    ellipse(
      random.between(37, 63),
      random.between(34, 67),
      random.between(0.8, 2),
      random.between(0.7, 1.5),
      '#5d4638',
    ),
  );
  return at(
    x,
    y,
    at(
      -50 * grown,
      -50 * grown,
      layers(
        part(path(EGG, downward('#bfe9e4', '#7fc3c4'))),
        clipped(path(EGG, '#000'), layers(specks)),
        ellipse(45, 42, 3.4, 5.6, { fill: '#fff', fillOpacity: 0.6 }, 20),
      ),
      { scale: grown },
    ),
    { turn },
  );
}

/** The turn of each of the four eggs. In the clutch `guest`, the second egg is a cuckoo's, and larger. */
const clutches = {
  own: [-12, 20, 170, 200],
  turned: [30, -30, 150, 215],
  other: [-40, 44, 190, 160],
  guest: [-12, 24, 176, 200],
};

export const clutch = wholeCard((name: keyof typeof clutches) =>
  layers(
    farOff('forest', 3),
    nest(),
    clutches[name].map((turn, i) => {
      const grown = name === 'guest' && i === 1 ? 1.6 : 1.16;
      return egg([102, 148, 104, 148][i]!, [72, 74, 110, 112][i]!, turn, i + 4, grown);
    }),
  ),
);
