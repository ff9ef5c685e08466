// Paint squeezed out of its tube.
import { lit } from '../../../kit/colour.ts';
import { across, at, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { raysOn } from './grounds.ts';
import { before, modelled } from './modelled.ts';
import { type PaintName, paint } from './paints.ts';

export const paintTube = before<PaintName>(
  raysOn('#e08a3a'),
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
  { size: 0.78, foot: 0.9, middle: 0.48 },
);
