// Boss 6, the rocket cruiser: a shark with launchers on its fins.
import { colours, tone } from '../../kit/colour.ts';
import { at, layers, mirrored, path, polygon, rect } from '../../kit/svg.ts';
import { darkSteel, fire, paint, steel } from '../hull.ts';
import { rocket } from '../shots.ts';
import { builder, eye } from './body.ts';

export function shark(width: number, height: number): string {
  const { middle, both, part, smallPart } = builder(width, height);
  const blue = '#2f74e0';
  const launcher = layers(rect([8, 84, 19, 26], 4, steel()), rect([7, 82, 21, 8], 3, darkSteel()));
  const jaw = 'M31 150Q56.5 166 82 150Q80 176 56.5 180Q33 176 31 150Z';
  const bite = [0, 1, 2, 3, 4, 5].map((i) => {
    const x = 35 + i * 7.2;
    const top = 153 + 6 * Math.sin(((i + 0.5) / 6) * Math.PI);
    return polygon([
      [x, top - 1],
      [x + 3.6, top + 8.5],
      [x + 7.2, top - 1],
    ]);
  });
  const glare = eye(38, 132, 9, { iris: '#ffd21f', lid: tone(blue, -0.08), frown: 24 });
  return layers(
    fire(middle, 22, 16, -20),
    part(both(path('M52 34C40 24 24 16 10 16C14 28 26 40 50 46Z', paint(tone(blue, -0.04))))),
    smallPart(rect([47, 16, 19, 16], 4, darkSteel())),
    both(at(25.5, 134, rocket(16, 30, 'blue'), { turn: 180 })),
    part(both(path('M40 58C22 60 7 76 3 100C14 103 28 102 42 96Z', paint(tone(blue, -0.03))))),
    both(path('M10 90Q16 74 30 68', { stroke: '#fff', strokeOpacity: 0.55, strokeWidth: 3 })),
    smallPart(both(launcher)),
    part(
      path(
        'M56.5 26C68 34 76 58 81 90C86 114 90 138 87 160C82 178 70 188 56.5 188C43 188 31 178 26 160C23 138 27 114 32 90C37 58 45 34 56.5 26Z',
        paint(blue),
      ),
    ),
    path(
      'M26.5 134Q25 148 28 160C33 178 44 186 56.5 186C69 186 80 178 85 160Q88 148 86.5 134Q80 147 56.5 148Q33 147 26.5 134Z',
      { fill: '#e8f4ff', fillOpacity: 0.95 },
    ),
    smallPart(path('M56.5 52C62 66 64 82 62 100H51C49 82 51 66 56.5 52Z', paint(tone(blue, 0.08)))),
    both(path('M33 108L40 104M32 114L40 111M32 120L41 118', { stroke: tone(blue, -0.2), strokeWidth: 2 })),
    both(path('M36 84Q40 62 49 46', { stroke: '#fff', strokeOpacity: 0.5, strokeWidth: 3.4 })),
    path(jaw, { fill: '#5a0f2e', stroke: colours.ink, strokeWidth: 2.2 }),
    path(bite.join(''), { fill: '#fff', stroke: colours.ink, strokeWidth: 1 }),
    glare + mirrored(width, glare),
  );
}
