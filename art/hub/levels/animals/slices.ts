// Fruits cut across.
import { thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { at, circle, clipped, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded } from './specimen.ts';

const disc = (radius: number, fill: string) => circle(50, 54, radius, fill);

/** Seeds sown evenly over a ring about the middle. */
function sown(
  count: number,
  near: number,
  far: number,
  seed: (x: number, y: number, turn: number) => string,
): string[] {
  const random = chance(count);
  return Array.from({ length: count }, (_, i) => {
    const angle = i * 2.4;
    const reach = near + (far - near) * Math.sqrt((i + 0.5) / count) + random.between(-1, 1);
    return seed(50 + reach * Math.cos(angle), 54 + reach * Math.sin(angle), (angle * 180) / Math.PI);
  });
}

const slices = {
  /** A fig, cut lengthwise: otherwise nobody would know its shape. */
  fig: () => {
    const drop = 'M50 4C55 20 92 36 92 66C92 88 73 99 50 99C27 99 8 88 8 66C8 36 45 20 50 4Z';
    const inner = (share: number, fill: string) =>
      at(50 - 50 * share, 62 - 62 * share, path(drop, fill), { scale: share });
    return layers(
      moulded(path(drop, '#6b3a72')),
      inner(0.88, '#fff3e0'),
      inner(0.7, '#e0485a'),
      at(0, 9, layers(sown(40, 5, 25, (x, y, turn) => ellipse(x, y, 2.6, 1.5, '#ffe3a8', turn)))),
      ellipse(50, 64, 5, 9, '#f9a98a'),
    );
  },
  passionFruit: () =>
    layers(
      moulded(disc(44, '#5a2f5e')),
      disc(39, '#fbe6ea'),
      disc(31, outward({}, '#ffdf3a', '#f5a41e')),
      sown(19, 5, 25, (x, y, turn) =>
        layers(
          ellipse(x, y, 5.4, 3.8, { fill: '#ffc21e', stroke: '#e08a14', strokeWidth: 0.8 }, turn),
          ellipse(x, y, 3.4, 2.2, '#2f2330', turn),
        ),
      ),
    ),
  dragonFruit: () =>
    layers(
      moulded(
        disc(42, '#f0468a'),
        ...[20, 80, 140, 200, 260, 320].map((turn) => at(50, 54, ellipse(0, -43, 7, 9, '#7cc83f'), { turn })),
      ),
      disc(37, '#ff8ab8'),
      disc(34, '#ffffff'),
      sown(74, 0, 31, (x, y, turn) => ellipse(x, y, 1.5, 1, '#2f2a38', turn)),
    ),
  pomegranate: () => {
    const chambers = [0, 60, 120, 180, 240, 300].map((turn) =>
      at(
        50,
        54,
        layers(
          [
            [0, -14, 5],
            [-7, -23, 5.4],
            [7, -23, 5.4],
            [-11, -32, 4.6],
            [0, -32, 5.6],
            [11, -32, 4.6],
          ].map(([x, y, r]) =>
            layers(
              ellipse(x!, y!, r!, r! * 1.1, outward({ x: 0.4, y: 0.3, radius: 0.8 }, '#ff8a94', '#c71f3c')),
            ),
          ),
        ),
        { turn },
      ),
    );
    return layers(
      moulded(disc(44, '#d63a3f')),
      disc(40, '#ffeec4'),
      clipped(disc(39, '#000'), layers(chambers)),
    );
  },
};

export const slice = seenIn('familyTable', (name: keyof typeof slices) => slices[name](), { plate: true });

/** A whole fruit on a plate. */
export const onAPlate = seenIn('gardenTable', (fruit: string) => thing(fruit, 100, { shadow: false }), {
  plate: true,
});
