// Boss 4, the violet lancer: one eye, two horns, a long lance under its chin, and a cheerful pilot.
import { colours } from '../../kit/colour.ts';
import { circle, downward, ellipse, layers, outward, path, polygon, rect } from '../../kit/svg.ts';
import { darkSteel, fire, paint, steel } from '../hull.ts';
import { builder } from './body.ts';

export function cyclops(width: number, height: number): string {
  const { middle, both, part, smallPart } = builder(width, height);
  const violet = '#8b46e8';
  const pink = '#ff4b8a';
  const horn = path('M40 40C22 36 10 22 11 4C18 15 32 22 52 25Z', steel());
  const arm = layers(
    path('M36 70C18 74 6 88 5 106C4 114 9 117 12 112C16 100 26 92 40 90Z', paint(pink)),
    path('M42 34C24 38 14 52 14 68C20 76 34 80 46 76Z', paint(violet)),
  );
  const lance = layers(
    path(
      polygon([
        [54, 128],
        [74, 128],
        [64, 176],
      ]),
      downward('#f6f2ff', '#b98aff'),
    ),
    rect([49, 120, 30, 11], 4, darkSteel()),
  );
  const smile = 'M42 100Q64 112 86 100Q82 120 64 121Q46 120 42 100Z';
  const fangs = [48, 56, 64, 72, 80].map((x, i) => {
    const top = 103 + [0, 2.4, 3.4, 2.4, 0][i]!;
    return polygon([
      [x - 4, top - 0.6],
      [x, top + 7],
      [x + 4, top - 0.6],
    ]);
  });
  return layers(
    both(fire(48, 16, 12, -15, '#b04bff')),
    part(both(horn)),
    part(both(arm)),
    both(path('M21 60Q25 48 38 42', { stroke: '#fff', strokeOpacity: 0.6, strokeWidth: 3 })),
    both(circle(25, 69, 3, { fill: colours.yellow, stroke: colours.ink, strokeWidth: 1.4 })),
    ellipse(middle, 164, 15, 20, outward({}, [0, '#d68aff', 0.8], [1, '#b04bff', 0])),
    smallPart(lance),
    path('M64 132V168', { stroke: '#fff', strokeWidth: 2.4, strokeOpacity: 0.8 }),
    part(
      path(
        'M64 16C94 16 102 42 101 72C100 102 84 127 64 128C44 127 28 102 27 72C26 42 34 16 64 16Z',
        paint(violet),
      ),
    ),
    smallPart(
      path(
        'M64 8C84 8 91 23 90 38Q64 48 38 38C37 23 44 8 64 8Z',
        downward('#e6ffd0', [0.5, '#8ee85a'], '#2f9a4a'),
      ),
    ),
    path('M45 28Q48 15 60 12.5', { stroke: '#fff', strokeOpacity: 0.85, strokeWidth: 3.6 }),
    both(layers(circle(57, 29, 3.7, '#1d4a2a'), circle(56, 27.8, 1.3, '#fff'))),
    path('M60 36Q64 39 68 36', { stroke: '#1d4a2a', strokeWidth: 1.8 }),
    circle(middle, 73, 37, outward({}, [0, '#ffd23b', 0.7], [1, '#ff5a1a', 0])),
    smallPart(circle(middle, 73, 23.5, steel())),
    circle(middle, 73, 17.5, {
      fill: outward(
        { x: 0.42, y: 0.38, radius: 0.6 },
        '#fff',
        [0.28, '#fff3a0'],
        [0.6, '#ffd23b'],
        '#ff7a1a',
      ),
      stroke: colours.ink,
      strokeWidth: 2.4,
    }),
    ellipse(middle, 75, 4.4, 12, '#2a0d2e'),
    circle(57, 66, 3.8, '#fff'),
    both(path('M34 47L60 59', { stroke: colours.ink, strokeWidth: 9 })),
    both(path('M34 47L60 59', { stroke: pink, strokeWidth: 5.4 })),
    path(smile, { fill: '#3a0f3e', stroke: colours.ink, strokeWidth: 2 }),
    path(fangs.join(''), '#fff'),
  );
}
