// A number cut into marble.
import { lettering } from '../../../kit/lettering.ts';
import { at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function slab(number: number): string {
  const veins = 'M-92 -20Q-60 -34 -40 -16T0 -40M20 50Q40 26 62 32T88 14M-80 40Q-60 30 -52 46';
  const cut = (colour: string) =>
    lettering(String(number), 0, 26, { size: 74, maxWidth: 164, outline: 0, colour });
  return layers(
    toy(
      layers(
        rect([-104, 46, 208, 18], 3, downward('#f6f2ea', '#c9c1b6')),
        rect([-96, -58, 192, 106], 4, downward('#ffffff', '#e4ddd3')),
        path(veins, { stroke: '#cfc6bd', strokeWidth: 2.5 }),
      ),
    ),
    at(1, 1.6, cut('#fff')),
    cut('#8a5a3c'),
  );
}
