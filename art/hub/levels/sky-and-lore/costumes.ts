// Dancers' costumes on a tailor's dummy.
import { lit } from '../../../kit/colour.ts';
import { flower } from '../../../kit/scenery/plants.ts';
import { across, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { theatre } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const dummy = () =>
  layers(
    rect([48, 60, 4, 46], 0, '#8f5a34'),
    path('M34 108Q50 98 66 108Z', '#8f5a34'),
    rect([45, -8, 10, 12], 4, '#c98a4a'),
    path(
      'M44 2H56C62 6 70 6 72 12C74 20 66 26 64 34C63 42 66 46 68 54H32C34 46 37 42 36 34C34 26 26 20 28 12C30 6 38 6 44 2Z',
      across('#fbe6cc', '#f0cfa8', '#cfa27a'),
    ),
  );

const bodice = (colour: string) =>
  path(
    'M33 18Q42 24 50 20Q58 24 67 18C68 26 64 30 64 36Q64 44 66 50H34Q36 44 36 36C36 30 32 26 33 18Z',
    across(lit(colour, 0.06), colour, lit(colour, -0.1)),
  );

/** Waves of cloth along the hem of a skirt. */
const frill = (y: number, half: number, colour: string, waves = 7) => {
  const step = (2 * half) / waves;
  const hem = Array.from({ length: waves }, () => d`q${-step / 2} 11 ${-step} 0`).join('');
  return path(
    d`M${50 - half * 0.86} ${y - 12}H${50 + half * 0.86}L${50 + half} ${y}${hem}Z`,
    downward(lit(colour, 0.08), lit(colour, -0.07)),
  );
};

const outfits = {
  hula: () =>
    layers(
      dummy(),
      path('M35 18Q42 30 50 22Q58 30 65 18L62 30Q50 34 38 30Z', '#b5652e'),
      path(
        'M32 50H68L84 98L78 94L76 100L70 95L66 101L60 95L55 101L50 95L44 101L39 95L34 101L30 95L24 100L22 94L16 98Z',
        downward('#b9d95a', '#e3c25a'),
      ),
      path('M38 52L28 96M44 52L40 98M50 52V96M56 52L60 98M62 52L72 96', {
        stroke: '#8aa23a',
        strokeWidth: 2,
      }),
      [34, 42, 50, 58, 66].map((x) => flower(x, 50, 5, '#ff6fae')),
      [
        [32, 8],
        [35, 18],
        [42, 26],
        [50, 29],
        [58, 26],
        [65, 18],
        [68, 8],
      ].map(([x, y], i) => flower(x!, y!, 6, i % 2 ? '#ffffff' : '#ff5247')),
    ),
  cancan: () =>
    layers(
      dummy(),
      frill(100, 50, '#ffffff') + frill(90, 47, '#ffd0e4') + frill(80, 43, '#ffffff'),
      path(
        'M34 48H66C76 54 92 62 100 76Q50 66 0 76C8 62 24 54 34 48Z',
        across('#3a2a5a', '#6a4a9a', '#2f2148'),
      ),
      bodice('#7a3fb8'),
      path('M44 24L56 30M44 30L56 36M44 36L56 42', { stroke: '#ffd35a', strokeWidth: 2 }),
      rect([46, 2, 8, 4], 1, '#2f2148'),
    ),
  flamenco: () =>
    layers(
      dummy(),
      path('M34 48H66L78 84H22Z', across('#ff5a50', '#e02a36', '#b01a30')),
      frill(104, 46, '#e02a36', 8) + frill(92, 38, '#f23b40') + frill(80, 30, '#e02a36', 6),
      bodice('#e02a36'),
      [
        [42, 30],
        [56, 28],
        [48, 40],
        [40, 56],
        [58, 58],
        [50, 66],
      ].map(([x, y]) => circle(x!, y!, 2.4, '#fff')),
      path('M33 18Q24 20 20 30Q30 30 36 26M67 18Q76 20 80 30Q70 30 64 26', '#f23b40'),
    ),
  ballet: () =>
    layers(
      dummy(),
      ellipse(50, 58, 50, 12, downward('#ffd9e8', '#f79cc0')),
      ellipse(50, 54, 47, 10, '#ffe9f2'),
      ellipse(50, 51, 40, 8, '#ffd0e2'),
      path(
        Array.from(
          { length: 13 },
          (_, i) => d`M50 48L${4 + i * 7.7} ${56 + 9 * Math.sin((i / 12) * Math.PI)}`,
        ).join(''),
        { stroke: '#f58ab4', strokeOpacity: 0.6, strokeWidth: 1.6 },
      ),
      bodice('#ff8fb8'),
      path('M36 20L40 4M64 20L60 4', { stroke: '#ff8fb8', strokeWidth: 3 }),
    ),
};

export const costume = before<keyof typeof outfits>(
  theatre,
  (size, dance) => modelled(size, outfits[dance](), { canvas: [-4, -10, 108, 122] }),
  { size: 0.78, foot: 0.88 },
);
