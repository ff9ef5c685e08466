// Before the pyramids, the last of which is still being built.
import { thing } from '../../../kit/package-art.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { sky, sun } from '../../../kit/scenery/sky.ts';
import { at, d, layers, path } from '../../../kit/svg.ts';
import { wholeCard } from './specimen.ts';

const pyramid = (x: number, foot: number, half: number, top: number, cut = 0) => {
  const courses = Array.from(
    { length: 7 },
    (_, i) => d`M${x - half * ((i + 1) / 8)} ${top + ((foot - top) * (i + 1)) / 8}h${half * ((i + 1) / 4)}`,
  );
  const flat = half * cut;
  const peak = top + (foot - top) * cut;
  return layers(
    path(d`M${x - half} ${foot}L${x - flat} ${peak}H${x + flat}L${x + half} ${foot}Z`, '#f2c672'),
    path(
      d`M${x + half * 0.24} ${foot}L${x + flat * 0.4} ${peak}H${x + flat}L${x + half} ${foot}Z`,
      '#cf9446',
    ),
    path(courses.slice(Math.round(cut * 8)).join(''), {
      stroke: '#b37a34',
      strokeWidth: 1.6,
      strokeOpacity: 0.6,
    }),
  );
};

export const beforeThePyramids = wholeCard((name: string) =>
  layers(
    sky(250, 176, [0, '#4fb8ef'], [0.7, '#ffeec2']),
    sun(214, 30, 11, { reach: 230, rays: 0.26 }),
    pyramid(58, 116, 66, 26),
    pyramid(200, 116, 56, 44, 0.45),
    downs(250, 114, 180, 4, ['#ffd98a', '#e0a050'], { seed: 3, hills: 4 }),
    contactShadow(125, 162, 110, 0.35),
    at(62, 40, thing(name, 126)),
  ),
);
