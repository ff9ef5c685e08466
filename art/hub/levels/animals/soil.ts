// The ground cut open, for what grows below the grass.
import { chance } from '../../../kit/random.ts';
import { sky } from '../../../kit/scenery/sky.ts';
import { downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';

/** A whole card: the grass lies at the height `level`. */
export function cutGround(level: number): string {
  const random = chance(6);
  const stones = Array.from({ length: 18 }, () =>
    ellipse(random() * 250, random.between(level + 14, 172), random.between(2, 6), random.between(1.6, 4), {
      fill: random.pick(['#a8714a', '#5d3a2a']),
      fillOpacity: 0.7,
    }),
  );
  const [top, foot] = [level - 5, level + 5];
  return layers(
    sky(250, 176, [0, '#6ccbfa'], [level / 176, '#e4f8ff']),
    rect([0, level, 250, 176 - level], 0, downward('#8a5a3c', '#5f3b2b')),
    stones,
    path(
      `M0 ${top}Q60 ${top - 5} 125 ${top}T250 ${top}V${foot}Q190 ${foot + 4} 125 ${foot}T0 ${foot}Z`,
      downward('#8fdc48', '#4fae38'),
    ),
  );
}
