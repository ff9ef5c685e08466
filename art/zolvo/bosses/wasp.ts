// Boss 3, the rocket carrier: a fat wasp with six rockets under its wings.
import { colours, tone } from '../../kit/colour.ts';
import { at, circle, clipped, downward, ellipse, layers, outward, path, rect } from '../../kit/svg.ts';
import { darkSteel, fire, paint } from '../hull.ts';
import { rocket } from '../shots.ts';
import { builder } from './body.ts';

export function wasp(width: number, height: number): string {
  const { middle, both, part, smallPart } = builder(width, height);
  const yellow = '#ffc21a';
  const black = '#3a2c52';
  const wing = (turn: number, reach: number) =>
    at(
      50,
      62,
      ellipse(-reach / 2, 0, reach / 2 + 6, 13, { fill: downward('#f4fdff', '#8fd8ff'), fillOpacity: 0.82 }),
      { turn },
    );
  const body = 'M71 20C98 20 110 44 110 70C110 96 94 118 71 118C48 118 32 96 32 70C32 44 44 20 71 20Z';
  const stripes = [36, 60, 84].map((y) =>
    path(`M20 ${y}Q71 ${y + 16} 122 ${y}V${y + 12}Q71 ${y + 28} 20 ${y + 12}Z`, black),
  );
  // Rockets hang nose down.
  const missile = (x: number, y: number) => at(x, y, rocket(17, 31, 'red'), { turn: 180 });
  const eyeball = layers(
    ellipse(
      50,
      138,
      13,
      16,
      {
        fill: outward({ x: 0.4, y: 0.35, radius: 0.7 }, '#ff8a6a', [0.45, '#d8203a'], '#5a0a2a'),
        stroke: colours.ink,
        strokeWidth: 2,
      },
      14,
    ),
    ellipse(46, 131, 3.8, 5.2, { fill: '#fff', fillOpacity: 0.9 }, 14),
    path('M35 124L62 131', { stroke: colours.ink, strokeWidth: 5 }),
  );
  return layers(
    both(fire(58, 20, 13, -18, '#ffa51f')),
    smallPart(both(rect([49, 13, 18, 14], 4, darkSteel()))),
    part(both(layers(wing(26, 46), wing(-16, 41)))),
    both(path('M14 46L40 58M14 72L40 65', { stroke: '#5ab4e8', strokeWidth: 1.6, strokeOpacity: 0.7 })),
    both(layers(missile(19, 108), missile(36, 116), missile(28, 134))),
    part(path(body, paint(yellow))),
    clipped(path(body, '#000'), layers(stripes)),
    path('M42 58Q44 36 60 28', { stroke: '#fff', strokeOpacity: 0.75, strokeWidth: 4.6 }),
    both(path('M62 158C58 168 52 172 44 171', { stroke: colours.ink, strokeWidth: 3.4 })),
    both(circle(44, 171, 3.6, { fill: yellow, stroke: colours.ink, strokeWidth: 1.8 })),
    part(
      path(
        'M71 108C92 108 104 122 103 138C102 154 88 164 71 164C54 164 40 154 39 138C38 122 50 108 71 108Z',
        paint(tone(yellow, 0.02)),
      ),
    ),
    both(eyeball),
    path('M60 152L66 156L71 152L76 156L82 152', { stroke: colours.ink, strokeWidth: 2.4 }),
    ellipse(middle, 120, 9, 4, { fill: '#fff', fillOpacity: 0.5 }),
  );
}
