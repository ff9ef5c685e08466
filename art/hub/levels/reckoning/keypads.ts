// Twelve keys in four rows.
import { lettering } from '../../../kit/lettering.ts';
import { downward, layers, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function keypad(keys: string): string {
  const [width, height] = [50, 37];
  const spots = [...keys].map((key, i) => ({
    key,
    x: ((i % 3) - 1) * width,
    y: (Math.floor(i / 3) - 1.5) * height,
  }));
  return layers(
    toy(rect([-82, -80, 164, 160], 16, '#3d4468')),
    toy(layers(spots.map(({ x, y }) => rect([x - 21, y - 15, 42, 30], 8, downward('#fff', '#dfe4f2')))), {
      outline: 0,
      shadow: false,
    }),
    spots.map(({ key, x, y }) => lettering(key, x, y + 9, { size: 25, outline: 0, colour: '#3b2f55' })),
  );
}
