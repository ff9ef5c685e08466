// Light meets glass: a lens of any shape, and a prism that lets one colour through.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, between, circle, d, layers, outward, path, rect } from '../../../kit/svg.ts';
import { outside } from '../places/outdoors.ts';
import { modelled } from './modelled.ts';

const shapes = {
  bulging: 'M50 6Q84 50 50 94Q16 50 50 6Z',
  hollow: 'M26 8H74Q50 50 74 92H26Q50 50 26 8Z',
  flat: 'M41 8H59V92H41Z',
  threeSided: 'M50 12L88 88H12Z',
};

const clear = () => across('#f6fdff', '#bfe9fa', '#7fc3e6');
const shine = { stroke: '#fff', strokeOpacity: 0.9, strokeWidth: 4 };

/** Sunlight falls on a piece of glass from the left; what comes out is for the player to tell. */
export const glassInTheSun: Draw<[shape: keyof typeof shapes]> = (w, h, shape) => {
  const side = h * 0.8;
  const beams = [0.26, 0.38, 0.5, 0.62, 0.74].map((y) => d`M0 ${h * y}H${w * 0.5}`);
  return layers(
    outside('meadow', 3)(w, h),
    circle(0, h / 2, h * 0.62, outward({}, [0, '#fffbe0'], [0.45, '#ffe04a', 0.9], [1, '#ffb31e', 0])),
    path(beams.join(''), { stroke: '#ffe98a', strokeWidth: h * 0.03 }),
    at(w * 0.56 - side / 2, h * 0.1, modelled(side, path(shapes[shape], clear()))),
  );
};

const rainbow = { violet: '#9a48f0', red: '#ff3a3a', green: '#3fe05a', yellow: '#ffe02e' };

/** White light enters a prism, and one colour leaves it. */
export const prism: Draw<[colour: keyof typeof rainbow]> = (w, h, name) => {
  const side = h * 0.72;
  const colour = rainbow[name];
  const beam = (from: string, paint: string, width: number) =>
    path(from, { stroke: paint, strokeWidth: width, strokeLinecap: 'butt' });
  const out = d`M${w * 0.5} ${h * 0.47}L${w * 1.02} ${h * 0.74}`;
  return layers(
    rect([0, 0, w, h], 0, outward({ radius: 0.8 }, '#3a3370', '#14102e')),
    beam(d`M0 ${h * 0.72}L${w * 0.4} ${h * 0.5}`, '#ffffff', h * 0.045),
    beam(out, between([w * 0.5, 0], [w, 0], [0, colour, 0.5], [1, colour, 0.15]), h * 0.2),
    beam(out, lit(colour, 0.03), h * 0.085),
    at(w / 2 - side / 2, h * 0.1, modelled(side, path('M50 6L98 92H2Z', clear()), { shadow: false })),
    path(d`M${w * 0.37} ${h * 0.515}L${w * 0.63} ${h * 0.535}`, {
      stroke: '#ffffff',
      strokeWidth: h * 0.03,
    }),
    path(d`M${w * 0.49} ${h * 0.2}L${w * 0.42} ${h * 0.38}`, shine),
    at(
      w / 2,
      h * 0.645,
      thingFace({ lid: '#bfe9fa', mood: 'glad', change: { look: [0.9, -0.5], mouth: 0.3 }, line: 4.6 }),
      {
        scale: h * 0.0033,
      },
    ),
  );
};
