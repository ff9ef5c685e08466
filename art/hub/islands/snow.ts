// Snow, firs and an igloo. One penguin is always cold.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { flatThing } from '../../kit/package-art.ts';
import { chance } from '../../kit/random.ts';
import { contactShadow, hill, mountain, shore } from '../../kit/scenery/land.ts';
import { fir } from '../../kit/scenery/plants.ts';
import { sea, wake } from '../../kit/scenery/sea.ts';
import { cloud, sky, sun } from '../../kit/scenery/sky.ts';
import { at, between, circle, clipped, d, downward, layers, path } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

const snowdrift = { colour: '#f6fbff', side: '#8fc9ea', shallows: '#c4f6ff' };

export function snow(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#4a9fe8'], [0.25, '#9fd6f8'], [0.41, '#fdeef2']),
    sun(400, 120, 30, { reach: 620, rays: 0.3 }),
    cloud(-40, 80, 190, 5, { foot: '#cfe6f7' }),
    cloud(330, 210, 130, 9, { foot: '#dcebf8', opacity: 0.8 }),
    mountain(476, 392, 190, 104, '#b7cbe6', { snow: 0.5, seed: 3 }),
    sea([0, 390, width, height - 390], { far: '#8fdcee', near: '#2273b3' }),
    inView(
      shore(226, 474, 420, { depth: 122, thickness: 15, ...snowdrift, seed: 2 }),
      mountain(250, 452, 270, 262, '#8fa6d0', { snow: 0.52, seed: 5, lean: -0.06 }),
      mountain(134, 456, 180, 150, '#9db2d8', { snow: 0.55, seed: 8 }),
      hill(330, 462, 190, 52, '#eaf5ff'),
      hill(120, 466, 190, 44, '#f2f9ff'),
      [70, 108, 352, 392].map((x, i) =>
        fir(x, 468 + (i % 2) * 6, 118 - i * 9, { colour: '#3b8f86', snow: true }),
      ),
      fir(316, 460, 84, { colour: '#4fa297', snow: true }),
      igloo(206, 492, 112),
      contactShadow(321, 492, 44, 0.2),
      at(288, 430, flatThing('snowman-without-snow', 66)),
    ),
    floe(176, 906, 200),
    floe(440, 850, 96),
    floe(24, 806, 70),
    chillyPenguin(112, 786, 122),
    flakes(width, height),
  );
}

function igloo(x: number, y: number, width: number): string {
  const half = width / 2;
  const dome = d`M${x - half} ${y}C${x - half} ${y - width * 0.66} ${x + half} ${y - width * 0.66} ${x + half} ${y}Q${x} ${y + width * 0.1} ${x - half} ${y}Z`;
  const rows = [0.16, 0.3, 0.42].map((up, row) => {
    const reach = half * Math.sqrt(1 - (up / 0.5) ** 2);
    const joints = [-0.7, -0.35, 0, 0.35, 0.7].map((side) => {
      const px = x + (side + (row % 2) * 0.17) * reach;
      return d`M${px} ${y - width * up + width * 0.03}q${side * 3} ${width * 0.07} ${side * 4} ${width * 0.12}`;
    });
    return d`M${x - reach} ${y - width * up}Q${x} ${y - width * up + width * 0.09} ${x + reach} ${y - width * up}${joints.join('')}`;
  });
  const gate = (grow: number) => {
    const r = width * 0.15 + grow;
    return d`M${x - r} ${y + width * 0.06}V${y - width * 0.1}A${r} ${r} 0 0 1 ${x + r} ${y - width * 0.1}V${y + width * 0.06}Z`;
  };
  const fill = between([x - half, y - width * 0.5], [x + half, y], '#ffffff', [0.5, '#dcefff'], '#9cc7ea');
  return layers(
    contactShadow(x, y + 4, width * 1.2, 0.2),
    path(dome, fill),
    clipped(
      path(dome, '#000'),
      path(rows.join(''), { stroke: '#8dbbe2', strokeOpacity: 0.7, strokeWidth: 1.8 }),
    ),
    path(gate(width * 0.07), downward('#ffffff', '#b5d8f2')),
    path(gate(0), downward('#3d5f99', '#6d93c9')),
  );
}

function floe(x: number, y: number, width: number): string {
  const top = d`M${x - width * 0.5} ${y}L${x - width * 0.32} ${y - width * 0.13}L${x + width * 0.1} ${y - width * 0.17}L${x + width * 0.44} ${y - width * 0.09}L${x + width * 0.5} ${y + width * 0.02}L${x + width * 0.2} ${y + width * 0.1}L${x - width * 0.24} ${y + width * 0.09}Z`;
  const hull = { fill: '#7fc0e6', stroke: '#7fc0e6', strokeWidth: 7 };
  return layers(
    wake(x, y + width * 0.08, width * 0.98),
    at(0, width * 0.07, path(top, hull)),
    path(top, { fill: downward('#ffffff', '#e0f2ff'), stroke: '#f4fbff', strokeWidth: 6 }),
  );
}

function chillyPenguin(x: number, y: number, size: number): string {
  const { red } = colours;
  const scale = size / 158;
  const scarf = layers(
    path('M8 -50L12 -22L26 -25L21 -52Z', lit(red, -0.06)),
    path('M10 -36L23 -39M11 -28L25 -31', { stroke: '#fff4e0', strokeWidth: 4 }),
    path('M-29 -65Q0 -50 29 -65L30 -51Q0 -35 -30 -51Z', red),
    path('M-16 -59L-17 -45M0 -56V-42M16 -59L17 -45', { stroke: '#fff4e0', strokeWidth: 4 }),
  );
  const [middle, foot] = [x + size * 0.48, y + size * 0.96];
  return layers(
    contactShadow(middle, foot, size * 0.6),
    animalAt(middle, foot, scale, 'penguin', 'calm'),
    at(middle, foot, finished(scarf, { size: 90, box: [-32, -68, 64, 50], shadow: false }), { scale }),
  );
}

function flakes(width: number, height: number): string {
  const random = chance(12);
  return layers(
    Array.from({ length: 46 }, () =>
      circle(random() * width, random() * height, random.between(1, 3.2), {
        fill: '#fff',
        fillOpacity: 0.85,
      }),
    ),
  );
}
