// Boss 5, the bomber: a pig in flying goggles, with four engines and a belly full of bombs.
import { colours, tone } from '../../kit/colour.ts';
import { at, circle, ellipse, layers, mirrored, path, rect } from '../../kit/svg.ts';
import { darkSteel, fire, paint, steel } from '../hull.ts';
import { bomb } from '../shots.ts';
import { builder, eye } from './body.ts';

export function pig(width: number, height: number): string {
  const { middle, both, part, smallPart } = builder(width, height);
  const pink = '#ff7fa8';
  const hull = '#7a6fb8';
  const engine = (x: number, y: number) =>
    layers(rect([x - 8, y, 16, 40], 7, steel()), rect([x - 7, y - 4, 14, 9], 3, darkSteel()));
  const goggle = layers(
    circle(60, 136, 16, { fill: '#a8622a', stroke: colours.ink, strokeWidth: 2.2 }),
    eye(60, 136, 11.5, { iris: '#2fa8ff', lid: tone(pink, -0.1), frown: 18, white: '#e8fbff' }),
    path('M53 130Q55 126 59 126', { stroke: '#fff', strokeWidth: 2 }),
  );
  return layers(
    both(layers(fire(20, 62, 10, -16), fire(47, 48, 11, -18))),
    part(both(path('M74 12L44 18Q38 22 41 30L74 34Z', paint(hull)))),
    both(layers(at(3, 101, bomb(22, 22, 'green')), at(21, 112, bomb(22, 22, 'green')))),
    part(both(path('M70 58L16 74Q4 80 4 94Q4 108 14 110L72 112Z', paint(hull)))),
    both(path('M12 90Q14 82 24 79L52 71', { stroke: '#fff', strokeOpacity: 0.6, strokeWidth: 3.4 })),
    both(path('M9 100L36 102', { stroke: pink, strokeWidth: 5 })),
    smallPart(both(engine(20, 64) + engine(47, 50))),
    part(
      path(
        'M78.5 8C90 8 96 24 100 48C104 76 104 100 100 116H57C53 100 53 76 57 48C61 24 67 8 78.5 8Z',
        paint(tone(hull, 0.06)),
      ),
    ),
    path('M78.5 14V40', { stroke: pink, strokeWidth: 6 }),
    path('M64 62H93M62 74H95', { stroke: tone(hull, -0.16), strokeWidth: 2 }),
    circle(middle, 90, 9.5, { fill: colours.yellow, stroke: colours.ink, strokeWidth: 1.8 }),
    ellipse(middle, 90.5, 5.6, 4.2, { fill: pink, stroke: colours.ink, strokeWidth: 1.3 }),
    both(circle(76.6, 90.5, 1, colours.ink)),
    part(both(path('M56 112C46 101 36 101 34 108C33 118 38 128 46 134Z', paint(tone(pink, -0.04))))),
    both(path('M50 117C45 110 40 109 39.5 112C39.5 118 42 123 46 126Z', tone(pink, -0.15))),
    part(
      path(
        'M78.5 104C106 104 122 122 121 146C120 170 102 185 78.5 185C55 185 37 170 36 146C35 122 51 104 78.5 104Z',
        paint(pink),
      ),
    ),
    path('M38 128Q78.5 118 119 128', { stroke: colours.ink, strokeWidth: 9 }),
    path('M38 128Q78.5 118 119 128', { stroke: '#8a4c1e', strokeWidth: 5.4 }),
    goggle + mirrored(width, goggle),
    smallPart(ellipse(middle, 160, 19, 13.5, paint(tone(pink, 0.05)))),
    both(ellipse(71.5, 160, 3.6, 5.4, '#7a1f4a')),
    path('M56 177Q78.5 170 101 177', { stroke: '#7a1f4a', strokeWidth: 2.4 }),
    both(path('M62 176L65 167L69 174Z', { fill: '#fffdf0', stroke: colours.ink, strokeWidth: 1.3 })),
    both(ellipse(46, 156, 6, 4, { fill: '#ff4b7a', fillOpacity: 0.5 })),
  );
}
