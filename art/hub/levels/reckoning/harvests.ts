// Ever more grain: a sack, a ship, a mountain, and as much as the Moon.
import { clayThing, thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { at, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const wheat = '#f2b632';

function mountain(): string {
  const random = chance(3);
  const grains = Array.from({ length: 60 }, () => {
    const down = Math.sqrt(random());
    return ellipse(
      (random() - 0.5) * 196 * down,
      -70 + 138 * down,
      3.6,
      2,
      '#c98212',
      random.between(-60, 60),
    );
  });
  return layers(
    toy(
      path('M-112 72Q-60 40 -34 -20Q-14 -72 0 -74Q16 -72 36 -20Q62 42 112 72Z', downward('#ffe07a', wheat)),
    ),
    grains,
    path('M-70 -34a11 11 0 0 1 20 -6a13 13 0 0 1 24 4a9 9 0 0 1 4 16H-70a9 9 0 0 1 0 -14Z', '#fff'),
    path('M30 -12a10 10 0 0 1 18 -6a13 13 0 0 1 24 4a9 9 0 0 1 4 16H32a9 9 0 0 1 -2 -14Z', '#fff'),
  );
}

const harvests = {
  mountain,
  sack: () => at(-60, -58, clayThing('powder-bag', 120, wheat)),
  ship: () => at(-70, -74, thing('ship', 140)),
  moon: () => at(-70, -70, thing('full-moon', 140)),
};

export const harvest = (size: keyof typeof harvests): string => harvests[size]();
