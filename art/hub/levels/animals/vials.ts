// A doctor's vial beside a patient from the sea.
import { tone } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, clipped, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

const GLASS = 'M162 26H206V34H202V128C202 146 194 156 184 156C174 156 166 146 166 128V34H162Z';

export const bloodSample = wholeCard((colour: string) =>
  layers(
    farOff('water', 2),
    at(8, 24, thing('octopus', 136)),
    cardPart(path(GLASS, '#e6f6fb')),
    clipped(
      path(GLASS, '#000'),
      layers(
        path('M160 66Q174 60 184 66T210 66V160H160Z', downward(tone(colour, 0.06), tone(colour, -0.08))),
        ellipse(184, 66, 18, 3.4, tone(colour, 0.14)),
      ),
    ),
    path('M172 42V132', { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.6 }),
  ),
);
