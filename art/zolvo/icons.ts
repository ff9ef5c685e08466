// Icons for the rows of the results and of the upgrades.
import { coin } from '../kit/effects.ts';
import { finished } from '../kit/finish.ts';
import { thing } from '../kit/package-art.ts';
import { glintPath } from '../kit/shapes.ts';
import { at, circle, downward, layers, outward, path, rect } from '../kit/svg.ts';
import { fire, steel } from './hull.ts';
import { rock } from './rocks.ts';

/** An icon that is a ready drawing from a package. */
export const drawn = (width: number, _height: number, name: string) =>
  at(2.5, 1.5, thing(name, width - 5, { outline: 1.8 }));

/** A rock about to burst. */
export function brokenRock(width: number, height: number): string {
  return at(0, 3, rock(width, height - 6, 9, '#b87a62', 1));
}

export const coinIcon = (width: number, height: number) =>
  at(width / 2, height / 2, coin(0, width / 2 - 2.5));

export function magnetIcon(width: number, height: number): string {
  const spark = (x: number, y: number, size: number) => path(glintPath(x, y, size), '#fff3a0');
  return layers(
    circle(width / 2, height / 2, width / 2, outward({}, [0, '#ff5a8a', 0.5], [1, '#ff5a8a', 0])),
    at(8, 8, thing('magnet', width - 16, { outline: 1.9 })),
    spark(width - 9, 13, 8) + spark(width - 6, height - 16, 6) + spark(width - 20, 6, 5),
  );
}

export function shieldIcon(width: number, height: number): string {
  return layers(
    circle(width / 2, height / 2, width / 2, outward({}, [0, '#35c8ff', 0.6], [1, '#35c8ff', 0])),
    at(7, 7, thing('shield', width - 14, { outline: 1.9 })),
  );
}

export function engineIcon(width: number, height: number): string {
  const body = layers(
    path('M-13 -22H13L16 -8V4H-16V-8Z', downward('#ffb04a', '#e8590c')),
    path('M-14 4H14L19 16H-19Z', steel()),
    rect([-18, -9, 36, 6], 2, steel()),
  );
  return layers(
    circle(width / 2, height / 2, height / 2, outward({}, [0, '#ff9a2a', 0.5], [1, '#ff9a2a', 0])),
    at(
      width / 2,
      height / 2 - 5,
      layers(
        fire(0, 16, 25, 19, '#ff7a1a'),
        finished(body, { size: 56, box: [-20, -24, 40, 42], outline: 1.9, shadow: false }),
      ),
    ),
  );
}
