// Simple solids; they throw no shadow, since the player is to imagine it.
import { colours, tone } from '../../../kit/colour.ts';
import { across, at, circle, ellipse, outward, path, rect } from '../../../kit/svg.ts';
import { onCube } from './isometric.ts';
import { toy } from './stage.ts';

const hue = colours.orange;
const [light, dark] = [tone(hue, 0.12), tone(hue, -0.14)];
const round = () => across([0, hue], [0.3, light], [1, dark]);

const solids = {
  cylinder: () => path('M-46 -44V42A46 15 0 0 0 46 42V-44Z', round()) + ellipse(0, -44, 46, 15, light),
  cone: () => path('M0 -64L52 44A52 16 0 0 1 -52 44Z', round()),
  ball: () => circle(0, 0, 56, outward({ x: 0.35, y: 0.3, radius: 0.75 }, tone(hue, 0.16), hue, dark)),
  cube: () => {
    const side = (colour: string) => rect([-0.5, -0.5, 63, 63], 0, colour);
    return at(
      0,
      0,
      onCube('top', 62, side(light)) + onCube('left', 62, side(hue)) + onCube('right', 62, side(dark)),
    );
  },
};

export const solid = (name: keyof typeof solids): string => toy(solids[name]());
