// Boss 1, the green laser gunboat: a crocodile between two long guns.
import { colours, tone } from '../../kit/colour.ts';
import { circle, ellipse, layers, mirrored, outward, path, polygon, rect } from '../../kit/svg.ts';
import { darkSteel, fire, paint, steel } from '../hull.ts';
import { builder, eye, teeth } from './body.ts';

export function crocodile(width: number, height: number): string {
  const { middle, both, part, smallPart } = builder(width, height);
  const green = '#3fae35';
  const gun = layers(rect([15, 92, 10, 50], 3, steel()), rect([12.5, 132, 15, 10], 3.5, darkSteel()));
  const muzzle = layers(
    circle(20, 146, 12, outward({}, [0, '#a8ff6a', 0.9], [1, '#35e85f', 0])),
    circle(20, 143, 3.6, '#f2ffe6'),
  );
  const scale = (x: number, y: number, size: number) =>
    path(
      polygon([
        [x - size, y - size * 0.7],
        [x, y + size],
        [x + size, y - size * 0.7],
      ]),
      { fill: '#c8f05a', stroke: tone(green, -0.22), strokeWidth: 1.4 },
    );
  return layers(
    both(fire(44, 20, 12, -19, '#35e85f')),
    smallPart(both(rect([35, 13, 17, 16], 4, darkSteel()))),
    both(muzzle),
    smallPart(both(gun)),
    part(
      both(
        path(
          'M46 44C24 40 8 54 6 76C5 92 10 102 20 102C32 102 42 96 48 92Z',
          paint(tone(green, -0.04, 1, 10)),
        ),
      ),
    ),
    both(path('M13 72Q17 56 34 51', { stroke: '#fff', strokeOpacity: 0.55, strokeWidth: 3.4 })),
    both(circle(20, 88, 5, { fill: '#ffc61f', stroke: colours.ink, strokeWidth: 1.6 })),
    part(
      path(
        'M59.5 22C78 22 88 44 88 70C88 92 84 106 80 118H39C35 106 31 92 31 70C31 44 41 22 59.5 22Z',
        paint(green),
      ),
    ),
    [38, 54, 70, 86].map((y, i) => layers(scale(middle, y, 6.5), both(scale(44 - (i % 2), y + 6, 5)))),
    // Teeth stand out on both sides of the snout.
    both(teeth(43, 186, 37, 126, 6, 6)),
    part(
      path(
        'M38 108C44 100 75 100 81 108C87 116 86 128 82 140C80 152 80 164 79 174C78 184 70 189 59.5 189C49 189 41 184 40 174C39 164 39 152 37 140C33 128 32 116 38 108Z',
        paint(tone(green, 0.04, 1, 4)),
      ),
    ),
    path('M50 138Q59.5 144 69 138M51 150Q59.5 155 68 150M52 161Q59.5 165 67 161', {
      stroke: tone(green, -0.16),
      strokeWidth: 2,
    }),
    both(ellipse(52, 177, 3.4, 2.5, colours.ink, -20)),
    both(path('M44 170Q46 181 55 184', { stroke: '#fff', strokeOpacity: 0.35, strokeWidth: 2 })),
    smallPart(both(circle(44, 117, 12.5, paint(green)))),
    eye(44, 118, 9.5, { iris: '#ffd21f', slit: true, lid: tone(green, -0.06), frown: 22 }),
    mirrored(width, eye(44, 118, 9.5, { iris: '#ffd21f', slit: true, lid: tone(green, -0.06), frown: 22 })),
  );
}
