// A billiard ball with its number.
import { tone } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { circle, ellipse, layers, outward } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const paints: Record<number, string> = { 4: '#7a48c9', 6: '#1f9a52', 7: '#a8323c', 8: '#2b2a3a' };

export function numberedBall(number: number): string {
  const colour = paints[number]!;
  return layers(
    toy(
      circle(
        0,
        0,
        64,
        outward({ x: 0.36, y: 0.3, radius: 0.75 }, tone(colour, 0.16), colour, tone(colour, -0.12)),
      ),
    ),
    circle(0, 2, 35, '#fffaf0'),
    lettering(String(number), 0, 23, { size: 60, outline: 0, colour: '#2b2140' }),
    ellipse(-28, -38, 15, 8, { fill: '#fff', fillOpacity: 0.75 }, -35),
  );
}
