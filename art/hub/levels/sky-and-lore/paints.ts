// Paint out of the tube: blobs to be mixed, and whole tubes.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { softPath } from '../../../kit/shapes.ts';
import { at, between, d, ellipse, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { before, modelled } from './modelled.ts';

export const paint = {
  yellow: '#ffd21f',
  blue: '#1f6bf0',
  red: '#ee2f3a',
  black: '#2b2633',
  white: '#ffffff',
  green: '#2fa84a',
  brown: '#8a5530',
};
export type PaintName = keyof typeof paint;

/** A blob of paint with a face, which looks to its neighbour: 1 is to the right. */
function blob(colour: string, seed: number, towards: 1 | -1): string {
  const random = chance(seed);
  const rim = Array.from({ length: 9 }, (_, i): Point => {
    const angle = (i / 9) * 2 * Math.PI;
    const reach = random.between(24, 31);
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  });
  return layers(
    path(softPath(rim), between([-20, -20], [20, 24], lit(colour, 0.06), lit(colour, -0.06))),
    ellipse(-12, -19, 7, 3.2, { fill: '#fff', fillOpacity: colour === paint.white ? 0 : 0.65 }, -30),
    at(
      0,
      1,
      thingFace({
        lid: colour,
        mood: 'glad',
        change: { look: [towards, 0], turn: towards * 0.25, mouth: 0.5 },
      }),
      {
        scale: 0.52,
      },
    ),
  );
}

const canvas = (width: number, height: number) =>
  layers(
    rect([0, 0, width, height], 0, between([0, 0], [width, height], '#fff8ea', '#f0dfc6')),
    path(
      Array.from(
        { length: 40 },
        (_, i) => `M${(i * width) / 40} 0V${height}M0 ${(i * height) / 28}H${width}`,
      ).join(''),
      { stroke: '#d9c2a0', strokeOpacity: 0.28, strokeWidth: 1 },
    ),
  );

/** Two colours side by side on a painter's canvas. */
export const twoPaints = before<readonly [PaintName, PaintName]>(
  canvas,
  (size, [one, other]) =>
    layers(
      modelled(size, layers(at(12, 50, blob(paint[one], 1, 1)), at(88, 50, blob(paint[other], 2, -1))), {
        canvas: [-28, 8, 156, 84],
        shade: 0.25,
      }),
      path(d`M${size * 0.5} ${size * 0.44}v${size * 0.12}m${-size * 0.06} ${-size * 0.06}h${size * 0.12}`, {
        stroke: '#8b7f8f',
        strokeWidth: size * 0.035,
      }),
    ),
  { size: 0.98, foot: 0.99 },
);
