// Curtains of light over the snow.
import { lit } from '../../../kit/colour.ts';
import { blurred } from '../../../kit/finish.ts';
import { downs } from '../../../kit/scenery/land.ts';
import { fir } from '../../../kit/scenery/plants.ts';
import { sky, stars } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { d, downward, layers, path } from '../../../kit/svg.ts';

const lights = { green: '#3df08a', red: '#ff4a5a', violet: '#b45cff', blue: '#3f8fff' };

export const aurora: Draw<[colour: keyof typeof lights]> = (w, h, name) => {
  const colour = lights[name];
  const curtain = (y: number, rise: number, bend: number, strength: number) => {
    const line = (level: number) =>
      d`Q${w * 0.2} ${level - bend} ${w * 0.4} ${level}T${w * 0.75} ${level - bend * 0.3}T${w * 1.1} ${level - bend}`;
    const back = d`L${w * 1.1} ${y - rise - bend}Q${w * 0.9} ${y - rise + bend * 0.4} ${w * 0.75} ${y - rise - bend * 0.3}T${w * 0.4} ${y - rise}T${-w * 0.1} ${y - rise}`;
    const veil = path(
      d`M${-w * 0.1} ${y}${line(y)}${back}Z`,
      downward(
        [0, colour, 0],
        [0.55, colour, strength * 0.6],
        [0.9, lit(colour, 0.12), strength],
        [1, colour, 0],
      ),
    );
    return blurred(veil, 3, [-w * 0.1, 0, w * 1.2, h]);
  };
  return layers(
    sky(w, h, '#0b1238', '#1b2a62', '#2d4684'),
    stars([0, 0, w, h * 0.7], 44, 6),
    curtain(h * 0.42, h * 0.4, h * 0.12, 0.7),
    curtain(h * 0.62, h * 0.46, -h * 0.1, 0.95),
    downs(w, h * 0.8, h, h * 0.05, ['#dfeeff', '#8fb0dc'], { seed: 3 }),
    [0.04, 0.13, 0.24, 0.78, 0.88, 0.97].map((x, i) =>
      fir(w * x, h * 0.92, h * (0.3 + 0.09 * (i % 3)), { colour: '#1c3a5c' }),
    ),
  );
};
