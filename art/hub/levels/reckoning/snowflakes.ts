// A snowflake with any number of rays.
import { at, layers, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function snowflake(rays: number): string {
  const ray = path('M0 0V-70M0 -30L-13 -43M0 -30L13 -43M0 -48L-15 -63M0 -48L15 -63', {
    stroke: '#fff',
    strokeWidth: 7,
  });
  const turns = Array.from({ length: rays }, (_, i) => at(0, 0, ray, { turn: (i * 360) / rays }));
  return toy(layers(turns), { outlineColour: '#2a5fb0', light: 0, shade: 0.2 });
}
