// An eye close by; `pupil` is how wide its pupil stands, as a share of the iris.
import { tone } from '../../../kit/colour.ts';
import type { Draw } from '../../../kit/sheet.ts';
import {
  around,
  at,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  outward,
  path,
  rect,
} from '../../../kit/svg.ts';

const EYE = 'M-78 6C-50 -42 -8 -52 24 -46C52 -40 70 -18 80 8C56 34 28 46 -6 44C-38 42 -62 26 -78 6Z';

export interface EyeLook {
  pupil?: number;
  iris?: string;
}

export const eye: Draw<[look: EyeLook]> = (w, h, { pupil = 0.45, iris = '#3f9ad8' }) => {
  const skin = '#f2b98f';
  const radius = 36;
  const threads = Array.from({ length: 40 }, (_, i) => {
    const angle = (i / 40) * 2 * Math.PI;
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    return d`M${radius * pupil * c} ${radius * pupil * s}L${radius * 0.9 * c} ${radius * 0.9 * s}`;
  });
  const lashes = [-64, -44, -20, 6, 32, 56].map(
    (x, i) =>
      d`M${x} ${-12 - 34 * Math.cos((x - 8) / 58)}q${(x - 4) * 0.1} -10 ${(x - 4) * 0.3 + (i - 2.5)} -17`,
  );
  const whole = layers(
    clipped(
      path(EYE, '#000'),
      layers(
        rect([-90, -60, 180, 120], 0, around([0, 0], 90, '#ffffff', [0.6, '#fbf7fb'], '#e3ccd4')),
        circle(
          0,
          -2,
          radius,
          outward({}, tone(iris, 0.12), [0.7, iris], [0.9, tone(iris, -0.15)], tone(iris, -0.3)),
        ),
        at(0, -2, path(threads.join(''), { stroke: tone(iris, 0.2), strokeOpacity: 0.55, strokeWidth: 1.5 })),
        circle(0, -2, radius * pupil, '#150d20'),
        ellipse(-12, -16, 8, 6, { fill: '#fff', fillOpacity: 0.95 }, -30),
        circle(14, 12, 3.4, { fill: '#fff', fillOpacity: 0.8 }),
        path('M-84 0C-50 -46 -8 -56 26 -50C56 -44 76 -18 86 4V-70H-84Z', {
          fill: '#5a2340',
          fillOpacity: 0.2,
        }),
      ),
    ),
    path('M-78 6C-50 -42 -8 -52 24 -46C52 -40 70 -18 80 8', { stroke: '#3b2148', strokeWidth: 7 }),
    path('M80 8C56 34 28 46 -6 44C-38 42 -62 26 -78 6', { stroke: '#a8644e', strokeWidth: 2.4 }),
    path(lashes.join(''), { stroke: '#3b2148', strokeWidth: 4.4 }),
    path('M-74 -26C-46 -64 -2 -70 32 -62C58 -56 76 -36 86 -16', { stroke: '#c98464', strokeWidth: 4 }),
  );
  return layers(
    rect([0, 0, w, h], 0, downward(tone(skin, 0.05), skin, tone(skin, -0.05))),
    path(
      d`M${w * 0.1} ${h * 0.13}Q${w * 0.5} ${-h * 0.1} ${w * 0.93} ${h * 0.15}Q${w * 0.5} ${h * 0.03} ${w * 0.1} ${h * 0.13}Z`,
      {
        fill: '#6b4030',
        stroke: '#6b4030',
        strokeWidth: 5,
      },
    ),
    at(w / 2, h * 0.6, whole, { scale: h / 136 }),
  );
};
