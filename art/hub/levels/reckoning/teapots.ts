// The same pot with a spout that ends higher or lower.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { colours, tone } from '../../../kit/colour.ts';
import { flower } from '../../../kit/scenery/plants.ts';
import { at, circle, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

/** `spout` is how far its mouth lies below the pot's rim. */
export function teapot(spout: number): string {
  const glaze = downward(tone(colours.blue, 0.12), colours.blue, tone(colours.blue, -0.1));
  const mouth = -38 + spout;
  return at(
    -6,
    8,
    layers(
      toy(
        layers(
          path('M-54 -18C-104 -34 -104 44 -46 34', { stroke: colours.blue, strokeWidth: 12 }),
          path(
            d`M40 40C76 40 70 ${mouth + 26} 84 ${mouth}L102 ${mouth}C94 ${mouth + 40} 88 60 44 62Z`,
            glaze,
          ),
          path('M-52 -38H52C72 -10 70 44 36 66H-36C-70 44 -72 -10 -52 -38Z', glaze),
          path('M-46 -40Q-40 -62 0 -62T46 -40Z', downward(tone(colours.blue, 0.14), colours.blue)),
          circle(0, -68, 8, colours.yellow),
        ),
      ),
      at(0, 8, thingFace({ lid: colours.blue, mood: 'glad', brow: '#1f5fa8' }), { scale: 0.74 }),
      flower(-36, 46, 8, '#fff') + flower(36, 46, 8, '#fff'),
      ellipse(-38, -14, 7, 13, { fill: '#fff', fillOpacity: 0.5 }, 14),
    ),
  );
}
