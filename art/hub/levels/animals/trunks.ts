// Trunks of living trees, for their bark.
import { type Chance, chance } from '../../../kit/random.ts';
import { softPath } from '../../../kit/shapes.ts';
import { across, clipped, d, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

const TRUNK = 'M62 -8C70 60 68 110 46 164H204C182 110 180 60 188 -8Z';

/** An uneven patch about a point. */
function blot(x: number, y: number, [rx, ry]: Point, random: Chance): string {
  const points = Array.from({ length: 8 }, (_, i): Point => {
    const angle = ((i + 0.5) / 8) * 2 * Math.PI;
    const reach = random.between(0.86, 1.14);
    return [x + rx * reach * Math.cos(angle), y + ry * reach * Math.sin(angle)];
  });
  return softPath(points);
}

interface Scales {
  gap: string;
  colours: readonly string[];
  columns: number;
  rows: number;
  /** How much of its place each plate of bark fills, from 0 to 1. */
  filled: number;
}

/** Plates side by side, with cracks between them. */
function scaly({ gap, colours, columns, rows, filled }: Scales): string {
  const random = chance(columns);
  const [w, h] = [160 / columns, 176 / rows];
  const plates = Array.from({ length: columns * (rows + 1) }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const x = 45 + (column + 0.5) * w + random.between(-0.1, 0.1) * w;
    const y = (row + (column % 2) * 0.5) * h - 6;
    const plate = blot(x, y, [(w / 2) * filled, (h / 2) * filled], random);
    return (
      path(plate, random.pick(colours)) +
      path(d`M${x - w * 0.2} ${y - h * 0.3}v${h * 0.5}`, {
        stroke: '#fff',
        strokeWidth: 2,
        strokeOpacity: 0.2,
      })
    );
  });
  return layers(rect([40, -10, 170, 190], 0, gap), plates);
}

const barks = {
  /** The bark of a cork oak: soft, thick and deeply furrowed. */
  corkOak: () =>
    scaly({ gap: '#5f4a3e', colours: ['#c9b494', '#bda584', '#d4c2a4'], columns: 8, rows: 2, filled: 0.98 }),
  birch: () => {
    const random = chance(6);
    const dashes = Array.from(
      { length: 22 },
      () => d`M${random.between(56, 176)} ${random.between(0, 156)}h${random.between(10, 30)}`,
    );
    return layers(
      rect([40, -10, 170, 190], 0, '#fbf8f2'),
      path(dashes.join(''), { stroke: '#4a424c', strokeWidth: 4 }),
      path(
        'M120 26L140 42L120 56L104 42ZM84 92L104 108L86 124L68 108ZM164 104L180 118L166 132L150 116Z',
        '#3b3440',
      ),
    );
  },
  pine: () =>
    scaly({ gap: '#6d3422', colours: ['#e08a4f', '#d0703c', '#f0a568'], columns: 5, rows: 6, filled: 0.9 }),
  plane: () => {
    const random = chance(11);
    const patches = Array.from({ length: 34 }, () =>
      path(
        blot(
          random.between(52, 198),
          random.between(0, 160),
          [random.between(11, 20), random.between(12, 22)],
          random,
        ),
        random.pick(['#dfe3b4', '#8f9c72', '#f6f2d4', '#b8a98a']),
      ),
    );
    return layers(rect([40, -10, 170, 190], 0, '#b3b88a'), patches);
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
          [40, -10, 170, 190],
          0,
          across([0, '#fff', 0.25], [0.4, '#fff', 0], [0.6, '#2a1238', 0], [1, '#2a1238', 0.4]),
        ),
      ),
    ),
  ),
);
