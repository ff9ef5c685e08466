// Hats that people wear at work. Each is drawn about the middle of a head of the cast, 96 wide.
import { colours, lit } from '../../kit/colour.ts';
import { starPath } from '../../kit/shapes.ts';
import { at, circle, downward, ellipse, layers, path } from '../../kit/svg.ts';
import { toy } from './telling.ts';

const soft = (colour: string) => downward(lit(colour, 0.06), lit(colour, -0.06));
const moulded = (...parts: string[]) => toy([-96, -176, 192, 170], ...parts);

const dome = 'M-57 -40C-62 -88 -36 -107 0 -107S62 -88 57 -40Q0 -58 -57 -40Z';
const brim = 'M-70 -38Q0 -64 70 -38Q74 -24 62 -26Q0 -46 -62 -26Q-74 -24 -70 -38Z';

const hardHat = (colour: string) =>
  moulded(
    path(dome, downward(lit(colour, 0.12), lit(colour, -0.02))),
    path('M-11 -56V-107Q0 -113 11 -107V-56Z', lit(colour, 0.1)),
    path(brim, soft(colour)),
  );

/** A cap with a wide top, a dark peak and a badge, for police and drivers. */
const peakedCap = (top: string, band: string) =>
  layers(
    moulded(
      path(
        'M-80 -86C-72 -112 -34 -120 0 -120S72 -112 80 -86C68 -62 40 -56 0 -56S-68 -62 -80 -86Z',
        soft(top),
      ),
      path('M-58 -70Q0 -52 58 -70V-42Q0 -26 -58 -42Z', band),
      path('M-54 -44Q0 -28 54 -44C52 -26 32 -19 0 -19S-52 -26 -54 -44Z', '#2a2440'),
    ),
    path(starPath(0, -84, 15), { fill: colours.yellow, stroke: colours.ink, strokeWidth: 3 }),
  );

export const hats = {
  builder: () => hardHat(colours.yellow),
  firefighter: () =>
    layers(
      hardHat(colours.red),
      toy(
        [-26, -106, 52, 56],
        path('M-19 -96Q0 -106 19 -96V-70Q14 -56 0 -52Q-14 -56 -19 -70Z', colours.yellow),
      ),
    ),
  police: () => peakedCap('#3f7ae8', '#25409a'),
  driver: () => peakedCap('#4a4468', '#2f2a48'),
  cook: () =>
    moulded(
      circle(-38, -98, 30, '#fff'),
      circle(38, -98, 30, '#fff'),
      circle(0, -112, 36, '#fff'),
      path('M-54 -92H54L50 -36Q0 -54 -50 -36Z', downward('#ffffff', '#dfe6f4')),
    ),
  witch: () =>
    moulded(
      path(
        'M-50 -48C-40 -92 -22 -140 28 -164C40 -166 44 -152 36 -144C28 -134 30 -118 36 -98C42 -78 48 -62 50 -48Z',
        soft('#5a3f9a'),
      ),
      path('M-46 -62Q0 -46 47 -62L50 -44Q0 -28 -50 -44Z', colours.orange),
      path(
        'M-90 -40C-86 -56 -60 -52 -50 -48Q0 -32 50 -48C60 -52 86 -56 90 -40C70 -22 -70 -22 -90 -40Z',
        soft('#5a3f9a'),
      ),
    ),
  guard: () =>
    layers(
      moulded(
        path('M-62 -24C-78 -84 -68 -166 0 -166S78 -84 62 -24Q0 -52 -62 -24Z', downward('#5a5470', '#2f2a40')),
      ),
      path(
        'M-40 -130l6 12M-18 -146l4 14M12 -148l2 14M38 -130l-2 14M-48 -92l6 12M-20 -104l4 12M16 -106l2 12M44 -92l-4 12M-30 -66l4 10M6 -72l2 10M36 -64l-2 10',
        {
          stroke: '#8a84a8',
          strokeWidth: 3.4,
        },
      ),
      path('M-50 -8C-46 44 -20 62 0 62S46 44 50 -8', { stroke: '#d9a03a', strokeWidth: 4.6 }),
    ),
  /** No hat, but hair that is put up. */
  bun: (hair: string) => moulded(ellipse(0, -88, 30, 22, soft(hair))),
  halo: () => toy([-70, -140, 140, 60], ellipse(0, -108, 46, 11, { stroke: colours.yellow, strokeWidth: 9 })),
};

/** A hat on the canvas of a whole person, for the option `worn`. */
export const onHead = (hat: string) => at(150, 122, hat, { scale: 1.12 });
