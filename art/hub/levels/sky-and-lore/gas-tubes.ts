// A glass tube with a little gas in it, and a strong current.
import { lit } from '../../../kit/colour.ts';
import { blurred } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, layers, outward, path, rect } from '../../../kit/svg.ts';
import { modelled } from './modelled.ts';

const glowOf = { helium: '#ff9fb0', neon: '#ff4a1e', argon: '#a86aff', xenon: '#5fa8ff' };
const TUBE = 'M-20 66C-20 30 10 30 10 50S30 74 36 50S58 26 64 50S84 74 90 50S120 30 120 66';

export const gasTube: Draw<[gas: keyof typeof glowOf]> = (w, h, gas) => {
  const colour = glowOf[gas];
  const side = h * 0.9;
  const ends = [-20, 120].map((x) => rect([x - 7, 64, 14, 22], 3, across('#f3f0f7', '#8f88a3')));
  return layers(
    rect([0, 0, w, h], 0, outward({ radius: 0.8 }, '#3a3158', '#17122e')),
    circle(w / 2, h / 2, h * 0.8, outward({}, [0, colour, 0.45], [1, colour, 0])),
    at(
      w / 2 - side / 2,
      h * 0.02,
      layers(
        blurred(
          at(0, 0, path(TUBE, { stroke: colour, strokeWidth: 24, strokeOpacity: 0.7 }), {
            scale: side / 100,
          }),
          5,
          [-side * 0.4, 0, side * 1.8, side],
        ),
        modelled(side, layers(path(TUBE, { stroke: lit(colour, -0.04), strokeWidth: 14 }), ends), {
          canvas: [-34, 18, 168, 72],
          shadow: false,
          outlineColour: '#dfe8ff',
          outline: 1.8,
          shade: 0,
        }),
        at(0, 0, path(TUBE, { stroke: '#ffffff', strokeWidth: 5, strokeOpacity: 0.9 }), {
          scale: side / 100,
        }),
      ),
    ),
  );
};
