// Balls in the dust of the Moon.
import { circle, clipped, layers, outward } from '../../../kit/svg.ts';
import { moonscape } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const golfBall = () => {
  const dimples = Array.from({ length: 81 }, (_, i) => {
    const [column, row] = [i % 9, Math.floor(i / 9)];
    return circle(4 + column * 12 + (row % 2) * 6, 2 + row * 12, 3.6, { fill: '#b9c2d4', fillOpacity: 0.75 });
  });
  return layers(
    circle(50, 50, 48, outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffffff', [0.6, '#f3f5fa'], '#bcc5d8')),
    clipped(circle(50, 50, 48, '#000'), layers(dimples)),
  );
};

export const ballOnTheMoon = thingOrOwn(moonscape, { golfBall }, { size: 0.62, foot: 0.92 });
