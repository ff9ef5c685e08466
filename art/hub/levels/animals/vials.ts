// An octopus at the doctor's, and the blood sample that was taken.
import { animal } from '../../../kit/animals/herd.ts';
import { tone } from '../../../kit/colour.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const glass = 'M168 12H226V22H220V120C220 138 211 148 197 148C183 148 174 138 174 120V22H168Z';

export const bloodSample: Draw<[colour: string]> = (width, height, colour) =>
  layers(
    farHabitat(width, height, 'water', 2),
    at(84, height * 0.93, animal('octopus', 'scared', { look: [1, 0.1] }), { scale: 0.86 }),
    cardPart(path(glass, '#e6f6fb')),
    clipped(
      path(glass, '#000'),
      layers(
        path('M168 52Q184 46 197 52T228 52V152H168Z', downward(tone(colour, 0.06), tone(colour, -0.08))),
        ellipse(197, 52, 23, 4, tone(colour, 0.14)),
      ),
    ),
    path('M183 32V124', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.6 }),
    // The plaster on the octopus's arm.
    cardPart(at(104, 118, rect([-15, -6, 30, 12], 6, '#ffd9a8'), { turn: -24 })),
  );
