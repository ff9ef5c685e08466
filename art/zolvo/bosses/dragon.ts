// Boss 2, the flame-thrower: a dragon's head with short wings and a burner in its jaws.
import { colours, tone } from '../../kit/colour.ts';
import { circle, downward, ellipse, layers, outward, path, rect } from '../../kit/svg.ts';
import { darkSteel, fire, paint, steel } from '../hull.ts';
import { builder, eye, teeth } from './body.ts';

export function dragon(width: number, height: number): string {
  const { middle, both, part, smallPart } = builder(width, height);
  const red = '#e8352a';
  const wing = path(
    'M40 54C28 42 14 40 4 48C8 54 9 60 7 68C13 67 17 70 19 77C24 74 29 76 32 82L44 78Z',
    downward('#ffb02a', '#e8590c'),
  );
  const horn = path(
    'M38 42C24 38 15 24 17 6C25 17 37 22 50 26Z',
    downward('#fff6dc', [0.5, '#e6cfa4'], '#a8865c'),
  );
  const nozzle = layers(path('M49 126H76L80 140H45Z', steel()), rect([43, 136, 39, 8], 3, darkSteel()));
  const angry = { iris: '#ffe01f', slit: true, lid: tone(red, -0.1), frown: 24 };
  return layers(
    both(fire(49, 18, 14, -17, '#ff7a1a')),
    smallPart(both(rect([40, 12, 18, 14], 4, darkSteel()))),
    part(both(wing)),
    both(path('M40 60L12 52M42 68L18 70', { stroke: '#a8340c', strokeWidth: 2 })),
    part(both(horn)),
    both(path('M26 24L33 21M31 32L40 26', { stroke: '#a8865c', strokeWidth: 2 })),
    ellipse(middle, 143, 24, 10, outward({}, [0, '#fff3a0'], [0.4, '#ff9d2a', 0.8], [1, '#ff5a1a', 0])),
    smallPart(nozzle),
    part(
      path(
        'M62.5 20C88 20 102 38 101 60C100 74 94 82 90 92C88 104 90 112 86 121C81 130 74 132 62.5 132C51 132 44 130 39 121C35 112 37 104 35 92C31 82 25 74 24 60C23 38 37 20 62.5 20Z',
        paint(red),
      ),
    ),
    path('M62.5 24L71 40L62.5 58L54 40Z', {
      fill: downward('#ffd23b', '#ff8a1f'),
      stroke: tone(red, -0.2),
      strokeWidth: 1.8,
    }),
    both(path('M33 50Q36 34 50 28', { stroke: '#fff', strokeOpacity: 0.6, strokeWidth: 3.6 })),
    both(path('M44 36L38 46L48 46Z', { fill: '#ffb02a', stroke: tone(red, -0.2), strokeWidth: 1.4 })),
    part(
      path(
        'M62.5 84C78 84 88 94 88 106C88 118 78 124 62.5 124C47 124 37 118 37 106C37 94 47 84 62.5 84Z',
        paint(tone(red, 0.05, 1, 8)),
      ),
    ),
    both(layers(ellipse(52, 98, 6, 4.6, '#4a0a1a', -18), ellipse(52, 99.2, 3.4, 2.4, '#ff9d2a', -18))),
    path('M42 111Q62.5 121 83 111', { stroke: colours.ink, strokeWidth: 2.4 }),
    teeth(80, 112.5, 45, 112.5, 6, -6),
    eye(44, 68, 11.5, angry),
    both('') + eye(width - 44, 68, 11.5, { ...angry, frown: -24 }),
    both(circle(32, 84, 2.6, '#ffb02a')),
  );
}
