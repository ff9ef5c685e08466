// A wreck on a pirates' beach, and an octopus who has found their treasure.
import { animalAt } from '../../kit/animals/herd.ts';
import { lit } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { flatThing, thing } from '../../kit/package-art.ts';
import { boulder, contactShadow, hill, lawn, shore, strand } from '../../kit/scenery/land.ts';
import { bush, palm, tuft } from '../../kit/scenery/plants.ts';
import { sea, wake } from '../../kit/scenery/sea.ts';
import { cloud, gulls, sky, sun } from '../../kit/scenery/sky.ts';
import { across, at, circle, clipped, d, downward, ellipse, layers, path } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function pirates(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#1f7fcf'], [0.2, '#58bbe6'], [0.41, '#ffedc9']),
    sun(86, 140, 38, { reach: 740, rays: 0.35 }),
    cloud(320, 58, 200, 4, { foot: '#cfe3ea' }),
    cloud(-70, 260, 150, 5, { foot: '#ece6d6', opacity: 0.85 }),
    gulls([
      [150, 96, 26],
      [396, 216, 24],
      [424, 200, 18],
    ]),
    hill(484, 392, 150, 62, '#a4c9c9'),
    hill(534, 392, 110, 36, '#95bfc2'),
    sea([0, 390, width, height - 390], { far: '#56cfd9', near: '#0d6ea6' }),
    inView(
      shore(226, 478, 428, { depth: 118, seed: 9 }),
      hill(110, 446, 170, 110, '#5cb860'),
      bush(60, 456, 90, '#3f9f55', { seed: 3 }),
      bush(156, 454, 100, '#4bae55', { seed: 7 }),
      lawn(120, 462, 200, '#84cf48', { depth: 52, seed: 6 }),
      palm(72, 474, 190, { lean: -0.14, seed: 4 }),
      palm(128, 470, 150, { lean: 0.2, seed: 7 }),
      wreck(268, 486),
      boulder(386, 500, 50, 34, '#a8989a', 5),
      boulder(146, 496, 34, 22, '#b9a7a2', 3),
      tuft(176, 490, 18, '#6fbf4a', 2),
    ),
    fin(378, 634),
    strand(width, height, 900, 842, { seed: 2 }),
    newOwner(150, 786),
  );
}

function wreck(x: number, y: number): string {
  const wood = '#a86c42';
  const hull = d`M-128 -62C-112 -34 -106 -12 -96 6H78C104 -6 124 -44 132 -86L104 -78C96 -66 86 -60 70 -58L-76 -50Z`;
  const boards = [-44, -30, -15, 0].map((level) => d`M-130 ${level - 6}Q0 ${level + 12} 132 ${level - 22}`);
  const hole = d`M-20 -36L2 -42L12 -34L34 -36L40 -16L30 -8L34 4H-22L-30 -10L-22 -20Z`;
  const body = layers(
    path(hull, downward(lit(wood, 0.07), lit(wood, -0.08))),
    clipped(
      path(hull, '#000'),
      layers(
        path(boards.join(''), { stroke: lit(wood, -0.15), strokeWidth: 2.4 }),
        path(hole, '#4a2c34'),
        path('M-6 -40V6M10 -38V6M26 -38V6', { stroke: lit(wood, -0.08), strokeWidth: 5 }),
      ),
    ),
    path('M-130 -64L-76 -53L70 -61C86 -63 96 -69 104 -81L134 -90', {
      stroke: lit(wood, 0.1),
      strokeWidth: 8,
    }),
    [-78, 62, 92].map((px, i) =>
      layers(circle(px, -28 - i * 5, 8, lit(wood, -0.16)), circle(px, -28 - i * 5, 5, '#ffd86a')),
    ),
  );
  const sail = d`M-54 -196Q-4 -180 46 -200Q38 -150 52 -98L34 -106L22 -92L8 -108L-8 -90L-22 -106L-40 -94Q-64 -150 -54 -196Z`;
  const rigging = layers(
    path('M0 -52V-246', { stroke: lit(wood, -0.08), strokeWidth: 9 }),
    path('M-2 -52V-246', { stroke: lit(wood, 0.06), strokeWidth: 3 }),
    path('M0 -238L-120 -62M0 -238L110 -84', { stroke: '#6b4a3a', strokeOpacity: 0.7, strokeWidth: 1.8 }),
    path(sail, across('#fffaf0', [0.5, '#f3e3cf'], '#d9c0ae')),
    path('M-44 -150Q0 -136 44 -152M-46 -172Q0 -158 44 -176', { stroke: '#cbb09c', strokeWidth: 1.6 }),
    at(-24, -172, flatThing('skull', 48)),
    path('M-62 -197Q0 -184 56 -201', { stroke: lit(wood, -0.1), strokeWidth: 7 }),
    path(
      'M3 -244Q26 -254 46 -240Q60 -232 74 -240L66 -226L72 -212Q54 -206 40 -214Q24 -222 3 -214Z',
      '#3f3a5c',
    ),
    at(20, -246, flatThing('skull-and-crossbones', 26)),
  );
  const parrot = animalAt(-92, -62, 0.32, 'parrot', 'glad');
  const ship = at(x, y, layers(rigging, body, parrot), { turn: -7 });
  return layers(
    contactShadow(x + 4, y + 6, 250, 0.35),
    ship,
    ellipse(x, y + 14, 122, 13, '#f6d48f'),
    ellipse(x - 40, y + 10, 50, 8, '#ffe3a2'),
  );
}

function fin(x: number, y: number): string {
  const back = d`M${x - 20} ${y}Q${x - 4} ${y - 26} ${x + 20} ${y - 32}Q${x + 8} ${y - 14} ${x + 16} ${y}Z`;
  return layers(wake(x, y, 60), path(back, downward('#8fa3bd', '#5c7396')));
}

/** An octopus in a top hat beside his chest. */
function newOwner(x: number, y: number): string {
  const hat = finished(flatThing('top-hat', 52), { size: 60, box: [0, 0, 52, 52], shadow: false });
  return layers(
    contactShadow(x + 128, y + 146, 110),
    at(x + 76, y + 44, thing('treasure-chest', 104, { shadow: false })),
    contactShadow(x + 20, y + 138, 110),
    animalAt(x + 16, y + 140, 0.76, 'octopus', 'glad'),
    at(x - 8, y - 8, hat, { turn: 6 }),
  );
}
