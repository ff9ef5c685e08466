// Paint squeezed out of its tube.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { museum } from './grounds.ts';
import { before, modelled } from './modelled.ts';
import { type PaintName, paint } from './paints.ts';

export const paintTube = before<PaintName>(
  museum,
  (size, name) => {
    const colour = paint[name];
    const tube = layers(
      path('M-4 18H12V-4L56 -18V44L12 32V10Z', across('#dfe4ee', '#ffffff', '#aeb8cc')),
      path('M12 -8L92 -20V48L12 34Z', across('#f3f5fa', '#cfd6e4')),
      path('M30 -10.500L72 -17V45L30 37Z', colour),
      path('M36 4L64 0M36 12L64 12', {
        stroke: name === 'white' ? '#a9b1c2' : '#ffffff',
        strokeOpacity: 0.85,
        strokeWidth: 5,
      }),
      rect([90, -22, 8, 72], 2, '#aeb8cc'),
      rect([-2, 4, 15, 18], 2, '#5a5168'),
    );
    const paste = layers(
      path(
        'M4 96C-14 92 -12 76 4 74C-4 64 8 54 16 60C16 50 26 46 30 52L34 62C44 66 44 76 36 80C44 88 36 98 24 96Z',
        across(lit(colour, 0.07), colour, lit(colour, -0.08)),
      ),
      ellipse(12, 68, 7, 3, { fill: '#fff', fillOpacity: 0.55 }, -20),
    );
    return modelled(size, layers(paste, at(24, 44, tube, { turn: -28, scale: 0.86 })), {
      canvas: [-14, -20, 130, 122],
    });
  },
  { size: 0.74, foot: 0.88, middle: 0.4 },
);

/** A mummy who has heard the question, and is offended. */
export const mummy: Draw<[]> = (w, h) => {
  const bands = [-36, -25, 17, 27, 38].map(
    (y, i) => d`M-56 ${y + (i % 2) * 5}Q0 ${y + 9} 56 ${y - (i % 2) * 4}`,
  );
  const head = layers(
    path('M-46 70C-56 40 -52 -48 0 -50C52 -48 56 40 46 70Z', downward('#fff6e2', '#e3cda6')),
    path('M-45 -14Q0 -24 45 -14V16Q0 10 -45 16Z', '#7a4a3a'),
    path(bands.join(''), { stroke: '#c4a878', strokeWidth: 2.6 }),
    path('M38 58q16 4 14 20', { stroke: '#f3e3c4', strokeWidth: 8 }),
  );
  const face = thingFace({ lid: '#c98a5c', mood: 'cross', change: { look: [-1, 0] }, lips: 24 });
  const wrapped = finished(head, { size: 110, box: [-60, -54, 120, 140], outline: 3 });
  return at(w * 0.86, h * 0.72, layers(wrapped, face), { scale: h * 0.0045 });
};
