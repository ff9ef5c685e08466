// A forest of toadstools with people living in them. The snail brings the mail.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours } from '../../kit/colour.ts';
import { thing } from '../../kit/package-art.ts';
import { chance } from '../../kit/random.ts';
import { archedWindow } from '../../kit/scenery/buildings.ts';
import { contactShadow, hill, lawn, shore, strand, trail } from '../../kit/scenery/land.ts';
import { bush, fir, flower, toadstool, tuft } from '../../kit/scenery/plants.ts';
import { sea } from '../../kit/scenery/sea.ts';
import { cloud, glow, sky, sun } from '../../kit/scenery/sky.ts';
import { at, circle, layers, rect } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function mushrooms(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#5b6fe0'], [0.2, '#a9a4f4'], [0.41, '#ffe3ee']),
    sun(402, 130, 34, { reach: 680, colour: '#ffeec9', halo: '#ffd0b8', rays: 0.34 }),
    cloud(-40, 90, 180, 9, { foot: '#d9c9f4' }),
    cloud(400, 240, 150, 5, { foot: '#f0d3ee', opacity: 0.85 }),
    hill(484, 392, 170, 54, '#b9b3e6'),
    sea([0, 390, width, height - 390], { far: '#8fc9f0', near: '#3567b8' }),
    inView(
      shore(226, 478, 424, { depth: 120, colour: '#f3d9b8', seed: 4 }),
      hill(120, 446, 180, 80, '#5fb58a'),
      hill(338, 446, 170, 66, '#5fb58a'),
      fir(60, 452, 110, { colour: '#4fa388' }),
      fir(392, 452, 104, { colour: '#4fa388' }),
      toadstool(336, 440, 150, '#b07af0', 5),
      lawn(226, 466, 372, '#7fcb55', { depth: 84, seed: 7, fringe: 8 }),
      bush(66, 470, 70, '#4fae62', { seed: 3 }),
      bush(384, 470, 70, '#4fae62', { seed: 8 }),
      trail([196, 500], [222, 466], 42, '#f6dfb4'),
      contactShadow(110, 470, 80),
      home(110, 468, 170, colours.orange, 2),
      contactShadow(224, 466, 130),
      home(224, 464, 290, colours.red, 1),
      contactShadow(318, 478, 50),
      home(318, 476, 104, colours.pink, 6),
      toadstool(156, 486, 44, colours.red, 3),
      toadstool(172, 492, 28, colours.orange, 4),
      toadstool(366, 490, 36, '#b07af0', 2),
      flower(272, 496, 4.5, '#ffffff'),
      flower(284, 490, 4.5, '#ffd23b'),
      tuft(140, 494, 16, '#5fb848', 2),
    ),
    shore(374, 632, 74, { depth: 18, thickness: 4, colour: '#f3d9b8' }),
    toadstool(366, 632, 44, colours.orange, 7),
    toadstool(386, 634, 28, colours.pink, 3),
    strand(width, height, 924, 850, { colour: '#f6dcb6', seed: 6 }),
    contactShadow(216, 934, 120),
    animalAt(212, 932, 0.68, 'snail', 'glad'),
    at(154, 800, thing('love-letter', 50), { turn: -8 }),
    toadstool(368, 936, 92, colours.red, 8),
    toadstool(416, 944, 58, colours.orange, 3),
    tuft(330, 944, 24, '#6fbf4a', 3),
    fireflies(width),
  );
}

/** A toadstool with a door, a lit window and a chimney. */
function home(x: number, y: number, height: number, cap: string, seed: number): string {
  const unit = height / 100;
  return layers(
    rect([x + 17 * unit, y - 102 * unit, 8 * unit, 24 * unit], 1.5, '#b97a66'),
    rect([x + 15.6 * unit, y - 104 * unit, 10.8 * unit, 4 * unit], 1, '#96594e'),
    toadstool(x, y, height, cap, seed),
    glow(x + 5 * unit, y - 32 * unit, 12 * unit, 12 * unit, '#ffd86a', 0.8),
    archedWindow(x + 5 * unit, y - 30 * unit, 5.6 * unit, '#ffc94a', 1.3),
    archedWindow(x - 2 * unit, y + 0.6 * unit, 9.5 * unit, '#8a4a34', 1.9),
    circle(x + 0.6 * unit, y - 8 * unit, 0.8 * unit, '#ffd86a'),
  );
}

function fireflies(width: number): string {
  const random = chance(9);
  return layers(
    Array.from({ length: 22 }, () => {
      const [x, y] = [random() * width * 0.84, random.between(230, 520)];
      return layers(glow(x, y, 8, 8, '#fff6a0', 0.8), circle(x, y, 1.8, '#fffde0'));
    }),
  );
}
